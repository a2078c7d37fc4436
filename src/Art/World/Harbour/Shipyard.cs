namespace Art;

/// <summary>The greatest ship of all has been growing here for years. One can see already how proud she will be.</summary>
static class Shipyard
{
    public static Model Build()
    {
        var land = new Island(Soil.Meadow, seed: 95) { Grain = 4.2f }
            .Beach(140, 54, z: 62, height: 5)
            .Cliff(100, 46, height: 16, x: 6, z: 108, turn: 2).Cliff(52, 40, height: 29, x: -12, z: 130, turn: -8).Cliff(36, 34, height: 23, x: 34, z: 126, turn: 10)
            .Put(Harbour.House(10, 8, Palette.SeaBright.Darker(0.15f)), x: 60, z: 76, heading: -16).Put(Harbour.House(8, 7, Palette.Action), x: -14, z: 122, heading: 6)
            .Put(Harbour.House(9, 7, Palette.OwnSail), x: 32, z: 120, heading: -10)
            .Moor(GreatHull.Build(), x: -4, z: 52)
            .Moor(Slipway.Crane().Scale(1.7f).Mirror(), x: -60, z: 54).Moor(Slipway.Crane().Scale(1.4f), x: 66, z: 50)
            .Moor(Pier.Build(26, 8), x: -56, z: 36)
            .Grow(Pine.Tree, 15, size: 1.25f);
        return land.Make("shipyard");
    }
}

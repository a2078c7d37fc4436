namespace Art;

/// <summary>Fields like a quilt on a slope, and two mills that race each other.</summary>
static class MillFields
{
    const float Slope = 20;

    static readonly Color
        _wheat = Palette.Gold.Mix(Palette.WoodLight, 0.2f), _poppies = Palette.Warn.Mix(Palette.EnemySail, 0.3f),
        _clover = Palette.Quality[2].Mix(Palette.OwnSail, 0.3f), _cabbage = Palette.Confirm.Mix(Palette.SeaBright, 0.5f);

    public static Model Build()
    {
        var land = new Island(Soil.Meadow, seed: 73) { Grain = 4 }
            .Beach(150, 50, z: 54).Cliff(132, 40, height: 9, z: 68, turn: 2).Cliff(108, 44, height: 19, z: 94, turn: -2).Cliff(84, 44, height: 30, z: 122, turn: 3)
            .Put(Tilled(36, 22, _wheat), x: -36, z: 62, heading: 6).Put(Tilled(28, 22, _poppies), x: -1, z: 60).Put(Tilled(30, 22, _cabbage), x: 44, z: 62, heading: -7)
            .Put(Tilled(26, 18, _clover), x: -12, z: 86, heading: 2).Put(Tilled(32, 18, _wheat), x: 22, z: 85, heading: -4)
            .Put(Tilled(34, 16, _poppies), x: 4, z: 112)
            .Put(Windmill.Build(size: 1.5f), x: -44, y: 17, z: 88, heading: 14).Put(Windmill.Build(Palette.OwnSail, size: 1.25f), x: 34, y: 28.5f, z: 114, heading: -10)
            .Put(Harbour.House(9, 7, Palette.EnemySail), x: 22, z: 62, heading: -4).Put(Harbour.House(8, 6, Palette.OwnSail), x: 52, z: 88, heading: -14)
            .Moor(Pier.Build(26, 6), x: -18, z: 36).Moor(Rowboat.Build(Palette.Action).Scale(1.5f), x: -8, z: 18, heading: 20)
            .Grow(Bush.Tree, 12, size: 1.2f);
        return land.Make("fields");
    }

    static Shape Tilled(float width, float depth, Color crop) => Field.Build(width, depth, crop).Turn(x: -Slope);
}

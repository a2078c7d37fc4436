namespace Art;

/// <summary>Sand, boats that sleep on their bellies, and on washing day one learns how large the neighbours are.</summary>
static class FishersBeach
{
    static readonly Color _blue = Palette.OwnSail, _red = Palette.EnemySail, _amber = Palette.Action, _teal = Palette.SeaBright;

    public static Model Build()
    {
        var land = new Island(Soil.Meadow, seed: 51) { Grain = 4.3f }
            .Beach(150, 84, z: 70, height: 5).Beach(70, 40, x: -34, z: 34, height: 3.4f)
            .Cliff(106, 46, height: 17, z: 120, turn: -3).Cliff(40, 40, height: 30, x: 26, z: 140, turn: 10).Cliff(36, 34, height: 25, x: -26, z: 138, turn: -12)
            .Put(Harbour.House(9, 7, _teal), x: -60, z: 78, heading: 18).Put(Harbour.House(10, 8, _amber), x: -30, z: 84, heading: 6)
            .Put(Harbour.House(8, 6, _red), x: 38, z: 86, heading: -8).Put(Harbour.House(9, 8, _blue), x: 64, z: 78, heading: -20)
            .Put(Harbour.House(9, 7, _red), x: -26, z: 132, heading: 8).Put(Harbour.House(9, 8, _teal), x: 26, z: 132, heading: -8)
            .Put(Beached(_red), x: -46, z: 46, heading: 30).Put(Beached(_blue), x: -30, z: 42, heading: 12).Put(Beached(_amber), x: 50, z: 50, heading: -24)
            .Put(Rowboat.Build(_teal).Scale(1.7f).Turn(z: 12), x: 30, z: 42, heading: 160, sink: 0)
            .Put(WashingLine.Between(new(-26, 0, 0), new(26, 0, -3), seed: 1, clothes: 7), x: 2, z: 66, sink: 1)
            .Put(WashingLine.Between(new(-15, 0, 0), new(15, 0, 2), seed: 4, clothes: 4), x: 8, z: 108, sink: 1)
            .Moor(Pier.Build(34, 6), x: 6, z: 40).Moor(Rowboat.Build(_red).Scale(1.5f), x: 18, z: 18, heading: 30).Moor(Rowboat.Build(_blue).Scale(1.5f), x: -8, z: 8, heading: -70)
            .Grow(Palm.Tree, 7, size: 1.5f).Grow(Bush.Tree, 8, size: 1.2f);
        return land.Make("beach");
    }

    /// <summary>Keel up, as one leaves a boat over night.</summary>
    static Shape Beached(Color paint) => Rowboat.Build(paint).Scale(1.9f).Turn(z: 158).Move(0, 2.6f, 0);
}

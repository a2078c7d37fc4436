using System.Numerics;

namespace Art;

/// <summary>The rocks that shelter the town's cove on both sides.</summary>
static class Headlands
{
    /// <summary>He lives on his own rock and takes in the bridge when he has had enough. What comes and goes in the cave below is not his business.</summary>
    public static Model Hermit()
    {
        var land = new Island(Soil.Meadow, seed: 13) { Grain = 4.4f }
            .Cliff(64, 56, height: 35, x: 0, z: 36, turn: 10).Cliff(42, 36, height: 25, x: -42, z: 24, turn: 14)
            .Stack(37, x: 58, z: 28, width: 22, lean: 3).Beach(70, 26, x: 14, z: 12)
            .Mold(clay => clay.Cut(Lump.Ellipsoid(10, 14, 22).Move(14, 1, 10), 1));
        // Up along the face of the rock, there and back.
        var way = new (float X, float Y)[] { (-6, 3), (-13, 8), (-20, 13), (-27, 18), (-20, 23), (-13, 28), (-6, 33) }.Select(p => land.Face(p.X, p.Y) - new Vector3(0, 0, 1.5f));
        return land
            .Put(Harbour.House(8, 6, Palette.EnemySail), x: -42, z: 24, heading: 10).Put(Harbour.House(7, 6, Palette.Action), x: 57, z: 28, heading: -14)
            .Moor(RopeBridge.Between(new(26, 35, 28), new(50, 38, 26)), 0, 0).Moor(Stair.Up([.. way]), 0, 0)
            .Moor(Anchor.Build().Scale(0.82f).Move(land.Face(-40, 17) - new Vector3(0, 0, 2)), 0, 0)
            .Moor(Rowboat.Build(Palette.OwnSail).Scale(1.8f), x: 16, z: -2, heading: 236).Moor(Lamp.Hanging(1.8f).Move(0, 14, 0), x: 14, z: 8)
            .Put(Cargo.Heap(1).Scale(1.6f), x: 30, z: 8, heading: 20)
            .Grow(Pine.Tree, 13, size: 1.25f).Make("hermit");
    }

    /// <summary>The fort fires when friends come home. Nobody remembers another occasion.</summary>
    public static Model Guard() => new Island(Soil.Meadow, seed: 11) { Grain = 4.4f }
        .Cliff(80, 56, height: 42, x: -4, z: 66, turn: -6).Cliff(56, 38, height: 26, x: -16, z: 28, turn: 4).Cliff(40, 36, height: 19, x: 36, z: 28, turn: -14)
        .Put(Fort.Tower(8, 22, Palette.OwnSail), x: -18, z: 26, heading: 4).Put(Fort.Tower(6, 17, Palette.OwnSail), x: 38, z: 28, heading: -10)
        .Put(Fort.Wall(40, 8), x: 4, z: 50)
        .Grow(Pine.Tree, 15, size: 1.25f).Make("guard");
}

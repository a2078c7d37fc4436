namespace Art;

/// <summary>Still water behind two arms of sand. The king came first, then his temple, then the palms, then the bathers.</summary>
static class Lagoon
{
    public static Model Build()
    {
        var land = new Island(Soil.Jungle, seed: 84) { Grain = 4 }
            .Beach(58, 26, x: -54, z: 40, turn: 30, height: 4).Beach(58, 26, x: 54, z: 40, turn: -30, height: 4).Beach(130, 30, z: 98, height: 4)
            .Cliff(104, 40, height: 20, z: 122).Cliff(34, 40, height: 36, x: -36, z: 116, turn: 12).Cliff(34, 36, height: 28, x: 38, z: 118, turn: -14)
            .Moor(StoneKing.Build(), x: -6, z: 100, heading: 4).Moor(Waterfall.Build(StoneKing.Lip.Y, 9).Move(StoneKing.Lip), x: -6, z: 100, heading: 4)
            .Put(Ruin.Temple(20).Scale(1.3f), x: 42, z: 84, heading: -16)
            .Moor(Rowboat.Build(Palette.Action).Scale(1.6f), x: 20, z: 56, heading: 70)
            .Grow(Palm.Tree, 18, size: 1.5f).Grow(Bush.Low, 8, size: 1.6f);
        return land.Make("lagoon");
    }
}

namespace Art;

/// <summary>What an offer comes in on when it can't swim by itself: logs, a rowing boat, a floe, and the island of another game.</summary>
static class Floats
{
    const float Large = 1.7f;

    public static Model Logs() => new Model("raft", Raft.Logs(20, 15).Scale(Large)).Shaded();

    /// <summary>It has more on board than is wise.</summary>
    public static Model GemBoat()
    {
        var gems = Enumerable.Range(0, 21).Select(i =>
        {
            int layer = i / 8, place = i % 8;
            float narrow = 1 - 0.3f * layer, along = (place / 2 - 1.5f) * 1.05f * narrow;
            return Gem.Cut(0.56f + 0.16f * Noise.At(i, 1), Palette.Gem.Mix(Palette.OwnSail, 0.14f * (i % 3))).Turn(x: 40 * Noise.At(i, 2) - 20, z: 50 * Noise.At(i, 3) - 25)
                .Move((place % 2 - 0.5f) * 1.2f * narrow * (1 - 0.09f * along * along), 1 + layer * 0.6f, along);
        });
        return new Model("boat", Shape.Join([Rowboat.Build(Palette.EnemySail), .. gems]).Scale(6.6f)).Shaded();
    }

    /// <summary>A captain stands on it, between two icebergs.</summary>
    public static Model Floe() => new Island(Soil.Ice, seed: 4).Floe(30, 22).Berg(14, 26, x: -34, z: 70).Berg(20, 38, x: 40, z: 110).Make("floe");

    /// <summary>A place where one builds instead of fighting.</summary>
    public static Model Farm() => new Island(Soil.Meadow, seed: 12).Beach(112, 74).Cliff(46, 30, height: 17, x: -22, z: 20).Cliff(74, 34, height: 6, x: 10, z: -4)
        .Put(Windmill.Build(), -20, 19, 20, 190).Put(Pavilion.Build(7, 9, Palette.EnemySail), x: 20, z: 6)
        .Put(new House { Roof = Palette.EnemySail }.Build(), x: -14, z: -10, heading: -12).Put(new House { Roof = Palette.OwnSail }.Build(), x: 2, z: -13, heading: 14)
        .Put(new House { Roof = Palette.Action }.Build(), x: 34, z: -8, heading: 30).Moor(Pier.Build(24), x: 16, z: -24).Grow(Bush.Tree, 12).Make("farm");
}

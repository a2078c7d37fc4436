namespace Art;

static partial class Isles
{
    /// <summary>Paper lanterns rise from it, each with a wish.</summary>
    public static Model WishingRock()
    {
        var lanterns = Enumerable.Range(0, 9).Select(i => Lamp.Hanging(1.6f + Noise.At(i, 2), i % 3 == 0 ? Palette.Warn.Lighter(0.3f) : null)
            .Move(-8 + 26 * Noise.At(i, 3), 54 + i * 5.4f, -8 + 18 * Noise.At(i, 4)));
        return new Island(Soil.Meadow, seed: 41)
            .Beach(82, 62).Stack(48, x: 2, z: 6, width: 24).Cliff(34, 26, height: 12, x: -16, z: -6)
            .Put(new House(7, 8, 5) { Roof = Palette.Quality[2].Mix(Palette.OwnSail, 0.4f) }.Build(), x: -18, z: -6, heading: 16)
            .Moor(Shape.Join(lanterns), 0, 0).Grow(Pine.Tree, 8).Make("wishing-rock");
    }

    /// <summary>It breathes. Speak quietly.</summary>
    public static Model SnoringTurtle()
    {
        Color skin = Palette.Confirm.Mix(Palette.SeaMiddle, 0.45f), belly = skin.Mix(Palette.ParchmentShade, 0.5f);
        var turtle = new Clay { Soft = 3 }
            .Add(Lump.Ellipsoid(17, 13, 14).Move(66, 7, -4).Paint(skin))
            .Add(Lump.Ellipsoid(9, 6, 11).Move(76, 4, -4).Paint(belly))
            .AddPair(Lump.Ellipsoid(2, 2, 2).Move(0, -60, 0).Paint(skin))
            .Add(Lump.Ellipsoid(24, 4, 11).Turn(y: 36).Move(38, 1, -44).Paint(skin)).Add(Lump.Ellipsoid(24, 4, 11).Turn(y: -36).Move(38, 1, 40).Paint(skin))
            .Add(Lump.Ellipsoid(18, 4, 9).Turn(y: -40).Move(-46, 1, -36).Paint(skin)).Add(Lump.Ellipsoid(13, 4, 5).Move(-70, 1, 0).Paint(skin))
            .Mold(2.6f);
        var lid = Shape.Tube(Curve.Smooth(8, new(69, 12.6f, -16.6f), new(73, 10.4f, -16.8f), new(77, 12, -14.8f)), 0.7f, 6).Paint(Palette.DeepInk);
        return new Island(Soil.Meadow, seed: 27)
            .Cliff(108, 84, height: 12).Cliff(82, 62, height: 22, turn: 10).Cliff(48, 38, height: 31, turn: -14)
            .Put(new House(8, 9, 6) { Roof = Palette.EnemySail }.Build(), x: -10, z: -22, heading: 8).Put(new House(8, 9, 6) { Roof = Palette.OwnSail }.Build(), x: 14, z: -22, heading: -14)
            .Put(new House(9, 10, 7) { Roof = Palette.Action.Darker(0.1f) }.Build(), x: 2, z: 2, heading: 4)
            .Moor(turtle + lid, 0, 0).Grow(Pine.Tree, 14).Make("snoring-turtle");
    }

    /// <summary>In spring it drifts apart, and in autumn everybody has new neighbours.</summary>
    public static Model WhiteMarket() => new Island(Soil.Ice, seed: 3)
        .Floe(104, 74, height: 3.4f).Berg(32, 28, x: -34, z: 20).Berg(20, 15, x: 44, z: 18)
        .Put(Pavilion.Build(15, 30, Palette.EnemySail), x: 4, z: 2).Put(Snow.Lie(new House(8, 9, 6) { Roof = Palette.OwnSail }.Build()), x: 34, z: -4, heading: -30)
        .Put(Snow.Lie(new House(7, 8, 5) { Roof = Palette.SeaBright }.Build()), x: -28, z: -12, heading: 24)
        .Moor(Bunting.Between(new(4, 32, 2), new(38, 15, -4), 9, sag: 3, size: 2.4f), 0, 0).Grow(Pine.Snowy, 8).Make("white-market");

    /// <summary>They lean together as if they knew something.</summary>
    public static Model BrokenTeeth() => new Island(Soil.Crag, seed: 5)
        .Arch(span: 36, height: 44, thick: 19).Fang(38, x: -54, z: 8, heading: 80).Fang(30, x: 50, z: -8, heading: 95).Fang(18, x: 34, z: -26, heading: 70)
        .Moor(Wreck.Build(Palette.EnemySail).Turn(x: -9, z: 17).Move(0, 1.5f, 0), x: -34, z: -24, heading: 40).Grow(Pine.Tree, 4).Make("broken-teeth");

    /// <summary>One man with eleven hats holds it, and fires at noon.</summary>
    public static Model GrumbleFort() => new Island(Soil.Crag, seed: 22)
        .Beach(118, 84).Cliff(82, 58, height: 17, turn: 6).Cliff(44, 36, height: 25, x: 12, z: 8)
        .Put(Fort.Tower(9, 27, Palette.EnemySail), x: 14, z: 8).Put(Fort.Tower(6, 15), x: -28, z: -8).Put(Fort.Tower(6, 15), x: 32, z: -10)
        .Put(Fort.Wall(38, 8), x: 2, z: -18, heading: 2).Grow(Pine.Tree, 8).Make("grumble-fort");
}

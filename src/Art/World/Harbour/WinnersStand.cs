namespace Art;

/// <summary>Where a team of winners is shown: round stages in the water, and a sun sawn from boards to stand behind them.</summary>
static class WinnersStand
{
    /// <param name="height">Of its boards above the water.</param>
    public static Model Stage(float height) => new Model("stage", new Turntable().Make().Shape.Move(0, height, 0) + Drum(height)).Shaded();

    public static Model Sun() => new Model("sun", Rays().Scale(1.3f).Move(0, 76, 0)).Shaded();

    static Shape Drum(float height) => Shape.Join(Enumerable.Range(0, 16).Select(i =>
        Shape.Box(11.9f, height + 6, 3, 0.5f).Move(0, height / 2 - 3, 29.2f).Turn(y: i * 22.5f)
            .Paint(i % 2 == 0 ? Palette.OwnSail : Palette.Parchment)));

    static Shape Rays()
    {
        var rays = Enumerable.Range(0, 20).Select(i => Shape.Plate([new(-4, 40), new(4, 40), new(11, i % 2 == 0 ? 92 : 74), new(-11, i % 2 == 0 ? 92 : 74)], 1.6f, 0.4f)
            .Turn(z: i * 18).Paint(i % 2 == 0 ? Palette.Gold : Palette.Parchment));
        return Shape.Join([.. rays, Shape.Plate(Outline.Disc(44, 40), 2.6f, 0.5f).Paint(Palette.Gold.Lighter(0.25f))]).Finish(new Finish(Glow: 0.5f));
    }
}

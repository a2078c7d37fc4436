namespace Art;

/// <summary>Ten badges from the duck pond to the horizon: each shows its water, and every second one wins more around it.</summary>
static class LeagueIcons
{
    static readonly Form _wing = Form.Of("M14 26 C26 26 34 20 36 12 L30 10 C40 6 45 -2 46 -10 L38 -10 C45 -16 48 -26 47 -36 C36 -28 22 -26 14 -26 Z");

    public static readonly Dictionary<string, Action<Pen>> All = Icons.Numbered("league",
    [
        pen => Plain(pen, Tints.Bronze, Duck),
        pen => Plain(pen, Tints.Bronze, p => p.Place(CourseIcons.Anchor, 0, 0, 0.56f, cast: Tints.Cream)),
        pen => Plain(pen, Tints.Silver, Palm),
        pen => Plain(pen, Tints.Silver, Coral),
        pen => Badge(Crowned(pen), Tints.Yellow, Narrows),
        pen => Badge(Crowned(pen), Tints.Yellow, p => IconParts.Ship(p, Tints.Cream), 0.5f),
        pen => Badge(Winged(pen, Tints.Silver), Palette.OwnSail, Fluke),
        pen => Badge(Winged(pen, Tints.Silver), Palette.OwnSail, p => p.Solid(IconParts.Bolt.Scale(0.62f), Tints.Yellow)),
        pen => Badge(Winged(pen, Tints.Yellow), Tints.Violet, Whirl),
        pen => Badge(Winged(pen, Tints.Yellow), Tints.Red, Sunrise).Place(SignIcons.Crown, 0, -36, 0.48f),
    ]);

    static Pen Plain(Pen pen, Color metal, Action<Pen> sign) => pen.Place(p => Badge(p, metal, sign), size: 1.14f);

    /// <summary>A rim of metal around deep water.</summary>
    static Pen Badge(Pen pen, Color metal, Action<Pen> sign, float size = 1) => pen
        .Solid(IconParts.Shield.Scale(0.86f), metal)
        .Flat(IconParts.Shield.Scale(0.68f), Palette.SeaDeep)
        .Place(sign, 0, -2, size);

    static Pen Crowned(Pen pen) => pen.Solid(IconParts.Laurel.Move(0, 3), Tints.Leaf);

    static Pen Winged(Pen pen, Color colour) => pen.Solid(_wing, colour).Solid(_wing.Mirror(), colour);

    static void Duck(Pen pen) => pen
        .Solid(Form.Of("M-24 2 C-14 8 -8 4 -4 0 C4 -2 20 -4 24 6 C26 18 14 24 0 24 C-16 24 -24 14 -24 2 Z") + Form.Disc(12).Move(10, -10), Tints.Yellow)
        .Solid(Form.Of("M20 -13 L32 -9 L20 -4 Z").Soft(2), Tints.Orange)
        .Flat(Form.Disc(3).Move(13, -12), Tints.Ink);

    static void Palm(Pen pen) => pen
        .Solid(Form.Line("M0 22 C-3 8 0 -4 4 -10", 7), Tints.Wood)
        .Solid(Form.Of("M4 -10 C-2 -26 -20 -24 -24 -8 C-16 -12 -8 -10 4 -10 C-6 -6 -12 2 -10 10 C-4 2 2 -2 4 -10 C10 -4 18 0 20 12 C26 0 20 -8 4 -10 C14 -14 22 -14 28 -8 C26 -22 10 -26 4 -10 Z"), Tints.Leaf)
        .Solid(Form.Box(28, 8, 4).Move(0, 22), Tints.Sand);

    static void Coral(Pen pen) => pen.Solid(Form.Line("M0 26 L0 -22 M0 12 C-14 10 -17 2 -17 -10 M0 4 C13 2 16 -4 16 -14 M-17 0 L-8 -10", 8), Palette.Warn);

    static void Narrows(Pen pen) => pen
        .Solid(Form.Of("M-27 20 L-24 -14 L-12 -20 L-5 2 L-9 20 Z").Soft(3) + Form.Of("M27 20 L24 -8 L14 -16 L6 4 L9 20 Z").Soft(3), Tints.Sand)
        .Flat(Form.Line("M-6 12 L6 12 M-4 3 L4 3", 4), Palette.SeaShallow);

    static void Fluke(Pen pen) => pen
        .Solid(Form.Half("M0 26 C6 10 4 -2 8 -8 C14 -14 22 -16 28 -24 C16 -28 6 -24 0 -14 Z").Soft(2), Tints.Ice)
        .Flat(Form.Line("M-16 22 L16 22", 5), Palette.Foam);

    static void Whirl(Pen pen) => pen.Solid(Form.Arc(22, 150, 250, 7) + Form.Arc(12, -20, 270, 6) + Form.Disc(4), Tints.Ice);

    static void Sunrise(Pen pen) => pen
        .Solid(Form.Disc(15).Move(0, 6) + Form.Line("M0 -18 L0 -14 M-17 -8 L-15 -5 M17 -8 L15 -5", 6), Tints.Yellow)
        .Solid(Form.Box(48, 12, 4).Move(0, 12), Tints.Ice);
}

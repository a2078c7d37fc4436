namespace Art;

/// <summary>How a ship moves.</summary>
static class CourseIcons
{
    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["boost"] = Boost,
        ["anchor"] = Anchor,
        ["helm"] = Helm,
        ["speed"] = pen => pen.Place(Wing, 0, 2),
    };

    public static void Boost(Pen pen)
    {
        var sail = Form.Of("M-20 -32 L20 -32 C48 -16 48 14 20 30 L-20 30 C-2 12 -2 -14 -20 -32 Z");
        pen.Solid(Form.Box(8, 90, 3).Move(2, 0), Tints.Wood)
            .Solid(sail, Tints.Blue)
            .Flat(sail & Form.Box(80, 15, 0).Move(0, 14), Tints.Cream)
            .Solid(Form.Box(56, 8, 4).Move(0, -34) + Form.Box(56, 8, 4).Move(0, 32), Tints.Wood)
            .Solid(Streaks.Move(-29, -1), Tints.Cream);
    }

    /// <summary>Wind or haste, coming from the left.</summary>
    public static readonly Form Streaks = Form.Line("M-5 -18 L12 -18 M-13 0 L8 0 M-5 18 L12 18", 7);

    public static void Anchor(Pen pen) => pen
        .Solid(Form.Ring(12, 6.5f).Move(0, -34), Tints.Brass)
        .Solid(Form.Box(12, 56, 4).Move(0, 5) + Form.Box(46, 11, 5).Move(0, -13)
            + Form.Line("M-33 12 C-28 40 28 40 33 12", 11) + Form.Half("M33 -6 L46 18 L22 16 Z").Soft(3), Tints.Silver)
        .Flat(Form.Box(4, 34, 2).Move(-2, 8), Palette.Foam, 0.9f);

    public static void Helm(Pen pen) => pen
        .Solid(Form.Box(11, 90, 5).Around(8), Tints.Wood)
        .Solid(Form.Disc(33), Tints.Wood)
        .Flat(Form.Disc(21), Tints.Ink)
        .Flat(Form.Box(6, 44, 0).Around(8), Tints.Wood)
        .Flat(Form.Ring(28.5f, 3.5f), Tints.Brass)
        .Solid(Form.Disc(9.5f), Tints.Brass);

    /// <summary>Raised, its root at the lower left.</summary>
    public static void Wing(Pen pen) => pen
        .Solid(Form.Of("M-42 22 C-46 -10 -16 -30 46 -40 C46 -25 37 -16 22 -13 L36 -9 C32 4 21 10 7 10 L20 15 C12 27 0 30 -11 29 C-20 37 -37 36 -42 22 Z"), Tints.Cream)
        .Flat(Form.Line("M20 -13 C8 -12 0 -10 -8 -4 M6 10 C0 10 -6 11 -11 14", 3.5f), Tints.Ink)
        .Solid(Form.Of("M-42 22 C-46 -4 -27 -20 0 -25 C2 -8 -12 8 -17 30 C-26 36 -39 32 -42 22 Z"), Tints.Sky);

    public static void HullFromAbove(Pen pen) => pen
        .Solid(Form.Half("M0 -46 C16 -28 24 -8 22 14 C21 28 18 38 14 42 L0 42 Z"), Tints.Wood)
        .Flat(Form.Half("M0 -30 C10 -18 14 -6 13 12 L11 32 L0 32 Z"), Palette.WoodLight.Lighter(0.3f));
}

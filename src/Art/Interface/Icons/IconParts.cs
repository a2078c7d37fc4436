namespace Art;

/// <summary>Things that stand in several icons, each filling the square. Place them smaller with <see cref="Pen.Place"/>.</summary>
static class IconParts
{
    public static readonly Form
        Heart = Form.Half("M0 -20 C8 -38 40 -38 40 -10 C40 10 20 24 0 40 Z"),
        Shield = Form.Half("M0 -42 C12 -35 24 -32 37 -32 C40 0 30 28 0 43 Z"),
        Bolt = Form.Of("M10 -44 L-26 6 L-5 6 L-14 44 L28 -12 L6 -12 L24 -44 Z").Soft(4),
        Plus = Form.Box(76, 26, 5) + Form.Box(26, 76, 5),
        Cross = Plus.Turn(45),
        Burst = Form.Of("""
            M4 -46 L12 -24 L33 -37 L27 -15 L46 -8 L29 4 L41 25 L19 20 L12 44 L-2 24
            L-24 40 L-22 17 L-46 16 L-28 0 L-42 -20 L-20 -19 L-17 -40 L-4 -25 Z
            """).Soft(2),
        FlameShape = Form.Of("M6 -45 C8 -26 32 -14 33 10 C34 31 18 43 0 43 C-19 43 -33 31 -32 11 C-31 -4 -23 -9 -22 -26 C-13 -21 -10 -15 -8 -8 C0 -17 6 -28 6 -45 Z"),
        Drop = Form.Half("M0 -44 C10 -24 32 -8 32 14 C32 32 18 43 0 43 Z"),
        Check = Form.Line("M-30 2 L-8 24 L32 -24", 19),
        Cloud = Form.Disc(18).Move(-25, 6) + Form.Disc(25).Move(-3, -4) + Form.Disc(19).Move(23, 3) + Form.Box(80, 22, 11).Move(0, 14);

    /// <summary>Two branches, open at the top.</summary>
    public static readonly Form Laurel = Enumerable.Range(0, 6).Select(i => Form.Oval(6.5f, 12).Turn(24).Move(38, 0).Turn(72 - i * 23))
        .Aggregate(Form.Arc(36, -50, 140, 5), (branch, leaf) => branch + leaf).WithMirror();

    public static void Flame(Pen pen) => pen
        .Solid(FlameShape, Palette.Warn)
        .Flat(FlameShape.Scale(0.66f).Move(0, 14), Tints.Orange)
        .Flat(FlameShape.Scale(0.36f).Move(0, 25), Tints.Cream);

    public static void Ball(Pen pen) => pen
        .Solid(Form.Disc(40), Tints.Steel)
        .Flat(Form.Arc(28, 195, 50, 8), Palette.Foam, 0.9f);

    public static void Skull(Pen pen) => pen
        .Solid(Form.Half("M0 -40 C26 -40 40 -24 40 -5 C40 7 35 14 26 18 L25 34 C25 39 22 41 18 41 L0 41 Z"), Tints.Cream)
        .Flat(Form.Oval(10, 11).Turn(-12).Move(17, -2).WithMirror(), Tints.Ink)
        .Flat(Form.Half("M0 8 L6 19 L0 19 Z").Soft(2), Tints.Ink)
        .Flat(Form.Box(4, 14, 2).Move(9, 37).WithMirror(), Tints.Ink);

    public static void Lock(Pen pen, bool open) => pen
        .Solid(Form.Line(open ? "M-17 0 L-17 -18 C-17 -40 17 -40 17 -18" : "M-17 0 L-17 -16 C-17 -38 17 -38 17 -16 L17 0", 11), Tints.Silver)
        .Solid(Form.Box(64, 46, 9).Move(0, 18), Tints.Brass)
        .Flat(Form.Disc(7).Move(0, 13) + Form.Half("M0 13 L3 13 L6 30 L0 30 Z"), Tints.Ink)
        .Glint(-21, 5, 12, 0);

    /// <summary>The small mark on what mends.</summary>
    public static void Heal(Pen pen) => pen.Solid(Form.Disc(42), Tints.Leaf).Flat(Plus.Scale(0.62f), Tints.Cream);

    /// <summary>The arrow that runs around: again, reload, turn.</summary>
    public static Form RoundArrow(float radius, float width, float from = -60, float sweep = 290) =>
        Form.Arc(radius, from, sweep, width) + Form.Of("M0 -16 L18 6 L-18 6 Z").Soft(3).Turn(180).Move(radius, 0).Turn(from + sweep);

    /// <summary>A plucky little sailing ship from the side, bow to the right.</summary>
    public static void Ship(Pen pen, Color sail) => pen
        .Solid(Form.Box(6, 62, 2).Move(-4, -12), Palette.WoodLight)
        .Solid(Form.Of("M-24 -36 L20 -36 C33 -24 33 -6 22 6 L-24 6 C-14 -8 -14 -23 -24 -36 Z"), sail)
        .Solid(Form.Of("M-43 2 L-28 2 L-24 12 L22 12 L43 4 C40 26 28 40 14 40 L-22 40 C-34 40 -41 22 -43 2 Z").Soft(4), Tints.Wood)
        .Flat(Form.Of("M-39 19 L38 19 L36 25 L-37 25 Z"), Tints.Brass);

    public static void Gear(Pen pen) => pen
        .Solid(Form.Disc(33) + Form.Box(17, 88, 4).Around(8) - Form.Disc(13), Tints.Silver)
        .Glint(-17, -17);

    public static void Clock(Pen pen) => pen
        .Solid(Form.Disc(43), Tints.Brass)
        .Solid(Form.Disc(32), Tints.Cream)
        .Flat(Form.Box(4, 7, 1).Move(0, -25).Around(4), Palette.WoodLight)
        .Flat(Form.Line("M0 -17 L0 0 L12 8", 6.5f), Tints.Ink);

    public static void Bubble(Pen pen) => pen.Solid(Form.Box(88, 66, 22).Move(0, -7) + Form.Of("M-26 16 L-30 44 L2 22 Z").Soft(2), Tints.Cream);
}

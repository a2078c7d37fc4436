namespace Art;

/// <summary>The small signs on buttons and beside texts.</summary>
static class SignIcons
{
    public static readonly Form Return = Form.Of("M-44 -6 L-8 -40 L-8 -20 C26 -20 44 2 40 38 C30 18 14 10 -8 10 L-8 28 Z").Soft(4);
    static readonly Form _arrow = Form.Half("M0 -42 L40 2 L19 2 L19 40 L0 40 Z").Soft(4);

    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["information"] = pen => pen.Solid(Form.Disc(43), Tints.Blue)
            .Flat(Form.Disc(8).Move(0, -20) + Form.Box(14, 34, 4).Move(0, 12), Tints.Cream),
        ["help"] = pen => pen.Solid(Form.Disc(43), Tints.Violet)
            .Flat(Form.Line("M-13 -10 C-13 -30 14 -30 14 -12 C14 -1 0 -2 0 9", 10) + Form.Disc(6.5f).Move(0, 25), Tints.Cream),
        ["back"] = pen => pen.Solid(Return, Tints.Cream),
        ["close"] = pen => pen.Solid(IconParts.Cross, Tints.Cream),
        ["plus"] = pen => pen.Solid(IconParts.Plus, Tints.Cream),
        ["minus"] = pen => pen.Solid(Form.Box(76, 26, 5), Tints.Cream),
        ["arrow-up"] = pen => pen.Solid(_arrow, Tints.Cream),
        ["arrow-right"] = pen => pen.Solid(_arrow.Turn(90), Tints.Cream),
        ["arrow-down"] = pen => pen.Solid(_arrow.Turn(180), Tints.Cream),
        ["arrow-left"] = pen => pen.Solid(_arrow.Turn(-90), Tints.Cream),
        ["upgrade"] = pen => pen.Solid(_arrow, Tints.Leaf).Glint(-8, -20),
        ["check"] = pen => pen.Solid(IconParts.Check, Tints.Leaf),
        ["refresh"] = pen => pen.Solid(IconParts.RoundArrow(33, 12, 20, 115) + IconParts.RoundArrow(33, 12, 200, 115), Tints.Cream),
        ["filter"] = pen => pen.Solid(Form.Of("M-42 -38 L42 -38 L42 -27 L11 6 L11 32 L-11 43 L-11 6 L-42 -27 Z").Soft(4), Tints.Silver).Glint(-17, -25, 16, 0),
        ["search"] = pen => pen.Place(Lens, turn: -45),
        ["share"] = pen => pen.Solid(Form.Line("M27 -27 L-28 0 L27 27", 9)
            + Form.Disc(15).Move(-28, 0) + Form.Disc(15).Move(27, -27) + Form.Disc(15).Move(27, 27), Tints.Sky),
        ["sound"] = pen => pen.Place(Speaker).Solid(Form.Arc(17, -42, 84, 8).Move(3, 0), Tints.Cream).Solid(Form.Arc(35, -42, 84, 8).Move(4, 0), Tints.Cream),
        ["sound-off"] = pen => pen.Place(Speaker).Solid(IconParts.Cross.Scale(0.46f).Move(24, 0), Tints.Red),
        ["language"] = Globe,
        ["quality"] = Painting,
        ["crown"] = Crown,
        ["star"] = pen => pen.Solid(Form.Star(5, 46, 22).Soft(6), Tints.Yellow).Glint(-11, -13, 13, -70),
        ["star-empty"] = pen => pen.Solid(Form.Star(5, 46, 22).Soft(6), Tints.Dark),
        ["lock"] = pen => IconParts.Lock(pen, open: false),
        ["lock-open"] = pen => IconParts.Lock(pen, open: true),
        ["clock"] = IconParts.Clock,
        ["eye"] = Eye,
        ["flag"] = Flag,
        ["flag-free"] = pen => Flag(pen, Tints.Orange),
        ["report"] = pen => pen.Solid(Form.Half("M0 -42 C5 -42 8 -40 10 -36 L46 28 C49 35 45 40 38 40 L0 40 Z"), Tints.Yellow)
            .Flat(Form.Of("M-7 -18 L7 -18 L4 12 L-4 12 Z").Soft(3) + Form.Disc(6).Move(0, 24), Tints.Ink),
        ["pencil"] = pen => pen.Place(Pencil, turn: 45),
        ["bin"] = Bin,
        ["hand"] = Hand,
        ["pause"] = pen => pen.Solid(Form.Box(26, 78, 7).Move(22, 0).WithMirror(), Tints.Cream),
        ["time-stopped"] = BondSkillIcons.RestingHourglass,
    };

    /// <summary>A sailor's glove that points up.</summary>
    static void Hand(Pen pen) => pen
        .Solid(Form.Line("M-28 4 L-12 24", 15), Tints.Cream)
        .Solid(Form.Line("M-10 -38 L-10 14", 17) + Form.Box(54, 34, 13).Move(8, 14), Tints.Cream)
        .Solid(Form.Line("M27 -4 L27 8", 14), Tints.Cream)
        .Solid(Form.Line("M17 -7 L17 8", 14), Tints.Cream)
        .Solid(Form.Line("M6 -9 L6 9", 15), Tints.Cream)
        .Solid(Form.Box(50, 15, 5).Move(8, 37), Tints.Blue)
        .Glint(-13, -30, 15, -90);

    static void Lens(Pen pen) => pen
        .Solid(Form.Box(16, 44, 7).Move(0, 38), Tints.Wood)
        .Solid(Form.Disc(31).Move(0, -15), Tints.Brass)
        .Solid(Form.Disc(21).Move(0, -15), Tints.Ice)
        .Flat(Form.Arc(13, 235, 70, 6).Move(0, -15), Palette.Foam);

    static void Eye(Pen pen) => pen
        .Solid(Form.Of("M-46 0 C-24 -36 24 -36 46 0 C24 36 -24 36 -46 0 Z"), Tints.Cream)
        .Solid(Form.Disc(18), Tints.Sea)
        .Flat(Form.Disc(9), Tints.Ink)
        .Flat(Form.Disc(5).Move(-6, -7), Palette.Foam);

    public static void Flag(Pen pen) => Flag(pen, Tints.Red);

    static void Flag(Pen pen, Color cloth) => pen
        .Solid(Form.Box(9, 90, 4).Move(-30, 0), Tints.Wood)
        .Solid(Form.Of("M-29 -38 C-10 -48 10 -26 40 -36 L30 -14 L40 8 C10 18 -10 -4 -29 8 Z").Soft(2), cloth);

    static void Speaker(Pen pen) => pen.Solid(Form.Of("M-44 -15 L-26 -15 L-2 -36 L-2 36 L-26 15 L-44 15 Z").Soft(5), Tints.Silver).Glint(-13, -14, 14, -40);

    static void Globe(Pen pen) => pen
        .Solid(Form.Disc(43), Tints.Sky)
        .Flat(Form.Of("""
            M-34 -20 C-24 -38 -2 -40 4 -30 C6 -20 -8 -18 -8 -8 C-10 2 -22 2 -26 -6 Z
            M8 2 C18 -8 36 -4 38 4 C34 22 20 34 12 30 C4 22 2 10 8 2 Z M-30 14 C-20 10 -10 20 -14 30 C-22 32 -32 22 -30 14 Z
            """), Tints.Leaf)
        .Glint(-27, -25, 12);

    static void Painting(Pen pen) => pen
        .Solid(Form.Box(88, 74, 5), Tints.Brass)
        .Solid(Form.Box(66, 52, 2), Tints.Sky)
        .Flat(Form.Disc(9).Move(15, -11), Tints.Yellow)
        .Flat(Form.Of("M-33 26 L-33 8 L-16 -10 L2 10 L12 0 L33 18 L33 26 Z"), Tints.Green);

    public static void Crown(Pen pen) => pen
        .Solid(Form.Half("M0 -32 L16 0 L42 -20 L35 34 L0 34 Z").Soft(3) + Form.Disc(7).Move(0, -33) + Form.Disc(6).Move(41, -20).WithMirror(), Tints.Yellow)
        .Flat(Form.Box(72, 8, 0).Move(0, 25) & Form.Half("M0 -32 L42 -20 L35 34 L0 34 Z"), Palette.ActionLip)
        .Flat(Form.Disc(6).Move(0, 9), Tints.Red)
        .Flat(Form.Disc(4.5f).Move(20, 10).WithMirror(), Palette.Gem);

    static void Pencil(Pen pen) => pen
        .Solid(Form.Half("M0 46 L13 20 L0 20 Z"), Tints.Skin)
        .Flat(Form.Half("M0 45 L5 35 L0 35 Z"), Tints.Ink)
        .Solid(Form.Box(26, 46, 1).Move(0, -2), Tints.Yellow)
        .Flat(Form.Box(8, 46, 0).Move(-1, -2), Tints.Cream, 0.6f)
        .Solid(Form.Box(26, 17, 5).Move(0, -35), Tints.Red);

    static void Bin(Pen pen) => pen
        .Solid(Form.Line("M-10 -32 L-10 -41 L10 -41 L10 -32", 7), Tints.Steel)
        .Solid(Form.Half("M0 -20 L30 -20 L25 43 L0 43 Z").Soft(3), Tints.Steel)
        .Solid(Form.Box(78, 14, 5).Move(0, -26), Tints.Steel)
        .Flat(Form.Line("M0 -6 L0 30 M15 -6 L13 30 M-15 -6 L-13 30", 5.5f), Tints.Ink, 0.75f);
}

namespace Art;

/// <summary>What a ship fights with.</summary>
static class ArmsIcons
{
    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["main-gun"] = Gun,
        ["torpedo"] = pen => pen.Place(Torpedo, turn: -38),
        ["twin-torpedo"] = pen => pen.Place(Torpedo, -10, -13, 0.8f, -38).Place(Torpedo, 10, 14, 0.8f, -38),
        ["crossbow"] = pen => pen.Place(Crossbow, -3, 3, turn: 45),
        ["flame"] = IconParts.Flame,
        ["ram"] = Ram,
    };

    public static void Gun(Pen pen) => pen
        .Place(Barrel, 2, -9, 0.98f, -24)
        .Solid(Form.Disc(19).Move(-7, 24), Tints.Wood)
        .Flat(Form.Box(5, 32, 2).Around(4).Turn(20).Move(-7, 24), Palette.WoodDark, 0.6f)
        .Solid(Form.Disc(6).Move(-7, 24), Tints.Brass);

    /// <summary>Lies along x, muzzle to the right.</summary>
    public static void Barrel(Pen pen)
    {
        var body = Form.Of("M-32 -18 C-41 -12 -41 12 -32 18 L28 12 L28 -12 Z");
        pen.Solid(Form.Disc(7).Move(-39, 0), Tints.Brass)
            .Solid(body, Tints.Steel)
            .Flat(body & (Form.Box(8, 40, 0).Move(-18, 0) + Form.Box(5, 40, 0).Move(6, 0)), Tints.Brass)
            .Solid(Form.Box(13, 34, 5).Move(32, 0), Tints.Brass)
            .Flat(Form.Box(24, 4.5f, 2).Move(-2, -8), Palette.Foam, 0.85f);
    }

    public static void CrossedGuns(Pen pen) => pen.Place(LongBarrel, turn: 45, mirrored: true).Place(LongBarrel, turn: -45);

    /// <summary>Slimmer, so that two can cross, and with cream rings, which show on the orange button.</summary>
    static void LongBarrel(Pen pen) => pen
        .Solid(Form.Disc(7).Move(-52, 0), Tints.Cream)
        .Solid(Form.Of("M-44 -16 C-52 -10 -52 10 -44 16 L44 9 L44 -9 Z"), Tints.Steel)
        .Solid(Form.Box(10, 35, 4).Move(-28, 0), Tints.Cream)
        .Solid(Form.Of("M38 -11 L53 -18 L53 18 L38 11 Z").Soft(3), Tints.Cream)
        .Flat(Form.Box(26, 4.5f, 2).Move(20, -4), Palette.Foam, 0.85f);

    /// <summary>Lies along x, nose to the right.</summary>
    public static void Torpedo(Pen pen)
    {
        var body = Form.Of("M-38 -8 C-30 -15 -20 -16 -10 -16 L22 -16 C50 -16 50 16 22 16 L-10 16 C-20 16 -30 15 -38 8 Z");
        pen.Solid(Form.Of("M-22 0 L-32 -25 L-46 -25 L-41 0 L-46 25 L-32 25 Z").Soft(3), Tints.Red)
            .Solid(body, Tints.Sky)
            .Flat(body & Form.Box(40, 40, 0).Move(40, 0), Tints.Red)
            .Flat(body & Form.Box(6, 40, 0).Move(18, 0), Tints.Cream)
            .Flat(Form.Box(24, 5, 2.5f).Move(-3, -9), Palette.Foam, 0.9f);
    }

    /// <summary>Points up.</summary>
    public static void Crossbow(Pen pen) => pen
        .Flat(Form.Line("M-39 -8 L0 20 L39 -8", 3.5f), Tints.Cream)
        .Solid(Form.Line("M-40 -6 C-30 -27 -14 -28 0 -28 C14 -28 30 -27 40 -6", 10), Tints.Red)
        .Solid(Form.Box(15, 72, 5).Move(0, 10), Tints.Wood)
        .Solid(Form.Of("M0 -50 L11 -28 L3.5 -30 L3.5 18 L-3.5 18 L-3.5 -30 L-11 -28 Z"), Tints.Silver);

    static void Ram(Pen pen)
    {
        var bow = Form.Of("M-46 -26 C-26 -22 -4 -28 12 -41 C13 -16 6 14 -12 38 L-46 38 Z").Soft(3);
        pen.Solid(Form.Star(9, 25, 13).Move(26, 12), Tints.Yellow)
            .Solid(Form.Of("M-10 -9 C12 -7 28 2 44 13 C28 23 10 28 -16 29 Z"), Tints.Silver)
            .Solid(bow, Tints.Wood)
            .Flat(bow & Form.Line("M-50 -12 C-26 -8 0 -14 20 -28", 7), Tints.Cream)
            .Flat(bow & Form.Line("M-50 8 C-26 12 -6 8 14 0 M-50 24 C-34 27 -16 26 4 20", 3.5f), Palette.WoodDark, 0.6f)
            .Solid(Form.Of("M-17 -14 L-1 -16 C-1 2 -8 21 -17 33 L-29 32 C-21 17 -17 2 -17 -14 Z").Soft(3), Tints.Brass);
    }
}

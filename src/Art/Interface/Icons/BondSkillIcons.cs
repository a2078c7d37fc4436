namespace Art;

/// <summary>What ships learn from one another in a fleet, numbered as in the game's tables.</summary>
static class BondSkillIcons
{
    static readonly Action<Pen>[] _skills =
    [
        Echo, Rocket, Storm, Clover, Hourglass, RamHead, Bottle, Crab,
        BurningSkull, Turtle, Slingshot, WarHorn, Octopus, Gauge, Die,
    ];

    public static readonly Dictionary<string, Action<Pen>> All = Icons.Numbered("bond-skill", _skills);

    public static void Echo(Pen pen) => pen
        .Solid(Form.Arc(43, -32, 64, 7).WithMirror(), Tints.Cream)
        .Solid(Form.Disc(9).Move(0, 28), Tints.Steel)
        .Solid(Form.Ring(9, 5).Move(0, -35), Tints.Steel)
        .Solid(Form.Half("M0 -32 C13 -32 16 -20 17 -6 C18 8 22 14 29 23 L0 23 Z").Soft(3), Tints.Yellow)
        .Glint(-8, -12, 17, 95);

    static void Rocket(Pen pen) => pen
        .Place(IconParts.Flame, -25, 23, 0.55f, 232)
        .Place(ArmsIcons.Torpedo, 9, -8, 0.85f, -38);

    static void Storm(Pen pen) => pen
        .Solid(IconParts.Bolt.Scale(0.62f).Move(0, 20), Tints.Yellow)
        .Solid(IconParts.Cloud.Move(0, -14), Tints.Steel)
        .Glint(-22, -14);

    public static void Clover(Pen pen) => pen
        .Solid(Form.Line("M2 6 C6 22 14 34 24 41", 7), Tints.Green)
        .Solid(IconParts.Heart.Move(0, -40).Scale(0.54f).Around(4).Turn(45).Move(0, -4), Tints.Leaf)
        .Flat(Form.Line("M0 -8 L0 -24", 4).Around(4).Turn(45).Move(0, -4), Tints.Cream, 0.7f);

    static readonly Form _glass = Form.Half("M0 -32 L24 -32 C24 -12 7 -6 7 0 C7 6 24 12 24 32 L0 32 Z");

    static void Hourglass(Pen pen) => Hourglass(pen, Form.Half("M0 -16 L17 -16 C13 -7 2 -4 2 2 L2 14 C10 18 18 22 19 32 L0 32 Z"));

    /// <summary>On its side: the sand lies still.</summary>
    public static void RestingHourglass(Pen pen) => pen.Place(p => Hourglass(p, _glass & Form.Of("M4 -32 C9 -22 3 -12 0 0 C3 12 9 22 4 32 L30 32 L30 -32 Z")), turn: 90);

    static void Hourglass(Pen pen, Form sand) => pen
        .Solid(_glass, Tints.Ice)
        .Flat(sand, Tints.Orange)
        .Solid(Form.Box(64, 13, 5).Move(0, -37) + Form.Box(64, 13, 5).Move(0, 37), Tints.Wood)
        .Glint(-15, -23, 9, 90);

    public static void RamHead(Pen pen) => pen
        .Solid(Form.Half("M0 -22 C16 -22 19 -8 17 6 C15 22 12 41 0 41 Z"), Tints.Cream)
        .Solid((Form.Line("M11 -23 C32 -36 44 -16 39 2 C35 16 20 14 21 3", 12) + Form.Disc(9).Move(28, 3)).WithMirror(), Tints.Brass)
        .Solid(Form.Disc(11).Move(11, -25).WithMirror() + Form.Disc(12).Move(0, -30), Tints.Cream)
        .Flat(Form.Line("M23 5 C22 -7 34 -7 33 2", 3.5f).WithMirror() + Form.Oval(3.2f, 5).Move(9, 2).WithMirror() + Form.Oval(2, 3).Move(4, 30).WithMirror(), Tints.Ink);

    static void Bottle(Pen pen) => pen
        .Solid(Form.Box(15, 16, 4).Move(0, -38), Tints.Wood)
        .Solid(Form.Half("M0 -31 L11 -31 L11 -16 C12 -8 29 -6 29 10 L29 34 C29 41 26 44 19 44 L0 44 Z"), Tints.Leaf)
        .Flat(Form.Box(58, 30, 0).Move(0, 18), Tints.Cream)
        .Flat(IconParts.Heart.Scale(0.29f).Move(0, 18), Tints.Red)
        .Glint(-4, -18, 14, 90);

    public static void Crab(Pen pen) => pen
        .Solid(Form.Line("M20 14 L38 22 M18 22 L34 34 M12 28 L24 43 M24 6 L33 -8", 7).WithMirror(), Tints.Red)
        .Solid((Form.Disc(14) - Form.Of("M0 2 L-10 -22 L8 -22 Z")).Turn(-8).Move(33, -22).WithMirror(), Tints.Red)
        .Solid(Form.Oval(29, 21).Move(0, 16), Tints.Red)
        .Solid(Form.Disc(9).Move(10, -5).WithMirror(), Tints.Cream)
        .Flat(Form.Disc(4).Move(8, -4).WithMirror() + Form.Line("M-10 24 C-4 18 4 18 10 24", 4), Tints.Ink);

    static void BurningSkull(Pen pen) => pen.Place(IconParts.Flame, 0, -2, 1.05f).Place(IconParts.Skull, 0, 15, 0.62f);

    public static void Turtle(Pen pen) => pen
        .Solid(Form.Box(17, 22, 7).Move(-24, 26) + Form.Box(17, 22, 7).Move(12, 26)
            + Form.Of("M10 18 C20 14 20 -14 34 -14 C48 -14 48 6 38 10 C32 14 28 26 14 28 Z"), Tints.Leaf)
        .Flat(Form.Disc(3.5f).Move(37, -4), Tints.Ink)
        .Solid(Form.Of("M-45 21 C-46 -40 22 -42 24 21 Z").Soft(4), Tints.Wood)
        .Flat(Form.Star(6, 12, 10.4f).Move(-11, -6) + Form.Of("M-39 12 L-28 4 L-22 14 Z") + Form.Of("M19 12 L6 4 L0 14 Z"), Tints.Brass);

    static void Slingshot(Pen pen) => pen
        .Solid(Form.Line("M0 40 L0 12 C-16 6 -25 -6 -25 -32 M0 12 C16 6 25 -6 25 -32", 13), Tints.Wood)
        .Solid(Form.Line("M-25 -30 L0 -12 L25 -30", 6), Tints.Red)
        .Place(IconParts.Ball, 0, -16, 0.34f);

    static void WarHorn(Pen pen)
    {
        var horn = Form.Of("M-46 0 C-40 48 36 50 44 -24 L12 -33 C10 6 -18 20 -36 -6 Z").Soft(2);
        pen.Solid(horn, Tints.Cream)
            .Flat(horn & (Form.Box(9, 60, 0).Turn(48).Move(-26, 14) + Form.Box(10, 60, 0).Turn(-52).Move(20, 10)), Tints.Red)
            .Solid(Form.Box(42, 13, 5).Turn(15).Move(28, -30), Tints.Brass)
            .Solid(Form.Box(11, 17, 4).Turn(-32).Move(-39, -5), Tints.Brass);
    }

    public static void Octopus(Pen pen) => pen
        .Solid(Form.Line("M6 8 C6 26 8 36 16 41 M16 6 C18 24 28 34 40 28 M24 0 C28 12 40 14 42 2", 11).WithMirror(), Tints.Violet)
        .Solid(Form.Half("M0 -44 C24 -44 34 -24 31 -8 C29 4 26 14 14 16 L0 16 Z"), Tints.Violet)
        .Solid(Form.Disc(8.5f).Move(12, -6).WithMirror(), Tints.Cream)
        .Flat(Form.Disc(4).Move(10, -5).WithMirror(), Tints.Ink)
        .Glint(-15, -29);

    static void Gauge(Pen pen) => pen
        .Solid(Form.Disc(43), Tints.Brass)
        .Solid(Form.Disc(33), Tints.Cream)
        .Flat(Form.Arc(23, 150, 90, 9), Tints.Leaf).Flat(Form.Arc(23, 300, 90, 9), Tints.Red).Flat(Form.Arc(23, 240, 60, 9), Tints.Yellow)
        .Solid(Form.Half("M0 -27 L6 4 L0 4 Z").Turn(58) + Form.Disc(7), Tints.Steel);

    static void Die(Pen pen)
    {
        Form side = Form.Of("M-39 -20 L0 0 L0 45 L-39 24 Z").Soft(3);
        pen.Solid(Form.Half("M0 -43 L39 -22 L0 0 Z").Soft(3), Tints.Red.Lighter(0.25f)).Solid(side, Tints.Red).Solid(side.Mirror(), Tints.Red.Darker(0.25f))
            .Flat(Form.Oval(7, 4).Move(0, -21), Tints.Cream)
            .Flat((Form.Oval(4.5f, 6).Move(-28, -1) + Form.Oval(4.5f, 6).Move(-19, 13) + Form.Oval(4.5f, 6).Move(-10, 26)), Tints.Cream)
            .Flat(Form.Oval(4.5f, 6).Move(12, 8) + Form.Oval(4.5f, 6).Move(27, 0) + Form.Oval(4.5f, 6).Move(12, 28) + Form.Oval(4.5f, 6).Move(27, 20), Tints.Cream);
    }
}

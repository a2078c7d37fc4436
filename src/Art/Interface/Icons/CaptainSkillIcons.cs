namespace Art;

/// <summary>What captains can do in battle, numbered as the captains are.</summary>
static class CaptainSkillIcons
{
    static readonly Action<Pen>[] _skills =
    [
        FireBurst, RoundShield, ShieldWall, IceShell, HealingShell, SlowingShell, Mine, ShockWave,
        Hood, Pistol, Turret, Nova, Shark, SealingShell, CounterShield, Blessing,
    ];

    public static readonly Dictionary<string, Action<Pen>> All = Icons.Numbered("captain-skill", _skills);

    static void IceShell(Pen pen) => Shell(pen, Tints.Ice, Snowflake);
    static void HealingShell(Pen pen) => Shell(pen, Tints.Leaf, effect => effect.Solid(IconParts.Plus, Tints.Cream));
    static void SlowingShell(Pen pen) => Shell(pen, Tints.Wood, Net);
    static void SealingShell(Pen pen) => Shell(pen, Tints.Violet, effect => IconParts.Lock(effect, open: false));

    /// <summary>It flies to the upper right and carries its effect as a picture.</summary>
    static void Shell(Pen pen, Color colour, Action<Pen> effect) => pen
        .Solid(Form.Half("M0 -44 C18 -44 31 -31 31 -13 C31 4 19 10 21 32 C12 24 9 26 0 50 Z").Turn(45), colour)
        .Solid(Form.Disc(25).Move(9, -9), colour.Mix(Palette.Ink, 0.45f))
        .Place(effect, 9, -9, 0.38f);

    static void Snowflake(Pen pen) => pen.Flat(Form.Line("M0 0 L0 -42 M-15 -36 L0 -24 L15 -36", 10).Around(6), Palette.Foam);

    static void Net(Pen pen) => pen.Flat((Form.Line("M-16 -48 L-16 48 M16 -48 L16 48", 9) + Form.Line("M-48 -16 L48 -16 M-48 16 L48 16", 9)).Turn(45), Tints.Cream);

    static void FireBurst(Pen pen) => pen
        .Solid(IconParts.FlameShape.Scale(0.42f).Move(0, -27).Around(8), Palette.Warn)
        .Flat(IconParts.FlameShape.Scale(0.24f).Move(0, -25).Around(8), Tints.Yellow)
        .Solid(Form.Disc(23), Tints.Sea)
        .Place(pen => IconParts.Ship(pen, Tints.Cream), 0, 0, 0.42f);

    static void RoundShield(Pen pen) => pen
        .Solid(Form.Disc(43), Tints.Brass)
        .Solid(Form.Disc(32), Tints.Sky)
        .Flat(Form.Disc(32) & Form.Box(13, 90, 0).Around(4), Tints.Ice)
        .Flat(Form.Disc(3).Move(0, -37.5f).Around(12), Palette.ActionLip)
        .Solid(Form.Disc(12), Tints.Brass);

    static void ShieldWall(Pen pen)
    {
        Form brick = Form.Box(26, 17, 3), half = Form.Box(12, 17, 3);
        foreach (int side in (int[])[-1, 0, 1])
            pen.Solid(Form.Box(19, 19, 3).Move(side * 33, -33), Tints.Ice).Solid(brick.Move(side * 29, 7), Tints.Ice);
        foreach (int row in (int[])[-13, 27])
            pen.Solid(half.Move(-36.5f, row), Tints.Sky).Solid(brick.Move(-14.5f, row), Tints.Sky)
                .Solid(brick.Move(14.5f, row), Tints.Sky).Solid(half.Move(36.5f, row), Tints.Sky);
    }

    static void Mine(Pen pen) => pen
        .Solid(Form.Box(11, 88, 4).Around(8), Tints.Brass)
        .Solid(Form.Disc(32), Tints.Dark)
        .Flat(Form.Arc(23, 195, 50, 7), Palette.Foam, 0.9f)
        .Solid(Form.Disc(11), Palette.Enemy);

    static void ShockWave(Pen pen) => pen
        .Solid(Form.Arc(56, 222, 96, 9).Move(0, 19), Tints.Yellow)
        .Solid(Form.Arc(38, 218, 104, 9).Move(0, 19), Tints.Orange)
        .Solid(Form.Of("M-26 14 L26 14 L26 36 C14 45 -14 45 -26 36 Z"), Tints.Red)
        .Flat(Form.Line("M-22 22 L-11 37 L0 22 L11 37 L22 22", 3.5f), Tints.Cream)
        .Solid(Form.Oval(29, 10).Move(0, 12), Tints.Cream);

    static void Hood(Pen pen) => pen
        .Solid(Form.Half("M0 -45 C14 -42 38 -24 36 6 C36 16 44 28 42 40 C28 45 12 45 0 45 Z"), Tints.Violet)
        .Flat(Form.Half("M0 -25 C15 -23 25 -10 24 6 C23 20 12 27 0 30 Z"), Tints.Ink)
        .Flat(Form.Of("M5 0 C10 -8 18 -8 21 -5 C19 5 10 7 5 0 Z").WithMirror(), Palette.Own);

    static void Pistol(Pen pen) => pen
        .Solid(Form.Star(9, 25, 12).Move(30, -24), Tints.Red)
        .Flat(Form.Star(9, 14, 7).Move(30, -24), Tints.Yellow)
        .Solid(Form.Ring(11, 4.5f).Move(-7, 11), Tints.Brass)
        .Solid(Form.Box(56, 15, 4).Turn(-24).Move(-1, -10), Tints.Silver)
        .Solid(Form.Of("M12 -8 L16 1 L-6 10 C-16 16 -18 28 -19 38 L-39 40 C-43 22 -38 0 -20 -2 Z").Soft(3), Tints.Wood)
        .Solid(Form.Box(28, 11, 4).Turn(-6).Move(-29, 40), Tints.Brass)
        .Solid(Form.Box(11, 22, 4).Turn(-24).Move(23, -20), Tints.Brass);

    static void Turret(Pen pen) => pen
        .Solid(Form.Of("M-42 24 C-42 -34 26 -34 26 24 Z").Soft(3), Tints.Red)
        .Glint(-25, -6, 14)
        .Place(ArmsIcons.Barrel, 17, -14, 0.76f, -24)
        .Solid(Form.Disc(14).Move(-8, -3), Tints.Brass)
        .Solid(Form.Box(88, 19, 5).Move(0, 32), Tints.Wood)
        .Flat(Form.Disc(3.5f).Move(30, 32).WithMirror() + Form.Disc(3.5f).Move(0, 32), Tints.Brass);

    static void Nova(Pen pen)
    {
        Form ring = (Form.Oval(47, 18) - Form.Oval(38, 10)).Turn(-22), front = ring & Form.Box(120, 60, 0).Move(0, 30).Turn(-22);
        pen.Solid(ring, Tints.Violet).Solid(Form.Star(8, 43, 17).Soft(2), Tints.Yellow).Flat(Form.Star(8, 21, 9), Tints.Cream).Solid(front, Tints.Violet);
    }

    public static void Shark(Pen pen) => pen
        .Flat(Form.Of("M42 -14 L4 4 L36 24 Z"), Tints.Red)
        .Solid(Form.Of("M-31 2 C-36 -20 -32 -36 -24 -45 C-17 -30 -10 -24 4 -22 Z").Soft(2), Tints.Steel)
        .Solid(Form.Of("M-43 42 C-43 8 -26 -22 8 -31 C24 -35 40 -30 46 -20 C46 -14 43 -10 39 -8 C26 -6 14 -2 5 6 C13 13 24 17 35 17 C33 30 20 42 4 44 Z"), Tints.Steel)
        .Flat(Form.Of("M-20 44 C-14 28 -6 16 5 8 C13 15 24 19 33 19 C30 30 20 40 4 43 Z"), Tints.Cream)
        .Flat(Form.Of("M39 -9 L34 2 L28 -6 L23 5 L17 -3 L13 7 L8 3 L16 -2 L28 -6 Z") + Form.Of("M32 18 L29 8 L22 16 L18 7 L13 12 L22 17 Z"), Tints.Cream)
        .Flat(Form.Disc(4.5f).Move(20, -19), Tints.Ink)
        .Solid(Form.Of("M-46 34 C-36 24 -30 34 -20 34 C-10 34 -8 26 2 28 C12 30 12 36 22 34 C32 32 36 26 46 34 L42 45 L-42 45 Z").Soft(3), Tints.Sea);

    static void CounterShield(Pen pen) => pen
        .Solid(IconParts.Shield.Scale(0.92f).Move(-9, 0), Tints.Silver)
        .Flat(IconParts.Shield.Scale(0.7f).Move(-9, 0), Tints.Sky)
        .Flat(IconParts.Shield.Scale(0.7f).Move(-9, 0) & Form.Box(13, 120, 0).Turn(35).Move(-14, 0), Palette.Foam, 0.8f)
        .Solid(Form.Line("M43 -32 L8 -2 L28 17", 10) + Form.Of("M44 33 L18 28 L38 8 Z").Soft(2), Tints.Orange);

    static void Blessing(Pen pen) => pen
        .Solid(Form.Half("M0 -46 L7 -46 L0 0 Z").Around(10), Tints.Yellow)
        .Solid(Form.Half("M0 -32 C14 -30 20 -22 22 -14 L0 -14 Z") + Form.Box(34, 10, 3).Move(0, 28), Tints.Brass)
        .Solid(Form.Box(30, 38, 5).Move(0, 6), Tints.Cream)
        .Place(IconParts.Flame, 0, 7, 0.34f);
}

namespace Art;

/// <summary>What the battle tells a player.</summary>
static class SignalIcons
{
    static readonly Form _bones = (Form.Box(88, 9, 4) + (Form.Disc(7).Move(41, -5) + Form.Disc(7).Move(41, 5)).WithMirror())
        .Scale(0.88f).Turn(26).Move(0, 18).WithMirror();

    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["armour"] = Armour,
        ["reload"] = pen => pen.Solid(IconParts.RoundArrow(35, 11), Tints.Orange).Place(IconParts.Ball, 0, 0, 0.48f),
        ["range"] = pen => pen.Place(Spyglass, turn: -35),
        ["critical"] = BrokenShield,
        ["repair"] = pen => pen.Place(Wrench, 0, 0, 0.95f, -45).Place(Hammer, 0, 0, 0.95f, 45),
        ["lock-on"] = pen => pen.Solid(Form.Ring(33, 9) + Form.Box(10, 24, 3).Move(0, -33).Around(4), Palette.Enemy).Solid(Form.Disc(9), Tints.Cream),
        ["sunk"] = pen => pen.Solid(_bones, Tints.Sand).Place(IconParts.Skull, 0, -8, 0.8f),
        ["respawn"] = pen => pen.Place(LifeBuoy).Solid(Form.Half("M0 -24 L22 2 L9 2 L9 22 L0 22 Z").Soft(3), Tints.Leaf),
        ["weak-signal"] = pen => Waves(pen, 2, Tints.Yellow),
        ["signal-0"] = pen => Waves(pen, 1, Tints.Red),
        ["signal-1"] = pen => Waves(pen, 2, Tints.Yellow),
        ["signal-2"] = pen => Waves(pen, 3, Tints.Yellow),
        ["signal-3"] = pen => Waves(pen, 3, Tints.Leaf),
        ["island-ahead"] = pen => pen.Place(Island, -2, -2).Place(No, 27, 26, 0.42f),
    };

    public static void Armour(Pen pen) => pen
        .Solid(IconParts.Shield, Tints.Brass)
        .Solid(IconParts.Shield.Scale(0.74f), Tints.Steel)
        .Flat(Form.Half("M0 -32 C9 -27 18 -24 27 -24 C29 0 22 20 0 31 Z") & Form.Box(50, 90, 0).Move(25, 0), Tints.Silver)
        .Glint(-15, -15, 14, 90);

    /// <summary>How well the servers are heard: a dot and two waves, so many of them lit.</summary>
    static void Waves(Pen pen, int lit, Color tint) => pen
        .Solid(Form.Disc(10).Move(0, 30), tint)
        .Solid(Form.Arc(34, -135, 90, 13).Move(0, 30), lit > 1 ? tint : Tints.Dark)
        .Solid(Form.Arc(62, -135, 90, 13).Move(0, 30), lit > 2 ? tint : Tints.Dark);

    static void BrokenShield(Pen pen)
    {
        Form crack = Form.Of("M-60 -60 L2 -60 L-9 -20 L10 -4 L-8 13 L3 60 L-60 60 Z"), shield = IconParts.Shield.Scale(0.88f), inner = IconParts.Shield.Scale(0.64f);
        pen.Solid(IconParts.Burst, Tints.Yellow)
            .Place(p => p.Solid(shield & crack, Tints.Red).Flat(inner & crack, Tints.Cream), -5, 1, turn: -7)
            .Place(p => p.Solid(shield - crack, Tints.Red).Flat(inner - crack, Tints.Cream), 6, 1, turn: 7);
    }

    static void Spyglass(Pen pen) => pen
        .Solid(Form.Box(24, 17, 3).Move(-34, 0), Tints.Brass)
        .Solid(Form.Box(30, 24, 3).Move(-12, 0), Tints.Wood)
        .Solid(Form.Of("M2 -15 L36 -19 L36 19 L2 15 Z"), Tints.Wood)
        .Solid(Form.Box(9, 33, 3).Move(2, 0), Tints.Brass)
        .Solid(Form.Box(11, 46, 4).Move(40, 0), Tints.Brass)
        .Flat(Form.Box(18, 5, 2.5f).Move(19, -8), Palette.Foam, 0.85f);

    /// <summary>Both tools stand upright, heads on top.</summary>
    public static void Hammer(Pen pen) => pen
        .Solid(Form.Box(12, 78, 5).Move(0, 8), Tints.Wood)
        .Solid(Form.Of("M-25 -44 L14 -44 C24 -42 28 -36 32 -26 C24 -28 20 -24 14 -20 L-25 -20 Z").Soft(4), Tints.Silver);

    public static void Wrench(Pen pen) => pen
        .Solid(Form.Box(14, 70, 6).Move(0, 10) + Form.Disc(20).Move(0, -27) - Form.Box(14, 26, 5).Move(0, -42), Tints.Steel);

    static void LifeBuoy(Pen pen)
    {
        var ring = Form.Ring(43, 18);
        pen.Solid(ring, Tints.Cream).Flat(ring & (Form.Box(24, 100, 0) + Form.Box(100, 24, 0)).Turn(45), Tints.Red);
    }

    public static void Target(Pen pen) => pen
        .Solid(Form.Disc(42), Tints.Cream).Flat(Form.Ring(34, 11), Tints.Red).Flat(Form.Disc(11), Tints.Red);

    static void Island(Pen pen) => pen
        .Solid(Form.Line("M2 20 C0 4 4 -10 12 -20", 9), Tints.Wood)
        .Solid(Form.Of("""
            M12 -20 C4 -40 -18 -40 -26 -22 C-14 -26 -4 -24 12 -20 C-4 -20 -16 -8 -14 6 C-6 -6 2 -12 12 -20
            C18 -8 30 -6 38 4 C40 -12 30 -22 12 -20 C24 -24 34 -26 44 -20 C40 -38 18 -38 12 -20 Z
            """), Tints.Leaf)
        .Solid(Form.Of("M-44 34 C-32 8 -8 12 6 16 C24 10 38 20 44 34 Z").Soft(4), Tints.Sand)
        .Solid(Form.Box(90, 12, 6).Move(0, 35), Tints.Sea);

    /// <summary>The small mark on what can't be done.</summary>
    public static void No(Pen pen) => pen.Solid(Form.Disc(42), Tints.Red).Flat(Form.Box(52, 15, 4).Turn(45), Tints.Cream);
}

namespace Art;

/// <summary>The ships' own skills, numbered as in the game's tables.</summary>
static class ShipSkillIcons
{
    static readonly Action<Pen>[] _skills =
    [
        LastStand, SecondWind, PowderKeg, LongShot, QuickHands, QuickLauncher, BandagedHeart,
        FreshWind, Breeze, HealingUnderSail, SpareMoment, Magnet, Siphon, ThickHull,
    ];

    public static readonly Dictionary<string, Action<Pen>> All = Icons.Numbered("ship-skill", _skills);

    static void LastStand(Pen pen) => pen
        .Solid(Form.Box(9, 92, 4).Move(-30, 0), Tints.Wood)
        .Solid(Form.Of("M-32 -38 C-14 -46 6 -30 38 -38 L29 -26 L44 -17 L30 -8 L43 6 L24 8 L26 20 L12 10 C-6 8 -18 14 -32 16 Z"), Tints.Red)
        .Flat(Form.Of("M14 -2 L22 -6 L20 4 Z"), Tints.Ink)
        .Place(IconParts.Skull, -5, -13, 0.36f);

    static void SecondWind(Pen pen) => pen
        .Place(CourseIcons.Wing, 21, -12, 0.56f).Place(CourseIcons.Wing, -21, -12, 0.56f, mirrored: true)
        .Solid(IconParts.Heart.Scale(0.76f).Move(0, 8), Tints.Red)
        .Flat(Form.Of("M-3 -8 L6 2 L-1 9 L8 18 L2 34 L0 19 L-9 10 L-3 3 Z"), Tints.Ink);

    static void PowderKeg(Pen pen)
    {
        var keg = Form.Half("M0 -26 L23 -26 C34 -8 34 22 23 42 L0 42 Z");
        pen.Solid(Form.Line("M0 -26 C0 -38 8 -40 16 -37", 6), Tints.Cream)
            .Solid(Form.Star(8, 17, 8).Move(23, -33), Tints.Yellow)
            .Solid(keg, Tints.Wood)
            .Flat(keg & (Form.Box(80, 8, 0).Move(0, -13) + Form.Box(80, 8, 0).Move(0, 29)), Tints.Steel)
            .Solid(IconParts.FlameShape.Scale(0.3f).Move(0, 8), Palette.Warn);
    }

    static void LongShot(Pen pen) => pen
        .Place(SignalIcons.Target, 15, -15, 0.72f)
        .Solid(Form.Line("M-12 -1 L-30 17 M-7 14 L-40 43 M8 18 L-8 34", 8), Tints.Orange)
        .Place(IconParts.Ball, 6, 0, 0.4f);

    static void QuickHands(Pen pen)
    {
        pen.Place(IconParts.Ball, 0, -15, 0.72f).Solid(Form.Box(46, 28, 12).Move(0, 22) + Form.Box(13, 34, 6.5f).Turn(-38).Move(-30, 8), Tints.Cream);
        for (int finger = 0; finger < 4; finger++) pen.Solid(Form.Box(12, 26, 6).Move(finger * 12 - 17, 5), Tints.Cream);
        pen.Solid(Form.Box(50, 13, 4).Move(0, 39), Tints.Blue);
    }

    static void QuickLauncher(Pen pen) => pen.Solid(IconParts.RoundArrow(36, 11), Tints.Orange).Place(ArmsIcons.Torpedo, 0, 0, 0.55f, -38);

    static void BandagedHeart(Pen pen)
    {
        Form strip = Form.Box(70, 17, 6), heart = IconParts.Heart.Scale(1.08f).Move(0, -1);
        pen.Solid(heart, Tints.Red).Solid(strip.Turn(-35).Move(0, -1), Tints.Sand).Solid(strip.Turn(35).Move(0, -1), Tints.Cream)
            .Flat(Form.Disc(2.2f).Move(5, 0).Around(4).Turn(45).Move(0, -1), Palette.WoodLight).Glint(-26, -20, 10);
    }

    static void FreshWind(Pen pen) => pen.Place(CourseIcons.Boost, -3, -3, 0.92f).Place(IconParts.Heal, 28, 27, 0.42f);

    static void Breeze(Pen pen) => pen
        .Solid(Form.Line("M14 2 L38 2 M12 17 L42 17 M6 32 L30 32", 8), Tints.Ice)
        .Solid(IconParts.Cloud.Scale(0.86f).Move(-9, -9), Tints.Cream)
        .Flat(Form.Disc(4).Move(-14, -12) + Form.Disc(4).Move(4, -12), Tints.Ink)
        .Flat(Form.Disc(5.5f).Move(3, 2), Tints.Ink)
        .Flat(Form.Oval(6, 4).Move(-22, -3), Tints.Red, 0.45f);

    static void HealingUnderSail(Pen pen) => pen
        .Solid(CourseIcons.Streaks.Scale(1.15f).Move(-30, 0), Tints.Cream)
        .Solid(IconParts.Plus.Scale(0.88f).Move(12, 0), Tints.Leaf)
        .Glint(4, -22, 10, 90);

    static void SpareMoment(Pen pen) => pen.Place(IconParts.Clock, 0, 10, 0.82f).Place(GoodsIcons.CaptainHat, 0, -21, 0.72f);

    static void Magnet(Pen pen)
    {
        var shoe = Form.Half("M0 44 C24 44 38 28 38 6 L38 -24 L16 -24 L16 6 C16 16 10 22 0 22 Z");
        pen.Solid(shoe, Tints.Red).Solid(Form.Box(22, 15, 2).Move(27, -18).WithMirror(), Tints.Silver)
            .Solid(IconParts.Heart.Scale(0.3f).Move(0, -25), Tints.Leaf).Glint(-27, 12, 12, 90);
    }

    static void Siphon(Pen pen) => pen
        .Solid(IconParts.Drop, Tints.Red)
        .Solid(IconParts.Plus.Scale(0.38f).Move(2, 14), Tints.Cream)
        .Glint(-16, -3, 13, -65);

    static void ThickHull(Pen pen)
    {
        pen.Solid(IconParts.Shield, Tints.Wood)
            .Flat(IconParts.Shield & Form.Line("M-12 -60 L-12 60 M12 -60 L12 60", 3.5f), Palette.WoodDark, 0.7f)
            .Solid(IconParts.Shield & Form.Box(100, 12, 0).Move(0, -20), Tints.Steel)
            .Place(IconParts.Ball, 5, 9, 0.42f);
    }
}

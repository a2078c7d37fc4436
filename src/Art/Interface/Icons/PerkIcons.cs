namespace Art;

/// <summary>What one may choose on an expedition, numbered as in the game's tables.</summary>
static class PerkIcons
{
    static readonly Action<Pen>[] _perks =
    [
        DryPowder, SharpTools, IronNose, ThickPlanks, QuickLoaders, BusyHands, FreshWind, CleanKeel, KeenEyes, HeavyHands,
        GoodCook, GoodCarpenter, WireCutters, pen => Netted(pen, "torpedo"), pen => Netted(pen, "twin-torpedo"), WetBlankets, GiantTamer, ThornyHull, LoosePlank,
    ];

    public static readonly Dictionary<string, Action<Pen>> All = Icons.Numbered("perk", _perks);

    static void DryPowder(Pen pen) => pen
        .Solid(IconParts.Burst.Scale(0.62f).Move(20, -24), Tints.Orange)
        .Solid(Form.Half("M0 -28 C12 -28 14 -20 11 -14 C30 -6 38 10 36 26 C35 38 26 43 0 43 Z").Move(-8, 0), Tints.Sand)
        .Solid(Form.Box(34, 9, 4).Move(-8, -13), Tints.Red)
        .Place(IconParts.Skull, -8, 16, 0.36f);

    static void SharpTools(Pen pen) => pen.Place(ArmsIcons.Torpedo, 5, 5, 0.84f, -38).Solid(Form.Star(4, 21, 6).Move(-24, -25), Tints.Yellow).Solid(Form.Star(4, 12, 4).Move(-36, 4), Tints.Yellow);

    static void IronNose(Pen pen) => pen.Place(ArmsIcons.All["ram"]);

    static void ThickPlanks(Pen pen)
    {
        for (int i = 0; i < 3; i++) pen.Solid(Form.Box(82, 22, 4).Turn(-6 + i * 5).Move(0, i * 25 - 26), i == 1 ? Tints.Sand : Tints.Wood);
        pen.Flat((Form.Disc(3.5f).Move(31, -26) + Form.Disc(3.5f).Move(31, 0) + Form.Disc(3.5f).Move(31, 25)).WithMirror(), Tints.Dark);
    }

    static void QuickLoaders(Pen pen) => pen.Solid(CourseIcons.Streaks.Scale(1.2f).Move(-30, 0), Tints.Cream).Place(IconParts.Ball, 13, 0, 0.82f);

    static void BusyHands(Pen pen) => pen.Solid(CourseIcons.Streaks.Scale(1.2f).Move(-30, 8), Tints.Cream).Place(ArmsIcons.Torpedo, 12, 0, 0.86f, -20);

    static void FreshWind(Pen pen) => pen.Place(CourseIcons.Boost, -6, -5, 0.86f).Place(IconParts.Clock, 27, 25, 0.46f);

    static void CleanKeel(Pen pen) => pen.Place(CourseIcons.HullFromAbove, -6, 4, 0.9f, 40).Solid(Form.Star(4, 20, 6).Move(27, 20), Tints.Ice).Solid(Form.Star(4, 14, 5).Move(-30, -26), Tints.Ice);

    static void KeenEyes(Pen pen) => pen.Place(SignalIcons.Target, 0, 0, 0.98f).Place(SignIcons.All["eye"], 0, 2, 0.72f);

    static void HeavyHands(Pen pen) => pen.Solid(IconParts.Burst, Tints.Orange).Place(SignalIcons.Hammer, 0, 2, 0.82f, 38);

    static void GoodCook(Pen pen) => pen
        .Solid(Form.Line("M-14 -22 C-20 -30 -8 -34 -14 -43 M10 -22 C4 -30 16 -34 10 -43", 6), Tints.Cream)
        .Solid(Form.Box(96, 12, 6).Move(0, -2), Tints.Steel)
        .Solid(Form.Of("M-36 -12 L36 -12 L32 30 C31 38 24 42 16 42 L-16 42 C-24 42 -31 38 -32 30 Z"), Tints.Steel)
        .Solid(IconParts.Heart.Scale(0.42f).Move(0, 16), Tints.Red);

    static void GoodCarpenter(Pen pen) => pen.Place(SignalIcons.Hammer, -5, -4, 0.92f, -40).Place(IconParts.Heal, 25, 24, 0.5f);

    static void WireCutters(Pen pen) => pen
        .Place(ArmsIcons.Crossbow, -6, -6, 0.78f, 45)
        .Solid(Form.Line("M44 44 L12 10 M10 44 L42 10", 9), Tints.Red)
        .Solid(Form.Disc(6).Move(27, 27), Tints.Brass);

    /// <summary>Before a net, in which it will not get far.</summary>
    static void Netted(Pen pen, string what) => pen
        .Solid(Form.Line("M-40 -4 L4 40 M-34 -28 L28 34 M-10 -38 L38 10 M-40 10 L10 -40 M-28 32 L32 -28 M0 40 L40 0", 5), Tints.Sand)
        .Solid(Form.Disc(7).Move(0, 41).Around(4), Tints.Wood)
        .Place(ArmsIcons.All[what], 0, 0, 0.66f);

    static void WetBlankets(Pen pen) => pen.Place(IconParts.Flame, -11, -4, 0.86f).Solid(IconParts.Drop.Scale(0.56f).Move(22, 17), Tints.Sky).Glint(13, 18, 8, -65);

    static void GiantTamer(Pen pen) => pen.Place(BondSkillIcons.Octopus, 4, 6, 0.9f).Solid(Form.Line("M-44 -44 L-16 -24", 8), Tints.Silver).Solid(IconParts.Burst.Scale(0.34f).Move(-14, -23), Tints.Yellow);

    static void ThornyHull(Pen pen) => pen
        .Solid(Form.Of("M0 -50 L8 -28 L-8 -28 Z").Around(10), Tints.Silver)
        .Solid(IconParts.Shield.Scale(0.78f), Tints.Wood)
        .Flat(IconParts.Shield.Scale(0.78f) & Form.Line("M-9 -60 L-9 60 M9 -60 L9 60", 3.5f), Palette.WoodDark, 0.7f)
        .Solid(Form.Disc(10), Tints.Brass);

    static void LoosePlank(Pen pen) => pen
        .Solid(Form.Box(84, 24, 4).Move(0, 18), Tints.Wood)
        .Solid(Form.Box(72, 22, 4).Turn(-30).Move(-1, -12), Tints.Sand)
        .Flat(Form.Disc(4).Move(-28, 5) + Form.Disc(4).Move(25, -27), Tints.Dark)
        .Solid(IconParts.Drop.Scale(0.34f).Move(26, 36) + IconParts.Drop.Scale(0.26f).Move(4, 38), Tints.Sky);
}

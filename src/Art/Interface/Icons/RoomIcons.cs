namespace Art;

/// <summary>Where the menu leads to.</summary>
static class RoomIcons
{
    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["home"] = Home,
        ["menu"] = pen => pen.Solid(Form.Box(74, 17, 5).Move(0, -27) + Form.Box(74, 17, 5) + Form.Box(74, 17, 5).Move(0, 27), Tints.Cream),
        ["battle"] = ArmsIcons.CrossedGuns,
        ["garage"] = pen => IconParts.Ship(pen, Tints.Blue),
        ["captains"] = Captain,
        ["crew"] = pen => pen.Solid(Form.Half("M0 24 C24 24 38 32 40 45 L0 45 Z"), Tints.Blue).Place(FaceIcons.Plain, 0, -5, 0.86f),
        ["clan"] = Banner,
        ["shop"] = Stall,
        ["friends"] = pen => pen.Place(p => Bust(p, Tints.Leaf), 17, -8, 0.78f).Place(p => Bust(p, Tints.Blue), -12, 4, 0.9f),
        ["chat"] = pen => pen.Place(IconParts.Bubble).Flat(Form.Disc(6).Move(0, -7) + Form.Disc(6).Move(19, -7).WithMirror(), Tints.Blue),
        ["settings"] = IconParts.Gear,
        ["ranking"] = Podium,
    };

    static void Home(Pen pen) => pen
        .Solid(Form.Box(13, 26, 2).Move(22, -24), Tints.Steel)
        .Solid(Form.Box(62, 48, 3).Move(0, 18), Tints.Cream)
        .Solid(Form.Half("M0 -43 L44 -5 C48 1 45 7 39 7 L0 7 Z"), Tints.Red)
        .Solid(Form.Half("M0 14 C8 14 11 19 11 26 L11 42 L0 42 Z"), Tints.Wood)
        .Flat(Form.Disc(6).Move(0, -13), Tints.Yellow);

    static void Captain(Pen pen) => pen
        .Solid(Form.Oval(32, 31).Move(0, 8), Tints.Skin)
        .Solid(Form.Half("M0 24 C10 24 24 22 33 6 C43 32 28 52 0 57 Z"), Tints.Cream)
        .Flat(Form.Oval(5, 7).Move(12, 6).WithMirror(), Tints.Ink)
        .Solid(Form.Half("M0 18 C8 12 20 16 26 26 C18 32 6 32 0 26 Z"), Tints.Cream)
        .Place(GoodsIcons.CaptainHat, 0, -29, 0.9f);

    public static void Banner(Pen pen) => pen
        .Solid(Form.Half("M0 -34 L30 -34 L30 42 L0 26 Z"), Tints.Blue)
        .Flat(Form.Half("M0 8 L30 24 L30 33 L0 17 Z"), Tints.Cream)
        .Solid(Form.Star(5, 17, 8).Soft(2).Move(0, -9), Tints.Yellow)
        .Solid(Form.Box(82, 10, 5).Move(0, -36), Tints.Wood)
        .Solid(Form.Disc(7).Move(41, -36).WithMirror(), Tints.Brass);

    static void Stall(Pen pen)
    {
        var awning = Form.Half("M0 -42 L7.5 -42 L8.8 -10 C8.8 -4 4 -2 0 -2 Z");
        pen.Solid(Form.Box(66, 52, 3).Move(0, 17), Tints.Wood).Flat(Form.Box(54, 26, 2).Move(0, 8), Palette.WoodDark)
            .Place(GoodsIcons.Coin, 0, 14, 0.32f).Solid(Form.Box(78, 15, 4).Move(0, 35), Tints.Wood);
        for (int i = -2; i <= 2; i++)
            pen.Solid(awning.Skew(i * 0.08f).Move(i * 18.4f, 0), i % 2 == 0 ? Tints.Red : Tints.Cream);
    }

    static void Bust(Pen pen, Color shirt) => pen
        .Solid(Form.Half("M0 4 C26 4 38 18 38 42 L0 42 Z"), shirt)
        .Solid(Form.Disc(22).Move(0, -17), Tints.Skin)
        .Glint(-8, -26, 9);

    static void Podium(Pen pen) => pen
        .Solid(Form.Box(30, 32, 3).Move(-30, 28), Tints.Silver)
        .Solid(Form.Box(30, 24, 3).Move(30, 32), Tints.Bronze)
        .Solid(Form.Box(32, 50, 3).Move(0, 19), Tints.Yellow)
        .Solid(Form.Star(5, 21, 10).Soft(3).Move(0, -26), Tints.Red)
        .Flat(Form.Box(5, 20, 1).Move(0, 18), Palette.ActionLip);
}

namespace Art;

/// <summary>What a day on board brings: duties, letters, presents.</summary>
static class OccasionIcons
{
    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["tasks"] = Tasks,
        ["achievements"] = Medal,
        ["battle-pass"] = Logbook,
        ["events"] = Trumpet,
        ["mail"] = Letter,
        ["calendar"] = Calendar,
        ["gift"] = Gift,
        ["advert"] = Film,
    };

    static void Tasks(Pen pen)
    {
        pen.Solid(Form.Box(66, 82, 6).Move(0, 3), Tints.Cream).Solid(Form.Box(34, 14, 5).Move(0, -37), Tints.Brass);
        foreach (int row in (int[])[-14, 6, 26])
            pen.Flat(Form.Box(28, 6, 3).Move(11, row), Tints.Sand).Flat(IconParts.Check.Scale(0.24f).Move(-17, row), row < 20 ? Tints.Green : Tints.Sand);
    }

    static void Medal(Pen pen) => pen
        .Solid(Form.Of("M-34 -45 L-10 -45 L8 -4 L-12 6 Z"), Tints.Red)
        .Solid(Form.Of("M34 -45 L10 -45 L-8 -4 L12 6 Z"), Tints.Blue)
        .Place(GoodsIcons.Coin, 0, 15, 0.7f);

    static void Logbook(Pen pen) => pen
        .Solid(Form.Box(66, 84, 6).Move(5, 2), Tints.Cream)
        .Solid(Form.Box(64, 84, 7).Move(-2, 0), Tints.Violet)
        .Flat(Form.Box(7, 84, 0).Move(-23, 0), Tints.Ink, 0.35f)
        .Solid(Form.Star(4, 25, 8).Move(5, 0), Tints.Yellow)
        .Glint(18, -31, 12, 0);

    static void Trumpet(Pen pen) => pen
        .Solid(Form.Box(12, 26, 5).Turn(14).Move(-16, 27), Tints.Wood)
        .Solid(Form.Of("M-30 -10 L20 -36 L30 26 L-26 16 Z").Soft(3), Tints.Red)
        .Solid(Form.Box(17, 34, 6).Turn(-8).Move(-33, 4), Tints.Brass)
        .Solid(Form.Oval(9, 35).Turn(-9).Move(25, -5), Tints.Cream)
        .Flat(Form.Oval(4, 20).Turn(-9).Move(26, -5), Tints.Ink)
        .Glint(-4, -15, 18, -27);

    static void Letter(Pen pen) => pen
        .Solid(Form.Box(88, 62, 6), Tints.Cream)
        .Flat(Form.Line("M-40 26 L-12 0 M40 26 L12 0", 4), Tints.Sand)
        .Solid(Form.Half("M0 -31 L40 -31 C43 -31 43 -27 41 -25 L5 8 C2 10 0 10 0 10 Z"), Tints.Cream)
        .Solid(Form.Star(9, 15, 13).Soft(3).Move(0, 6), Tints.Red);

    static void Calendar(Pen pen) => pen
        .Solid(Form.Box(78, 76, 8).Move(0, 5), Tints.Cream)
        .Solid(Form.Box(78, 24, 7).Move(0, -23), Tints.Red)
        .Solid(Form.Box(9, 21, 4).Move(20, -35).WithMirror(), Tints.Silver)
        .Flat(IconParts.Check.Scale(0.55f).Move(0, 17), Tints.Green);

    static void Gift(Pen pen) => pen
        .Solid(Form.Line("M0 -20 C-8 -42 -32 -44 -30 -29 C-28 -20 -12 -20 0 -20 Z", 7).WithMirror(), Tints.Yellow)
        .Solid(Form.Box(70, 50, 4).Move(0, 18), Tints.Blue)
        .Flat(Form.Box(15, 50, 0).Move(0, 18), Tints.Yellow)
        .Solid(Form.Box(84, 22, 5).Move(0, -9), Tints.Blue)
        .Flat(Form.Box(15, 22, 0).Move(0, -9), Tints.Yellow);

    static void Film(Pen pen) => pen
        .Solid(Form.Box(88, 72, 8), Tints.Dark)
        .Flat(Enumerable.Range(-2, 5).Select(i => Form.Box(9, 7, 2).Move(i * 16, -28) + Form.Box(9, 7, 2).Move(i * 16, 28)).Aggregate((a, b) => a + b), Tints.Cream)
        .Flat(Form.Box(76, 40, 3), Tints.Sky)
        .Solid(Form.Of("M-12 -19 L22 0 L-12 19 Z").Soft(4), Tints.Cream);
}

namespace Art;

/// <summary>What a player earns and spends.</summary>
static class GoodsIcons
{
    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["gold"] = Coin,
        ["gems"] = Gem,
        ["ship-pieces"] = pen => Piece(pen, Tints.Blue).Place(p => IconParts.Ship(p, Tints.Cream), 0, 2, 0.52f),
        ["captain-pieces"] = pen => Piece(pen, Tints.Violet).Place(CaptainHat, 0, 3, 0.56f),
        ["crew-card"] = pen => pen.Place(CrewCard, turn: -10),
        ["crew-token"] = pen => Token(pen, Tints.Sea).Place(FaceIcons.Plain, 0, 0, 0.52f),
        ["skin-token"] = pen => Token(pen, Tints.Violet).Place(Brush, 0, 0, 0.62f),
        ["clan-token"] = pen => Token(pen, Tints.Red).Place(RoomIcons.Banner, 0, 0, 0.56f),
        ["clan-fund"] = Strongbox,
        ["prestige"] = pen => pen.Solid(IconParts.Laurel, Tints.Leaf).Solid(Form.Star(5, 31, 15).Soft(4).Move(0, -2), Tints.Yellow).Glint(-8, -14, 8, -70),
        ["season-token"] = pen => Token(pen, Tints.Blue).Place(Trophy, 0, 0, 0.58f),
        ["anniversary-token"] = pen => Token(pen, Tints.Leaf).Place(Cake, 0, 1, 0.6f),
        ["captain-hat"] = CaptainHat,
        ["captain-token"] = pen => Token(pen, Tints.Violet).Place(CaptainHat, 0, 2, 0.58f),
        ["parts-token"] = pen => Token(pen, Tints.Steel).Place(IconParts.Gear, 0, 0, 0.55f),
        ["experience"] = pen => pen.Solid(Form.Star(5, 46, 23).Soft(7), Tints.Sky).Flat(Form.Star(5, 23, 11).Soft(4).Move(0, 1), Tints.Cream).Glint(-11, -15, 11, -70),
        ["trophy"] = Trophy,
        ["score-cup"] = pen => pen.Solid(IconParts.Laurel, Tints.Leaf).Place(Trophy, 0, -1, 0.66f),
        ["pass-energy"] = pen => pen.Solid(Form.Star(6, 45, 39).Soft(5), Tints.Violet).Solid(IconParts.Bolt.Scale(0.66f), Tints.Yellow).Glint(-25, -20),
        ["ticket"] = pen => pen.Place(Ticket, turn: -18),
        ["chest"] = pen => Chest(pen, Tints.Wood, Tints.Yellow),
        ["chest-1"] = pen => Chest(pen, Tints.Wood, Tints.Silver),
        ["chest-2"] = pen => Chest(pen, Tints.Blue, Tints.Silver),
        ["chest-3"] = pen => Chest(pen, Tints.Violet, Tints.Yellow),
        ["chest-4"] = pen => Chest(pen.Place(SignIcons.Crown, 0, -37, 0.4f), Tints.Red, Tints.Yellow),
    };

    public static void Coin(Pen pen) => pen
        .Solid(Form.Disc(42), Palette.Gold)
        .Flat(Form.Ring(33, 4), Palette.ActionLip, 0.8f)
        .Flat(Form.Star(5, 21, 10).Soft(3), Palette.ActionLip)
        .Glint(-22, -22);

    public static void Gem(Pen pen) => pen
        .Solid(Form.Half("M0 -36 L22 -36 L42 -10 L0 40 Z").Soft(3), Palette.Gem)
        .Flat(Form.Half("M0 -36 L14 -36 L20 -10 L0 -10 Z"), Palette.Foam, 0.5f)
        .Flat(Form.Half("M0 -10 L20 -10 L0 40 Z"), Palette.OwnSail, 0.35f)
        .Glint(-23, -22, 10);

    /// <summary>One piece of a puzzle.</summary>
    static Pen Piece(Pen pen, Color colour) => pen
        .Solid(Form.Box(66, 66, 8).Move(-6, 6) + Form.Disc(12).Move(-6, -32) + Form.Disc(12).Move(32, 6), colour);

    static void CrewCard(Pen pen) => pen
        .Solid(Form.Box(60, 82, 8), Tints.Cream)
        .Flat(Form.Box(48, 70, 4), Tints.Sea)
        .Place(FaceIcons.Plain, size: 0.5f);

    static Pen Token(Pen pen, Color colour) => pen
        .Solid(Form.Star(8, 45, 41).Soft(4), Tints.Brass)
        .Flat(Form.Disc(32), colour);

    public static void CaptainHat(Pen pen) => pen
        .Solid(Form.Half("M0 -38 C16 -38 24 -24 29 -12 C33 -4 41 -6 47 -14 C49 10 30 30 0 30 Z"), Tints.Dark)
        .Flat(Form.Line("M-42 0 C-28 24 28 24 42 0", 6), Tints.Brass)
        .Flat(Form.Star(5, 14, 7).Soft(2).Move(0, -11), Tints.Cream);

    static void Brush(Pen pen) => pen
        .Solid(Form.Box(12, 50, 5).Turn(45).Move(17, -17), Tints.Wood)
        .Solid(Form.Of("M-4 -10 L12 6 C8 24 -14 34 -38 34 C-30 24 -30 -2 -4 -10 Z"), Tints.Cream);

    static void Trophy(Pen pen) => pen
        .Solid(Form.Ring(17, 8).Move(27, -19).WithMirror(), Tints.Brass)
        .Solid(Form.Half("M0 0 L6 0 C6 16 10 22 16 28 L0 28 Z"), Tints.Bronze)
        .Solid(Form.Box(50, 15, 4).Move(0, 34), Tints.Wood)
        .Solid(Form.Half("M0 -42 L31 -42 C31 -10 20 8 0 8 Z"), Tints.Yellow)
        .Glint(-18, -24, 16, 80);

    /// <summary>Where all put their gold together.</summary>
    static void Strongbox(Pen pen) => pen
        .Place(Coin, -15, -24, 0.42f).Place(Coin, 16, -27, 0.46f)
        .Solid(Form.Box(86, 54, 7).Move(0, 17), Tints.Steel)
        .Flat(Form.Box(8, 46, 2).Move(30, 17).WithMirror(), Tints.Dark)
        .Solid(Form.Box(54, 10, 4).Move(0, -8), Tints.Dark)
        .Solid(Form.Disc(13).Move(0, 19), Tints.Brass).Flat(Form.Disc(4).Move(0, 16) + Form.Box(4, 11, 1).Move(0, 21), Tints.Ink);

    static void Ticket(Pen pen) => pen
        .Solid(Form.Box(86, 52, 5) - Form.Disc(9).Move(43, 0).WithMirror(), Tints.Red)
        .Flat(Form.Box(44, 34, 3), Tints.Cream)
        .Flat(Form.Star(5, 13, 6).Soft(2), Tints.Red)
        .Glint(-28, -11, 11, 90);

    static void Cake(Pen pen) => pen
        .Solid(Form.Box(10, 26, 3).Move(0, -18), Tints.Blue)
        .Solid(IconParts.Drop.Scale(0.3f).Move(0, -38), Tints.Yellow)
        .Solid(Form.Box(78, 48, 7).Move(0, 18), Tints.Cream)
        .Flat(Form.Of("M-39 -2 C-39 -6 -36 -6 -32 -6 L32 -6 C36 -6 39 -6 39 -2 L39 10 C36 18 28 18 26 10 C24 4 16 4 14 10 C10 22 0 22 -2 12 C-4 4 -12 4 -14 10 C-18 20 -34 20 -39 8 Z"), Tints.Red);

    static void Chest(Pen pen, Color body, Color bands) => pen
        .Solid(Form.Box(80, 40, 5).Move(0, 18), body)
        .Solid(Form.Of("M-42 0 C-42 -40 42 -40 42 0 Z").Soft(4), body)
        .Flat(Form.Box(9, 34, 0).Move(26, 20.5f).WithMirror() + (Form.Of("M-41 -1 C-41 -38 41 -38 41 -1 Z") & Form.Box(9, 66, 1).Move(26, 0).WithMirror()), bands)
        .Solid(Form.Box(22, 24, 5).Move(0, 4), bands)
        .Flat(Form.Disc(4).Move(0, 2) + Form.Box(4, 10, 1).Move(0, 6), Tints.Ink);
}

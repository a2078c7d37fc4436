namespace Art;

/// <summary>A small sailor's head with moods, numbered as quick chat sends them; the twelfth keeps quiet.</summary>
static class FaceIcons
{
    static readonly Form _dots = Form.Oval(5, 7).Move(14, 4).WithMirror(), _roundEyes = Form.Disc(10).Move(14, 3).WithMirror();
    static readonly Form _smile = Form.Line("M-11 20 C-6 28 6 28 11 20", 5), _openMouth = Form.Of("M-17 15 L17 15 C17 38 -17 38 -17 15 Z").Soft(3);

    static readonly Action<Pen>[] _moods =
    [
        Laughing, Winking, InLove, Crying, Angry, Surprised, Sleeping, Doubting, Cheeky, Scared, Dizzy, Quiet,
    ];

    public static readonly Dictionary<string, Action<Pen>> All = Icons.Numbered("face", _moods);

    public static void Plain(Pen pen) => pen.Place(Head).Flat(_dots + _smile, Tints.Ink);

    static void Laughing(Pen pen) => pen.Place(Head)
        .Flat(Form.Line("M7 6 C10 -4 18 -4 21 6", 5).WithMirror(), Tints.Ink)
        .Flat(_openMouth, Tints.Ink).Flat(_openMouth & Form.Box(40, 6, 0).Move(0, 18), Palette.Foam).Flat(_openMouth & Form.Disc(11).Move(0, 38), Tints.Red);

    static void Winking(Pen pen) => pen.Place(Head)
        .Flat(Form.Oval(5, 7).Move(-14, 4) + Form.Line("M7 4 L21 2", 5) + Form.Line("M-10 20 C-2 30 12 26 15 16", 5), Tints.Ink);

    static void InLove(Pen pen) => pen.Place(Head)
        .Flat(IconParts.Heart.Scale(0.3f).Move(15, 4).WithMirror(), Palette.Enemy).Flat(_smile, Tints.Ink);

    static void Crying(Pen pen) => pen.Place(Head)
        .Flat(Form.Line("M7 3 C10 8 18 8 21 3", 5).WithMirror() + Form.Line("M-9 29 C-4 20 4 20 9 29", 5), Tints.Ink)
        .Solid(Form.Box(12, 34, 6).Move(16, 25).WithMirror(), Tints.Ice);

    static void Angry(Pen pen) => pen.Place(p => Head(p, Tints.Skin.Mix(Palette.Warn, 0.6f)))
        .Flat(Form.Oval(5, 6).Move(13, 8).WithMirror() + Form.Line("M5 1 L22 -6", 6).WithMirror(), Tints.Ink)
        .Flat(Form.Box(30, 13, 4).Move(0, 26), Tints.Ink).Flat(Form.Box(6, 8, 1).Move(4, 26).WithMirror() + Form.Box(4, 8, 1).Move(10.5f, 26).WithMirror(), Palette.Foam);

    static void Surprised(Pen pen) => pen.Place(Head)
        .Flat(_roundEyes, Palette.Foam).Flat(Form.Disc(4.5f).Move(14, 3).WithMirror() + Form.Oval(7.5f, 9).Move(0, 27), Tints.Ink);

    static void Sleeping(Pen pen) => pen.Place(Head)
        .Flat(Form.Line("M7 5 C10 10 18 10 21 5", 5).WithMirror() + Form.Oval(5, 4).Move(0, 25), Tints.Ink)
        .Solid(Form.Of("M20 -46 L45 -46 L45 -39 L33 -26 L45 -26 L45 -18 L20 -18 L20 -25 L32 -38 L20 -38 Z"), Palette.Own);

    static void Doubting(Pen pen) => pen.Place(Head)
        .Flat(_dots + Form.Line("M7 -7 L21 -9", 4.5f) + Form.Line("M-21 -2 L-8 -5", 4.5f) + Form.Line("M-8 26 L10 21", 5), Tints.Ink);

    static void Cheeky(Pen pen) => pen.Place(Head)
        .Flat(_dots + Form.Line("M-15 17 C-6 24 6 24 15 17", 5), Tints.Ink)
        .Solid(Form.Box(15, 18, 7).Move(4, 29), Palette.Warn).Flat(Form.Box(2.5f, 9, 1).Move(4, 26), Tints.Red);

    static void Scared(Pen pen) => pen.Place(p => Head(p, Tints.Skin.Mix(Palette.Own, 0.5f)))
        .Flat(_roundEyes, Palette.Foam)
        .Flat(Form.Disc(3.5f).Move(13, 5).WithMirror() + Form.Line("M-15 27 L-8 22 L0 28 L8 22 L15 27", 5), Tints.Ink)
        .Solid(IconParts.Drop.Scale(0.26f).Move(38, -8), Tints.Ice);

    static void Dizzy(Pen pen) => pen.Place(p => Head(p, Tints.Skin.Mix(Tints.Leaf, 0.4f)))
        .Flat(Form.Line("M8 -3 L20 9 M20 -3 L8 9", 5).WithMirror() + Form.Oval(9, 6).Move(0, 26), Tints.Ink);

    static void Quiet(Pen pen) => pen.Place(Head)
        .Flat(_dots, Tints.Ink).Solid(Form.Box(34, 12, 4).Turn(-14).Move(0, 25), Tints.Cream).Solid(Form.Box(34, 12, 4).Turn(14).Move(0, 25), Tints.Cream);

    static void Head(Pen pen) => Head(pen, Tints.Skin);

    static void Head(Pen pen, Color skin) => pen
        .Solid(Form.Disc(9).Move(36, 8).WithMirror(), skin)
        .Solid(Form.Oval(38, 36).Move(0, 7), skin)
        .Flat(Form.Oval(7, 5).Move(25, 17).WithMirror(), Palette.Warn, 0.35f)
        .Solid(Form.Disc(8).Move(0, -46), Tints.Red)
        .Solid(Form.Half("M0 -45 C28 -46 41 -36 39 -23 C26 -16 12 -13 0 -13 Z"), Tints.Cream)
        .Flat(Form.Of("M-39 -23 C-20 -12 20 -12 39 -23 L39 -17 C20 -6 -20 -6 -39 -17 Z"), Tints.Blue);
}

using SkiaSharp;

namespace Art;

/// <summary>The emblems a clan can choose, each a board, a pattern and a charge; 0 stands for no clan.</summary>
public static class ClanEmblems
{
    static readonly Album<int> _album = new(number => pen => Paint(pen, number));

    static readonly Form[] _boards =
    [
        IconParts.Shield,
        Form.Disc(43),
        Form.Half("M0 -42 L35 -42 L35 45 L0 32 Z").Soft(3),
        Form.Star(6, 46, 40).Soft(4),
        Form.Box(66, 66, 9).Turn(45),
        Form.Half("M0 -34 C14 -34 26 -44 38 -36 C34 -14 46 0 38 18 C32 34 12 36 0 45 Z"),
        Form.Star(12, 46, 40).Soft(6),
        Form.Box(78, 78, 3) - Form.Disc(13).Move(39, 39).Around(4),
    ];

    static readonly Form[] _patterns =
    [
        Form.Box(50, 100, 0).Move(25, 0),
        Form.Of("M-60 60 L60 -60 L60 60 Z"),
        Form.Box(20, 140, 0).Turn(45),
        Form.Half("M0 -8 L60 36 L60 64 L0 20 Z"),
        Form.Box(100, 50, 0).Move(0, 27),
        Form.Box(22, 100, 0) + Form.Box(100, 22, 0),
        Form.Box(10, 100, 0).Move(20, 0).WithMirror(),
    ];

    static readonly (Color Field, Color Pattern, Color Metal)[] _colours =
    [
        (Tints.Blue, Palette.SeaDeep, Tints.Cream), (Tints.Red, Tints.Red.Darker(0.35f), Tints.Yellow), (Tints.Dark, Tints.Steel, Tints.Yellow),
        (Tints.Sea, Palette.SeaMiddle, Tints.Cream), (Tints.Violet, Tints.Violet.Darker(0.4f), Tints.Yellow), (Tints.Green, Tints.Green.Darker(0.4f), Tints.Cream),
        (Tints.Orange, Tints.Red, Tints.Cream), (Tints.Cream, Tints.Sand, Tints.Red), (Palette.Wood, Palette.WoodDark, Tints.Cream),
        (Tints.Yellow, Tints.Orange, Tints.Blue), (Tints.Sky, Tints.Blue, Tints.Cream),
    ];

    static readonly Action<Pen>[] _charges =
    [
        CourseIcons.Anchor, IconParts.Skull, CourseIcons.Helm, ArmsIcons.CrossedGuns, BondSkillIcons.Octopus, Trident, BondSkillIcons.RamHead, SignIcons.Crown,
        CaptainSkillIcons.Shark, Sabres, CourseIcons.Wing, Lighthouse, BondSkillIcons.Crab, Compass, GoodsIcons.CaptainHat, pen => IconParts.Ship(pen, Tints.Cream),
        Moon, IconParts.Flame, BondSkillIcons.Turtle, pen => pen.Solid(IconParts.Bolt, Tints.Yellow), BondSkillIcons.Echo, BondSkillIcons.Clover,
    ];

    public static void Draw(SKCanvas canvas, int number, SKRect place) => _album.Draw(canvas, number, place);

    /// <summary>For banners: the colour of the board, or of what lies on it where the board is cream.</summary>
    public static Color ColourOf(int number)
    {
        if (number == 0) return Tints.Silver;
        var (field, _, metal) = Colours(number);
        return field == Tints.Cream ? metal : field;
    }

    static void Paint(Pen pen, int number)
    {
        if (number == 0)
        {
            pen.Solid(IconParts.Shield, Tints.Silver).Place(CourseIcons.Anchor, 0, -2, 0.55f, cast: Tints.Steel);
            return;
        }
        // Each charge returns once a round, on another board and in other colours.
        var (round, charge) = Math.DivRem(number - 1, _charges.Length);
        var board = _boards[(charge + round * 3) % _boards.Length];
        var (field, second, metal) = Colours(number);
        pen.Solid(board, field)
            .Flat(board.Scale(0.9f) & _patterns[(charge + round * 2) % _patterns.Length], second)
            .Place(_charges[charge], 0, -1, 0.58f, cast: metal);
    }

    static (Color Field, Color Pattern, Color Metal) Colours(int number)
    {
        var (round, charge) = Math.DivRem(number - 1, _charges.Length);
        return _colours[(charge * 4 + round * 3) % _colours.Length];
    }

    static void Trident(Pen pen) => pen.Solid(
        Form.Box(9, 88, 4) + Form.Line("M-27 -22 L-27 -8 C-27 10 27 10 27 -8 L27 -22", 9)
        + Form.Half("M0 -48 L11 -26 L0 -28 Z") + Form.Half("M0 -46 L10 -24 L0 -26 Z").Move(27, 6).WithMirror(), Tints.Cream);

    static void Sabres(Pen pen) => pen.Place(Sabre, 0, 0, 1, 40).Place(Sabre, 0, 0, 1, -40, mirrored: true);

    static void Sabre(Pen pen) => pen
        .Solid(Form.Of("M-6 22 C-4 -8 -6 -30 6 -50 C12 -26 10 0 6 22 Z"), Tints.Silver)
        .Solid(Form.Box(10, 24, 4).Move(0, 35), Tints.Wood)
        .Solid(Form.Box(34, 9, 4).Move(0, 23), Tints.Brass);

    static void Lighthouse(Pen pen)
    {
        var tower = Form.Half("M0 -16 L13 -16 L20 42 L0 42 Z");
        pen.Solid(Form.Of("M12 -30 L46 -42 L46 -14 Z").Soft(2).WithMirror(), Tints.Yellow)
            .Solid(Form.Half("M0 -48 L17 -32 L17 -14 L0 -14 Z").Soft(2), Tints.Cream)
            .Solid(tower, Tints.Cream).Flat(tower & (Form.Box(60, 12, 0).Move(0, 0) + Form.Box(60, 12, 0).Move(0, 24)), Tints.Ink)
            .Solid(Form.Box(40, 8, 3).Move(0, -14), Tints.Cream);
    }

    static void Compass(Pen pen) => pen
        .Solid(Form.Ring(30, 7), Tints.Cream).Solid(Form.Star(4, 47, 11), Tints.Cream)
        .Flat(Form.Of("M0 -44 L0 0 L7.5 -7.5 Z").Around(4), Tints.Ink, 0.5f);

    static void Moon(Pen pen) => pen
        .Solid(Form.Disc(42) - Form.Disc(36).Move(17, -9), Tints.Cream).Solid(Form.Star(5, 18, 8).Soft(2).Move(17, -9), Tints.Cream);
}

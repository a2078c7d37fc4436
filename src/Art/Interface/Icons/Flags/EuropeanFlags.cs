using static Art.FlagDyes;
using static Art.FlagFigures;

namespace Art;

static class EuropeanFlags
{
    public static readonly Dictionary<string, Action<FlagCloth>> All = new()
    {
        ["AD"] = f => f.Columns(Blue, Yellow, Red).Put(Shield, Maroon, size: 1.5f).Put(Quarters, Gold, size: 1.5f),
        ["AL"] = f => f.Rows(Red).Put(DoubleEagle, Black, size: 1.15f),
        ["AT"] = f => f.Rows(Red, White, Red),
        ["BA"] = f => f.Rows(Navy).Lay(Form.Of("M15 0 L54 0 L54 40 Z"), Yellow)
            .Stars(White, 2.6f, (8, 0), (12.9f, 5), (17.8f, 10), (22.7f, 15), (27.6f, 20), (32.5f, 25), (37.4f, 30), (42.3f, 35), (47.2f, 40)),
        ["BE"] = f => f.Columns(Black, Yellow, Red),
        ["BG"] = f => f.Rows(White, Green, Red),
        ["BY"] = f => f.Rows(Red, Red, Green).Column(White, 0, 8).Lay(Embroidery, Red),
        ["CH"] = f => f.Rows(Red).Put(Plus(25, 7.6f), White),
        ["CY"] = f => f.Rows(White).Put(Cyprus, Orange, y: 17, size: 1.3f).Put(Wreath(11, 1.1f) & Form.Box(30, 14).Move(0, 11), Forest, y: 21),
        ["CZ"] = f => f.Rows(White, Red).Wedge(Navy, 30),
        ["DE"] = f => f.Rows(Black, Red, Yellow),
        ["DK"] = f => f.Rows(Crimson).Cross(White, 6, 21),
        ["EE"] = f => f.Rows(Azure, Black, White),
        ["ES"] = f => f.Rows(Red, Yellow, Yellow, Red).Put(Form.Box(1.8f, 11).Move(6.4f, 1).WithMirror(), Silver, 19).Put(Shield, Crimson, 19, 21, 0.86f)
            .Put(Quarters, White, 19, 21, 0.86f).Put(Diadem, Crimson, 19, 13, 0.72f),
        ["FI"] = f => f.Rows(White).Cross(Blue, 10, 21),
        ["FR"] = f => f.Columns(Navy, White, Red),
        ["GB"] = UnionJack,
        ["GR"] = f => f.Rows(Azure, White, Azure, White, Azure, White, Azure, White, Azure).Box(Azure, 0, 0, 22.2f, 22.2f).Put(Plus(22.2f, 4.4f), White, 11.1f, 11.1f),
        ["HR"] = f => f.Rows(Red, White, Blue).Put(Shield, Red, y: 21, size: 1.35f).Put(Chequers & Shield, White, y: 21, size: 1.35f)
            .Put(Form.Half("M0 -2 L2 -3.6 L4 -2.2 L6.4 -3 L5.6 1.6 L0 1 Z"), Azure, y: 11),
        ["HU"] = f => f.Rows(Red, White, Green),
        ["IE"] = f => f.Columns(Green, White, Orange),
        ["IS"] = f => f.Rows(Blue).Cross(White, 9, 21).Cross(Red, 4.5f, 21),
        ["IT"] = f => f.Columns(Green, White, Red),
        ["LI"] = f => f.Rows(Blue, Crimson).Put(Diadem, Yellow, 15, 11, 1.2f),
        ["LT"] = f => f.Rows(Yellow, Green, Red),
        ["LU"] = f => f.Rows(Red, White, Turquoise),
        ["LV"] = f => f.Rows(Color.Parse("#9D2235")).Row(White, 16, 8),
        ["MC"] = f => f.Rows(Red, White),
        ["MD"] = f => f.Columns(Blue, Yellow, Red).Put(Eagle, Brown, size: 0.66f).Put(Shield, Red, y: 20.4f, size: 0.5f).Box(Blue, 27.5f, 20, 5, 2),
        ["ME"] = f => f.Rows(Gold).Box(Red, 2.4f, 2.4f, 55.2f, 35.2f).Put(DoubleEagle, Gold, y: 20.5f, size: 1.05f).Put(Shield, Blue, y: 20, size: 0.6f),
        ["MK"] = f => f.Rows(Red).Lay(WideRays, Yellow).Disc(Red, 7.6f).Disc(Yellow, 6.2f),
        ["MT"] = f => f.Columns(White, Crimson).Put(Plus(11, 3.8f), Red, 11, 10).Put(Plus(9.6f, 2.4f) + Form.Disc(2.2f), Silver, 11, 10),
        ["NL"] = f => f.Rows(Crimson, White, Blue),
        ["NO"] = f => f.Rows(Crimson).Cross(White, 10, 21).Cross(Navy, 5, 21),
        ["PL"] = f => f.Rows(White, Crimson),
        ["PT"] = f => f.Columns(Green, Green, Red, Red, Red).Put(Form.Ring(10, 2) + Form.Box(2, 18) + Form.Box(18, 2), Yellow, 24).Put(Shield, White, 24, 20, 1.1f)
            .Put(Shield, Red, 24, 20, 0.96f).Put(Shield, White, 24, 20, 0.62f).Put(Plus(5, 1.6f), Blue, 24),
        ["RO"] = f => f.Columns(Blue, Yellow, Red),
        ["RS"] = f => f.Rows(Crimson, Navy, White).Put(Shield, White, 21, 21, 1.5f).Put(Shield, Crimson, 21, 21, 1.34f).Put(DoubleEagle, White, 21, 21, 0.46f)
            .Put(Diadem, Gold, 21, 8.6f),
        ["RU"] = f => f.Rows(White, Blue, Red),
        ["SE"] = f => f.Rows(Azure).Cross(Yellow, 8, 21),
        ["SI"] = f => f.Rows(White, Blue, Red).Put(Shield, Red, 16, 13).Put(Shield, Blue, 16, 13, 0.84f).Put(Peaks, White, 16, 13)
            .Stars(Yellow, 0.9f, (14, 9.6f), (18, 9.6f), (16, 10.6f)),
        ["SK"] = f => f.Rows(White, Blue, Red).Put(Shield, White, 20, 20, 1.7f).Put(Shield, Red, 20, 20, 1.5f)
            .Put(Form.Disc(4).Move(3.4f, 9).WithMirror() + Form.Disc(4.6f).Move(0, 8) & Shield.Scale(1.5f), Blue, 20)
            .Put(Form.Box(1.9f, 13, 0) + Form.Box(9, 1.9f, 0).Move(0, 0.4f) + Form.Box(6.4f, 1.9f, 0).Move(0, -3.2f), White, 20, 18.6f),
        ["SM"] = f => f.Rows(White, Sky).Put(Wreath(8.6f), Green, y: 20.6f).Put(Shield, Azure, y: 21).Put(Peaks, White, y: 20.6f).Put(Diadem, Gold, y: 10.6f, size: 0.9f),
        ["UA"] = f => f.Rows(Azure, Yellow),
        ["VA"] = f => f.Columns(Yellow, White).Put(Key.Turn(-42), Gold, 45, 23).Put(Key.Mirror().Turn(42), Silver, 45, 23).Put(Tiara, Gold, 45, 11),
    };

    /// <summary>Several countries over the sea bear it in their own flag.</summary>
    public static void UnionJack(FlagCloth flag) =>
        flag.Rows(Navy).Lay(Diagonals(8), White).Lay(Diagonals(5) & Windmill, Red).Cross(White, 13).Cross(Red, 8);

    /// <summary>Keeps the red diagonals on one side of the white ones, turning with the clock.</summary>
    static Form Windmill => Form.Of("M30 20 L60 20 L60 40 Z M30 20 L30 40 L0 40 Z M30 20 L0 20 L0 0 Z M30 20 L30 0 L60 0 Z");

    static Form Chequers => Form.Box(2, 2.4f, 0).Move(-2, -4.8f).Times(2, 4, 0).Times(3, 0, 4.8f) + Form.Box(2, 2.4f, 0).Move(-4, -2.4f).Times(3, 4, 0).Times(3, 0, 4.8f);

    static Form Embroidery => (Form.Of("M4 0.6 L7 4 L4 7.4 L1 4 Z") - Form.Of("M4 2.8 L5.1 4 L4 5.2 L2.9 4 Z")
        + Form.Of("M0 -1.6 L1.6 0 L0 1.6 Z M8 -1.6 L6.4 0 L8 1.6 Z")).Times(5, 0, 8);

    static Form Cyprus => Form.Of("M-11 3 L-10 0 L-7 -1 L-5 -2.5 L-3 -1.5 L0 -2.5 L4 -3.5 L9 -6.5 L13 -9 L9.5 -5 L7.5 -2 L8 0 L5 1.5 L3.5 3.5 L0 4 L-2 6 L-6 5.5 L-9 5 Z");

    static Form WideRays => Form.Of("M0 0 L9 0 L51 40 L60 40 Z M60 0 L51 0 L9 40 L0 40 Z M26.5 0 L33.5 0 L26.5 40 L33.5 40 Z M0 16 L0 24 L60 16 L60 24 Z");

    static Form Peaks => Form.Of("M-4 3 L-4 1 L-2 -1 L-1 0 L0 -2.6 L1 0 L2 -1 L4 1 L4 3 Q0 5.4 -4 3 Z");

    static Form Key => Form.Ring(2.7f, 1.2f).Move(0, 7) + Form.Box(1.5f, 13, 0).Move(0, -1.6f) + Form.Box(3.4f, 3.6f, 0).Move(2, -6);

    static Form Tiara => Form.Half("M0 -5 Q3.6 -3.6 3.4 4 L0 4 Z") + Form.Box(8, 1.2f, 0).Move(0, 3.6f);
}

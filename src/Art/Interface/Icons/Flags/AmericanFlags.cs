using static Art.FlagDyes;
using static Art.FlagFigures;

namespace Art;

static class AmericanFlags
{
    public static readonly Dictionary<string, Action<FlagCloth>> All = new()
    {
        ["AG"] = f => f.Rows(Red).Lay(Pennant, Black).Put(Sun(16, 11, 6.5f), Yellow, y: 17).Lay(Pennant & Form.Box(60, 24, 0).Move(30, 29), Azure)
            .Lay(Pennant & Form.Box(60, 16, 0).Move(30, 33), White),
        ["AR"] = f => f.Rows(Sky, White, Sky).Put(Sun(16, 6.4f, 3.6f), Gold),
        ["BB"] = f => f.Columns(Navy, Yellow, Navy).Put(Trident, Black, size: 1.05f),
        ["BO"] = f => f.Rows(Red, Yellow, Green),
        ["BR"] = f => f.Rows(Green).Lay(Form.Of("M5 20 L30 4 L55 20 L30 36 Z"), Yellow).Disc(Navy, 9).Put(Form.Ring(19, 2.2f).Move(-4, 16) & Form.Disc(9), White)
            .Stars(White, 0.9f, (25, 23), (28, 25.4f), (32, 24), (34.4f, 26), (30.4f, 21.4f), (33, 15)),
        ["BS"] = f => f.Rows(Turquoise, Yellow, Turquoise).Wedge(Black, 30),
        ["BZ"] = f => f.Rows(Red, Blue, Blue, Blue, Blue, Blue, Blue, Red).Disc(White, 13).Put(Form.Ring(12, 1.6f), Green)
            .Put(Form.Oval(6, 3.4f) + Form.Box(1.8f, 6, 0).Move(0, 3), Green, y: 13.4f).Put(Shield, Azure, y: 23, size: 1.05f).Put(Quarters, Yellow, y: 23, size: 1.05f),
        ["CA"] = f => f.Columns(Red, White, White, Red).Put(MapleLeaf, Red),
        ["CL"] = f => f.Rows(White, Red).Box(Blue, 0, 0, 20, 20).Star(White, 6, 10, 10),
        ["CO"] = f => f.Rows(Yellow, Yellow, Blue, Red),
        ["CR"] = f => f.Rows(Blue, White, Red, Red, White, Blue),
        ["CU"] = f => f.Rows(Blue, White, Blue, White, Blue).Wedge(Red, 30).Star(White, 6, 10),
        ["DM"] = f => f.Rows(Green).Column(Yellow, 25.2f, 3.2f).Column(Black, 28.4f, 3.2f).Column(White, 31.6f, 3.2f).Row(Yellow, 15.2f, 3.2f).Row(Black, 18.4f, 3.2f)
            .Row(White, 21.6f, 3.2f).Disc(Red, 10).StarRing(Lime, 1.4f, 10, 8).Put(Perched, Lime, size: 0.72f),
        ["DO"] = f => f.Columns(Navy, Red).Box(Red, 0, 20, 30, 20).Box(Navy, 30, 20, 30, 20).Cross(White, 8).Put(Wreath(3.6f, 0.6f), Green).Put(Shield, Red, size: 0.42f)
            .Put(Plus(3, 1), White),
        ["EC"] = f => f.Rows(Yellow, Yellow, Blue, Red).Put(Soaring, Black, y: 10.6f, size: 0.8f).Put(Form.Oval(5.4f, 7), Brown, y: 20.6f)
            .Put(Form.Oval(4.2f, 5.8f), Sky, y: 20.6f).Put(Form.Of("M-4 2 L0 -3 L4 2 Q0 9 -4 2 Z"), Green, y: 21.4f),
        ["GD"] = f => f.Rows(Red).Box(Yellow, 5, 5, 50, 30).Lay(Form.Of("M5 5 L30 20 L5 35 Z M55 5 L30 20 L55 35 Z"), Green).Disc(Red, 5.4f).Star(Yellow, 4.8f)
            .Put(Form.Oval(1.8f, 3.4f).Turn(-35), Yellow, 13).Stars(Yellow, 2.1f, (12, 2.6f), (30, 2.6f), (48, 2.6f), (12, 37.6f), (30, 37.6f), (48, 37.6f)),
        ["GT"] = f => f.Columns(Sky, White, Sky).Put(Wreath(6.4f), Green).Put(Form.Box(7, 5, 0.6f), Yellow, y: 21).Put(Perched, Green, y: 15.4f, size: 0.4f),
        ["GY"] = f => f.Rows(Green).Wedge(White, 60).Wedge(Yellow, 56).Wedge(Black, 31).Wedge(Red, 27),
        ["HN"] = f => f.Rows(Turquoise, White, Turquoise).Stars(Turquoise, 2.8f, (30, 20), (21, 16.8f), (39, 16.8f), (21, 23.6f), (39, 23.6f)),
        ["HT"] = f => f.Rows(Blue, Crimson).Box(White, 21, 12.4f, 18, 15.2f).Put(Palm, Green, y: 19.4f).Put(Form.Oval(7, 1.6f), Lime, y: 25.6f),
        ["JM"] = f => f.Rows(Green).Lay(Sides, Black).Lay(Diagonals(7), Yellow),
        ["KN"] = f => f.Halves(Green, Red).Rising(Yellow, 15).Rising(Black, 11).Star(White, 4.4f, 20, 26.6f, -33).Star(White, 4.4f, 40, 13.4f, -33),
        ["LC"] = f => f.Rows(Sky).Put(Peak, White).Put(Peak.Scale(0.8f, 0.87f).Move(0, 1.4f), Black).Put(Peak.Scale(1, 0.52f).Move(0, 7.2f), Yellow),
        ["MX"] = f => f.Columns(Green, White, Red).Put(Wreath(6.6f) & Form.Box(20, 10, 0).Move(0, 6), Green, y: 20.6f).Put(Eagle, Brown, y: 18.6f, size: 0.56f),
        ["NI"] = f => f.Rows(Azure, White, Azure).Put(Form.Ring(6.2f, 0.9f), Gold).Put(Form.Star(3, 5, 2.5f), Turquoise, y: 21)
            .Put(Form.Of("M-4.2 2.4 L-2 -0.6 L0 1 L2 -0.6 L4.2 2.4 Z"), Green, y: 21),
        ["PA"] = f => f.Rows(White).Box(Red, 30, 0, 30, 20).Box(Blue, 0, 20, 30, 20).Star(Blue, 6, 15, 10.4f).Star(Red, 6, 45, 30.4f),
        ["PE"] = f => f.Columns(Red, White, Red),
        ["PY"] = f => f.Rows(Red, White, Blue).Put(Form.Ring(6.2f, 0.8f), Black).Put(Wreath(4, 0.7f), Green).Star(Yellow, 2.6f),
        ["SR"] = f => f.Rows(Green, Green, White, Red, Red, Red, Red, White, Green, Green).Star(Yellow, 7.6f),
        ["SV"] = f => f.Rows(Blue, White, Blue).Put(Wreath(5.2f, 0.9f), Green).Put(Form.Star(3, 4, 2), Gold, y: 20.8f),
        ["TT"] = f => f.Rows(Red).Falling(White, 15).Falling(Black, 10.4f),
        ["US"] = f => f.Rows(Red, White, Red, White, Red, White, Red, White, Red, White, Red, White, Red).Box(Navy, 0, 0, 25, 21.6f).Lay(FiftyStars, White),
        ["UY"] = f => f.Rows(White, Azure, White, Azure, White, Azure, White, Azure, White).Box(White, 0, 0, 22.2f, 22.2f).Put(Sun(16, 9, 4.8f), Gold, 11, 11),
        ["VC"] = f => f.Columns(Blue, Yellow, Yellow, Green).Put(Gem.Move(0, 8) + Gem.Move(5.6f, -1).WithMirror(), Green),
        ["VE"] = f => f.Rows(Yellow, Blue, Red).StarRing(White, 2.3f, 8, 14, y: 29, from: -70, step: 20),
    };

    static Form Pennant => Form.Of("M0 0 L60 0 L30 40 Z");

    static Form Trident => Form.Half("M0 -9.5 L1.8 -5.5 L0.8 -5.8 L0.8 0.6 Q4 0 4.4 -3.6 Q4.6 -5.2 3.4 -6 L7.2 -8.6 Q6.4 -5 6.6 -2.4 Q6.4 2.6 1.6 3.4 L1.6 9 L0 9 Z");

    static Form MapleLeaf => Form.Half("M0 -14 L2.6 -9 L5 -10.2 L4 -4.5 L7.4 -8 L8.2 -6 L12 -6.6 L10.6 -2.6 L12.6 -1.4 L6 4 L6.8 6.6 L0.7 5.6 L0.7 13 L0 13 Z");

    static Form Palm => Form.Line("M0 6 L0 -2 M0 -2 L0 -5.6", 1.2f) + Form.Line("M0 -2.4 Q3 -6 5.4 -2 M0 -2.4 Q3 -2.6 3.6 1.4", 1.2f).WithMirror();

    static Form Peak => Form.Half("M0 -15 L11 13 L0 13 Z");

    static Form Gem => Form.Of("M0 -7 L4.4 0 L0 7 L-4.4 0 Z");

    static Form FiftyStars
    {
        get
        {
            var star = Form.Star(5, 1.3f, 0.5f).Move(2.5f, 2.4f);
            return star.Times(6, 4, 0).Times(5, 0, 4.2f) + star.Move(2, 2.1f).Times(5, 4, 0).Times(4, 0, 4.2f);
        }
    }
}

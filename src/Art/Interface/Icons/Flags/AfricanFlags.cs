using static Art.FlagDyes;
using static Art.FlagFigures;

namespace Art;

static class AfricanFlags
{
    public static readonly Dictionary<string, Action<FlagCloth>> All = new()
    {
        ["AO"] = f => f.Rows(Red, Black).Put(HalfCog + Form.Line("M-9.4 0 Q-1 1.4 8.6 9.4", 1.9f), Yellow).Star(Yellow, 3.6f, 29, 17),
        ["BF"] = f => f.Rows(Red, Green).Star(Yellow, 7),
        ["BI"] = f => f.Rows(Red).Lay(Sides, Lime).Lay(Diagonals(7), White).Disc(White, 10.4f)
            .Put(Form.Star(6, 3.6f, 2.1f).Move(0, -5.2f).Around(3), Lime).Put(Form.Star(6, 2.6f, 1.5f).Move(0, -5.2f).Around(3), Red),
        ["BJ"] = f => f.Rows(Yellow, Red).Column(Green, 0, 24),
        ["BW"] = f => f.Rows(Sky).Row(White, 14, 12).Row(Black, 16, 8),
        ["CD"] = f => f.Rows(Azure).Rising(Yellow, 12).Rising(Red, 8.6f).Star(Yellow, 6.4f, 10, 9),
        ["CF"] = f => f.Rows(Blue, White, Green, Yellow).Column(Red, 25, 10).Star(Yellow, 4, 9, 5.2f),
        ["CG"] = f => f.Halves(Green, Red).Rising(Yellow, 14),
        ["CI"] = f => f.Columns(Orange, White, Green),
        ["CM"] = f => f.Columns(Green, Red, Yellow).Star(Yellow, 6),
        ["CV"] = f => f.Rows(Blue).Row(White, 20, 10).Row(Red, 23.3f, 3.4f).StarRing(Yellow, 2, 10, 9, 22.5f, 25),
        ["DJ"] = f => f.Rows(Sky, Lime).Wedge(White, 32).Star(Red, 5, 11),
        ["DZ"] = f => f.Columns(Green, White).Crescent(Red, 10, 30).Star(Red, 5.4f, 35, 20, -18),
        ["EG"] = f => f.Rows(Red, White, Black).Put(Eagle, Gold, y: 20.2f, size: 0.5f),
        ["ER"] = f => f.Rows(Green, Azure).Wedge(Red, 60).Put(Wreath(7) + Form.Line("M0 7 L0 -4", 1.2f) + Form.Oval(1.3f, 2.4f).Move(0, -4), Yellow, 18),
        ["ET"] = f => f.Rows(Green, Yellow, Red).Disc(Azure, 9.6f).Put(Pentagram.Scale(0.9f), Yellow),
        ["GA"] = f => f.Rows(Green, Yellow, Azure),
        ["GH"] = f => f.Rows(Red, Yellow, Green).Star(Black, 7),
        ["GM"] = f => f.Rows(Red, White, Green).Row(Blue, 15.4f, 9.2f),
        ["GN"] = f => f.Columns(Red, Yellow, Green),
        ["GQ"] = f => f.Rows(Green, White, Red).Wedge(Azure, 15).Put(Shield, Silver, 31, 21, 0.8f).Put(Form.Disc(2.4f) + Form.Box(1, 5, 0).Move(0, 2.6f), Green, 31, 19.6f)
            .Stars(Gold, 0.9f, (26, 14.6f), (28, 14.6f), (30, 14.6f), (32, 14.6f), (34, 14.6f), (36, 14.6f)),
        ["GW"] = f => f.Rows(Yellow, Green).Column(Red, 0, 20).Star(Black, 6.4f, 10),
        ["KE"] = f => f.Rows(Black, White, Green).Row(Red, 14, 12).Put(Spear.Turn(28).WithMirror(), White, size: 1.15f).Put(LongShield, Red, size: 1.1f)
            .Put(LongShield & Form.Box(4, 20, 0).Move(5, 0).WithMirror(), Black, size: 1.1f).Put(Form.Oval(1, 2.8f), White),
        ["KM"] = f => f.Rows(Yellow, White, Red, Azure).Wedge(Green, 30).Crescent(White, 7, 10).Stars(White, 1.4f, (13, 15), (13, 18.4f), (13, 21.8f), (13, 25.2f)),
        ["LR"] = f => f.Rows(Red, White, Red, White, Red, White, Red, White, Red, White, Red).Box(Navy, 0, 0, 18.2f, 18.2f).Star(White, 6.4f, 9.1f, 9.6f),
        ["LS"] = f => f.Rows(Blue, White, Green).Row(White, 12, 16).Put(Form.Half("M0 -7 L1 -6.4 L0.8 -4.6 L2 -3.6 L7.6 5 Q4 6.6 0 6.6 Z"), Black),
        ["LY"] = f => f.Rows(Red, Black, Black, Green).Crescent(White, 5.6f, 28.6f).Star(White, 3.2f, 35, 20, -18),
        ["MA"] = f => f.Rows(Red).Put(Pentagram, Forest, size: 1.2f),
        ["MG"] = f => f.Rows(Red, Green).Column(White, 0, 20),
        ["ML"] = f => f.Columns(Green, Yellow, Red),
        ["MR"] = f => f.Rows(Red, Green, Green, Green, Red).Crescent(Yellow, 10.6f, 30, 17.4f, -90).Star(Yellow, 4, 30, 13.6f),
        ["MU"] = f => f.Rows(Red, Blue, Yellow, Green),
        ["MW"] = f => f.Rows(Black, Red, Green).Put(Sun(24, 10.4f, 7) & Form.Box(24, 12.4f, 0).Move(0, -5.8f), Red, y: 13.3f),
        ["MZ"] = f => f.Rows(Green, Black, Yellow).Row(White, 12.3f, 2).Row(White, 25.7f, 2).Wedge(Red, 26).Star(Yellow, 7.4f, 9)
            .Put(Form.Line("M-6 4.4 L6 -4.4", 1.1f).WithMirror(), Black, 9).Put(Form.Half("M0 -1.4 L4 -2.4 L4 1.4 L0 2.4 Z"), White, 9, 21),
        ["NA"] = f => f.Halves(Blue, Green).Rising(White, 14.6f).Rising(Red, 11).Put(LooseSun(12, 6.6f, 3.4f), Yellow, 11.4f, 10),
        ["NE"] = f => f.Rows(Orange, White, Green).Disc(Orange, 5.4f),
        ["NG"] = f => f.Columns(Green, White, Green),
        ["RW"] = f => f.Rows(Turquoise, Turquoise, Yellow, Green).Put(LooseSun(20, 7, 3.6f), Yellow, 47, 10),
        ["SC"] = f => f.Rows(Blue).Lay(Form.Of("M0 40 L20 0 L60 0 L60 40 Z"), Yellow).Lay(Form.Of("M0 40 L40 0 L60 0 L60 40 Z"), Red)
            .Lay(Form.Of("M0 40 L60 13.3 L60 40 Z"), White).Lay(Form.Of("M0 40 L60 26.7 L60 40 Z"), Green),
        ["SD"] = f => f.Rows(Red, White, Black).Wedge(Green, 20),
        ["SL"] = f => f.Rows(Lime, White, Azure),
        ["SN"] = f => f.Columns(Green, Yellow, Red).Star(Green, 6),
        ["SO"] = f => f.Rows(Color.Parse("#4189DD")).Star(White, 9),
        ["SS"] = f => f.Rows(Black, White, Green).Row(Red, 14, 12).Wedge(Azure, 32).Star(Yellow, 6.4f, 11, 20, -18),
        ["ST"] = f => f.Rows(Green, Green, Yellow, Yellow, Yellow, Green, Green).Wedge(Red, 15).Stars(Black, 4.6f, (30, 20.4f), (46, 20.4f)),
        ["SZ"] = f => f.Rows(Azure).Row(Yellow, 6.6f, 26.8f).Row(Crimson, 8.8f, 22.4f)
            .Put((Spear.Scale(1, 1.5f).Times(2, 3, 0).Move(-6, 0) + Form.Box(0.8f, 36, 0).Move(5, 0)).Turn(90), Yellow).Put(LongShield.Turn(90), White, size: 1.35f)
            .Put(LongShield.Turn(90) & Form.Box(10, 10, 0).Move(-5, 0), Black, size: 1.35f),
        ["TD"] = f => f.Columns(Navy, Yellow, Red),
        ["TG"] = f => f.Rows(Green, Yellow, Green, Yellow, Green).Box(Red, 0, 0, 24, 24).Star(White, 8, 12, 12.6f),
        ["TN"] = f => f.Rows(Red).Disc(White, 10.4f).Crescent(Red, 7.6f, 30.6f).Star(Red, 4.4f, 33.4f, 20, -18),
        ["TZ"] = f => f.Halves(Lime, Turquoise).Rising(Yellow, 16).Rising(Black, 11),
        ["UG"] = f => f.Rows(Black, Yellow, Red, Black, Yellow, Red).Disc(White, 7.4f).Put(Crane, Black).Put(Form.Disc(1.1f), Red, 27.6f, 14.8f),
        ["ZA"] = f => f.Rows(Red, Blue).Lay(Fork(13.4f), White).Wedge(Yellow, 30).Lay(Fork(8), Green).Lay(Form.Of("M0 8 L18 20 L0 32 Z"), Black),
        ["ZM"] = f => f.Rows(Green).Box(Red, 39, 14, 7, 26).Box(Black, 46, 14, 7, 26).Box(Orange, 53, 14, 7, 26).Put(Soaring, Orange, 49.4f, 7.4f, 0.74f),
        ["ZW"] = f => f.Rows(Green, Yellow, Red, Black, Red, Yellow, Green).Wedge(Black, 32).Wedge(White, 29).Star(Red, 6.6f, 9).Put(Perched, Yellow, 9.6f, 20, 0.56f),
    };

    /// <summary>A star drawn in one line.</summary>
    static Form Pentagram => Form.Of("M0 -8 L4.7 6.5 L-7.6 -2.5 L7.6 -2.5 L-4.7 6.5 Z").Stroked(1.3f);

    static Form HalfCog => Form.Star(14, 10, 8) - Form.Disc(6.4f) & Form.Of("M-2 -12 L12 -12 L12 12 L-6 12 L0 0 Z");

    static Form LongShield => Form.Of("M0 -9 Q7.6 0 0 9 Q-7.6 0 0 -9 Z");

    static Form Crane => Form.Oval(3, 1.9f).Turn(-24).Move(0.6f, 0) + Form.Line("M-1.4 -0.6 Q-3.4 -2.4 -2.2 -4.6 L-4 -4.2 M0.4 1 L0.2 5.6 M1.4 1 L3 3 L1.4 4.4", 0.8f);
}

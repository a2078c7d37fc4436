using static Art.FlagDyes;
using static Art.FlagFigures;

namespace Art;

/// <summary>West, Central and South Asia.</summary>
static class WestAsianFlags
{
    public static readonly Dictionary<string, Action<FlagCloth>> All = new()
    {
        ["AE"] = f => f.Rows(Green, White, Black).Column(Red, 0, 15),
        ["AF"] = f => f.Columns(Black, Red, Green).Put(Wreath(7.4f, 0.6f), White).Put(Mosque, White, size: 1.3f),
        ["AM"] = f => f.Rows(Red, Blue, Orange),
        ["AZ"] = f => f.Rows(Turquoise, Red, Lime).Crescent(White, 5.6f, 28.6f).Put(Form.Star(8, 3, 1.5f), White, 35),
        ["BD"] = f => f.Rows(Forest).Disc(Red, 12, 27),
        ["BH"] = f => f.Rows(Red).Lay(Teeth(5, 15, 8), White),
        ["BT"] = f => f.Halves(Yellow, Orange).Put(Dragon, White),
        ["GE"] = f => f.Rows(White).Cross(Red, 8).Put(Corners(Plus(8, 2.6f) + Form.Disc(2), 34, 24), Red),
        ["IL"] = f => f.Rows(White).Row(Blue, 4, 6).Row(Blue, 30, 6).Put(Triangle + Triangle.Turn(180), Blue),
        ["IN"] = f => f.Rows(Orange, White, Green).Put(Form.Ring(5.5f, 1) + Form.Box(0.7f, 10, 0).Around(12), Blue),
        ["IQ"] = f => f.Rows(Red, White, Black).Put(Script("الله أكبر", 28), Green),
        ["IR"] = f => f.Rows(Green, White, Red).Lay(Form.Box(1.8f, 1, 0).Move(1.4f, 13.2f).Times(22, 2.73f, 0).Times(2, 0, 13.6f), White).Put(Tulip, Red),
        ["JO"] = f => f.Rows(Black, White, Green).Wedge(Red, 30).Put(Form.Star(7, 3.6f, 1.7f), White, 10),
        ["KG"] = f => f.Rows(Red).Put(Sun(40, 12, 9.6f), Yellow).Put(Form.Ring(6.6f, 1.2f) + (Lattice + Lattice.Turn(90) & Form.Disc(6)), Red),
        ["KW"] = f => f.Rows(Green, White, Red).Lay(Form.Of("M0 0 L15 13.3 L15 26.7 L0 40 Z"), Black),
        ["KZ"] = f => f.Rows(Turquoise).Put(Sun(32, 9.4f, 6), Yellow, 32, 16).Put(Soaring, Yellow, 32, 28.4f, 1.1f)
            .Put(Form.Ring(1.9f, 0.9f).Times(9, 0, 4.4f), Yellow, 4, 2.4f),
        ["LB"] = f => f.Rows(Red, White, White, Red).Put(Cedar, Green, size: 1.15f),
        ["LK"] = f => f.Rows(Yellow).Box(Green, 2.4f, 2.4f, 7.6f, 35.2f).Box(Orange, 10, 2.4f, 7.6f, 35.2f).Box(Maroon, 20, 2.4f, 37.6f, 35.2f).Put(Lion, Yellow, 39)
            .Put(Corners(Form.Of("M0 -2.6 L2.4 0 L0 2.6 L-2.4 0 Z"), 31.2f, 28.8f), Yellow, 38.8f),
        ["MV"] = f => f.Rows(Red).Box(Green, 10, 10, 40, 20).Crescent(White, 7.4f, 31),
        ["NP"] = f => f.Rows(White).Lay(Pennons.Stroked(4) + Pennons, Blue).Lay(Pennons, Crimson)
            .Put(Form.Disc(4) - Form.Disc(4).Move(0, -2.4f) + Form.Star(8, 2.4f, 1.4f), White, 25, 14).Put(Form.Star(12, 4.6f, 2.8f), White, 25, 28.6f),
        ["OM"] = f => f.Rows(White, Red, Green).Column(Red, 0, 16).Put(Daggers, White, 8, 8),
        ["PK"] = f => f.Columns(White, Forest, Forest, Forest).Crescent(White, 10, 37, 20.6f, -42).Star(White, 4, 43, 14, 12),
        ["PS"] = f => f.Rows(Black, White, Green).Wedge(Red, 22),
        ["QA"] = f => f.Rows(Maroon).Lay(Teeth(9, 16, 7), White),
        ["SA"] = f => f.Rows(Forest).Put(Script("لا إله إلا الله", 28), White, y: 9.4f).Put(Script("محمد رسول الله", 36), White, y: 20)
            .Put(Form.Of("M-15 0 L12 -0.9 L12 0.9 Z") + Form.Box(1.2f, 4.4f).Move(11, 0) + Form.Box(5, 1.4f).Move(13, 0), White, y: 30.6f),
        ["SY"] = f => f.Rows(Green, White, Black).Stars(Red, 4.4f, (15, 20.4f), (30, 20.4f), (45, 20.4f)),
        ["TJ"] = f => f.Rows(Red, Red, White, White, White, Green, Green).Put(Diadem, Gold, y: 22.6f).StarRing(Gold, 1.4f, 7, 8.2f, y: 22.4f, from: -84, step: 28),
        ["TM"] = f => f.Rows(Green).Column(Maroon, 7, 11).Put(Form.Of("M0 -3.4 L4.4 0 L0 3.4 L-4.4 0 Z").Times(5, 0, 8), White, 12.5f, 4)
            .Put(Form.Of("M0 -1.7 L2.2 0 L0 1.7 L-2.2 0 Z").Times(5, 0, 8), Orange, 12.5f, 4).Crescent(White, 5, 28, 10, -30)
            .Stars(White, 1.3f, (30.4f, 5), (34, 4.6f), (31.4f, 8.6f), (35, 8.2f), (33.6f, 11.8f)),
        ["TR"] = f => f.Rows(Red).Crescent(White, 10, 20).Star(White, 5, 33.6f, 20, -18),
        ["UZ"] = f => f.Rows(Turquoise, White, Lime).Row(Red, 12.6f, 1.3f).Row(Red, 26.1f, 1.3f).Crescent(White, 4.6f, 8, 6.4f)
            .Stars(White, 1.35f, (25, 2.6f), (29, 2.6f), (33, 2.6f), (21, 6.4f), (25, 6.4f), (29, 6.4f), (33, 6.4f), (17, 10.2f), (21, 10.2f), (25, 10.2f), (29, 10.2f), (33, 10.2f)),
        ["YE"] = f => f.Rows(Red, White, Black),
    };

    /// <summary>White cloth by the mast that ends in so many teeth.</summary>
    static Form Teeth(int count, float root, float reach) =>
        Form.Box(root, 40, 0).Move(root / 2, 20) + Form.Of("M0 0 L1 0.5 L0 1 Z").Scale(reach, 40f / count).Move(root - 0.01f, 0).Times(count, 0, 40f / count);

    /// <summary>One in each corner of an area around the middle.</summary>
    static Form Corners(Form figure, float width, float height) => figure.Move(-width / 2, -height / 2).Times(2, width, 0).Times(2, 0, height);

    static Form Mosque => Form.Half("M0 -4.6 Q3 -3.4 3 -0.6 L4 -0.6 L4 3.4 L0 3.4 Z") - Form.Box(2, 3, 0.8f).Move(0, 2.4f);

    static Form Triangle => Form.Star(3, 8, 4) - Form.Star(3, 5.2f, 2.6f);

    static Form Tulip => Form.Box(1.1f, 9.4f, 0) + (Form.Arc(4.4f, -52, 104, 1.3f) + Form.Arc(2.6f, -44, 120, 1.2f)).WithMirror();

    static Form Lattice => Form.Line("M-7 -2 Q0 -3.6 7 -2 M-7 0 L7 0 M-7 2 Q0 3.6 7 2", 0.8f);

    static Form Cedar => Form.Half("M0 -9 L2.6 -7.6 L1.8 -7 L5.4 -5.2 L3.8 -4.7 L7.8 -2.2 L5.6 -1.9 L9.8 1.2 L7 1.3 L10.8 4.6 L1.1 4.2 L1.4 7 L3 8.2 L0 8.2 Z");

    static Form Pennons => Form.Of("M17 4 L43 20.4 L26.6 20.4 L43 36 L17 36 Z");

    /// <summary>A bent one over two crossed swords.</summary>
    static Form Daggers => Form.Line("M-5.4 -4.4 L5.4 4.4 M-5.4 2 L-3 4.8", 1).WithMirror() + Form.Line("M0 -5.4 L0 0.6 Q0.2 4.4 3.2 4.6", 2.2f) + Form.Line("M-2 -5.4 L2 -5.4", 1.2f);

    /// <summary>Walks to the mast with a raised sword.</summary>
    static Form Lion => Form.Star(11, 5, 3.8f).Move(-4.4f, -4.6f) + Form.Of("M-6 -7.6 L-9 -6.2 L-10.4 -4 L-9.6 -2.8 L-8 -2.8 L-7.6 -1.4 L-4 -1 Z") - Form.Disc(0.6f).Move(-7.4f, -5)
        + Form.Of("M-6 -2 L3 -3.6 Q9.6 -4.4 9.8 0.4 L9 3.4 L10.4 6 L9.4 10 L5.4 10 L5.6 8.6 L7.2 8.2 L7 6.2 L4 3 L-1.6 3.4 L-2.4 10 L-6.4 10 L-6.2 8.6 L-4.8 8.2 L-5.8 2 Z")
        + Form.Line("M-4 0.6 L-9.4 2.4 L-12.4 0", 1.9f) + Form.Line("M-12.8 2 L-12.8 -11.6 M-14.4 -1.6 L-11.2 -1.6", 1.2f)
        + Form.Line("M9 -2 Q13.6 -3 11.6 -6.6 Q10.2 -9.4 12.4 -10.8", 1.4f) + Form.Oval(1.3f, 2).Turn(30).Move(12.8f, -11.2f);

    /// <summary>Climbs from the mast's foot, a claw on each side of every bend.</summary>
    static Form Dragon => Form.Line("M-20 12.6 Q-17 6 -12 8.6", 1.7f) + Form.Line("M-12 8.6 Q-6 12 -4 5.6 Q-2 -1 4 1.4 Q10 3.6 11 -3 Q11.6 -7 14 -8", 3.3f)
        + Form.Of("M11.6 -6 L11.4 -10 L8.4 -13.4 L13 -12 L13.4 -15.4 L16 -12.4 L22 -11.6 L21.4 -10 L17.6 -9.2 L20.6 -7 L19 -6 L14.6 -6 Z")
        + Form.Line("M-8 10 L-6.4 13.6 L-9 14.4 M-6.4 13.6 L-3.6 14 M-4 4 L-8.4 2.6 L-10.4 4 M-8.4 2.6 L-9.4 0.4", 1.2f)
        + Form.Line("M5 2 L5.6 6.4 L3 7.4 M5.6 6.4 L8.2 7 M11 -2.6 L15.6 -1.4 L17.6 -2.8 M15.6 -1.4 L16.4 1", 1.2f);
}

using static Art.FlagDyes;
using static Art.FlagFigures;

namespace Art;

static class EastAsianFlags
{
    public static readonly Dictionary<string, Action<FlagCloth>> All = new()
    {
        ["BN"] = f => f.Rows(Yellow).Lay(Form.Of("M0 0 L60 29 L60 40 L0 11 Z"), White).Lay(Form.Of("M0 11 L60 40 L41.4 40 L0 20 Z"), Black).Put(Parasol, Red),
        ["CN"] = f => f.Rows(Red).Star(Yellow, 6, 10, 10).Star(Yellow, 2, 20, 4, 23).Star(Yellow, 2, 24, 8, 46).Star(Yellow, 2, 24, 14).Star(Yellow, 2, 20, 18, 23),
        ["HK"] = f => f.Rows(Red).Put(Petal.Around(5), White).StarRing(Red, 1, 5, 7, from: 2),
        ["ID"] = f => f.Rows(Red, White),
        ["JP"] = f => f.Rows(White).Disc(Crimson, 12),
        ["KH"] = f => f.Rows(Blue, Red, Red, Blue).Put(Temple, White, size: 1.1f),
        ["KP"] = f => f.Rows(Blue).Row(White, 6.6f, 26.8f).Row(Red, 8, 24).Disc(White, 8.8f, 20).Star(Red, 8.6f, 20),
        ["KR"] = f => f.Rows(White).Disc(Blue, 10).Put((Form.Disc(10) & Form.Box(20, 10, 0).Move(0, -5)).Turn(34) - Drop + Drop.Turn(180), Red)
            .Put(Trigram("---").Turn(-56) + Trigram(" - ").Turn(56) + Trigram("   ").Turn(124) + Trigram("- -").Turn(-124), Black),
        ["LA"] = f => f.Rows(Red, Navy, Navy, Red).Disc(White, 8),
        ["MM"] = f => f.Rows(Yellow, Lime, Red).Star(White, 14, y: 21),
        ["MN"] = f => f.Columns(Red, Azure, Red).Put(Soyombo, Yellow, 10),
        ["MO"] = f => f.Rows(Green).Put(Lotus, White, y: 21).Put(Form.Of("M-9 6 L9 6 L7.4 7.6 L-7.4 7.6 Z M-6 8.8 L6 8.8 L3.6 10.4 L-3.6 10.4 Z"), White, y: 21)
            .Star(Yellow, 3, y: 7).Stars(Yellow, 1.7f, (23, 9.4f), (37, 9.4f), (18, 14), (42, 14)),
        ["MY"] = f => f.Rows(Red, White, Red, White, Red, White, Red, White, Red, White, Red, White, Red, White).Box(Navy, 0, 0, 30, 22.9f).Crescent(Yellow, 8, 12, 11.4f)
            .Put(Form.Star(14, 6, 3), Yellow, 20, 11.4f),
        ["PH"] = f => f.Rows(Blue, Red).Wedge(White, 34).Put(Sun(8, 7, 3.6f), Yellow, 11.4f).Star(Yellow, 2, 3.4f, 6, 20).Star(Yellow, 2, 3.4f, 34, -20)
            .Star(Yellow, 2, 28, 20, 18),
        ["SG"] = f => f.Rows(Red, White).Crescent(White, 7.6f, 12, 10).StarRing(White, 1.7f, 5, 4, 18, 10.4f),
        ["TH"] = f => f.Rows(Red, White, Navy, Navy, White, Red),
        ["TL"] = f => f.Rows(Red).Wedge(Yellow, 30).Wedge(Black, 20).Star(White, 5.4f, 7.4f, 20, -20),
        ["TW"] = f => f.Rows(Red).Box(Blue, 0, 0, 30, 20).Put(LooseSun(12, 7.6f, 3.8f), White, 15, 10),
        ["VN"] = f => f.Rows(Red).Star(Yellow, 12),
    };

    /// <summary>Red takes it from blue on one side and gives it back on the other.</summary>
    static Form Drop => Form.Disc(5).Move(5, 0).Turn(34);

    /// <summary>Three bars from the middle outwards, each whole or broken.</summary>
    static Form Trigram(string bars) => bars.Select((bar, i) => (bar == '-' ? Form.Box(10, 1.8f, 0) : Form.Box(4.5f, 1.8f, 0).Move(2.75f, 0).WithMirror()).Move(0, -15.8f - i * 2.6f))
        .Aggregate((all, bar) => all + bar);

    static Form Petal => Form.Of("M0 -0.6 Q-5.6 -5 -3 -10 Q-1 -13 2.6 -11.4 Q1.6 -9.6 3 -8.4 Q3.4 -4 0 -0.6 Z");

    static Form Temple => Form.Half("M0 -8 L1 -6 L1.7 -3 L1.7 0 L4.4 0 L4.4 -3 L5.3 -5.4 L6.2 -3 L6.2 0 L8 0 L8 2 L9 2 L9 4 L10 4 L10 6 L0 6 Z")
        - Form.Box(1.2f, 2.6f, 0).Move(0, 3) - Form.Box(1.2f, 2.6f, 0).Move(5.3f, 3).WithMirror();

    static Form Lotus => Form.Half("M0 -8 Q3.4 -3 2 4.6 L0 4.6 Z") + Form.Half("M3.6 -4.6 Q8 -5.4 9.6 -3.6 Q9 3.6 2.8 4.6 Q5 -0.4 3.6 -4.6 Z");

    /// <summary>Over a moon that lies on its back.</summary>
    static Form Parasol => Form.Disc(9.4f).Move(0, 1) - Form.Disc(9).Move(0, -3) + Form.Box(1.4f, 16, 0).Move(0, -1) + Form.Half("M0 -12 Q3.4 -11.4 4 -8.6 L0 -8.6 Z")
        + Form.Half("M0 -1 L2 -5.6 L6.4 -7 L5.6 -3.4 Q3.6 -0.6 0 1 Z");

    /// <summary>Fire over sun and moon, and two fish between pillars.</summary>
    static Form Soyombo => Form.Half("M0 -15 Q2.4 -12.6 1.8 -10.6 L0 -10 Z") + Form.Disc(1.9f).Move(0, -7.4f) + (Form.Disc(3.4f) - Form.Disc(3.2f).Move(0, -1.6f)).Move(0, -6.6f)
        + Form.Box(1.7f, 14, 0).Move(5.2f, 4.4f).WithMirror() + Form.Of("M-3.4 -2.6 L3.4 -2.6 L0 -0.4 Z M-3.4 9.2 L3.4 9.2 L0 11.4 Z")
        + Form.Disc(3.1f).Move(0, 4.4f) - Form.Line("M0 1.4 Q-2 3.6 0 4.4 T0 7.4", 0.8f);
}

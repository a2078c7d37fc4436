using static Art.EuropeanFlags;
using static Art.FlagDyes;
using static Art.FlagFigures;

namespace Art;

static class OceanianFlags
{
    public static readonly Dictionary<string, Action<FlagCloth>> All = new()
    {
        ["AU"] = f => f.Rows(Navy).Canton(UnionJack).Put(SevenPoints, White, 15, 30, 2.1f).Put(SevenPoints, White, 45, 6.6f).Put(SevenPoints, White, 37.6f, 17.6f)
            .Put(SevenPoints, White, 51.6f, 14.8f).Put(SevenPoints, White, 45, 33.4f).Star(White, 1.7f, 48, 21.6f),
        ["FJ"] = f => f.Rows(Sky).Canton(UnionJack).Put(Shield, White, 45, 21, 1.7f).Put(Plus(18, 2) & Shield.Scale(1.7f), Red, 45, 21)
            .Put(Shield & Form.Box(10, 3.4f, 0).Move(0, -4.6f), Red, 45, 21, 1.7f),
        ["FM"] = f => f.Rows(Sky).Star(White, 4, 30, 8).Star(White, 4, 30, 32, 180).Star(White, 4, 18, 20, -90).Star(White, 4, 42, 20, 90),
        ["KI"] = f => f.Rows(Red, Blue).Put(Sun(18, 12, 7), Yellow, y: 20).Put(Soaring, Yellow, y: 5.4f, size: 0.8f).Lay(Form.Box(60, 20, 0).Move(30, 31), Blue)
            .Lay(Wave.Times(3, 0, 6.8f), White),
        ["MH"] = f => f.Rows(Blue).Lay(Form.Of("M0 39 L60 3 L60 9.6 Z"), Orange).Lay(Form.Of("M0 39 L60 9.6 L60 16.6 Z"), White)
            .Put(Form.Star(24, 7, 4) + Form.Star(4, 9.4f, 1.6f), White, 14, 12),
        ["NR"] = f => f.Rows(Navy).Row(Yellow, 18.2f, 3.6f).Put(Form.Star(12, 6, 3), White, 15, 30),
        ["NZ"] = f => f.Rows(Navy).Canton(UnionJack).Stars(White, 3.6f, (45, 7.6f), (38, 17), (51.6f, 15), (45, 32))
            .Stars(Red, 2.4f, (45, 7.6f), (38, 17), (51.6f, 15), (45, 32)),
        ["PG"] = f => f.Rows(Red).Lay(Form.Of("M0 0 L60 40 L0 40 Z"), Black).Stars(White, 2.6f, (15, 18), (8.4f, 25), (21, 24.4f), (15, 35)).Star(White, 1.6f, 18, 29)
            .Put(ParadiseBird, Yellow, 42, 12.4f),
        ["PW"] = f => f.Rows(Color.Parse("#45A6DA")).Disc(Yellow, 11.6f, 26),
        ["SB"] = f => f.Halves(Azure, Green).Rising(Yellow, 3.4f).Stars(White, 2.8f, (7, 6), (21, 6), (14, 12), (7, 18), (21, 18)),
        ["TO"] = f => f.Rows(Crimson).Box(White, 0, 0, 25, 20).Put(Plus(13, 4.4f), Crimson, 12.5f, 10),
        ["TV"] = f => f.Rows(Sky).Canton(UnionJack).Stars(Yellow, 2.6f, (34, 34.6f), (40.6f, 36), (41, 28), (46, 31), (46.6f, 23), (51, 26), (51.6f, 16), (56, 19), (55, 7)),
        ["VU"] = f => f.Rows(Red, Green).Lay(Fork(13), Black).Lay(Fork(4.4f), Yellow).Lay(Form.Of("M0 5.4 L21.6 20 L0 34.6 Z"), Black).Put(Tusk, Yellow, 8, size: 1.15f),
        ["WS"] = f => f.Rows(Red).Box(Navy, 0, 0, 30, 20).Stars(White, 2.4f, (15, 3.6f), (9, 9), (21, 8), (15, 16.4f)).Star(White, 1.5f, 17.6f, 11.6f),
    };

    static Form SevenPoints => Form.Star(7, 2.9f, 1.3f);

    static Form Wave => Form.Line("M-5 24 Q0 20.4 5 24 T15 24 T25 24 T35 24 T45 24 T55 24 T65 24", 2.6f);

    static Form ParadiseBird => Form.Of("M-9 -4 L-5.4 -6 Q-3 -6.6 -2 -4 L2 -8 L10 -8.6 L5.6 -4 L9.6 -3 L4.6 0 Q8 4 6 9 Q4.6 4.6 1.6 3.4 Q2 7 -1 9.6 Q0 5 -2 2.4 Q-5 0 -5 -3.4 Z");

    static Form Tusk => Form.Ring(5, 1.6f) - Form.Box(3, 5, 0).Move(2, -4) + Form.Line("M-1.8 1.8 L1.8 -1.8 M1.8 1.8 L-1.8 -1.8", 0.9f);
}

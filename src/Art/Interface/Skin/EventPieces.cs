using SkiaSharp;

namespace Art;

/// <summary>The pieces of tickets, gifts and offers: each event has a picture of its own.</summary>
static class EventPieces
{
    static readonly Color _leather = Palette.Wood.Mix(Palette.EnemySail, 0.3f), _lining = Palette.EnemySail.Mix(Palette.Ink, 0.55f);

    static readonly Color[] _paints = [Palette.SeaBright, Palette.OwnSail, Palette.Quality[2], Palette.EnemySail, Palette.ParchmentShade, Palette.Confirm];

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["BarPass"] = new("purple: the battle pass", (canvas, area) => canvas.Filling(area, Palette.Quality[2])),
        ["PassShield"] = new("a level of the battle pass that is still ahead", (canvas, area) => canvas.Shield(area, Palette.Iron)) { Size = new(84, 96) },
        ["PassShieldOn"] = new("one that is reached", (canvas, area) => canvas.Shield(area, Palette.Quality[2].Mix(Palette.OwnSail, 0.3f))) { Size = new(84, 96) },
        ["Ticket"] = new("admits to a season; 186 above its foot it is torn", (canvas, area) => Ticket(canvas, area, Palette.Quality[2])) { Size = new(648, 828), Margin = 60 },
        ["TicketGold"] = new("the better one", (canvas, area) => Ticket(canvas, area, Palette.Quality[3])) { Size = new(648, 828), Margin = 60 },
        ["RopeTag"] = new("hangs from a string and says what a thing is", Tag) { Size = new(576, 462), Margin = 110, Ground = Ground.Paper },

        ["Jar"] = new("glass, for what is collected", Jar) { Size = new(282, 700), Margin = 40 },
        ["JarGems"] = new("what lies in it; more than the highest jar holds", JarGems) { Size = new(282, 700), Margin = 0 },
        ["JarLight"] = new("the glass before it, and the lid", JarLight) { Size = new(282, 700), Margin = 40 },

        ["PaintBoard"] = new("a painter's board with a hole for the thumb", PaintBoard) { Size = new(1104, 864), Margin = 70 },
        ["Dab1"] = Dab(0), ["Dab2"] = Dab(1), ["Dab3"] = Dab(2), ["Dab4"] = Dab(3), ["Dab5"] = Dab(4), ["Dab6"] = Dab(5),

        ["Trunk"] = new("half of an open travelling trunk", Trunk) { Size = new(1140, 768), Margin = 60 },
        ["TrunkBoard"] = new("a shelf in it, some 24 high", (canvas, area) => Board(canvas, area, Palette.WoodLight, Palette.Wood)),
        ["TrunkPlace"] = new("room for one thing", (canvas, area) => Compartment(canvas, area, isFull: false)),
        ["TrunkPlaceFull"] = new("the same with a thing in it", (canvas, area) => Compartment(canvas, area, isFull: true)),

        ["Cabinet"] = new("a cabinet for trophies", Cabinet) { Margin = 60 },
        ["Niche1"] = Niche(1), ["Niche2"] = Niche(2), ["Niche3"] = Niche(3), ["Niche4"] = Niche(4),
        ["NicheDrawer"] = new("below a niche", (canvas, area) => Board(canvas, area, Palette.WoodLight, Palette.Wood)),

        ["ScorePlank"] = new("a price or a score on a stake", (canvas, area) => Board(canvas, area, Palette.WoodLight.Lighter(0.12f), Palette.Wood)),
        ["ScoreStake"] = new("in the sand, which heaps up at its foot", Stake) { Size = new(108, 264) },
        ["ExtraGems"] = new("on top of a reward", (canvas, area) => canvas.Pill(area, Palette.Confirm)) { Size = new(126, 54) },

        ["Beach"] = new("sand before the sea, with the way of a player along it", Beach) { Size = new(1800, 640), Margin = 30 },
        ["Dusk"] = new("the evening of a season, left of a slanted line", Dusk) { Size = new(1920, 1080), Margin = 0 },

        ["Shackle"] = new("of a huge padlock", Shackle) { Size = new(564, 420), Margin = 20 },
        ["LockPlate"] = new("the lock below it", LockPlate) { Size = new(834, 606), Margin = 40 },
    };

    static void Ticket(SKCanvas canvas, SKRect area, Color colour)
    {
        float tear = area.Bottom - 186;
        var whole = Contour.Round(area, 30);
        foreach (float x in (float[])[area.Left, area.Right]) whole = whole.Op(Contour.Disc(new(x, tear), 27), SKPathOp.Difference);
        canvas.Shadow(whole, 12, 20, 0.6f);
        canvas.Fill(whole, Palette.DeepInk, grown: 10);
        canvas.Fade(whole, colour.Lighter(0.3f), colour.Darker(0.1f));
        canvas.Within(whole, () => canvas.Fade(Contour.Round(area.Inset(21), 16), Palette.Parchment, Palette.ParchmentShade));
        for (float x = area.Left + 48; x < area.Right - 48; x += 30) canvas.Fill(Contour.Round(Areas.At(x, tear - 3, 18, 6), 3), Palette.Wood, 0.6f);
        canvas.Fill(Contour.Round(new(area.Left + 36, area.Top + 36, area.Right - 36, area.Top + 348), 12), Palette.OwnSail.Darker(0.25f));
    }

    static void Tag(SKCanvas canvas, SKRect area)
    {
        var rope = Contour.Polygon(new(area.MidX, area.Top - 90), new(area.MidX, area.Top + 36));
        canvas.Line(rope, Palette.DeepInk, 12);
        canvas.Line(rope, Palette.Rope, 6);
        const float cut = 78;
        var paper = Contour.Polygon(new(area.Left + cut, area.Top), new(area.Right - cut, area.Top), new(area.Right, area.Top + cut),
            new(area.Right, area.Bottom), new(area.Left, area.Bottom), new(area.Left, area.Top + cut));
        canvas.Shadow(paper, 10, 16, 0.6f);
        canvas.Fill(paper, Palette.DeepInk, grown: 18);
        canvas.Fill(paper, Palette.Parchment.Mix(Palette.Wood, 0.45f), grown: 9);
        canvas.Fade(paper, Palette.Parchment, Palette.ParchmentShade);
        canvas.Fill(Contour.Disc(new(area.MidX, area.Top + 36), 18), Palette.Brass, grown: 9);
        canvas.Fill(Contour.Disc(new(area.MidX, area.Top + 36), 12), Palette.DeepInk);
    }

    static void Jar(SKCanvas canvas, SKRect area)
    {
        var glass = Contour.Round(area, 42);
        canvas.Shadow(glass, 8, 14, 0.6f);
        canvas.Fill(glass, Palette.DeepInk, grown: 9);
        canvas.Fade(glass, Palette.SeaMiddle.Mix(Palette.Sky, 0.3f), Palette.SeaDeep);
    }

    /// <summary>Layer on layer, each a little out of line.</summary>
    static void JarGems(SKCanvas canvas, SKRect area)
    {
        const float size = 72, layer = 42;
        canvas.Within(Contour.Round(area, 42), () =>
        {
            canvas.Fade(Contour.Box(new(area.Left, area.Top + 30, area.Right, area.Bottom)), Palette.Gem, Palette.OwnSail, 0.8f, 0.9f);
            for (int row = 0; area.Bottom - 66 - row * layer > area.Top; row++)
                for (int column = 0; column * 54 < area.Width; column++)
                {
                    float x = area.Left - 24 + column * 54 + row % 2 * 27, y = area.Bottom - 66 - row * layer;
                    canvas.Save();
                    canvas.RotateDegrees(70 * Noise.At(row, column, 7) - 35, x + size / 2, y + size / 2);
                    Icons.Draw(canvas, "gems", Areas.At(x, y, size, size));
                    canvas.Restore();
                }
        });
    }

    static void JarLight(SKCanvas canvas, SKRect area)
    {
        canvas.Within(Contour.Round(area, 42), () =>
        {
            canvas.Line(Contour.Round(area.Inset(5), 38), Palette.Foam, 6, 0.35f);
            canvas.Fade(Contour.Round(Areas.At(area.Left + 21, area.Top + 42, 21, area.Height - 96), 10), Palette.Foam, Palette.Foam, 0.6f, 0.1f);
        });
        Board(canvas, new(area.Left + 6, area.Top - 18, area.Right - 6, area.Top + 24), Palette.WoodLight.Lighter(0.15f), Palette.Wood);
    }

    static void PaintBoard(SKCanvas canvas, SKRect area)
    {
        SKPoint P(float x, float y) => new(area.Left + (x - 138) / 1104 * area.Width, area.Top + (y - 96) / 864 * area.Height);
        var board = Contour.Built(b =>
        {
            b.MoveTo(P(150, 630));
            b.CubicTo(P(90, 330), P(390, 96), P(762, 102));
            b.CubicTo(P(1080, 108), P(1254, 300), P(1236, 546));
            b.CubicTo(P(1218, 810), P(1002, 960), P(774, 948));
            b.CubicTo(P(612, 939), P(660, 792), P(528, 768));
            b.CubicTo(P(402, 744), P(186, 840), P(150, 630));
            b.Close();
        });
        canvas.Shadow(board, 18, 24, 0.7f);
        canvas.Fill(board, Palette.DeepInk, grown: 26);
        canvas.Fill(board, Palette.WoodDark.Mix(Palette.Wood, 0.5f), grown: 14);
        canvas.Fade(board, Palette.WoodLight.Lighter(0.15f), Palette.Wood);
        canvas.Within(board, () =>
        {
            for (int i = 0; i < 9; i++)
                canvas.Line(Contour.Built(b =>
                {
                    b.MoveTo(P(60, 150 + i * 99));
                    b.CubicTo(P(450, 90 + i * 105), P(810, 234 + i * 93), P(1290, 132 + i * 99));
                }), Palette.Wood, 6, 0.35f);
        });
        var hole = Contour.Disc(P(648, 636), 63);
        canvas.Fill(hole, Palette.DeepInk, grown: 10);
        canvas.Fade(hole, Palette.WoodDark, Palette.Wood.Darker(0.2f));
        canvas.Within(hole, () => canvas.Fill(Contour.Disc(P(648, 651), 63), Palette.SeaDeep.Mix(Palette.DeepInk, 0.35f)));
    }

    static FlatThing Dab(int paint) => new("a dab of paint", (canvas, area) =>
    {
        var middle = area.Middle();
        float size = area.Height / 252;
        var dab = Contour.Polygon([.. Enumerable.Range(0, 60).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 60);
            float reach = (126 + 9 * MathF.Sin(i * MathF.Tau / 20 + paint) + 6 * MathF.Sin(i * MathF.Tau / 12 + paint * 2)) * size;
            return new SKPoint(middle.X + cos * reach, middle.Y + sin * reach * 0.92f);
        })]);
        canvas.Shadow(dab, 6, 5, 0.5f);
        canvas.Fill(dab, Palette.DeepInk, grown: 9);
        canvas.Fade(dab, _paints[paint].Lighter(0.3f), _paints[paint].Darker(0.15f));
        canvas.Line(Contour.Arc(middle, 105 * size, 200, 60), Palette.Foam, 12 * size, 0.6f);
    }) { Size = new(252, 252), Margin = 40 };

    static void Trunk(SKCanvas canvas, SKRect half)
    {
        var whole = Contour.Round(half, 36);
        canvas.Shadow(whole, 14, 24, 0.7f);
        canvas.Fill(whole, Palette.DeepInk, grown: 9);
        canvas.Fade(whole, _leather.Lighter(0.16f), _leather.Darker(0.3f));
        canvas.Line(Contour.Round(half.Inset(14), 26), Palette.Parchment, 3, 0.4f);
        var inside = Contour.Round(half.Inset(30), 14);
        canvas.Fill(inside, Palette.DeepInk, grown: 7);
        canvas.Fade(inside, _lining.Darker(0.3f), _lining);
        // Brass, where a trunk is knocked about most.
        foreach (float x in (float[])[half.Left - 6, half.Right - 66])
            foreach (float y in (float[])[half.Top - 6, half.Bottom - 66])
            {
                var metal = Contour.Round(half.Inset(-5), 40).Op(Contour.Box(Areas.At(x, y, 72, 72)), SKPathOp.Intersect).Op(inside, SKPathOp.Difference);
                canvas.Fill(metal, Palette.DeepInk, grown: 7);
                canvas.Fade(metal, Palette.Brass.Lighter(0.35f), Palette.Brass.Darker(0.15f));
            }
    }

    static void Compartment(SKCanvas canvas, SKRect area, bool isFull)
    {
        var hollow = Contour.Round(area, 16);
        canvas.Fill(hollow, Palette.Brass, grown: 10);
        canvas.Fade(hollow, Palette.EnemySail.Darker(0.5f), Palette.EnemySail.Darker(0.2f));
        if (isFull) canvas.Within(hollow, () => canvas.Glow(area.Middle(), 240, Palette.Gold.Lighter(0.3f), 0.6f));
        else canvas.Fill(hollow, Palette.DeepInk, 0.45f);
    }

    static void Cabinet(SKCanvas canvas, SKRect area)
    {
        var whole = Contour.Round(area, 30);
        canvas.Shadow(whole, 12, 24, 0.7f);
        canvas.Fill(whole, Palette.DeepInk, grown: 9);
        canvas.Fade(whole, Palette.Wood.Lighter(0.12f), Palette.WoodDark);
        canvas.Line(Contour.Round(area.Inset(6), 26), Palette.WoodLight, 5, 0.8f);
        canvas.Line(Contour.Round(area.Inset(27), 16), Palette.Brass, 4);
    }

    static FlatThing Niche(int quality) => new("a lit niche lined with velvet, for a thing of that quality", (canvas, hollow) =>
    {
        var arch = Contour.Round(hollow with { Bottom = hollow.Bottom + 130 }, 130);
        var velvet = quality == 1 ? Palette.SeaMiddle : Palette.Quality[quality - 1];
        var dark = quality == 4 ? Palette.ActionLip.Mix(Palette.WoodDark, 0.5f) : velvet.Mix(Palette.Ink, 0.75f);
        canvas.Within(Contour.Box(new(hollow.Left - 12, hollow.Top - 12, hollow.Right + 12, hollow.Bottom)), () =>
        {
            canvas.Fill(arch, Palette.DeepInk, grown: 16);
            canvas.Fade(arch, velvet.Mix(dark, 0.3f), dark);
            canvas.Within(arch, () =>
            {
                canvas.Glow(new(hollow.MidX, hollow.Top + 90), 260, velvet.Mix(Palette.Foam, 0.7f), 0.85f);
                canvas.Fade(Contour.Box(hollow.FromBottom(60)), Palette.DeepInk, Palette.DeepInk, 0, 0.45f);
            });
            canvas.Line(arch, Palette.Brass, 5);
        });
    }) { Size = new(408, 270), Margin = 16 };

    static void Board(SKCanvas canvas, SKRect area, Color top, Color bottom)
    {
        var board = Contour.Round(area, 8);
        canvas.Shadow(board, 6, 7);
        canvas.Fill(board, Palette.DeepInk, grown: 8);
        canvas.Fade(board, top, bottom);
    }

    static void Stake(SKCanvas canvas, SKRect area)
    {
        var stake = Contour.Round(Areas.At(area.MidX - 15, area.Top, 30, area.Height), 8);
        canvas.Fill(stake, Palette.DeepInk, grown: 8);
        canvas.Fade(stake, Palette.WoodLight, Palette.WoodDark);
        var mound = Contour.Built(path => path.AddOval(new(area.Left, area.Bottom - 15, area.Right, area.Bottom + 21)));
        canvas.Fade(mound, Palette.Horizon.Mix(Palette.Action, 0.24f), Palette.Horizon.Mix(Palette.Action, 0.4f).Darker(0.1f));
    }

    static void Beach(SKCanvas canvas, SKRect area)
    {
        var whole = Contour.Round(area, 24);
        float shore = area.Top + area.Height * 0.58f;
        canvas.Shadow(whole, 12, 20, 0.6f);
        canvas.Fill(whole, Palette.DeepInk, grown: 10);
        canvas.Within(whole, () =>
        {
            canvas.Fade(Contour.Box(new(area.Left, area.Top, area.Right, shore + 40)), Palette.SeaMiddle, Palette.SeaShallow);
            var sand = Contour.Built(b =>
            {
                b.MoveTo(new(area.Left, shore + 12));
                for (int i = 1; i <= 60; i++) b.LineTo(new(area.Left + area.Width * i / 60, shore + 12 + 9 * MathF.Sin(i * 0.55f)));
                b.LineTo(new(area.Right, area.Bottom));
                b.LineTo(new(area.Left, area.Bottom));
                b.Close();
            });
            canvas.Fill(sand, Palette.Foam, 0.85f, grown: 24);
            canvas.Fade(sand, Palette.Horizon.Mix(Palette.Action, 0.16f), Palette.Horizon.Mix(Palette.Action, 0.4f));
            // A trail of shells.
            for (float x = area.Left + 60; x < area.Right; x += 90)
                canvas.Fade(Contour.Disc(new(x, area.Bottom - 60 + 18 * MathF.Sin(x / 170)), 9), Palette.Foam, Palette.ParchmentShade);
        });
    }

    static void Dusk(SKCanvas canvas, SKRect area)
    {
        SKPoint noon = new(area.MidX + 30, area.Top), midnight = new(area.MidX - 30, area.Bottom);
        var evening = Contour.Polygon(area.Location, noon, midnight, new(area.Left, area.Bottom));
        canvas.Fade(evening, Palette.Ink.Mix(Palette.Quality[2], 0.45f), Palette.Action.Mix(Palette.Warn, 0.5f), 0.8f, 0.35f);
        canvas.Fade(Contour.Box(new(area.Left, area.MidY + 120, area.Right, area.Bottom)), Palette.DeepInk, Palette.DeepInk, 0, 0.7f);
        var line = Contour.Polygon(noon, midnight);
        canvas.Line(line, Palette.DeepInk, 15);
        canvas.Line(line, Palette.Brass, 6);
    }

    static void Shackle(SKCanvas canvas, SKRect area)
    {
        float radius = area.Width / 2 - 42, y = area.Top + radius + 42;
        var bow = Contour.Built(b =>
        {
            b.MoveTo(new(area.MidX - radius, area.Bottom));
            b.LineTo(new(area.MidX - radius, y));
            b.ArcTo(new(area.MidX - radius, y - radius, area.MidX + radius, y + radius), 180, 180, false);
            b.LineTo(new(area.MidX + radius, area.Bottom));
        });
        canvas.Line(bow, Palette.DeepInk, 108, blunt: true);
        canvas.Line(bow, Palette.Iron.Lighter(0.4f), 84, blunt: true);
        canvas.Line(bow, Palette.Foam, 24, 0.8f, blunt: true);
    }

    static void LockPlate(SKCanvas canvas, SKRect area)
    {
        var whole = Contour.Round(area, 66);
        canvas.Shadow(whole, 14, 24, 0.7f);
        canvas.Fill(whole, Palette.DeepInk, grown: 10);
        canvas.Fade(whole, Palette.Gold.Lighter(0.3f), Palette.Action.Darker(0.1f));
        var inside = Contour.Round(area.Inset(33), 42);
        canvas.Fill(inside, Palette.DeepInk, grown: 7);
        canvas.Fade(inside, Palette.SeaMiddle.Darker(0.2f), Palette.Ink);
        foreach (float x in (float[])[area.Left + 78, area.Right - 78])
            foreach (float y in (float[])[area.Top + 81, area.Bottom - 81]) canvas.Pin(new(x, y), 15, Palette.Brass);
    }
}

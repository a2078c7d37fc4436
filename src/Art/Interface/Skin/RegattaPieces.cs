using SkiaSharp;

namespace Art;

/// <summary>The regatta of a league, in lanes, the chart of all leagues, and the boats under whose sails event matches come by.</summary>
static class RegattaPieces
{
    static readonly Color _pencil = Palette.Wood.Mix(Palette.ParchmentShade, 0.35f);

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Lane"] = new("one lane of the course, with its finish on the right and a rope of corks at its foot", (canvas, area) => Lane(canvas, area, isOwn: false)) { Size = new(666, 100), Margin = 4 },
        ["LaneOwn"] = new("one's own lane", (canvas, area) => Lane(canvas, area, isOwn: true)) { Size = new(666, 100), Margin = 4 },
        ["ToyBoat"] = new("a small boat with a pole; whose flag flies there is laid on it. Her wake is not hers", ToyBoat) { Size = new(114, 84) },
        ["ToyWake"] = new("what she leaves behind her", (canvas, area) =>
            canvas.Fade(Contour.Polygon(new(area.Left, area.MidY), new(area.Right, area.Top), new(area.Right, area.Bottom)), Palette.Foam, Palette.Foam, 0.7f, 0.5f)) { Size = new(300, 14), Margin = 2 },

        ["LeagueChart"] = new("a chart of all waters; badges and names are laid on it", Chart) { Size = new(1848, 894), Ground = Ground.Paper },
        ["CourseSailed"] = new("a dot of the way one has come", (canvas, area) => canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Palette.EnemySail)) { Size = new(20, 20), Margin = 2 },
        ["CourseAhead"] = new("a dot of the way ahead", (canvas, area) => canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), _pencil)) { Size = new(14, 14), Margin = 2 },

        ["MatchSail"] = new("the sail of an event match: its picture on blue in the upper 336, what is known of it below", (canvas, area) => Sail(canvas, area, isShaded: false)) { Size = new(333, 642) },
        ["MatchSailWaiting"] = new("the same in shade, before it opens", (canvas, area) => Sail(canvas, area, isShaded: true)) { Size = new(333, 642) },
        ["MatchHull"] = new("the hull below it", Hull) { Size = new(345, 174) },
        ["MatchMast"] = new("carries the sail; at its top flies a pennant", Mast) { Size = new(18, 780) },
        ["MatchPennant1"] = Pennant(Palette.OwnSail), ["MatchPennant2"] = Pennant(Palette.Quality[0]), ["MatchPennant3"] = Pennant(Palette.Gold),
        ["MatchWave"] = new("the sea in which boats lie, from edge to edge; its crest is 36 high", Wave) { Size = new(1920, 110), Margin = 60 },
    };

    static void Lane(SKCanvas canvas, SKRect area, bool isOwn)
    {
        canvas.Within(Contour.Box(area), () =>
        {
            canvas.Fade(Contour.Box(area), isOwn ? Palette.Own : Palette.SeaBright.Mix(Palette.SeaMiddle, 0.25f), isOwn ? Palette.SeaShallow : Palette.SeaMiddle.Mix(Palette.SeaBright, 0.35f));
            for (int i = 0; i < 6; i++)
            {
                SKPoint at = new(area.Left + Noise.At(i, 1) * area.Width, area.Top + (0.15f + 0.7f * Noise.At(i, 2)) * area.Height);
                canvas.Line(Contour.Built(b => { b.MoveTo(at.X - 18, at.Y); b.QuadTo(at.X, at.Y - 8, at.X + 18, at.Y); }), Palette.Foam, 4, 0.25f);
            }
            for (int row = 0; row * 16 < area.Height; row++)
                for (int column = 0; column < 3; column++)
                    canvas.Fill(Contour.Box(Areas.At(area.Right - 48 + column * 16, area.Top + row * 16, 16, 16)), (row + column) % 2 == 0 ? Palette.Foam : Palette.Ink, 0.85f);
            float y = area.Bottom - 6;
            canvas.Fill(Contour.Box(Areas.At(area.Left, y - 2, area.Width, 4)), Palette.DeepInk, 0.5f);
            for (float x = area.Left + 18; x < area.Right; x += 36)
            {
                var cork = Contour.Round(Areas.At(x - 9, y - 5, 18, 10), 5);
                canvas.Fill(cork, Palette.DeepInk, 0.7f, 4);
                canvas.Fill(cork, (int)((x - area.Left) / 36) % 2 == 0 ? Palette.EnemySail : Palette.Parchment);
            }
        });
    }

    static void ToyBoat(SKCanvas canvas, SKRect area)
    {
        SKPoint at = new(area.MidX, area.Bottom - 14);
        var pole = Contour.Round(new(at.X - 32, at.Y - 69, at.X - 26, at.Y - 6), 3);
        canvas.Fill(pole, Palette.DeepInk, grown: 7);
        canvas.Fade(pole, Palette.Parchment, Palette.WoodLight);
        canvas.Pin(new(at.X - 29, at.Y - 69), 6, Palette.Gold);
        var hull = Contour.Built(b =>
        {
            b.MoveTo(at.X - 54, at.Y - 18);
            b.LineTo(at.X + 57, at.Y - 18);
            b.QuadTo(at.X + 45, at.Y + 12, at.X + 18, at.Y + 12);
            b.LineTo(at.X - 33, at.Y + 12);
            b.QuadTo(at.X - 51, at.Y + 9, at.X - 54, at.Y - 18);
            b.Close();
        });
        canvas.Fill(hull, Palette.DeepInk, grown: 8);
        canvas.Fade(hull, Palette.WoodLight.Lighter(0.15f), Palette.Wood);
        canvas.Within(hull, () => canvas.Fill(Contour.Box(Areas.At(at.X - 60, at.Y - 18, 130, 8)), Palette.Parchment));
    }

    static void Chart(SKCanvas canvas, SKRect area)
    {
        canvas.Card(area, 10);
        canvas.Within(Contour.Round(area.Inset(15), 4), () =>
        {
            for (float x = area.Left + 120; x < area.Right; x += 168) canvas.Fill(Contour.Box(Areas.At(x, area.Top, 3, area.Height)), _pencil, 0.25f);
            for (float y = area.Top + 120; y < area.Bottom; y += 168) canvas.Fill(Contour.Box(Areas.At(area.Left, y, area.Width, 3)), _pencil, 0.25f);
            // Land at two corners and above, with the shallows drawn around it.
            foreach (var (middle, size) in ((SKPoint, float)[])[(new(area.Left - 6, area.Bottom + 36), 330), (new(area.Left + 974, area.Top - 20), 210), (new(area.Left + 1284, area.Bottom + 36), 150)])
                for (int shore = 3; shore >= 0; shore--)
                    canvas.Fill(Coast(middle, size + shore * 27), shore == 0 ? Palette.WoodLight.Mix(Palette.Parchment, 0.45f) : Palette.SeaShallow.Mix(Palette.Parchment, 0.3f), shore == 0 ? 1 : 0.2f);
            canvas.Line(Contour.Box(area.Inset(15)), _pencil, 6, 0.7f);
        });
        Rose(canvas, new(area.Left + 1680, area.Top + 486), 102);
    }

    static SKPath Coast(SKPoint middle, float radius) => Contour.Polygon([.. Enumerable.Range(0, 180).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 180);
        float reach = radius * (1 + 0.09f * MathF.Sin(i * 0.175f + 1) + 0.05f * MathF.Sin(i * 0.42f));
        return new SKPoint(middle.X + sin * reach, middle.Y + cos * reach);
    })]);

    static void Rose(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Line(Contour.Disc(middle, radius * 0.72f), _pencil, 4);
        for (int i = 0; i < 8; i++)
        {
            float reach = i % 2 == 0 ? radius : radius * 0.62f;
            canvas.Save();
            canvas.RotateDegrees(i * 45, middle.X, middle.Y);
            canvas.Fill(Contour.Polygon(new(middle.X, middle.Y - reach), new(middle.X + reach * 0.17f, middle.Y - reach * 0.17f), middle), Palette.EnemySail.Mix(_pencil, i % 2 == 0 ? 0.1f : 0.6f));
            canvas.Fill(Contour.Polygon(new(middle.X, middle.Y - reach), new(middle.X - reach * 0.17f, middle.Y - reach * 0.17f), middle), _pencil);
            canvas.Restore();
        }
    }

    /// <summary>Full of wind: its sides bulge, its foot curves up.</summary>
    static void Sail(SKCanvas canvas, SKRect area, bool isShaded)
    {
        var cloth = Contour.Built(b =>
        {
            b.MoveTo(area.Left + 21, area.Top);
            b.LineTo(area.Right - 21, area.Top);
            b.CubicTo(area.Right + 6, area.Top + area.Height * 0.3f, area.Right + 6, area.Top + area.Height * 0.72f, area.Right - 3, area.Bottom);
            b.QuadTo(area.MidX, area.Bottom - 24, area.Left + 3, area.Bottom);
            b.CubicTo(area.Left - 6, area.Top + area.Height * 0.72f, area.Left - 6, area.Top + area.Height * 0.3f, area.Left + 21, area.Top);
            b.Close();
        });
        canvas.Shadow(cloth, 12, 14);
        canvas.Fill(cloth, Palette.DeepInk, grown: 10);
        if (isShaded) canvas.Fade(cloth, Palette.Foam.Mix(Palette.Quality[0], 0.5f), Palette.Quality[0]);
        else canvas.Fade(cloth, Palette.Foam, Palette.Parchment.Mix(Palette.ParchmentShade, 0.6f));
        canvas.Within(cloth, () =>
        {
            for (int i = 1; i < 4; i++) canvas.Fill(Contour.Box(Areas.At(area.Left + area.Width * i / 4 - 2, area.Top, 4, area.Height)), Palette.Wood, 0.13f);
            var field = Contour.Box(area.Inset(-12, 0).FromTop(336));
            canvas.Fade(field, isShaded ? Palette.Quality[0] : Palette.Sky, isShaded ? Palette.Iron.Mix(Palette.SeaMiddle, 0.4f) : Palette.OwnSail);
            canvas.Glow(new(area.MidX, area.Top + 180), 200, Palette.Foam, isShaded ? 0.4f : 0.75f);
            canvas.Fill(Contour.Box(Areas.At(area.Left - 12, area.Top + 332, area.Width + 24, 8)), Palette.DeepInk, 0.85f);
        });
        var yard = Contour.Round(new(area.Left, area.Top - 14, area.Right, area.Top + 12), 12);
        canvas.Fill(yard, Palette.DeepInk, grown: 9);
        canvas.Fade(yard, Palette.WoodLight.Lighter(0.15f), Palette.Wood);
    }

    static void Mast(SKCanvas canvas, SKRect area)
    {
        var mast = Contour.Round(area, 8);
        canvas.Fill(mast, Palette.DeepInk, grown: 8);
        canvas.Fade(mast, Palette.WoodLight, Palette.Wood);
        canvas.Pin(new(area.MidX, area.Top), 13, Palette.Gold);
    }

    static FlatThing Pennant(Color colour) => new("whether it runs, waits or has something to give", (canvas, area) =>
    {
        var flag = Contour.Polygon(new(area.Left, area.Top), new(area.Right, area.MidY), new(area.Left, area.Bottom));
        canvas.Fill(flag, Palette.DeepInk, grown: 8);
        canvas.Fill(flag, colour);
    }) { Size = new(78, 34) };

    static void Hull(SKCanvas canvas, SKRect area)
    {
        float rail = area.Top + 12, keel = area.Bottom - 18;
        var hull = Contour.Built(b =>
        {
            b.MoveTo(area.Left - 3, rail - 12);
            b.QuadTo(area.MidX, rail + 18, area.Right + 3, rail - 12);
            b.CubicTo(area.Right - 6, keel - 60, area.Right - 30, keel, area.Right - 66, keel);
            b.LineTo(area.Left + 66, keel);
            b.CubicTo(area.Left + 30, keel, area.Left + 6, keel - 60, area.Left - 3, rail - 12);
            b.Close();
        });
        canvas.Fill(hull, Palette.DeepInk, grown: 12);
        canvas.Fade(hull, Palette.WoodLight, Palette.Wood.Darker(0.15f));
        canvas.Within(hull, () =>
        {
            for (float y = rail + 42; y < keel; y += 36) canvas.Fill(Contour.Box(Areas.At(area.Left - 9, y, area.Width + 18, 5)), Palette.WoodDark, 0.45f);
            canvas.Line(hull, Palette.Brass, 18);
        });
    }

    static void Wave(SKCanvas canvas, SKRect area)
    {
        SKPath Crest(float height, float shift) => Contour.Built(b =>
        {
            float left = area.Left - 200, right = area.Right + 200;
            b.MoveTo(left, area.Bottom + 60);
            b.LineTo(left, height);
            for (float x = left; x < right; x += 144) b.CubicTo(x + 48 + shift, height - 27, x + 96 + shift, height + 27, x + 144, height);
            b.LineTo(right + 144, area.Bottom + 60);
            b.Close();
        });
        float top = area.Top + 32;
        canvas.Fill(Crest(top - 9, 12), Palette.DeepInk, grown: 10);
        canvas.Fill(Crest(top - 9, 12), Palette.Foam, 0.95f);
        canvas.Fade(Crest(top, 0), Palette.SeaBright, Palette.SeaMiddle);
        canvas.Fade(Crest(top + 33, -24), Palette.SeaMiddle.Lighter(0.08f), Palette.SeaDeep);
    }
}

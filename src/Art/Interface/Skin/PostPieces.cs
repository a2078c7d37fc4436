using SkiaSharp;

namespace Art;

/// <summary>How one keeps in touch: letters and their seals, a string between two tins, the glass that finds others, the masts on the quay.</summary>
static class PostPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Letter"] = new("an open letter, with another sheet behind it", Letter) { Size = new(1104, 888), Margin = 60, Ground = Ground.Paper },
        ["Envelope"] = new("a closed letter on top of others; its address stands in the lower half", Envelope) { Size = new(900, 540), Margin = 60, Ground = Ground.Paper },
        ["LetterSeal"] = new("the harbour's own, in red wax", Seal) { Size = new(144, 144) },
        ["TinString"] = new("two tins and a string between them, to talk from ship to ship", TinString) { Size = new(768, 120), Margin = 90 },
        ["SpyGlass"] = new("fills a screen, dark but for the lens of a telescope on the left", SpyGlass) { Margin = 0 },
        ["ChatDusk"] = new("lets the right of a picture recede for what is said there", (canvas, area) =>
        {
            canvas.Glow(new(area.Left + area.Width * 0.78f, area.MidY), area.Width * 0.6f, Palette.DeepInk, 0.85f);
            canvas.Fade(Contour.Box(area.FromBottom(area.Height * 0.28f)), Palette.DeepInk, Palette.DeepInk, 0, 0.8f);
        }) { Margin = 0 },
        ["StateDot"] = new("says by its colour where somebody is", (canvas, area) => canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Palette.Foam)) { Size = new(16, 16), Margin = 2 },
        ["MastQuay"] = new("two rows of quay under an open sky; masts stand on them", MastQuay) { Size = new(1200, 540) },
    };

    static void Letter(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.RotateDegrees(-1.6f, area.MidX, area.MidY);
        canvas.Card(area.Inset(12), 6);
        canvas.Restore();
        canvas.Card(area, 6);
    }

    /// <summary>Striped along its edge, with a ship on its stamp.</summary>
    static void Envelope(SKCanvas canvas, SKRect area)
    {
        foreach (float turned in (float[])[4, -3])
        {
            canvas.Save();
            canvas.RotateDegrees(turned, area.MidX, area.MidY);
            canvas.Card(area, 12);
            canvas.Restore();
        }
        canvas.Card(area, 12);
        canvas.Within(Contour.Round(area, 12).Op(Contour.Round(area.Inset(30), 6), SKPathOp.Difference), () =>
        {
            int i = 0;
            for (float x = area.Left - area.Height; x < area.Right; x += 51)
                canvas.Line(Contour.Polygon(new(x, area.Bottom), new SKPoint(x + area.Height, area.Top)), i++ % 2 == 0 ? Palette.EnemySail : Palette.OwnSail, 18);
        });
        var stamp = Areas.At(area.Right - 210, area.Top + 60, 144, 168);
        var paper = Contour.Box(stamp);
        for (float at = 0; at <= 168; at += 24)
            foreach (var hole in (SKPoint[])[new(stamp.Left, stamp.Top + at), new(stamp.Right, stamp.Top + at), new(stamp.Left + Math.Min(at, 144), stamp.Top), new(stamp.Left + Math.Min(at, 144), stamp.Bottom)])
                paper = paper.Op(Contour.Disc(hole, 7), SKPathOp.Difference);
        canvas.Shadow(paper, 3, 4, 0.5f);
        canvas.Fill(paper, Palette.Foam);
        canvas.Fade(Contour.Box(stamp.Inset(15)), Palette.Sky, Palette.SeaBright);
        Icons.Draw(canvas, "garage", Areas.Around(stamp.Middle(), 51));
        var mark = new SKPoint(stamp.Left - 30, stamp.Bottom - 24);
        foreach (float radius in (float[])[66, 48]) canvas.Line(Contour.Disc(mark, radius), Palette.Ink, 5, 0.5f);
        canvas.Fill(Contour.Box(new(mark.X - 48, mark.Y - 12, mark.X + 48, mark.Y + 12)), Palette.Ink, 0.5f);
    }

    static void Seal(SKCanvas canvas, SKRect area)
    {
        float size = area.Height / 144;
        var middle = area.Middle();
        var wax = Contour.Polygon([.. Enumerable.Range(0, 48).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 48);
            float radius = (72 + 7 * MathF.Sin(i * 1.31f) + 4 * MathF.Sin(i * 2.3f)) * size;
            return new SKPoint(middle.X + sin * radius, middle.Y + cos * radius);
        })]);
        canvas.Shadow(wax, 5, 6);
        canvas.Fade(wax, Palette.EnemySail.Lighter(0.1f), Palette.EnemySail.Darker(0.25f));
        canvas.Fade(Contour.Disc(middle, 54 * size), Palette.EnemySail.Darker(0.3f), Palette.EnemySail);
        Icons.Draw(canvas, "anchor", Areas.Around(middle, 40 * size));
    }

    static void TinString(SKCanvas canvas, SKRect area)
    {
        var rope = Contour.Built(b => { b.MoveTo(area.Left, area.MidY); b.QuadTo(area.MidX, area.MidY + 54, area.Right, area.MidY); });
        canvas.Line(rope, Palette.DeepInk, 11);
        canvas.Line(rope, Palette.Rope.Lighter(0.3f), 5);
        Tin(canvas, new(area.Left, area.MidY), 14);
        Tin(canvas, new(area.Right, area.MidY), 166);
    }

    static void Tin(SKCanvas canvas, SKPoint at, float turned)
    {
        canvas.Save();
        canvas.RotateDegrees(turned, at.X, at.Y);
        var tin = Contour.Round(new(at.X - 66, at.Y - 30, at.X + 6, at.Y + 30), 9);
        canvas.Fill(tin, Palette.DeepInk, grown: 10);
        canvas.Fade(tin, Palette.Foam, Palette.Quality[0].Darker(0.1f));
        canvas.Fill(Contour.Box(new(at.X - 48, at.Y - 30, at.X - 15, at.Y + 30)), Palette.EnemySail);
        var mouth = Contour.Built(b => b.AddOval(new(at.X - 78, at.Y - 30, at.X - 54, at.Y + 30)));
        canvas.Fill(mouth, Palette.DeepInk, grown: 10);
        canvas.Fill(mouth, Palette.Iron);
        canvas.Restore();
    }

    /// <summary>Around the lens it is dark; brass holds it, and a scratch of light lies on it.</summary>
    static void SpyGlass(SKCanvas canvas, SKRect area)
    {
        const float radius = 396;
        var lens = new SKPoint(area.Left + 516, area.MidY + 78);
        var dark = Contour.Box(area).Op(Contour.Disc(lens, radius), SKPathOp.Difference);
        var upper = Palette.SeaDeep.Mix(Palette.Ink, 0.5f);
        canvas.Fade(dark, upper.Mix(Palette.DeepInk, 0.34f), upper.Mix(Palette.DeepInk, 0.62f));
        canvas.Within(Contour.Disc(lens, radius), () =>
        {
            canvas.Line(Contour.Disc(lens, radius), Palette.DeepInk, 60, 0.25f);
            canvas.Line(Contour.Arc(lens, radius - 45, 292, 46), Palette.Foam, 15, 0.5f);
            canvas.Line(Contour.Arc(lens, radius - 45, 346, 9), Palette.Foam, 15, 0.5f);
        });
        canvas.Line(Contour.Disc(lens, radius + 15), Palette.DeepInk, 51);
        canvas.Line(Contour.Disc(lens, radius + 15), Palette.Brass.Mix(Palette.ActionLip, 0.45f), 39);
        canvas.Line(Contour.Disc(lens, radius + 21), Palette.Brass.Lighter(0.3f), 15);
        canvas.Line(Contour.Disc(lens, radius - 4), Palette.DeepInk, 6);
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            canvas.Pin(new(lens.X + sin * (radius + 15), lens.Y + cos * (radius + 15)), 8, Palette.Gold);
        }
    }

    static void MastQuay(SKCanvas canvas, SKRect area)
    {
        var window = Contour.Round(area, 14);
        canvas.Fill(window, Palette.DeepInk, grown: 8);
        canvas.Fade(window, Palette.Sky.Mix(Palette.OwnSail, 0.25f), Palette.Horizon.Mix(Palette.Sky, 0.45f));
        canvas.Within(window, () =>
        {
            foreach (float y in (float[])[area.MidY - 12, area.Bottom - 18])
            {
                canvas.Fill(Contour.Box(new(area.Left, y, area.Right, y + 18)), Palette.WoodLight);
                canvas.Fill(Contour.Box(new(area.Left, y + 13, area.Right, y + 18)), Palette.WoodDark, 0.6f);
                canvas.Fill(Contour.Box(new(area.Left, y - 4, area.Right, y)), Palette.DeepInk, 0.8f);
            }
        });
    }

    /// <summary>Hauled down, a flag hangs in folds.</summary>
    public static FlatThing Furled(string country) => new("a region's flag, hauled down", (canvas, area) =>
    {
        canvas.Flag(area, country);
        canvas.Fill(Contour.Box(area.Inset(-3)), Palette.Iron, 0.62f);
        for (int fold = 0; fold < 4; fold++) canvas.Fill(Contour.Box(Areas.At(area.Left + area.Width * (0.15f + fold * 0.234f), area.Top - 3, area.Width * 0.085f, area.Height + 6)), Palette.DeepInk, 0.3f);
    }) { Size = new(141, 72), Margin = 12 };
}

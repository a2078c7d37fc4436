using SkiaSharp;

namespace Art;

/// <summary>What an expedition is told with: its chart, the flags that perks are hoisted as, and the steps to its rewards.</summary>
static class VoyagePieces
{
    static readonly Color[] _cloths = [Palette.Confirm.Mix(Palette.SeaMiddle, 0.3f), Palette.EnemySail, Palette.OwnSail];

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Chart"] = new("a strip of an old sea chart; it goes on at both sides", Chart) { Ground = Ground.Paper },
        ["ChartRod"] = new("upright: the rest of the chart is wound on it", ChartRod) { Size = new(68, 700) },
        ["ChartTorn"] = new("a chart that was torn off on the right", ChartTorn) { Margin = 90, Ground = Ground.Paper },
        ["Night"] = new("what lies beyond all charts", Night),
        ["CourseDown"] = new("a leg of the course on it, from the upper left corner to the lower right one; the colour comes from the image", (canvas, area) => Course(canvas, area, down: true)),
        ["CourseUp"] = new("a leg from the lower left to the upper right", (canvas, area) => Course(canvas, area, down: false)),
        ["ChapterRim"] = new("around the picture of a chapter, 17 wider on each side", (canvas, area) => Rim(canvas, area, Palette.Brass.Lighter(0.4f), Palette.Brass.Mix(Palette.ActionLip, 0.4f))),
        ["ChapterRimLocked"] = new("the same while it is locked", (canvas, area) => Rim(canvas, area, Palette.Quality[0].Lighter(0.2f), Palette.Iron)),

        ["Yard"] = new("what flags hang from", Yard) { Size = new(1464, 42) },
        ["PerkFlag1"] = PerkFlag(0), ["PerkFlag2"] = PerkFlag(1), ["PerkFlag3"] = PerkFlag(2),

        ["Step"] = new("one of several that rise to the right", Step),
        ["EnemyDisc"] = new("which of many fights it is", (canvas, area) => canvas.Pin(area.Middle(), area.Height / 2, Palette.EnemySail)) { Size = new(102, 102) },
    };

    /// <summary>A chapter of the expedition, as through a telescope.</summary>
    public static FlatThing Chapter(int number) => new("a chapter of the expedition", (canvas, area) =>
        canvas.Within(Contour.Disc(area.Middle(), area.Height / 2), () => Photos.Cover(canvas, $"chapter-{number}", area))) { Size = new(246, 246), Margin = 0 };

    static void Rim(SKCanvas canvas, SKRect area, Color top, Color bottom)
    {
        var (middle, radius) = (area.Middle(), area.Height / 2);
        canvas.Shadow(Contour.Disc(middle, radius), 8, 10);
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk);
        canvas.Fade(Contour.Disc(middle, radius - 5), top, bottom);
        canvas.Fill(Contour.Disc(middle, radius - 14), Palette.DeepInk);
    }

    static void Course(SKCanvas canvas, SKRect area, bool down)
    {
        var (from, to) = down ? (area.Top, area.Bottom) : (area.Bottom, area.Top);
        var leg = Contour.Built(b =>
        {
            b.MoveTo(area.Left, from);
            b.LineTo(area.Right, to);
        });
        using var dashes = SKPathEffect.CreateDash([30, 24], 0);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 12, StrokeCap = SKStrokeCap.Round, PathEffect = dashes, Color = SKColors.White };
        canvas.DrawPath(leg, paint);
    }

    static void Chart(SKCanvas canvas, SKRect area)
    {
        const float step = 80;
        int steps = (int)(area.Width / step) + 1;
        var paper = Contour.Built(b =>
        {
            b.MoveTo(area.Left - 20, area.Top);
            for (int i = 0; i <= steps; i++) b.LineTo(area.Left + i * step, area.Top + 12 * Noise.At(i, 1));
            b.LineTo(area.Right + 20, area.Bottom);
            for (int i = steps; i >= 0; i--) b.LineTo(area.Left + i * step, area.Bottom - 14 * Noise.At(i, 2));
            b.Close();
        });
        canvas.Shadow(paper, 16, 22, 0.6f);
        canvas.Fill(paper, Palette.WoodDark, grown: 8);
        canvas.Fade(paper, Palette.Parchment, Palette.ParchmentShade.Mix(Palette.Parchment, 0.3f));
        canvas.Within(paper, () =>
        {
            Grid(canvas, area, 192, 174, Palette.WoodLight, 3);
            for (int i = 0; i < 40; i++) Wave(canvas, new(area.Left + area.Width * Noise.At(i, 4), area.Top + 40 + (area.Height * 0.5f - 40) * Noise.At(i, 5)));
            Rose(canvas, new(area.Left + area.Width * 0.11f, area.Bottom - 96), 78);
            Rose(canvas, new(area.Left + area.Width * 0.9f, area.Bottom - 76), 56);
            canvas.Line(paper, Palette.WoodLight, 26, 0.35f);
        });
    }

    static void Grid(SKCanvas canvas, SKRect area, float wide, float high, Color colour, float line)
    {
        for (float x = area.Left + wide * 0.7f; x < area.Right; x += wide) canvas.Fill(Contour.Box(Areas.At(x, area.Top, line, area.Height)), colour, 0.3f);
        for (float y = area.Top + high * 0.5f; y < area.Bottom; y += high) canvas.Fill(Contour.Box(Areas.At(area.Left, y, area.Width, line)), colour, 0.3f);
    }

    static void Rose(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Line(Contour.Disc(middle, radius * 0.72f), Palette.WoodLight, 5, 0.7f);
        for (int i = 0; i < 8; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 45, middle.X, middle.Y);
            float length = i % 2 == 0 ? radius : radius * 0.6f;
            foreach (int side in (int[])[-1, 1])
                canvas.Fill(Contour.Polygon(middle, new(middle.X + side * radius * 0.14f, middle.Y - radius * 0.2f), new(middle.X, middle.Y - length)), side < 0 ? Palette.Wood : Palette.WoodLight, 0.65f);
            canvas.Restore();
        }
    }

    static void Wave(SKCanvas canvas, SKPoint at) => canvas.Line(Contour.Built(b =>
    {
        b.MoveTo(at.X - 30, at.Y);
        b.QuadTo(at.X - 15, at.Y - 14, at.X, at.Y);
        b.QuadTo(at.X + 15, at.Y - 14, at.X + 30, at.Y);
    }), Palette.SeaMiddle, 4, 0.28f);

    static void ChartRod(SKCanvas canvas, SKRect area)
    {
        var rod = Contour.Round(area.Inset(0, 12), 26);
        canvas.Shadow(rod, 0, 18, 0.7f);
        canvas.Fill(rod, Palette.DeepInk, grown: 9);
        canvas.Fade(rod, Palette.Parchment, Palette.ParchmentShade);
        foreach (float y in (float[])[area.Top, area.Bottom - 30])
        {
            var knob = Contour.Round(Areas.At(area.Left - 8, y, area.Width + 16, 30), 12);
            canvas.Fill(knob, Palette.DeepInk, grown: 8);
            canvas.Fade(knob, Palette.Brass.Lighter(0.3f), Palette.Brass.Darker(0.15f));
        }
    }

    static void Night(SKCanvas canvas, SKRect area)
    {
        var frame = Contour.Round(area, 10);
        canvas.Within(frame, () =>
        {
            canvas.Fade(Contour.Box(area), Palette.DeepInk.Mix(Palette.Ink, 0.5f), Palette.SeaMiddle.Mix(Palette.SeaDeep, 0.5f));
            for (int i = 0; i < 90; i++)
                canvas.Fill(Contour.Disc(new(area.Left + area.Width * Noise.At(i, 7), area.Top + area.Height * Noise.At(i, 8)), 2 + 2.5f * Noise.At(i, 9)), Palette.Foam, 0.8f);
        });
        canvas.Line(frame, Palette.DeepInk, 6);
    }

    static void ChartTorn(SKCanvas canvas, SKRect area)
    {
        var frame = Contour.Round(area with { Right = area.Right + 100 }, 10);
        var paper = Contour.Polygon([new(area.Left - 20, area.Top - 20),
            .. Enumerable.Range(0, 22).Select(i => new SKPoint(area.Right + MathF.Sin(i * 0.55f) * 30 + (i % 2 == 0 ? 12 : -12) + i % 5 * 4, area.Top - 20 + i * (area.Height + 40) / 21)), new(area.Left - 20, area.Bottom + 20)]);
        canvas.Within(frame, () =>
        {
            canvas.Shadow(paper, 6, 14, 0.8f);
            canvas.Fill(paper, Palette.Parchment.Mix(Palette.Wood, 0.5f), grown: 12);
            canvas.Fade(paper, Palette.Parchment, Palette.ParchmentShade);
            canvas.Within(paper, () => Grid(canvas, area with { Right = area.Right + 100 }, 144, 126, Palette.Wood, 2));
        });
        canvas.Within(paper, () => canvas.Line(frame, Palette.DeepInk, 6));
    }

    static void Yard(SKCanvas canvas, SKRect area)
    {
        var yard = Contour.Polygon(new(area.Left, area.MidY - 9), new(area.MidX, area.Top), new(area.Right, area.MidY - 9), new(area.Right, area.MidY + 9), new(area.MidX, area.Bottom), new(area.Left, area.MidY + 9));
        canvas.Shadow(yard, 10, 10);
        canvas.Fill(yard, Palette.DeepInk, grown: 12);
        canvas.Fade(yard, Palette.WoodLight.Lighter(0.15f), Palette.Wood.Darker(0.1f));
        foreach (float x in (float[])[area.Left, area.Right]) canvas.Pin(new(x, area.MidY), 18, Palette.Brass);
    }

    /// <summary>A banner with a tail on two ropes, which reach up to the yard. The sign of the perk stands on its light field, 192 below the edge.</summary>
    static FlatThing PerkFlag(int cloth) => new("a perk that can be hoisted", (canvas, area) =>
    {
        foreach (float x in (float[])[area.Left + 42, area.Right - 42])
        {
            var rope = Contour.Round(Areas.At(x - 7, area.Top - 64, 14, 84), 6);
            canvas.Fill(rope, Palette.DeepInk, grown: 8);
            canvas.Fill(rope, Palette.Rope);
        }
        var (colour, flag) = (_cloths[cloth], Cloth(area));
        canvas.Shadow(flag, 14, 16);
        canvas.Fill(flag, Palette.DeepInk, grown: 12);
        canvas.Fade(flag, colour.Lighter(0.12f), colour.Darker(0.2f));
        canvas.Within(flag, () =>
        {
            for (int i = 0; i < 3; i++) canvas.Fill(Contour.Box(Areas.At(area.Left + 54 + i * 138, area.Top, 42, area.Height)), i % 2 == 0 ? Palette.Foam : Palette.DeepInk, 0.08f);
            canvas.Line(flag, Palette.Parchment, 30);
            canvas.Line(flag, colour.Darker(0.3f), 8);
        });
        SKPoint sign = new(area.MidX, area.Top + 192);
        canvas.Fill(Contour.Disc(sign, 141), Palette.DeepInk, 0.35f);
        canvas.Fade(Contour.Disc(sign, 132), Palette.Foam, Palette.Parchment);
    }) { Size = new(416, 630), Margin = 80 };

    static SKPath Cloth(SKRect area) => Contour.Built(b =>
    {
        b.MoveTo(area.Left, area.Top);
        b.QuadTo(area.MidX, area.Top + 20, area.Right, area.Top);
        b.CubicTo(area.Right + 14, area.Top + 180, area.Right - 14, area.Top + 330, area.Right, area.Bottom);
        b.LineTo(area.MidX, area.Bottom - 66);
        b.LineTo(area.Left, area.Bottom);
        b.CubicTo(area.Left - 14, area.Top + 330, area.Left + 14, area.Top + 180, area.Left, area.Top);
        b.Close();
    });

    static void Step(SKCanvas canvas, SKRect area)
    {
        canvas.Fill(Contour.Box(area), Palette.DeepInk, grown: 7);
        canvas.Fade(Contour.Box(area), Palette.WoodLight.Lighter(0.1f), Palette.Wood);
        canvas.Fill(Contour.Box(area.FromTop(24)), Palette.Parchment.Mix(Palette.WoodLight, 0.5f));
    }
}

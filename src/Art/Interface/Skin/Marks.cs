using SkiaSharp;

namespace Art;

/// <summary>What is pinned onto other things: levels, news, worth, names.</summary>
public static class Marks
{
    /// <summary>Something waits here.</summary>
    public static void Badge(this SKCanvas canvas, SKPoint middle) => canvas.Pill(Areas.Around(middle, 10), Palette.Enemy);

    public static void Pill(this SKCanvas canvas, SKRect area, Color colour)
    {
        var whole = Contour.Round(area, area.Height / 2);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, colour.Lighter(0.2f), colour);
    }

    public static void LevelShield(this SKCanvas canvas, SKRect area, int level, Color? colour = null)
    {
        canvas.Shield(area, colour ?? Palette.OwnSail);
        canvas.Write($"{level}", new(area.Left, area.Top, area.Right, area.Bottom - area.Height * 0.1f), Lettering.Number.At(area.Height * 0.46f), 0.5f);
    }

    public static void Shield(this SKCanvas canvas, SKRect area, Color field)
    {
        canvas.Fill(Contour.Shield(area), Palette.DeepInk, grown: area.Width * 0.12f);
        canvas.Fade(Contour.Shield(area), Palette.Brass.Lighter(0.35f), Palette.Brass.Mix(Palette.ActionLip, 0.55f));
        canvas.Fade(Contour.Shield(area.Inset(area.Width * 0.1f)), field.Lighter(0.1f), field.Darker(0.3f));
    }

    /// <summary>The frame of anything that can be owned. Worth shows in colour and in shape: pins from 2, a crest from 3, light from 4.</summary>
    /// <param name="quality">1 to 4.</param>
    public static void QualityCard(this SKCanvas canvas, SKRect area, int quality)
    {
        var colour = Palette.Quality[quality - 1];
        if (quality == 4) canvas.Glow(area.Middle(), Math.Max(area.Width, area.Height) * 0.72f, Palette.Gold, 0.55f);
        var whole = Contour.Round(area, 16);
        canvas.Shadow(whole, 5, 6);
        canvas.Fill(whole, Palette.DeepInk, grown: 7);
        canvas.Fill(whole, colour.Mix(Palette.DeepInk, 0.4f));
        canvas.Fade(Contour.Round(new(area.Left, area.Top, area.Right, area.Bottom - 5), 16), colour.Lighter(0.45f), colour);
        // Orange turns to mud in ink, so the best cards darken to wood.
        var deep = quality == 4 ? Palette.ActionLip.Mix(Palette.WoodDark, 0.35f) : colour.Mix(Palette.Ink, 0.7f);
        canvas.Fade(Contour.Round(area.Inset(8), 10), colour.Mix(deep, 0.35f), deep);
        canvas.Within(Contour.Round(area.Inset(8), 10), () =>
            canvas.Glow(new(area.MidX, area.Top + area.Height * 0.45f), Math.Max(area.Width, area.Height) * 0.62f, colour.Mix(Palette.Foam, 0.72f), 0.8f));
        if (quality >= 2)
            foreach (var corner in (SKPoint[])[new(area.Left + 8, area.Top + 8), new(area.Right - 8, area.Top + 8), new(area.Left + 8, area.Bottom - 12), new(area.Right - 8, area.Bottom - 12)])
                canvas.Pin(corner, 7, quality == 4 ? Palette.Gold : colour.Lighter(0.5f));
        if (quality >= 3) canvas.Crest(new(area.MidX, area.Top + 2), quality == 4 ? Palette.Gold : colour);
    }

    /// <summary>A folded ribbon, for a heading.</summary>
    public static void Ribbon(this SKCanvas canvas, SKRect area, Color? colour = null)
    {
        var cloth = colour ?? Palette.EnemySail;
        float tail = area.Height * 0.85f, drop = area.Height * 0.2f, fold = area.Height * 0.36f;
        var band = new SKRect(area.Left + tail - fold, area.Top, area.Right - tail + fold, area.Bottom - drop);
        foreach (int side in (int[])[-1, 1])
        {
            float inner = side < 0 ? band.Left : band.Right, outer = side < 0 ? area.Left : area.Right;
            var end = Contour.Polygon(new(inner - side * fold, area.Top + drop), new(outer, area.Top + drop), new(outer - side * tail * 0.35f, area.MidY + drop / 2),
                new(outer, area.Bottom), new(inner - side * fold, area.Bottom));
            canvas.Fill(end, Palette.DeepInk, grown: 8);
            canvas.Fade(end, cloth.Darker(0.3f), cloth.Darker(0.12f));
            canvas.Fill(Contour.Polygon(new(inner, band.Bottom), new(inner - side * fold, band.Bottom), new(inner - side * fold, area.Bottom)), cloth.Darker(0.65f));
        }
        var front = Contour.Round(band, 5);
        canvas.Shadow(front, 3, 4, 0.5f);
        canvas.Fill(front, Palette.DeepInk, grown: 8);
        canvas.Fade(front, cloth.Lighter(0.14f), cloth.Darker(0.1f));
        foreach (float y in (float[])[band.Top + 7, band.Bottom - 7])
            canvas.Line(Contour.Polygon(new(band.Left + 3, y), new SKPoint(band.Right - 3, y)), Palette.Gold.Lighter(0.2f), 2.5f, 0.85f);
    }

    /// <summary>A region's flag, edged in ink: many end in white.</summary>
    public static void Flag(this SKCanvas canvas, SKRect area, string country)
    {
        canvas.Fill(Contour.Round(area, 3), Palette.DeepInk, grown: 5);
        NationalFlags.Draw(canvas, country, area);
    }

    public static void Pin(this SKCanvas canvas, SKPoint middle, float radius, Color colour)
    {
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk, grown: 5);
        canvas.Fade(Contour.Disc(middle, radius), colour.Lighter(0.5f), colour.Darker(0.15f));
    }

    static void Crest(this SKCanvas canvas, SKPoint middle, Color colour)
    {
        SKPoint P(float x, float y) => new(middle.X + x, middle.Y + y);
        var crest = Contour.Polygon(P(0, -20), P(11, -5), P(30, -9), P(20, 11), P(-20, 11), P(-30, -9), P(-11, -5));
        canvas.Fill(crest, Palette.DeepInk, grown: 8);
        canvas.Fade(crest, colour.Lighter(0.45f), colour.Darker(0.1f));
    }
}

using SkiaSharp;

namespace Art;

/// <summary>What things lie on: ink plates hold a screen's groups, parchment cards hold what is read.</summary>
public static class Plates
{
    /// <summary>Ink-navy with a thin brass line; the corners are cut like those of a ship's name plate.</summary>
    public static void Plate(this SKCanvas canvas, SKRect area, float notch = 14)
    {
        var edge = Contour.Notched(area, notch);
        canvas.Shadow(Contour.Round(area, notch));
        canvas.Fill(edge, Palette.DeepInk);
        canvas.Fade(Contour.Notched(area.Inset(3), notch), Palette.Ink.Mix(Palette.SeaMiddle, 0.3f), Palette.Ink);
        canvas.Line(Contour.Notched(area.Inset(9), notch), Palette.DeepInk, 5, 0.5f);
        canvas.Line(Contour.Notched(area.Inset(8), notch), Palette.Brass.Darker(0.08f), 2.5f);
    }

    /// <summary>A team's colour behind its score.</summary>
    public static void Side(this SKCanvas canvas, SKRect area, Color colour)
    {
        var whole = Contour.Round(area, 16);
        canvas.Shadow(whole);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, colour.Lighter(0.1f), colour.Darker(0.25f));
    }

    /// <summary>Parchment with a soft shade and a lip at its foot.</summary>
    public static void Card(this SKCanvas canvas, SKRect area, float radius = 14)
    {
        var whole = Contour.Round(area, radius);
        canvas.Shadow(whole, 4, 5, 0.4f);
        canvas.Fill(whole, Palette.DeepInk, grown: 5);
        canvas.Fill(whole, Palette.Parchment.Mix(Palette.Wood, 0.45f));
        canvas.Fade(Contour.Round(new(area.Left, area.Top, area.Right, area.Bottom - 5), radius), Palette.Parchment, Palette.Parchment.Mix(Palette.ParchmentShade, 0.7f));
    }

    /// <summary>A hollow: for what may lie in it, and for what is typed or counted there.</summary>
    public static void Well(this SKCanvas canvas, SKRect area, float radius = 12, float opacity = 0.75f)
    {
        canvas.Fill(Contour.Round(area, radius), Palette.DeepInk, opacity);
        canvas.Line(Contour.Round(area.Inset(1.5f), radius), Palette.DeepInk, 3);
        canvas.Within(Contour.Round(area, radius), () => canvas.Line(Contour.Round(area.Move(0, -2), radius), Palette.SeaMiddle, 4, 0.8f));
    }

    /// <summary>One of many in a list; the chosen one is lit.</summary>
    public static void Row(this SKCanvas canvas, SKRect area, bool chosen = false)
    {
        var whole = Contour.Round(area, 12);
        if (chosen)
        {
            canvas.Fill(whole, Palette.Gold);       // its frame lies within, since lists cut off what stands out
            canvas.Fade(Contour.Round(area.Inset(4), 9), Palette.Parchment, Palette.Parchment.Mix(Palette.Gold, 0.35f));
            return;
        }
        canvas.Fade(whole, Palette.SeaMiddle.Mix(Palette.Ink, 0.4f), Palette.SeaMiddle.Mix(Palette.Ink, 0.55f));
        canvas.Within(whole, () => canvas.Line(Contour.Round(area.Move(0, 1.5f), 12), Palette.Sky, 3, 0.25f));
    }

    /// <summary>Says in a word what the thing below it is.</summary>
    public static void Tip(this SKCanvas canvas, SKRect area, SKPoint points)
    {
        var whole = Bubble(area, points, 12);
        canvas.Shadow(whole, 4, 6);
        canvas.Fill(whole, Palette.Brass, grown: 5);
        canvas.Fade(whole, Palette.Ink.Mix(Palette.SeaMiddle, 0.3f), Palette.Ink);
    }

    public static void Lozenge(this SKCanvas canvas, SKRect area)
    {
        var whole = Contour.Round(area, area.Height / 2);
        canvas.Shadow(whole, 6, 10);
        canvas.Fill(whole, Palette.Brass, grown: 6);
        canvas.Fade(whole, Palette.Ink.Mix(Palette.SeaMiddle, 0.3f), Palette.Ink);
    }

    /// <summary>Somebody speaks, or shows a face.</summary>
    public static void Speech(this SKCanvas canvas, SKRect area, SKPoint speaker)
    {
        var whole = Bubble(area, speaker, area.Height * 0.42f);
        canvas.Shadow(whole, 4, 6, 0.35f);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, Palette.Foam, Palette.Parchment);
    }

    /// <summary>Where a list goes on beyond its edge.</summary>
    public static void ScrollEdges(this SKCanvas canvas, SKRect area, bool above, bool below, float height = 48)
    {
        if (above) canvas.Fade(Contour.Box(area.FromTop(height)), Palette.Ink, Palette.Ink, 1, 0);
        if (below) canvas.Fade(Contour.Box(area.FromBottom(height)), Palette.Ink, Palette.Ink, 0, 1);
    }

    static SKPath Bubble(SKRect area, SKPoint to, float radius)
    {
        float reach = Math.Max(0, area.Width / 2 - radius - 16), foot = Math.Clamp(to.X, area.MidX - reach, area.MidX + reach), edge = to.Y > area.MidY ? area.Bottom - 2 : area.Top + 2;
        return Contour.Round(area, radius).Op(Contour.Polygon(new(foot - 16, edge), to, new(foot + 16, edge)), SKPathOp.Union);
    }
}

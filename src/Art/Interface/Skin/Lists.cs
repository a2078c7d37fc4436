using SkiaSharp;

namespace Art;

/// <summary>Many of a kind, and the choice between pages of them.</summary>
public static class Lists
{
    /// <summary>One of several pages is open. It stands out in parchment; a dot tells where something waits.</summary>
    public static void Choice(this SKCanvas canvas, SKRect area, string[] names, int open, params int[] waiting)
    {
        float radius = Math.Min(20, area.Height * 0.3f);
        canvas.Shadow(Contour.Round(area, radius), 4, 6);
        canvas.Fill(Contour.Round(area, radius), Palette.DeepInk, grown: 6);
        canvas.Fade(Contour.Round(area, radius), Palette.Ink, Palette.Ink.Mix(Palette.SeaMiddle, 0.35f));
        var places = area.Inset(5).Columns(names.Length, 5);
        for (int i = 0; i < names.Length; i++)
        {
            if (i == open) canvas.Chosen(places[i]);
            canvas.Write(names[i], places[i].Inset(14, 4).Move(0, i == open ? -2 : 0), i == open ? Lettering.Chapter.At(28) : Lettering.Body.In(Palette.ParchmentShade), 0.5f);
            if (waiting.Contains(i)) canvas.Badge(new(places[i].Right - 10, places[i].Top + 4));
        }
    }

    /// <summary>Lies under the name of the open page.</summary>
    public static void Chosen(this SKCanvas canvas, SKRect area)
    {
        float radius = Math.Min(16, area.Height * 0.3f);
        canvas.Fill(Contour.Round(area, radius), Palette.Parchment.Mix(Palette.Wood, 0.5f));
        canvas.Fade(Contour.Round(new(area.Left, area.Top, area.Right, area.Bottom - 4), radius), Palette.Foam, Palette.Parchment);
    }
}

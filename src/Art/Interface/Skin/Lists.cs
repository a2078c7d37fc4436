using SkiaSharp;

namespace Art;

/// <summary>Many of a kind, and the choice between pages of them.</summary>
public static class Lists
{
    /// <summary>Rows of the same height on a plate. Where they go on below the edge, the last one fades.</summary>
    /// <param name="draw">Gets the place and the number of each visible row.</param>
    public static void List(this SKCanvas canvas, SKRect area, int count, float height, Action<SKRect, int> draw, float gap = Areas.Gap)
    {
        const float margin = 6;                      // room for the light around a chosen row
        bool more = count * (height + gap) - gap > area.Height;
        canvas.Within(Contour.Box(area.Inset(-margin)), () =>
        {
            for (int i = 0; i < count && i * (height + gap) < area.Height; i++)
                draw(Areas.At(area.Left, area.Top + i * (height + gap), area.Width, height), i);
            canvas.ScrollEdges(area.Inset(-margin), false, more, height * 0.8f);
        });
    }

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

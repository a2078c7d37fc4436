using SkiaSharp;

namespace Art;

/// <summary>What fills and empties.</summary>
public static class Bars
{
    /// <summary>The hollow that a bar fills.</summary>
    public static void Bar(this SKCanvas canvas, SKRect area)
    {
        float edge = Math.Clamp(area.Height * 0.14f, 2.5f, 5), radius = Math.Min(area.Height * 0.32f, 10);
        var hollow = Contour.Round(area, radius);
        canvas.Fill(hollow, Palette.DeepInk, grown: edge * 2);
        canvas.Fill(hollow, Palette.Ink.Mix(Palette.SeaMiddle, 0.35f));
    }

    public static void Marks(this SKCanvas canvas, SKRect area, int count)
    {
        float width = Math.Clamp(area.Height * 0.1f, 1.75f, 3.5f);
        for (int i = 1; i < count; i++)
            canvas.Fill(Contour.Box(Areas.At(area.Left + area.Width * i / count - width / 2, area.Top, width, area.Height)), Palette.DeepInk, 0.75f);
    }

    /// <summary>All that can be in a bar, to be shown up to where it stands.</summary>
    public static void Filling(this SKCanvas canvas, SKRect area, Color colour) =>
        canvas.Within(Contour.Round(area, Math.Min(area.Height * 0.32f, 10)), () => canvas.Fluid(area, colour));

    static void Fluid(this SKCanvas canvas, SKRect area, Color colour)
    {
        canvas.Fade(Contour.Box(area), colour.Lighter(0.2f), colour.Darker(0.12f));
        canvas.Fill(Contour.Box(area.FromTop(area.Height * 0.36f)), Palette.Foam, 0.32f);
    }

    /// <summary>The track that a ring fills.</summary>
    public static void Ring(this SKCanvas canvas, SKPoint middle, float radius, float width)
    {
        canvas.Line(Contour.Disc(middle, radius), Palette.DeepInk, width + 7, 0.85f);
        canvas.Line(Contour.Disc(middle, radius), Palette.Ink.Mix(Palette.SeaMiddle, 0.6f), width);
    }

    /// <summary>A whole ring, to be shown up to where it stands.</summary>
    public static void RingFilling(this SKCanvas canvas, SKRect area, Color colour) =>
        canvas.Line(Contour.Disc(area.Middle(), area.Height * 0.44f), colour, area.Height * 0.1f);

    public static void Switch(this SKCanvas canvas, SKRect area, bool on)
    {
        var track = Contour.Round(area, area.Height / 2);
        canvas.Fill(track, Palette.DeepInk, grown: 7);
        canvas.Fade(track, on ? Palette.Confirm.Darker(0.2f) : Palette.Iron.Darker(0.2f), on ? Palette.Confirm : Palette.Iron);
    }

    public static void Handle(this SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk, grown: 7);
        canvas.Fill(Contour.Disc(middle, radius), Palette.Brass.Mix(Palette.Wood, 0.5f));
        canvas.Fade(Contour.Disc(new(middle.X, middle.Y - 2), radius - 2), Palette.Foam, Palette.ParchmentShade);
    }
}

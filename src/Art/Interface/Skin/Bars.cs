using SkiaSharp;

namespace Art;

/// <summary>What fills and empties.</summary>
public static class Bars
{
    /// <param name="part">From 0 to 1.</param>
    /// <param name="marks">In how many equal pieces it is split: a player counts pieces faster than he judges lengths.</param>
    /// <param name="before">What it was a moment ago: the loss stays visible for a while.</param>
    public static void Bar(this SKCanvas canvas, SKRect area, float part, Color colour, int marks = 1, float before = 0)
    {
        float edge = Math.Clamp(area.Height * 0.14f, 2.5f, 5), radius = Math.Min(area.Height * 0.32f, 10);
        var hollow = Contour.Round(area, radius);
        canvas.Fill(hollow, Palette.DeepInk, grown: edge * 2);
        canvas.Fill(hollow, Palette.Ink.Mix(Palette.SeaMiddle, 0.35f));
        canvas.Within(hollow, () =>
        {
            if (before > part) canvas.Fill(Contour.Box(area.FromLeft(area.Width * before)), Palette.Foam, 0.9f);
            canvas.Fluid(area.FromLeft(area.Width * part), colour);
            canvas.Marks(area, marks);
        });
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

    /// <summary>A ring of pieces: guns that reload, time that runs.</summary>
    public static void Ring(this SKCanvas canvas, SKPoint middle, float radius, float width, float part, Color colour, int pieces = 1)
    {
        float each = 360f / pieces, gap = pieces > 1 ? float.RadiansToDegrees((width * 0.5f + 4) / radius) : 0.01f;
        canvas.Line(Contour.Disc(middle, radius), Palette.DeepInk, width + 7, 0.85f);
        for (int i = 0; i < pieces; i++)
        {
            float full = Math.Clamp(part * pieces - i, 0, 1), from = i * each + gap / 2;
            canvas.Line(Contour.Arc(middle, radius, from, each - gap), Palette.Ink.Mix(Palette.SeaMiddle, 0.6f), width, blunt: true);
            if (full > 0) canvas.Line(Contour.Arc(middle, radius, from, (each - gap) * full), full == 1 ? colour : colour.Darker(0.2f), width, blunt: true);
        }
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

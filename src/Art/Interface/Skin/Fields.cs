using SkiaSharp;

namespace Art;

/// <summary>Places for text and numbers that change.</summary>
public static class Fields
{
    public static void Field(this SKCanvas canvas, SKRect area)
    {
        canvas.Fill(Contour.Round(area, 12), Palette.WoodDark, grown: 5);
        canvas.Fade(Contour.Round(area, 12), Palette.ParchmentShade, Palette.Parchment);
    }

    public static void Hollow(this SKCanvas canvas, SKRect area)
    {
        canvas.Shadow(Contour.Round(area, 12), 4, 5);
        canvas.Fill(Contour.Round(area, 12), Palette.Brass.Darker(0.1f), grown: 5);
        canvas.Fade(Contour.Round(area, 12), Palette.DeepInk, Palette.Ink);
    }
}

using SkiaSharp;

namespace Art;

/// <summary>Puts text on a canvas.</summary>
public static class Writing
{
    const float CapHeight = 0.69f;

    /// <summary>One line, in the middle of the area's height. Where it is too long, it shrinks: other languages need more room.</summary>
    /// <param name="at">0 the left edge, 0.5 the middle, 1 the right edge.</param>
    /// <returns>The width that the text takes.</returns>
    public static float Write(this SKCanvas canvas, string text, SKRect area, Lettering style, float at = 0)
    {
        if (text.Length == 0) return 0;
        var line = TextLine.Of(text, style.Face);
        float size = Math.Min(style.Size, area.Width / line.Width), width = line.Width * size;
        canvas.Save();
        canvas.Translate(area.Left + (area.Width - width) * at, area.MidY + size * CapHeight / 2);
        canvas.Scale(size);
        Draw(canvas, line.Figure, style);
        canvas.Restore();
        return width;
    }

    static void Draw(SKCanvas canvas, SKPath figure, Lettering style)
    {
        if (style.Outline > 0)
        {
            float ink = style.Roundness + 2 * style.Outline;
            canvas.Save();
            canvas.Translate(0, style.Drop);
            canvas.Fill(figure, style.Ink, grown: ink);
            canvas.Restore();
            canvas.Fill(figure, style.Ink, grown: ink);
        }
        canvas.Fill(figure, style.Color, grown: style.Roundness);
    }
}

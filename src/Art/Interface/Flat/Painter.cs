using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Draws the flat things of the game for the window, each at its exact size.</summary>
public sealed class Painter : IPainter
{
    public Painter() => Task.Run(WrittenText.OpenFonts);

    public Vector2? SizeOf(string path) => FlatThings.Find(path) is { } thing ? new(thing.Size.Width, thing.Size.Height) : null;

    public Ground GroundOf(string path) => FlatThings.Find(path)?.Ground ?? Ground.Clear;

    public Drawing? Draw(string path, string? material, int width, int height, float scale)
    {
        if (FlatThings.Find(path) is not { } thing) return null;
        using var sheet = new DrawingSheet(width, height, (int)MathF.Ceiling(thing.Margin * scale));
        sheet.Canvas.Scale(scale);
        using var look = Materials.Find(material);
        if (look != null) sheet.Canvas.SaveLayer(look);
        thing.Draw(sheet.Canvas, SKRect.Create(width / scale, height / scale));
        return sheet.Take();
    }

    public Drawing Write(TextLayout text, Lettering style, Color color, Color outline, float scale)
    {
        float edge = text.Letters.Length == 0 ? 0 : text.Letters.Max(letter => letter.Size) * scale;
        using var sheet = new DrawingSheet((int)MathF.Ceiling(text.Size.X * scale), (int)MathF.Ceiling(text.Size.Y * scale), (int)MathF.Ceiling(edge * 0.5f) + 2);
        using var lettering = new WrittenText(text, scale);
        if (style.Outline > 0)
        {
            float ink = style.Roundness + 2 * style.Outline;
            lettering.Draw(sheet.Canvas, outline, ink, style.Drop);
            lettering.Draw(sheet.Canvas, outline, ink);
        }
        lettering.Draw(sheet.Canvas, color, style.Roundness, ownColors: true);
        return sheet.Take();
    }
}

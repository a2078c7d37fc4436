using SkiaSharp;

namespace Art;

/// <summary>Any picture of the game as a shipwright draws it: white outlines and a light wash between them, for a plan.</summary>
static class TracedPicture
{
    public static FlatThing? Of(string path) => FlatThings.Find(path) is not { } picture ? null : new("a picture as a shipwright's drawing", (canvas, area) =>
    {
        const float r = 0.3f, g = 0.55f, b = 0.15f;
        var whole = area.Inset(-24);
        using var wash = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0.62f, 0, 0, 0, 0, 0.88f, 0, 0, 0, 0, 1, r * 0.7f, g * 0.7f, b * 0.7f, 0, 0]);
        using var washed = new SKPaint { ColorFilter = wash };
        canvas.SaveLayer(whole, washed);
        picture.Draw(canvas, area);
        canvas.Restore();

        // A shadow is half clear, so it leaves no line.
        using var light = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, r, g, b, 1, -0.55f]);
        using var seen = SKImageFilter.CreateColorFilter(light);
        using var edges = SKImageFilter.CreateMatrixConvolution(new(3, 3), [-1, -1, -1, -1, 8, -1, -1, -1, -1], 1, 0, new(1, 1), SKShaderTileMode.Decal, true, seen);
        using var broad = SKImageFilter.CreateBlur(0.8f, 0.8f, edges);
        using var strong = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 3.2f, 0]);
        using var drawn = SKImageFilter.CreateColorFilter(strong, broad);
        using var lines = new SKPaint { ImageFilter = drawn };
        canvas.SaveLayer(whole, lines);
        picture.Draw(canvas, area);
        canvas.Restore();
    }) { Size = picture.Size };
}

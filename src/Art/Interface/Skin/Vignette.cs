using SkiaSharp;

namespace Art;

/// <summary>A window onto another scene: the picture on a card.</summary>
public sealed class Vignette(Scene scene)
{
    SKBitmap? _photo;

    public void Draw(SKCanvas canvas, SKRect area, float radius = 10)
    {
        if (Cutout.Photographer is null) return;
        float size = canvas.TotalMatrix.ScaleX;
        _photo ??= Cutout.Photographer(scene, (int)(area.Width * size), (int)(area.Height * size));
        canvas.Within(Contour.Round(area, radius), () => canvas.DrawBitmap(_photo, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }
}

using SkiaSharp;

namespace Art;

/// <summary>A region's flag in the wind, hoisted on a pole at its left edge.</summary>
static class FlyingFlag
{
    /// <summary>The flag is cut into so many upright strips, and each hangs as high as the wave there.</summary>
    const int Strips = 72;

    /// <param name="phase">Where in its wave it is, so that neighbours don't move in step.</param>
    public static void Draw(SKCanvas canvas, SKRect area, string country, float phase)
    {
        float Wave(float x) => MathF.Sin(phase - x / area.Width * 6.4f) * area.Height * 0.075f * Math.Min(1, 2.5f * x / area.Width);
        float width = area.Width / Strips;
        var upper = Enumerable.Range(0, Strips + 1).Select(i => new SKPoint(area.Left + i * width, area.Top + Wave(i * width))).ToArray();
        var cloth = Contour.Polygon([.. upper, .. upper.Reverse().Select(p => new SKPoint(p.X, p.Y + area.Height))]);
        canvas.Shadow(cloth, 10, 10);
        canvas.Fill(cloth, Palette.DeepInk, grown: 10);
        canvas.Within(cloth, () =>
        {
            for (int i = 0; i < Strips; i++)
            {
                float x = i * width, slope = (Wave(x + width) - Wave(x)) / width * 4;
                var strip = Contour.Box(Areas.At(area.Left + x, area.Top - area.Height, width + 1, area.Height * 3));
                canvas.Save();
                canvas.ClipPath(strip, antialias: false);
                canvas.Translate(0, Wave(x + width / 2));
                NationalFlags.Draw(canvas, country, area.Inset(-1, -1));
                // What rises towards the sun is light, what falls is in shade.
                canvas.Fill(Contour.Box(area.Inset(-9, -9)), slope < 0 ? Palette.Foam : Palette.DeepInk, Math.Min(0.38f, Math.Abs(slope) * (slope < 0 ? 0.35f : 0.3f)));
                canvas.Restore();
            }
        });
    }

    public static void Pole(SKCanvas canvas, float x, float top, float bottom, float width = 16)
    {
        var pole = Contour.Round(new(x - width / 2, top, x + width / 2, bottom), width / 2);
        canvas.Fill(pole, Palette.DeepInk, grown: Math.Min(9, width));
        canvas.Fade(pole, Palette.Parchment, Palette.WoodLight);
        canvas.Pin(new(x, top), width * 0.88f, Palette.Gold);
    }
}

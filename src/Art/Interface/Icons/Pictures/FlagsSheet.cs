using SkiaSharp;

namespace Art;

/// <summary>Every national flag with its code.</summary>
public sealed class FlagsSheet : IPicture
{
    const int Columns = 20;

    public Scene Compose() => Scene.Flat(canvas =>
    {
        foreach (var (i, country) in NationalFlags.Names.Index())
        {
            float x = 14 + i % Columns * 95, y = 12 + i / Columns * 107;
            canvas.Flag(SKRect.Create(x, y, 84, 56), country);
            canvas.Write(country, SKRect.Create(x, y + 62, 84, 30), Lettering.Small, 0.5f);
        }
    });
}

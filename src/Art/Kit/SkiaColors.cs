using SkiaSharp;

namespace Art;

public static class SkiaColors
{
    public static SKColor ToSkia(this Color color, float opacity = 1) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A * opacity));

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}

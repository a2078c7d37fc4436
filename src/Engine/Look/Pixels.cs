namespace Engine;

/// <summary>A picture: four bytes a pixel, the lowest row first.</summary>
public sealed record Pixels(int Width, int Height, byte[] Data)
{
    /// <summary>Asks for the colour of each pixel, row by row in parallel.</summary>
    public static Pixels Paint(int width, int height, Func<int, int, (float R, float G, float B, float A)> brush)
    {
        var data = new byte[width * height * 4];
        Parallel.For(0, height, y =>
        {
            for (int x = 0, at = y * width * 4; x < width; x++)
            {
                var (r, g, b, a) = brush(x, y);
                foreach (float part in (ReadOnlySpan<float>)[r, g, b, a]) data[at++] = (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
            }
        });
        return new(width, height, data);
    }
}

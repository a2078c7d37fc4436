namespace Art;

/// <summary>
/// The sea's small forms as one tile: red the lace in which foam grows, green soft patches, blue and alpha the slopes of ripples.
/// </summary>
public static class Ripples
{
    const int Size = 512;

    public static Pixels Paint() => Pixels.Paint(Size, Size, (x, y) =>
    {
        float u = x / (float)Size, v = y / (float)Size;
        const float step = 1f / Size;
        float height = Height(u, v);
        return (Lace(u, v), 0.65f * Noise.Soft(u * 5, v * 5, 5, 7) + 0.35f * Noise.Soft(u * 11, v * 11, 11, 8),
            0.5f + (Height(u + step, v) - height) * 26, 0.5f + (Height(u, v + step) - height) * 26);
    });

    static float Height(float u, float v) =>
        0.6f * Noise.Soft(u * 7, v * 7, 7, 1) + 0.3f * Noise.Soft(u * 15, v * 15, 15, 2) + 0.1f * Noise.Soft(u * 34, v * 34, 34, 3);

    /// <summary>Highest along the borders between bubbles of very different sizes.</summary>
    static float Lace(float u, float v)
    {
        const int cells = 9;
        float x = u * cells + 0.9f * Noise.Soft(u * 6, v * 6, 6, 4), y = v * cells + 0.9f * Noise.Soft(u * 6, v * 6, 6, 5);
        int ix = (int)MathF.Floor(x), iy = (int)MathF.Floor(y);
        float nearest = 9, second = 9;
        for (int dy = -2; dy <= 2; dy++)
            for (int dx = -2; dx <= 2; dx++)
            {
                int cx = Noise.Wrap(ix + dx, cells), cy = Noise.Wrap(iy + dy, cells);
                float px = ix + dx + Noise.At(cx, cy, 11) - x, py = iy + dy + Noise.At(cx, cy, 12) - y;
                float far = MathF.Sqrt(px * px + py * py) - 0.35f * Noise.At(cx, cy, 13);
                if (far < nearest) (nearest, second) = (far, nearest);
                else if (far < second) second = far;
            }
        float border = 1 - Math.Clamp((second - nearest) * 1.5f, 0, 1);
        return 0.72f * border * border * (3 - 2 * border) + 0.28f * Noise.Soft(u * 9, v * 9, 9, 6);
    }
}

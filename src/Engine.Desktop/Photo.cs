namespace Desktop;

/// <summary>A still picture that takes its time: each pixel is the mean of sixteen.</summary>
sealed class Photo(WorldPainter painter, int width, int height)
{
    static readonly Vector2[] _shifts = [new(-0.375f, -0.125f), new(0.125f, -0.375f), new(0.375f, 0.125f), new(-0.125f, 0.375f)];

    public Pixels Take()
    {
        using var large = new Target(width * 2, height * 2);
        var sums = new int[width * height * 4];
        foreach (var shift in _shifts)
        {
            painter.Draw(large, Quality.Photo, shift / new Vector2(width, height));
            Add(large.Read().Data, sums);
        }
        return new(width, height, Array.ConvertAll(sums, sum => (byte)((sum + 8) / 16)));
    }

    void Add(byte[] pixels, int[] sums) => Parallel.For(0, height, y =>
    {
        for (int x = 0; x < width; x++)
            for (int part = 0; part < 4; part++)
            {
                int at = (y * 2 * width * 2 + x * 2) * 4 + part;
                sums[(y * width + x) * 4 + part] += pixels[at] + pixels[at + 4] + pixels[at + width * 8] + pixels[at + width * 8 + 4];
            }
    });
}

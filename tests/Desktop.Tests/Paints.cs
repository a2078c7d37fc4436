namespace Desktop.Tests;

/// <summary>Fills every picture with the colour that its path names, and counts.</summary>
sealed class Paints : IPainter
{
    int _drawn;

    public int Drawn => _drawn;

    public Vector2? SizeOf(string path) => new(10, 10);

    public Drawing Draw(string path, string? material, int width, int height, float scale)
    {
        Interlocked.Increment(ref _drawn);
        var color = Color.Parse(path);
        var data = new byte[(width + 2) * (height + 2) * 4];
        for (int y = 1; y <= height; y++)
            for (int x = 1; x <= width; x++)
                new byte[] { (byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), 255 }.CopyTo(data, (y * (width + 2) + x) * 4);
        return new(-1, -1, width + 2, height + 2, data);
    }

    public Drawing Write(TextLayout text, Lettering style, Color color, Color outline, float scale)
    {
        Interlocked.Increment(ref _drawn);
        return Drawing.Empty;
    }
}

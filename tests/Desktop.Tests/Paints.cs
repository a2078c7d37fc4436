namespace Desktop.Tests;

/// <summary>Fills every picture with the colour that its path names, and counts. White is paper to write on.</summary>
sealed class Paints : IPainter
{
    int _drawn;

    public int Drawn => _drawn;

    /// <summary>Of the letters that were written last, and of their outline.</summary>
    public (Color Letters, Color Outline) Ink { get; private set; }

    /// <summary>Pixels of nothing around each picture.</summary>
    public int Margin { get; set; } = 1;

    public Vector2? SizeOf(string path) => new(10, 10);

    public Ground GroundOf(string path) => path == "#FFFFFF" ? Ground.Paper : Ground.Dark;

    public Drawing Draw(string path, string? material, int width, int height, float scale)
    {
        Interlocked.Increment(ref _drawn);
        var color = Color.Parse(path);
        int wide = width + 2 * Margin, high = height + 2 * Margin;
        var data = new byte[wide * high * 4];
        for (int y = Margin; y < Margin + height; y++)
            for (int x = Margin; x < Margin + width; x++)
                new byte[] { (byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), 255 }.CopyTo(data, (y * wide + x) * 4);
        return new(-Margin, -Margin, wide, high, data);
    }

    public Drawing Write(TextLayout text, Lettering style, Color color, Color outline, float scale)
    {
        Interlocked.Increment(ref _drawn);
        Ink = (color, outline);
        return Drawing.Empty;
    }
}

namespace Desktop;

/// <summary>What a model marks on the sea around it: foam where it cuts the water, the shallows of an island, the soft shade under a ship.</summary>
sealed class SeaMarks : IDisposable
{
    const float Shallows = 46;

    public SeaMarks(Skeleton skeleton)
    {
        var line = skeleton.Waterline;
        if (line.Length == 0) return;
        float length = line.Max(l => l.Y) - line.Min(l => l.Y);
        Half = line.Max(l => l.X);
        Bow = line.Max(l => l.Y);
        Stern = line.Min(l => l.Y);
        Foam = Stamp.Along(line, Math.Clamp(length * 0.1f, 0.5f, 5));
        if (skeleton.Afloat >= 0) Shade = Stamp.Along(line, length * 0.22f);
        else if (length > 8) Shallow = Stamp.Along(line, Shallows);
    }

    public Geometry? Foam { get; }
    public Geometry? Shallow { get; }
    public Geometry? Shade { get; }

    /// <summary>Half the breadth at the water, and where stem and stern cut it.</summary>
    public float Half { get; }
    public float Bow { get; }
    public float Stern { get; }

    public void Dispose()
    {
        Foam?.Dispose();
        Shallow?.Dispose();
        Shade?.Dispose();
    }
}

using System.Numerics;

namespace Art;

/// <summary>A mouth between two lines. Closed it is a stroke, open it shows teeth and tongue.</summary>
sealed record Mouth
{
    static readonly Color _inside = Palette.EnemySail.Darker(0.72f), _tongue = Palette.Warn.Mix(Palette.EnemySail, 0.4f),
        _teeth = Palette.Foam.Mix(Palette.Parchment, 0.5f);

    public float Height { get; init; } = 0.125f;
    public float Wide { get; init; } = 0.1f;

    /// <summary>Lifts the corners, or drops them when negative.</summary>
    public float Smile { get; init; } = 0.3f;

    /// <summary>How far the jaw has dropped, in metres.</summary>
    public float Open { get; init; }

    /// <summary>Lifts the right corner alone: a smirk.</summary>
    public float Skew { get; init; }

    /// <summary>How much of the opening the upper teeth fill; 1 is a clenched row.</summary>
    public float Teeth { get; init; } = 0.42f;

    /// <summary>Teeth that are missing or of gold, counted from the middle to the right.</summary>
    public int? Gap { get; init; }
    public int? GoldTooth { get; init; }

    public Color? Lips { get; init; }

    public Shape Draw(Skin skin)
    {
        const int steps = 10;
        float Upper(float u) => Height + Wide * (Smile * (u * u - 0.4f) + Skew * u);
        float Lower(float u) => Upper(u) - Open * MathF.Pow(Math.Max(0, 1 - MathF.Pow(MathF.Abs(u), 2.4f)), 0.6f);
        Vector2 Place(float u, float y) => new(u * Wide, y);
        Vector2[] Between(Func<float, float> low, Func<float, float> high, float from = -1, float to = 1)
        {
            var across = Enumerable.Range(0, steps + 1).Select(i => from + (to - from) * i / steps).ToArray();
            return Clean([.. across.Select(u => Place(u, low(u))), .. across.Reverse().Select(u => Place(u, high(u)))]);
        }

        var line = skin.Along(Enumerable.Range(0, steps + 1).Select(i => i * 2f / steps - 1).Select(u => Place(u * 1.06f, Upper(u * 1.06f))), 0.001f);
        var stroke = Shape.Tube(line, t => 0.0045f + 0.0065f * MathF.Sin(MathF.PI * t), 4).Paint(Lips?.Darker(0.2f) ?? _inside);
        if (Open <= 0) return stroke;

        float Bite(float u) => float.Lerp(Upper(u), Lower(u), Teeth);
        float Tongue(float u) => Math.Min(Lower(u) + Open * 0.36f * (1 - u * u), Bite(u));
        var parts = new List<Shape> { stroke, skin.Lay(Between(u => Lower(u) - 0.006f, Upper), _inside, 0.002f),
            skin.Lay(Between(Bite, Upper, -0.93f, 0.93f), _teeth, 0.005f, Finish.Lacquer) };
        if (Teeth < 0.7f) parts.Add(skin.Lay(Between(Lower, Tongue, -0.7f, 0.7f), _tongue, 0.004f));
        if (Gap is { } gap) parts.Add(Tooth(gap, _inside));
        if (GoldTooth is { } gold) parts.Add(Tooth(gold, Palette.Gold));
        if (Teeth >= 0.7f) parts.Add(skin.Lay(Between(u => (Upper(u) + Lower(u)) / 2 - 0.003f, u => (Upper(u) + Lower(u)) / 2 + 0.003f, -0.9f, 0.9f), _inside, 0.007f));
        if (Lips is { } lips) parts.Add(Shape.Tube(skin.Along(Enumerable.Range(0, steps + 1).Select(i => i * 1.8f / steps - 0.9f).Select(u => Place(u, Lower(u) - 0.006f)),
            0.002f), t => 0.011f * MathF.Sin(MathF.PI * (0.1f + 0.8f * t)), 5).Paint(lips));
        return Shape.Join(parts);

        Shape Tooth(int number, Color colour) => skin.Lay(Between(Bite, Upper, number * 0.24f, number * 0.24f + 0.22f), colour, 0.0065f, Finish.Lacquer);
    }

    /// <summary>Upper and lower line meet in the corners of the mouth: one point is enough there.</summary>
    static Vector2[] Clean(Vector2[] figure) => figure.Where((p, i) => Vector2.Distance(p, figure[(i + 1) % figure.Length]) > 0.0006f).ToArray();
}

namespace Art;

/// <summary>Three skirts of needles on a short trunk.</summary>
public static class Pine
{
    static readonly Color _green = Palette.Confirm.Mix(Palette.SeaMiddle, 0.5f);

    public static Shape Tree(int seed) => Grown(seed, _green.Darker(0.22f), _green.Lighter(0.14f));

    /// <summary>Snow lies on each skirt; only its underside shows green.</summary>
    public static Shape Snowy(int seed) => Grown(seed, _green, _green)
        .PaintWhere(v => v.Normal.Y * 3 - 0.5f - 0.5f * MathF.Sin(v.Position.X * 2.4f) * MathF.Sin(v.Position.Z * 2.4f), Palette.Foam);

    static Shape Grown(int seed, Color low, Color high)
    {
        float slim = 0.85f + 0.3f * Noise.At(seed, 0, 1);
        var skirts = Enumerable.Range(0, 3).Select(i =>
        {
            float wide = (3.9f - i * 0.95f) * slim;
            return Shape.Lathe(8, new(0, 2), new(wide, 1.5f), new(wide * 0.46f, 4.2f), new(0, 6.4f))
                .Turn(y: i * 22, x: Noise.At(seed, i, 2) * 6 - 3).Move(0, i * 2.7f, 0).Paint(low, high);
        });
        return Shape.Join([Shape.Lathe(6, new(1, -1), new(0.6f, 3)).Paint(Palette.WoodDark), .. skirts]);
    }
}

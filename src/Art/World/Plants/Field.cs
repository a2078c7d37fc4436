namespace Art;

/// <summary>Rows of one crop on a block of earth that may be tilted: from afar a patch of colour with a comb's edge.</summary>
public static class Field
{
    public static Shape Build(float width, float depth, Color crop)
    {
        int rows = (int)(depth / 3.6f);
        var earth = Shape.Box(width, 9, depth, 0).Move(0, -4, 0).Paint(Palette.Wood.Mix(crop, 0.3f));
        return Shape.Join([earth, .. Enumerable.Range(0, rows).Select(i => Shape.Box(width - 1.2f - 2 * Noise.At(i, 3), 2.2f, 2.3f, 0.5f)
            .Move(0, 1.3f, (i + 0.5f) * depth / rows - depth / 2).Paint(crop.Darker(0.16f), crop.Lighter(0.12f * (i % 2))))]);
    }
}

using SkiaSharp;

namespace Art;

/// <summary>Other looks of the same picture.</summary>
static class Materials
{
    /// <summary>Nothing for the plain one.</summary>
    public static SKPaint? Find(string? name) => name switch
    {
        null => null,
        "grey" => Tinted(0.22f, 0.55f, 0.12f, share: 1, Palette.Quality[0].Mix(Palette.Parchment, 0.45f), lift: 0.02f),
        "locked" => Tinted(0.16f, 0.3f, 0.08f, share: 1, Palette.SeaMiddle.Mix(Palette.DeepInk, 0.35f), lift: 0.06f),
        "glow" => Shining(Palette.Gold.Lighter(0.4f)),
        _ => throw new ArgumentException($"There is no material \"{name}\"."),
    };

    static SKPaint Shining(Color light)
    {
        var color = light.ToSkia();
        using var near = SKImageFilter.CreateDropShadow(0, 0, 2, 2, color);
        using var far = SKImageFilter.CreateDropShadow(0, 0, 7, 7, color, near);
        return new() { ImageFilter = far };
    }

    /// <summary>Takes the colour out by this share and puts another one in its place.</summary>
    static SKPaint Tinted(float red, float green, float blue, float share, Color tint, float lift)
    {
        float[] Row(int part, float colour)
        {
            float[] row = [red * colour * share, green * colour * share, blue * colour * share, 0, lift * colour];
            row[part] += 1 - share;
            return row;
        }
        using var filter = SKColorFilter.CreateColorMatrix([.. Row(0, tint.R), .. Row(1, tint.G), .. Row(2, tint.B), 0, 0, 0, 1, 0]);
        return new() { ColorFilter = filter };
    }
}

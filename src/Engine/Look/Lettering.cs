namespace Engine;

/// <summary>
/// The text styles. Sizes are for a screen of 1920×1080; outline, drop and roundness are parts of the size, so a style can be resized.
/// </summary>
public sealed record Lettering(float Size)
{
    /// <summary>Cream in an ink outline: the name of a screen.</summary>
    public static readonly Lettering Heading = new(60) { Outline = 0.09f, Drop = 0.05f };

    /// <summary>The name of a thing.</summary>
    public static readonly Lettering Title = new(36) { Outline = 0.09f, Drop = 0.05f };

    public static readonly Lettering Button = new(40) { Outline = 0.09f, Drop = 0.05f };

    /// <summary>Figures that matter. Their labels are small.</summary>
    public static readonly Lettering Number = new(34) { Outline = 0.1f, Drop = 0.04f };

    /// <summary>Ink on parchment: what the text below it is about.</summary>
    public static readonly Lettering Chapter = new(36) { Color = Palette.Ink };

    /// <summary>Sentences, ink on parchment.</summary>
    public static readonly Lettering Body = new(26) { Face = Typeface.Text, Color = Palette.Ink, Roundness = 0 };

    /// <summary>Labels. Nothing is written smaller.</summary>
    public static readonly Lettering Small = new(22) { Face = Typeface.Text, Color = Palette.ParchmentShade, Roundness = 0 };

    /// <summary>What a hit takes, over the fight.</summary>
    public static readonly Lettering Damage = new(64) { Color = Palette.Gold, Outline = 0.11f, Drop = 0.07f };

    public Typeface Face { get; init; }
    public Color Color { get; init; } = Palette.Parchment;
    public Color Ink { get; init; } = Palette.DeepInk;
    public float Outline { get; init; }
    public float Drop { get; init; }

    /// <summary>Grows the letters a little with round corners: the font becomes heavier and softer.</summary>
    public float Roundness { get; init; } = 0.035f;

    public Lettering In(Color colour) => this with { Color = colour };
    public Lettering At(float size) => this with { Size = size };
}

using System.Buffers;

namespace Engine;

/// <summary>Red, green, blue and opacity from 0 to 1, as they appear on the screen.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0);

    static readonly SearchValues<char> _digits = SearchValues.Create("0123456789abcdefABCDEF");

    /// <summary>From "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Parse(string hex)
    {
        var bytes = Convert.FromHexString(hex.AsSpan(1));
        return new(bytes[0] / 255f, bytes[1] / 255f, bytes[2] / 255f, bytes.Length > 3 ? bytes[3] / 255f : 1);
    }

    /// <summary>The same, for text that may be anything.</summary>
    public static bool TryParse(ReadOnlySpan<char> hex, out Color color)
    {
        color = default;
        if (hex.Length is not (7 or 9) || hex[0] != '#' || hex[1..].ContainsAnyExcept(_digits)) return false;
        color = Parse(hex.ToString());
        return true;
    }

    public static Color Lerp(Color from, Color to, float t) => from.Mix(to, t);

    public Color Mix(Color other, float share) =>
        new(R + (other.R - R) * share, G + (other.G - G) * share, B + (other.B - B) * share, A + (other.A - A) * share);

    /// <summary>Towards warm light, as the sun would.</summary>
    public Color Lighter(float share = 0.2f) => Mix(Palette.Parchment, share);

    /// <summary>Towards deep blue: shadows here are never grey.</summary>
    public Color Darker(float share = 0.2f) => Mix(Palette.DeepInk, share);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}

using System.Numerics;

namespace Engine;

/// <summary>A text in its place: every letter as it will be drawn, in canvas units from the block's upper left, y down.</summary>
public sealed class TextLayout : IEquatable<TextLayout>
{
    /// <summary>From a line's top to where its letters stand, as a part of the text's size.</summary>
    public const float BaseLine = (TextSetting.Line + TextSetting.CapHeight) / 2;

    internal TextLayout(Glyph[] letters, Vector2 size, float scale, bool fits) => (Letters, Size, Scale, Fits) = (letters, size, scale, fits);

    /// <summary>Line after line, each from left to right.</summary>
    public Glyph[] Letters { get; }

    public Vector2 Size { get; }

    /// <summary>What the text was shrunk to: 1 is its own size.</summary>
    public float Scale { get; }

    /// <summary>Whether it found room; if not, it leaves its node.</summary>
    public bool Fits { get; }

    /// <summary>Whether both look the same.</summary>
    public bool Equals(TextLayout? other) =>
        ReferenceEquals(this, other) || other != null && Size == other.Size && Letters.AsSpan().SequenceEqual(other.Letters);

    public override bool Equals(object? other) => Equals(other as TextLayout);

    public override int GetHashCode() => Letters.Length == 0 ? 0 : HashCode.Combine(Letters.Length, Size, Letters[0], Letters[^1]);
}

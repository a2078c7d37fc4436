using System.Numerics;

namespace Engine;

/// <summary>One figure of a font in its place on the line.</summary>
/// <param name="Figure">Its number in the file.</param>
/// <param name="At">Its origin on the base line.</param>
/// <param name="Color">Null is the text's own.</param>
public readonly record struct Glyph(FontFile File, ushort Figure, Vector2 At, float Size, Color? Color);

using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>The mark of a talon, leaning as the wing does, so that it stands upright on it.</summary>
    public static readonly Vector2[][] Kestrel =
    [
        Outline.Of("""
            M 44 58 C 34 46 20 36 4 34 C 12 28 26 28 40 38 C 38 24 42 10 50 0 C 58 10 62 24 60 38 C 74 28 88 28 96 34
            C 80 36 66 46 56 58 C 60 74 58 88 50 100 C 42 88 40 74 44 58 Z
            """, 3).Select(p => Vector2.Transform(p, Matrix3x2.CreateRotation(-0.85f))).ToArray(),
    ];
}

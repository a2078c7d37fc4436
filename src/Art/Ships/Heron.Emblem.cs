using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A heron on one leg.</summary>
    public static readonly Vector2[][] Heron =
    [
        Outline.Of("""
            M 2 20 L 30 10 C 36 4 46 4 64 8 C 56 11 50 14 46 18 C 47 28 58 32 60 42 C 74 44 88 54 100 70 L 82 69 C 76 74 70 76 64 76
            L 64 95 L 76 100 L 48 100 L 57 95 L 57 76 C 44 72 37 58 43 44 C 40 36 34 30 33 21 Z
            """, 3),
    ];
}

using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A marlin in her leap.</summary>
    public static readonly Vector2[][] Marlin =
    [
        Outline.Of("""
            M 0 36 L 32 45 C 36 41 40 39 44 38 C 46 28 50 20 60 14 C 58 24 60 32 66 40 C 74 43 82 49 87 56 C 93 50 97 42 98 30
            C 104 50 102 74 95 94 C 95 82 92 74 86 68 C 78 71 68 71 58 69 C 56 77 52 85 42 91 C 44 82 44 74 44 67 C 38 64 34 60 30 54 L 34 51 Z
            """, 3),
        Dot(-0.1f, 0.05f, 0.028f),
    ];
}

using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A pike with its flat snout and its fins far back.</summary>
    public static readonly Vector2[][] Pike =
    [
        Outline.Of("""
            M 0 50 C 12 44 20 42 28 38 C 40 32 54 32 64 35 C 66 26 72 22 80 20 L 78 37 C 84 36 90 30 100 24 C 94 38 94 52 100 68
            C 90 62 84 54 78 54 L 80 72 C 70 68 66 62 64 57 C 52 62 36 62 24 58 L 4 59 L 16 52 Z
            """, 3),
        Dot(-0.24f, 0.04f, 0.035f),
    ];
}

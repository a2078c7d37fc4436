using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A mouth, and little else.</summary>
    public static readonly Vector2[][] Boss =
    [
        Outline.Of("""
            M 98 20 C 80 -4 30 -6 10 26 C -8 60 10 100 48 103 C 74 105 92 94 100 78 L 86 72 L 80 86 L 68 66 L 60 80 L 48 58
            L 60 40 L 68 54 L 76 32 L 86 46 Z
            """, 4),
        Dot(-0.08f, 0.27f, 0.07f),
    ];
}

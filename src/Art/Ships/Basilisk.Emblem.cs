using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A horned head that spits.</summary>
    public static readonly Vector2[][] Basilisk =
    [
        Outline.Of("""
            M 20 100 C 8 78 10 56 24 42 L 2 34 L 26 24 L 10 2 C 28 2 44 8 54 18 L 80 20 L 100 34 L 96 48 L 88 46 L 84 54 L 78 46 L 68 46 L 60 54
            L 90 64 L 78 76 L 54 72 C 50 82 54 92 62 100 Z
            """, 3),
        Outline.Of("M 0 0 L 14 7 L 3 10 Z").Select(p => p * 0.14f + new Vector2(0.05f, 0.2f)).ToArray(),
    ];
}

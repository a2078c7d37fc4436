using System.Numerics;

namespace Art;

partial class Emblems
{
    public static readonly Vector2[][] Crown =
    [
        Outline.Of("""
            M 14 88 L 4 34 C -4 30 -2 18 8 18 C 17 18 19 28 14 33 L 32 52 L 45 18 C 38 12 41 0 50 0 C 59 0 62 12 55 18 L 68 52 L 86 33
            C 81 28 83 18 92 18 C 102 18 104 30 96 34 L 86 88 Z
            """, 3),
        Outline.Of("M 0 0 L 100 0 L 98 9 L 2 9 Z").Select(p => p * 0.68f + new Vector2(0, -0.24f)).ToArray(),
    ];

    /// <summary>The black tail in a royal fur.</summary>
    public static readonly Vector2[] Ermine = Outline.Of("M 50 0 C 58 30 80 60 72 100 L 50 84 L 28 100 C 20 60 42 30 50 0 Z", 2);
}

using System.Numerics;

namespace Art;

/// <summary>What the sails carry. Figures lie on one another, by turns in cream and in the colour of the sail.</summary>
public static partial class Emblems
{
    /// <summary>A falcon with raised wings that looks to the side.</summary>
    public static readonly Vector2[][] Falcon =
    [
        Outline.Of("""
            M 42 42 L 41 28 C 42 18 50 14 58 16 C 64 17 69 22 69 31 C 65 27 62 28 59 31 L 59 42 L 68 40 C 80 32 88 20 93 4
            C 99 14 101 24 98 34 L 92 36 L 96 46 L 87 48 L 89 58 L 78 58 C 74 63 68 65 62 64 L 60 72 L 70 94 L 59 90 L 50 100 L 41 90 L 30 94 L 40 72 L 38 64
            C 32 65 26 63 22 58 L 11 58 L 13 48 L 4 46 L 8 36 L 2 34 C -1 24 1 14 7 4 C 12 20 20 32 32 40 Z
            """, 3),
        Outline.Mirrored(new(0, 0.045f), new(0.03f, 0.02f), new(0, -0.02f)).Select(p => p + new Vector2(0.055f, 0.26f)).ToArray(),
    ];

    /// <summary>Sewn on by hand, for ships that have been through something.</summary>
    public static readonly Vector2[] Patch = [new(-0.42f, -0.5f), new(0.5f, -0.38f), new(0.42f, 0.48f), new(-0.5f, 0.4f)];

    static Vector2[] Dot(float x, float y, float radius) => Outline.Disc(radius, 8).Select(p => p + new Vector2(x, y)).ToArray();
}

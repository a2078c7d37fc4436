using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>An otter's face with a spark in each eye.</summary>
    public static readonly Vector2[][] Otter =
    [
        Outline.Of("""
            M 50 8 C 60 8 68 10 74 14 C 80 4 98 8 96 22 C 95 29 92 33 88 35 C 92 42 94 50 94 58 C 94 82 74 96 50 96 C 26 96 6 82 6 58 C 6 50 8 42 12 35
            C 8 33 5 29 4 22 C 2 8 20 4 26 14 C 32 10 40 8 50 8 Z
            """, 3),
        Dot(-0.2f, 0.08f, 0.075f), Dot(-0.22f, 0.11f, 0.025f), Dot(0.2f, 0.08f, 0.075f), Dot(0.18f, 0.11f, 0.025f),
        Outline.Mirrored(new(0, -0.08f), new(0.13f, -0.08f), new(0.12f, -0.15f), new(0.03f, -0.22f), new(0.03f, -0.33f), new(0, -0.33f)),
    ];
}

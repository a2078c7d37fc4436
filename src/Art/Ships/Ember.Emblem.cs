using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A flame with a heart.</summary>
    public static readonly Vector2[][] Ember =
    [
        Outline.Of("""
            M 54 0 C 56 20 86 34 86 64 C 86 86 70 100 50 100 C 30 100 14 86 14 64 C 14 48 24 40 27 24 C 34 32 38 40 40 46 C 50 36 56 18 54 0 Z
            """),
        Outline.Of("M 50 0 C 54 20 80 40 80 66 C 80 88 66 100 50 100 C 34 100 20 88 20 66 C 20 44 46 30 50 0 Z", 3).Select(p => p * 0.42f - new Vector2(0, 0.24f)).ToArray(),
    ];
}

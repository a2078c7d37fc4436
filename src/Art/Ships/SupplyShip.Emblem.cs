using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A chest with a vaulted lid.</summary>
    public static readonly Vector2[][] Cargo =
    [
        Outline.Of("M 4 44 C 4 22 18 12 34 12 L 66 12 C 82 12 96 22 96 44 L 96 88 L 4 88 Z", 3),
        [new(-0.5f, -0.025f), new(0.5f, -0.025f), new(0.5f, 0.05f), new(-0.5f, 0.05f)],
        Dot(0, 0, 0.13f), Dot(0, 0, 0.05f),
    ];
}

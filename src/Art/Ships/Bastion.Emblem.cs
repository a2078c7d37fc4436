using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A gate between two towers.</summary>
    public static readonly Vector2[][] Bastion =
    [
        Outline.Mirrored(new(0, 0.12f), new(0.055f, 0.12f), new(0.055f, 0.02f), new(0.14f, 0.02f), new(0.14f, 0.12f), new(0.21f, 0.12f), new(0.21f, 0.24f), new(0.16f, 0.24f),
            new(0.335f, 0.52f), new(0.51f, 0.24f), new(0.46f, 0.24f), new(0.46f, -0.42f), new(0, -0.42f)),
        Outline.Mirrored(new(0, -0.06f), new(0.09f, -0.1f), new(0.13f, -0.2f), new(0.13f, -0.43f), new(0, -0.43f)),
    ];
}

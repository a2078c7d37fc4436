using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A turtle as a gull sees her, one plate of her shell marked.</summary>
    public static readonly Vector2[][] Rampart =
    [
        Outline.Mirrored(new(0, 0.5f), new(0.1f, 0.47f), new(0.13f, 0.38f), new(0.08f, 0.3f), new(0.2f, 0.26f), new(0.36f, 0.37f), new(0.49f, 0.3f), new(0.47f, 0.18f),
            new(0.32f, 0.1f), new(0.32f, -0.12f), new(0.43f, -0.25f), new(0.4f, -0.38f), new(0.3f, -0.37f), new(0.2f, -0.29f), new(0.07f, -0.36f), new(0, -0.48f)),
        Outline.Disc(0.19f, 6),
        Outline.Disc(0.11f, 6),
    ];
}

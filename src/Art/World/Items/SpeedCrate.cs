using System.Numerics;

namespace Art;

/// <summary>Two arrows on blue: full sail.</summary>
public sealed class SpeedCrate() : PickUp(Palette.OwnSail, () => Board(Palette.OwnSail, Arrow(0.02f), Arrow(-0.46f)))
{
    static Vector2[] Arrow(float up) => [new(-0.5f, up - 0.08f), new(0, up + 0.22f),
        new(0.5f, up - 0.08f), new(0.5f, up + 0.2f), new(0, up + 0.52f), new(-0.5f, up + 0.2f)];
}

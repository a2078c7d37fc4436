using System.Numerics;

namespace Engine;

/// <summary>Where the camera stands and what it looks at.</summary>
/// <param name="Angle">From the lower to the upper edge, in degrees: 20 flatters, 60 exaggerates.</param>
public sealed record View(Vector3 Eye, Vector3 Target, float Angle = 35)
{
    /// <summary>Around a thing: heading 0 looks at its stern, 180 at its bow; pitch is from above.</summary>
    public static View Around(Vector3 target, float heading, float pitch, float distance, float angle = 35)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(heading));
        var (up, flat) = MathF.SinCos(float.DegreesToRadians(pitch));
        return new(target + distance * new Vector3(-sin * flat, up, -cos * flat), target, angle);
    }
}

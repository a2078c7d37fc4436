using System.Numerics;

namespace Engine;

static class ShapeOutline
{
    /// <summary>From a convex outline, whichever way round it runs; below 0 inside.</summary>
    public static float Distance(Vector2[] outline, Vector2 point)
    {
        float nearest = float.PositiveInfinity;
        bool left = false, right = false;
        for (int i = 0; i < outline.Length; i++)
        {
            var (start, along) = (outline[i], outline[(i + 1) % outline.Length] - outline[i]);
            var off = point - start;
            float side = along.X * off.Y - along.Y * off.X;
            left |= side > 0;
            right |= side < 0;
            float share = Math.Clamp(Vector2.Dot(off, along) / along.LengthSquared(), 0, 1);
            nearest = Math.Min(nearest, Vector2.DistanceSquared(off, along * share));
        }
        return left && right ? MathF.Sqrt(nearest) : -MathF.Sqrt(nearest);
    }
}

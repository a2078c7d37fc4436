using System.Numerics;

namespace Engine;

/// <summary>The hull of some points, rounded by a radius: that covers balls, capsules, boxes and rocks alike.</summary>
public sealed class RoundedHull
{
    RoundedHull(float radius, params Vector3[] points) => (Radius, Points) = (radius, points);

    internal float Radius { get; }
    internal Vector3[] Points { get; }

    public static RoundedHull Ball(float radius) => new(radius, Vector3.Zero);

    /// <summary>Lies along z, as ships do.</summary>
    public static RoundedHull Capsule(float radius, float length)
    {
        var end = new Vector3(0, 0, Math.Max(0, length / 2 - radius));
        return new(radius, end, -end);
    }

    public static RoundedHull Box(Vector3 size) => Box(-size / 2, size / 2);

    /// <param name="low">The corner with the lowest values, as a model's skeleton tells it.</param>
    /// <param name="high">The opposite one.</param>
    public static RoundedHull Box(Vector3 low, Vector3 high) => new(0, Enumerable.Range(0, 8)
        .Select(i => new Vector3((i & 1) > 0 ? high.X : low.X, (i & 2) > 0 ? high.Y : low.Y, (i & 4) > 0 ? high.Z : low.Z)).ToArray());

    public static RoundedHull Hull(IEnumerable<Vector3> points) => new(0, points.ToArray());
}

using System.Numerics;

namespace Art;

/// <summary>Lines through space, for tubes, rails and ropes.</summary>
public static class Curve
{
    /// <summary>Rounds a few given points to a line of many.</summary>
    public static Vector3[] Smooth(int steps, params Vector3[] points) => Enumerable.Range(0, steps + 1).Select(step =>
    {
        float at = step * (points.Length - 1f) / steps;
        int i = Math.Min((int)at, points.Length - 2);
        Vector3 Point(int n) => points[Math.Clamp(n, 0, points.Length - 1)];
        float t = at - i;
        Vector3 a = Point(i - 1), b = Point(i), c = Point(i + 1), d = Point(i + 2);
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }).ToArray();

    /// <summary>A rope that hangs through by its own weight.</summary>
    public static Vector3[] Rope(Vector3 from, Vector3 to, float sag = 0, int steps = 6) => Enumerable.Range(0, steps + 1)
        .Select(i => i / (float)steps)
        .Select(t => Vector3.Lerp(from, to, t) - new Vector3(0, 4 * sag * t * (1 - t), 0)).ToArray();

    internal static Vector3 Direction(IReadOnlyList<Vector3> path, int at) =>
        Vector3.Normalize(path[Math.Min(at + 1, path.Count - 1)] - path[Math.Max(at - 1, 0)]);
}

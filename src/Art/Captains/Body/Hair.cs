using System.Numerics;

namespace Art;

/// <summary>Hair and beards are a few thick carved locks, never strands.</summary>
static class Hair
{
    /// <summary>Light shines a little through, so that dark sides keep their colour.</summary>
    static readonly Finish _sheen = new(Gloss: 0.1f, Sheer: 0.5f);

    /// <summary>A lock that swells and runs out into a point.</summary>
    public static Shape Lock(Build build, Color root, Color tip, float radius, params Vector3[] way)
    {
        float Swell(float t) => radius * (t < 0.35f ? 0.7f + 0.3f * MathF.Sin(t / 0.35f * MathF.PI / 2) : MathF.Pow(Math.Max(0.004f, 1 - (t - 0.35f) / 0.65f), 0.72f));
        float length = Vector3.Distance(way[0], way[^1]);
        return Shape.Tube(Curve.Smooth(build.Sides(radius > 0.13f ? 8 : 6), way), Swell, build.Sides(radius > 0.13f ? 9 : 6))
            .Paint(v => root.Mix(tip, MathF.Pow(Math.Clamp(Vector3.Distance(v.Position, way[0]) / length, 0, 1), 1.4f))).Finish(_sheen);
    }

    public static Shape Lock(Build build, Color colour, float radius, params Vector3[] way) => Lock(build, colour, colour.Lighter(0.12f), radius, way);
}

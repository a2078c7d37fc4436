using System.Numerics;

namespace Art;

/// <summary>A roll of fur: tufts all along, so that it looks soft in outline.</summary>
static class Fur
{
    public static Shape Ring(Build build, Color colour, float radius, int tufts, Func<float, Vector3> place)
    {
        // The ends overlap behind, where nobody sees the seam.
        int steps = tufts * (build.Fine ? 6 : 2);
        var path = Enumerable.Range(0, steps + 2).Select(i => place(180 + i * 360f / steps)).ToArray();
        float Tuft(float t) => 1 + 0.14f * MathF.Cos(t * (steps + 1) / steps * tufts * MathF.Tau);
        return Shape.Tube(path, t => radius * Tuft(t), build.Sides(6)).Paint(v => colour.Lighter(0.2f * Math.Max(0, v.Normal.Y)));
    }

    /// <summary>Around the trunk at a height.</summary>
    public static Shape Hem(Build build, Color colour, float radius, float up, float loose) => Ring(build, colour, radius, 11, angle => build.On(up, angle, loose));
}

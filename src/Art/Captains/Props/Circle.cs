using System.Numerics;

namespace Art;

/// <summary>What goes round: rings of wire, stars, things set in a circle.</summary>
static class Circle
{
    /// <summary>Evenly spread directions, the first one up, then to the right.</summary>
    public static IEnumerable<Vector2> Ways(int count) =>
        Enumerable.Range(0, count).Select(i => MathF.SinCos(i * MathF.Tau / count)).Select(a => new Vector2(a.Sin, a.Cos));

    /// <summary>An upright ring or oval of round wire.</summary>
    public static Shape Hoop(Build build, float wide, float tall, float thick, int corners = 14)
    {
        var path = Ways(build.Sides(corners)).Append(Vector2.UnitY).Select(way => new Vector3(way.X * wide, way.Y * tall, 0));
        return Shape.Tube(path.ToArray(), thick, build.Sides(5));
    }

    /// <summary>An outline for <see cref="Shape.Plate"/>.</summary>
    public static Vector2[] Star(int points, float outer, float inner) =>
        Ways(points * 2).Select((way, i) => new Vector2(-way.X, way.Y) * (i % 2 == 0 ? outer : inner)).ToArray();
}

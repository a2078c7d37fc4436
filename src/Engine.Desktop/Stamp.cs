using System.Numerics;

namespace Desktop;

/// <summary>Soft marks for the sea chart. A point's height is the strength of the mark there.</summary>
public static class Stamp
{
    /// <summary>Strong on the line, gone at the given distance from it.</summary>
    public static Geometry Along(List<(Vector2 From, Vector2 To)> line, float reach)
    {
        var points = new List<Vector3>();
        var triangles = new List<int>();
        foreach (var (from, to) in line)
        {
            Vector2 ahead = Vector2.Normalize(to - from) * reach, side = new(-ahead.Y, ahead.X);
            int a = points.Count, b = a + 1;
            points.AddRange([Point(from, 1), Point(to, 1)]);
            foreach (var edge in (Vector2[])[from + side, from - ahead * 0.7f, from - side, to - side, to + ahead * 0.7f, to + side]) points.Add(Point(edge, 0));
            triangles.AddRange([a, a + 2, a + 3, a, a + 3, a + 4, a, a + 4, b, b, a + 4, a + 5, b, a + 5, a + 6, b, a + 6, a + 7, b, a + 7, a + 2, b, a + 2, a]);
        }
        return Geometry.Of(points.ToArray(), triangles.ToArray());
    }

    /// <summary>The washed water astern and the two waves that run from the bow, bent by the turn.</summary>
    public static Geometry Wake(List<(Vector2 From, Vector2 To)> line, float speed, float turning)
    {
        float bow = line.Max(l => l.From.Y), stern = line.Min(l => l.From.Y), half = line.Max(l => l.From.X), length = speed * 13;
        var points = new List<Vector3>();
        var triangles = new List<int>();
        Ribbon(stern + 4, length, 0, t => half * (0.9f + 1.1f * t), t => 1.7f * MathF.Pow(1 - t, 1.7f));
        foreach (int side in (int[])[-1, 1])
            Ribbon(bow - 1, length * 0.8f, side, t => 2 + 5 * t, t => 1.5f * MathF.Pow(1 - t, 1.5f));
        return Geometry.Of(points.ToArray(), triangles.ToArray());

        void Ribbon(float start, float reach, int side, Func<float, float> width, Func<float, float> strength)
        {
            const int steps = 24;
            for (int i = 0; i <= steps; i++)
            {
                float t = i / (float)steps, back = t * reach, angle = -float.DegreesToRadians(turning) * back / speed;
                var (sin, cos) = MathF.SinCos(angle);
                // Where the ship was: on a circle, for it turns all the while.
                float radius = turning == 0 ? 1e6f : speed / float.DegreesToRadians(turning);
                var middle = turning == 0 ? new Vector2(0, start - back) : new Vector2(radius - radius * cos, start + radius * sin);
                var right = new Vector2(cos, -sin);
                middle += right * side * (half * MathF.Min(1, MathF.Sqrt(t * 7)) + back * 0.26f);
                int at = points.Count;
                points.AddRange([Point(middle - right * width(t), 0), Point(middle, strength(t)), Point(middle + right * width(t), 0)]);
                if (i > 0) triangles.AddRange([at - 3, at - 2, at, at - 2, at + 1, at, at - 2, at - 1, at + 1, at - 1, at + 2, at + 1]);
            }
        }
    }

    static Vector3 Point(Vector2 at, float strength) => new(at.X, strength, at.Y);
}

using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Flat figures as closed lines of points, counter-clockwise, x right and y up: for plates, emblems and icons alike.</summary>
public static class Outline
{
    /// <summary>From SVG path data, whose y runs down; the figure is scaled to fit a unit square around the origin.</summary>
    /// <param name="bends">Points for each curve.</param>
    public static Vector2[] Of(string path, int bends = 4)
    {
        using var drawn = SKPath.ParseSvgPathData(path);
        using var steps = drawn.CreateRawIterator();
        var bounds = drawn.TightBounds;
        var points = new List<Vector2>();
        var p = new SKPoint[4];
        for (var verb = steps.Next(p); verb != SKPathVerb.Done; verb = steps.Next(p))
        {
            if (verb == SKPathVerb.Move) Put(p[0]);
            if (verb == SKPathVerb.Line) Put(p[1]);
            if (verb != SKPathVerb.Cubic) continue;
            for (int i = 1; i <= bends; i++)
            {
                float t = i / (float)bends, u = 1 - t;
                Put(new(u * u * u * p[0].X + 3 * u * u * t * p[1].X + 3 * u * t * t * p[2].X + t * t * t * p[3].X,
                    u * u * u * p[0].Y + 3 * u * u * t * p[1].Y + 3 * u * t * t * p[2].Y + t * t * t * p[3].Y));
            }
        }
        if (Vector2.Distance(points[0], points[^1]) < 0.001f) points.RemoveAt(points.Count - 1);
        return Counterclockwise(points.ToArray());

        void Put(SKPoint at) => points.Add(new Vector2(at.X - bounds.MidX, bounds.MidY - at.Y) / Math.Max(bounds.Width, bounds.Height));
    }

    /// <summary>A half figure given from top to bottom on the right side, completed on the left.</summary>
    public static Vector2[] Mirrored(params Vector2[] half) =>
        Counterclockwise([.. half, .. half.Reverse().Where(p => p.X > 0.0001f).Select(p => p with { X = -p.X })]);

    public static Vector2[] Disc(float radius, int corners = 20) => Enumerable.Range(0, corners)
        .Select(i => MathF.SinCos(i * MathF.Tau / corners)).Select(a => new Vector2(a.Cos, a.Sin) * radius).ToArray();

    /// <summary>Cuts off ear after ear: three indices a triangle, counter-clockwise.</summary>
    public static List<int> Triangles(Vector2[] outline)
    {
        var left = Enumerable.Range(0, outline.Length).ToList();
        var triangles = new List<int>();
        for (int i = 0, tried = 0; left.Count > 2 && tried <= left.Count; i = (i + 1) % left.Count, tried++)
        {
            int a = left[i], b = left[(i + 1) % left.Count], c = left[(i + 2) % left.Count];
            if (!IsEar(a, b, c)) continue;
            triangles.AddRange([a, b, c]);
            left.RemoveAt((i + 1) % left.Count);
            (i, tried) = (i % left.Count, 0);
        }
        return triangles;

        bool IsEar(int a, int b, int c) => Cross(outline[a], outline[b], outline[c]) > 0 && !left.Any(p => p != a && p != b && p != c
            && Cross(outline[a], outline[b], outline[p]) >= 0 && Cross(outline[b], outline[c], outline[p]) >= 0 && Cross(outline[c], outline[a], outline[p]) >= 0);
    }

    /// <summary>What of a convex figure lies to the left of a line.</summary>
    internal static List<Vector2> Clip(List<Vector2> figure, Vector2 from, Vector2 to)
    {
        var kept = new List<Vector2>(figure.Count + 1);
        for (int i = 0; i < figure.Count; i++)
        {
            Vector2 a = figure[i], b = figure[(i + 1) % figure.Count];
            float sideA = Cross(from, to, a), sideB = Cross(from, to, b);
            if (sideA >= 0) kept.Add(a);
            if (sideA > 0 != sideB > 0 && sideA != sideB) kept.Add(Vector2.Lerp(a, b, sideA / (sideA - sideB)));
        }
        return kept;
    }

    internal static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    static Vector2[] Counterclockwise(Vector2[] outline)
    {
        float area = 0;
        for (int i = 0; i < outline.Length; i++) area += Cross(Vector2.Zero, outline[i], outline[(i + 1) % outline.Length]);
        return area < 0 ? outline.Reverse().ToArray() : outline;
    }
}

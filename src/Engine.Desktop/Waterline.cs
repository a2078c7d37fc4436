using System.Numerics;

namespace Desktop;

/// <summary>Where a model cuts the calm sea, as loose pieces of line.</summary>
public static class Waterline
{
    /// <param name="detail">Pieces shorter than this are joined.</param>
    public static List<(Vector2 From, Vector2 To)> Of(Model model, float detail)
    {
        var line = new List<(Vector2, Vector2)>();
        foreach (var (part, place) in model.All())
        {
            var shape = part.Shape.Simpler(detail);
            var points = shape.Vertices.Select(v => Vector3.Transform(v.Position, place)).ToArray();
            foreach (var face in shape.Triangles.Chunk(3))
            {
                var cuts = new List<Vector2>(3);
                for (int i = 0; i < 3; i++)
                {
                    Vector3 a = points[face[i]], b = points[face[(i + 1) % 3]];
                    if (a.Y > 0 != b.Y > 0) cuts.Add(Vector2.Lerp(new(a.X, a.Z), new(b.X, b.Z), a.Y / (a.Y - b.Y)));
                }
                if (cuts.Count == 2 && Vector2.DistanceSquared(cuts[0], cuts[1]) > 0.0001f) line.Add((cuts[0], cuts[1]));
            }
        }
        return line;
    }
}

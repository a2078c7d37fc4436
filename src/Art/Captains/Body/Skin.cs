using System.Numerics;

namespace Art;

/// <summary>
/// The front of a clay head as a sheet to draw on: figures are given flat, as seen from ahead (x to the figure's right, y up),
/// and lie on the face with clean edges, which clay alone cannot have.
/// </summary>
sealed class Skin(Clay clay, float cell)
{
    readonly int[] _steps = clay.StepsNear(Vector3.Zero, 9);

    public Vector3 At(Vector2 place, float lift = 0)
    {
        float z = 0.6f;
        for (int i = 0; i < 40 && z > -0.2f; i++)
        {
            float distance = clay.Distance(new(place, z), _steps);
            if (distance < 0.0004f) break;
            z -= distance;
        }
        return new(place, z + lift);
    }

    public Vector3[] Along(IEnumerable<Vector2> line, float lift = 0) => line.Select(p => At(p, lift)).ToArray();

    public Shape Lay(Vector2[] figure, Color colour, float lift, Finish finish = default) => Lay(figure, _ => colour, _ => lift, finish);

    /// <param name="lift">How far each place stands off the face: eyes bulge.</param>
    public Shape Lay(Vector2[] figure, Func<Vector2, Color> brush, Func<Vector2, float> lift, Finish finish = default)
    {
        Vector2 low = figure.Aggregate(Vector2.Min), high = figure.Aggregate(Vector2.Max);
        var vertices = new List<Vertex>();
        var triangles = new List<int>();
        // One net for all figures, so that layers bend alike and never cross.
        for (float y = MathF.Floor(low.Y / cell) * cell; y < high.Y; y += cell)
            for (float x = MathF.Floor(low.X / cell) * cell; x < high.X; x += cell)
            {
                Vector2 a = new(x, y), b = new(x + cell, y), c = new(x + cell, y + cell), d = new(x, y + cell);
                var piece = figure.ToList();
                foreach (var (from, to) in ((Vector2, Vector2)[])[(a, b), (b, c), (c, d), (d, a)]) piece = Outline.Clip(piece, from, to);
                var corners = piece.Where((p, i) => Vector2.DistanceSquared(p, piece[(i + 1) % piece.Count]) > 1e-8f).ToArray();
                int first = vertices.Count;
                vertices.AddRange(corners.Select(Corner));
                // Seen from ahead the figure's right is on the left, so the corners run the other way round.
                foreach (var ear in Outline.Triangles(corners).Chunk(3)) triangles.AddRange([first + ear[0], first + ear[2], first + ear[1]]);
            }
        return new(vertices.ToArray(), triangles.ToArray());

        Vertex Corner(Vector2 at)
        {
            const float near = 0.004f;
            Vector3 Point(Vector2 p) => At(p, lift(p));
            Vector2 right = new(near, 0), up = new(0, near);
            var normal = Vector3.Cross(Point(at + right) - Point(at - right), Point(at + up) - Point(at - up));
            return new(Point(at)) { Normal = Vector3.Normalize(normal), Color = brush(at), Finish = finish };
        }
    }
}

namespace Packer;

/// <summary>Where a shape cuts the calm sea, as loose pieces of line: from x and z to x and z.</summary>
static class Waterline
{
    /// <param name="detail">Pieces shorter than this are joined.</param>
    public static IEnumerable<Vector4> Of(Shape shape, float detail)
    {
        shape = shape.Simpler(detail);
        foreach (var face in shape.Triangles.Chunk(3))
        {
            var cuts = new List<Vector2>(3);
            for (int i = 0; i < 3; i++)
            {
                Vector3 a = shape.Vertices[face[i]].Position, b = shape.Vertices[face[(i + 1) % 3]].Position;
                if (a.Y > 0 != b.Y > 0) cuts.Add(Vector2.Lerp(new(a.X, a.Z), new(b.X, b.Z), a.Y / (a.Y - b.Y)));
            }
            if (cuts.Count == 2 && Vector2.DistanceSquared(cuts[0], cuts[1]) > 0.0001f) yield return new(cuts[0], cuts[1].X, cuts[1].Y);
        }
    }
}

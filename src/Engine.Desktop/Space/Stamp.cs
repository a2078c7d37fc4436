namespace Desktop;

/// <summary>Soft marks for the sea chart. A point's height is the strength of the mark there.</summary>
static class Stamp
{
    /// <summary>Strong on the line, gone at the given distance from it.</summary>
    public static Geometry Along(ReadOnlySpan<Vector4> line, float reach)
    {
        var points = new List<Vector3>();
        var triangles = new List<ushort>();
        foreach (var piece in line)
        {
            Vector2 from = new(piece.X, piece.Y), to = new(piece.Z, piece.W), ahead = Vector2.Normalize(to - from) * reach, side = new(-ahead.Y, ahead.X);
            if (points.Count + 8 > ushort.MaxValue) break;
            int a = points.Count;
            points.AddRange([Point(from, 1), Point(to, 1), Point(from + side, 0), Point(from - ahead * 0.7f, 0), Point(from - side, 0),
                Point(to - side, 0), Point(to + ahead * 0.7f, 0), Point(to + side, 0)]);
            foreach (int corner in _fan) triangles.Add((ushort)(a + corner));
        }
        return Geometry.Of(points.ToArray(), triangles.ToArray());
    }

    static readonly int[] _fan = [0, 2, 3, 0, 3, 4, 0, 4, 1, 1, 4, 5, 1, 5, 6, 1, 6, 7, 1, 7, 2, 1, 2, 0];

    static Vector3 Point(Vector2 at, float strength) => new(at.X, strength, at.Y);
}


namespace Desktop;

/// <summary>A net over the picture.</summary>
public static class ScreenGrid
{
    const int RowsInPiece = 64;     // indices reach no farther

    /// <summary>The whole picture, -1 to 1 in both directions.</summary>
    public static Geometry Whole(int columns, int rows) => Piece(columns, rows, 0, rows, new(-1, -1), new(1, 1));

    /// <summary>As fine as you like, between two corners.</summary>
    public static Geometry[] Net(int columns, int rows, Vector2 low, Vector2 high) => Enumerable.Range(0, (rows - 1) / RowsInPiece + 1)
        .Select(i => Piece(columns, rows, i * RowsInPiece, Math.Min(rows, (i + 1) * RowsInPiece), low, high)).ToArray();

    static Geometry Piece(int columns, int rows, int from, int to, Vector2 low, Vector2 high)
    {
        var points = new List<Vector2>();
        var triangles = new List<ushort>();
        for (int row = from; row <= to; row++)
            for (int column = 0; column <= columns; column++)
            {
                int a = points.Count, b = a - columns - 1;
                points.Add(low + (high - low) * new Vector2(column / (float)columns, row / (float)rows));
                if (row > from && column > 0) triangles.AddRange([(ushort)(b - 1), (ushort)b, (ushort)a, (ushort)(b - 1), (ushort)a, (ushort)(a - 1)]);
            }
        return Geometry.Of(points.ToArray(), triangles.ToArray());
    }
}

using System.Numerics;

namespace Art;

/// <summary>
/// Cloth held at four corners and filled by the wind: sails, flags, awnings. Its own map runs from (0, 0) at the
/// lower left to (1, 1) at the upper right, and everything is laid on it by that map.
/// </summary>
public sealed class Cloth
{
    public required Vector3 LowerLeft { get; init; }
    public required Vector3 LowerRight { get; init; }
    public required Vector3 UpperLeft { get; init; }
    public required Vector3 UpperRight { get; init; }

    /// <summary>How far, and where to, the wind pushes the middle.</summary>
    public Vector3 Belly { get; init; }

    /// <summary>The lower edge is cut as an arch, so deep.</summary>
    public float Arch { get; init; }

    /// <summary>Vertical lengths of cloth, each a little bulged between its seams.</summary>
    public int Panels { get; init; } = 3;

    public int Rows { get; init; } = 6;

    /// <summary>Moves each place of the map: for points, scallops, wings and fans.</summary>
    public Func<float, float, Vector3>? Cut { get; init; }

    int Columns => Panels * 3;

    public Vector3 At(float u, float v)
    {
        var point = Vector3.Lerp(Vector3.Lerp(LowerLeft, LowerRight, u), Vector3.Lerp(UpperLeft, UpperRight, u), v);
        float across = Math.Max(0, 4 * u * (1 - u)), seam = MathF.Abs(MathF.Sin(u * Panels * MathF.PI));
        float up = MathF.Sin(MathF.PI * (0.1f + 0.9f * v));
        point += Cut?.Invoke(u, v) ?? Vector3.Zero;
        return point + Belly * (MathF.Pow(across, 0.6f) * up * (0.93f + 0.07f * seam)) + new Vector3(0, Arch * across * (1 - v) * (1 - v), 0);
    }

    /// <summary>The cloth itself. The brush gets the place on the map and colours whole cells, so that stripes have clean edges.</summary>
    public Shape Sew(Func<Vector2, Color> brush)
    {
        var cells = new List<Shape>();
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                var colour = brush(new((column + 0.5f) / Columns, (row + 0.5f) / Rows));
                var corners = Corners(column, row).Select(c => Vertex(c, colour));
                cells.Add(new(corners.ToArray(), [0, 1, 2, 0, 2, 3]));
            }
        return Shape.Join(cells).TwoSided();
    }

    /// <summary>Lays a figure on both faces of the cloth, around a place on the map and as wide as given there.</summary>
    public Shape Lay(Vector2[] figure, Vector2 middle, float width, Color colour, float lift = 0.1f)
    {
        float height = width * Vector3.Distance(At(0, 0.5f), At(1, 0.5f)) / Vector3.Distance(At(0.5f, 0), At(0.5f, 1));
        var placed = figure.Select(p => middle + p * new Vector2(width, height)).ToArray();
        var pieces = new List<Shape>();
        foreach (var ear in Outline.Triangles(placed).Chunk(3))
            for (int row = 0; row < Rows; row++)
                for (int column = 0; column < Columns; column++)
                {
                    var cut = ear.Select(i => placed[i]).ToList();
                    var cell = Corners(column, row);
                    for (int i = 0; i < 4; i++) cut = Outline.Clip(cut, cell[i], cell[(i + 1) % 4]);
                    if (cut.Count > 2) pieces.Add(Piece(cut, cell));
                }
        return Shape.Join(pieces).TwoSided().Change((ref Vertex v) => v.Position += v.Normal * lift);

        // Within a cell the figure is as flat as the cloth, so the two never cross.
        Shape Piece(List<Vector2> cut, Vector2[] cell)
        {
            Vector3 a = At(cell[0].X, cell[0].Y), b = At(cell[1].X, cell[1].Y), c = At(cell[2].X, cell[2].Y), d = At(cell[3].X, cell[3].Y);
            var vertices = cut.Select(place =>
            {
                var p = (place - cell[0]) / (cell[2] - cell[0]);
                return Vertex(place, colour) with { Position = Vector3.Lerp(Vector3.Lerp(a, b, p.X), Vector3.Lerp(d, c, p.X), p.Y) };
            });
            return new(vertices.ToArray(), Enumerable.Range(1, cut.Count - 2).SelectMany(i => (int[])[0, i, i + 1]).ToArray());
        }
    }

    /// <summary>A rope sewn around the edge gives the cloth its weight.</summary>
    public Shape Hem(float radius, Color colour)
    {
        var around = new List<Vector3>();
        for (int i = 0; i < Columns; i++) around.Add(At(i / (float)Columns, 0));
        for (int i = 0; i < Rows; i++) around.Add(At(1, i / (float)Rows));
        for (int i = Columns; i > 0; i--) around.Add(At(i / (float)Columns, 1));
        for (int i = Rows; i >= 0; i--) around.Add(At(0, i / (float)Rows));
        return Shape.Tube(around.ToArray(), radius, 3).Paint(colour);
    }

    /// <summary>Its normal comes from the curve itself, so cloth and figures are shaded alike.</summary>
    Vertex Vertex(Vector2 at, Color colour)
    {
        const float near = 0.04f;
        Vector3 right = At(at.X + near, at.Y) - At(at.X - near, at.Y), up = At(at.X, at.Y + near) - At(at.X, at.Y - near);
        return new(At(at.X, at.Y)) { Normal = Vector3.Normalize(Vector3.Cross(up, right)), Color = colour, Finish = Finish.Cloth };
    }

    Vector2[] Corners(int column, int row)
    {
        float left = column / (float)Columns, right = (column + 1f) / Columns, low = row / (float)Rows, high = (row + 1f) / Rows;
        return [new(left, low), new(right, low), new(right, high), new(left, high)];
    }
}

using System.Numerics;

namespace Art;

partial class Shape
{
    /// <summary>A surface from columns and rows of points: columns run to the right and rows upwards, seen from outside.</summary>
    public static Shape Grid(int columns, int rows, Func<int, int, Vector3> point, Func<int, int, float>? edge = null, float crease = 42)
    {
        var vertices = new Vertex[(columns + 1) * (rows + 1)];
        for (int row = 0, v = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
                vertices[v++] = new(point(column, row)) { Edge = edge?.Invoke(column, row) ?? 0 };

        var triangles = new List<int>(columns * rows * 6);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int a = row * (columns + 1) + column, b = a + 1, d = a + columns + 1, c = d + 1;
                AddTriangle(a, b, c);
                AddTriangle(a, c, d);
            }
        return new Shape(vertices, triangles.ToArray()).Smooth(crease);

        void AddTriangle(int a, int b, int c)
        {
            Vector3 pa = vertices[a].Position, pb = vertices[b].Position, pc = vertices[c].Position;
            if (Vector3.Cross(pb - pa, pc - pa).LengthSquared() > 1e-10f) triangles.AddRange([a, b, c]);
        }
    }

    /// <summary>A box around the origin. The bevel is the worn edge that makes it a toy and not a crate of pixels.</summary>
    public static Shape Box(float x, float y, float z, float bevel = 0.12f)
    {
        var half = new Vector3(x, y, z) / 2;
        var inner = half - new Vector3(Math.Min(bevel, Math.Min(half.X, Math.Min(half.Y, half.Z)) * 0.7f));
        var vertices = new List<Vertex>();
        var triangles = new List<int>();
        for (int axis = 0; axis < 3; axis++)
            foreach (int side in (int[])[-1, 1])
            {
                int u = (axis + 1) % 3, v = (axis + 2) % 3;
                Polygon(0, Corner(axis, side, u, -1, v, -1), Corner(axis, side, u, 1, v, -1),
                    Corner(axis, side, u, 1, v, 1), Corner(axis, side, u, -1, v, 1));
                if (bevel <= 0) continue;
                foreach (int other in (int[])[-1, 1])
                    Polygon(1, Corner(axis, side, u, other, v, -1), Corner(u, other, axis, side, v, -1),
                        Corner(u, other, axis, side, v, 1), Corner(axis, side, u, other, v, 1));
            }
        if (bevel > 0)
            for (int i = 0; i < 8; i++)
            {
                int sx = (i & 1) * 2 - 1, sy = (i & 2) - 1, sz = (i & 4) / 2 - 1;
                Polygon(1, Corner(0, sx, 1, sy, 2, sz), Corner(1, sy, 0, sx, 2, sz), Corner(2, sz, 0, sx, 1, sy));
            }
        return new Shape(vertices.ToArray(), triangles.ToArray()).Smooth(50);

        Vector3 Corner(int face, int side, int a, int sideA, int b, int sideB)
        {
            var corner = Vector3.Zero;
            corner[face] = half[face] * side;
            corner[a] = inner[a] * sideA;
            corner[b] = inner[b] * sideB;
            return corner;
        }

        void Polygon(float edge, params ReadOnlySpan<Vector3> points)
        {
            int start = vertices.Count;
            bool outward = Vector3.Dot(Vector3.Cross(points[2] - points[0], points[1] - points[0]), points[0] + points[1] + points[2]) > 0;
            foreach (var point in points) vertices.Add(new(point) { Edge = edge });
            for (int i = 2; i < points.Length; i++)
                triangles.AddRange(outward ? [start, start + i - 1, start + i] : [start, start + i, start + i - 1]);
        }
    }

    /// <summary>Turned on a lathe: points of (radius, height) from the bottom to the top.</summary>
    public static Shape Lathe(int sides, params Vector2[] profile) => Grid(sides, profile.Length - 1, (column, row) =>
    {
        var (sin, cos) = MathF.SinCos(column % sides * MathF.Tau / sides);
        return new(profile[row].X * sin, profile[row].Y, -profile[row].X * cos);
    }, crease: Round(sides));

    /// <summary>Blunt enough to keep a ring of few sides round.</summary>
    static float Round(int sides) => Math.Max(42, 360f / sides + 3);

    public static Shape Ball(float radius, int sides = 12) => Lathe(sides, Enumerable.Range(0, sides / 2 + 1)
        .Select(i => MathF.SinCos(i * MathF.PI / (sides / 2)))
        .Select(a => new Vector2(a.Sin * radius, -a.Cos * radius)).ToArray());
}

using System.Numerics;

namespace Art;

partial class Shape
{
    /// <summary>
    /// A flat figure sawn from a board: x right, y up, its face towards -z. For signs, fins, gears, wings, shields.
    /// </summary>
    public static Shape Plate(Vector2[] outline, float thickness, float bevel = 0.08f)
    {
        int count = outline.Length;
        var face = Enumerable.Range(0, count).Select(i => Inset(i)).ToArray();
        float half = thickness / 2, shoulder = half - Math.Min(bevel, half * 0.7f);
        var vertices = new List<Vertex>();
        var triangles = new List<int>();

        vertices.AddRange(face.Select(p => new Vertex(new(p, -half))));
        vertices.AddRange(face.Select(p => new Vertex(new(p, half))));
        foreach (int corner in Outline.Triangles(outline)) triangles.Add(corner);
        foreach (var ear in Outline.Triangles(outline).Chunk(3)) triangles.AddRange([ear[0] + count, ear[2] + count, ear[1] + count]);

        Band(face, -half, outline, -shoulder, 1);
        Band(outline, -shoulder, outline, shoulder, 0);
        Band(outline, shoulder, face, half, 1);
        return new Shape(vertices.ToArray(), triangles.ToArray()).Smooth(50);

        void Band(Vector2[] near, float nearZ, Vector2[] far, float farZ, float edge)
        {
            int start = vertices.Count;
            for (int i = 0; i < count; i++)
            {
                vertices.Add(new(new(near[i], nearZ)) { Edge = edge });
                vertices.Add(new(new(far[i], farZ)) { Edge = edge });
            }
            for (int i = 0; i < count; i++)
            {
                int a = start + i * 2, b = start + (i + 1) % count * 2;
                triangles.AddRange([a, a + 1, b + 1, a, b + 1, b]);
            }
        }

        Vector2 Inset(int i)
        {
            Vector2 before = outline[(i + count - 1) % count], at = outline[i], after = outline[(i + 1) % count];
            var along = Vector2.Normalize(after - before);
            return at + new Vector2(-along.Y, along.X) * bevel;
        }
    }
}

using System.Numerics;

namespace Art;

/// <summary>
/// A scene that is always seen from one place needs no backs, as in any theatre: without them it has half of the triangles.
/// </summary>
public static class Backdrop
{
    /// <summary>The eye may still sway by a few metres.</summary>
    const float Margin = 0.12f;

    public static Model For(Model model, Vector3 eye) => For(model, eye, Matrix4x4.Identity);

    static Model For(Model part, Vector3 eye, Matrix4x4 parent)
    {
        var place = Matrix4x4.CreateFromQuaternion(part.Turn) * Matrix4x4.CreateTranslation(part.At) * parent;
        var front = new Model(part.Name, Front(part.Shape, place, eye)) { At = part.At, Turn = part.Turn };
        foreach (var child in part.Parts) front.Add(For(child, eye, place));
        return front;
    }

    static Shape Front(Shape shape, Matrix4x4 place, Vector3 eye)
    {
        var vertices = new List<Vertex>();
        var triangles = new List<int>();
        var known = new Dictionary<int, int>();
        foreach (var face in shape.Triangles.Chunk(3))
        {
            Vector3 a = At(face[0]), b = At(face[1]), c = At(face[2]);
            if (Vector3.Dot(Vector3.Normalize(Vector3.Cross(c - a, b - a)), Vector3.Normalize(eye - a)) < -Margin) continue;
            foreach (int corner in face)
            {
                if (known.TryAdd(corner, vertices.Count)) vertices.Add(shape.Vertices[corner]);
                triangles.Add(known[corner]);
            }
        }
        return new(vertices.ToArray(), triangles.ToArray());

        Vector3 At(int corner) => Vector3.Transform(shape.Vertices[corner].Position, place);
    }
}

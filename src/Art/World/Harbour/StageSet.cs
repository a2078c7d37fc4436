using System.Numerics;

namespace Art;

/// <summary>
/// A scene that is always seen from one place needs no backs, as in any theatre: without them it has half of the triangles.
/// </summary>
public static class StageSet
{
    /// <summary>The eye may still sway by a few metres.</summary>
    const float Margin = 0.12f;

    /// <summary>Corners that lie closer together, seen from one metre away, become one: that is a few pixels.</summary>
    const float Detail = 0.0031f;

    public static Model For(Model model, Vector3 eye) => For(model, eye, Matrix4x4.Identity);

    /// <summary>
    /// For an eye that moves: keeps what is seen from at least one of these places. What can turn, a mill's vanes for instance, stays whole.
    /// </summary>
    /// <param name="middle">What the eyes look at.</param>
    public static Model Seen(Model model, Vector3 middle, params Vector3[] eyes)
    {
        var all = model.All().ToArray();
        var corners = all.SelectMany(p => p.Part.Shape.Triangles.Select(t => Vector3.Transform(p.Part.Shape.Vertices[t].Position, p.Place))).ToArray();
        var seen = new bool[corners.Length / 3];
        Parallel.ForEach(eyes, eye => new Onlooker(eye, middle).Mark(corners, seen));
        int next = 0;
        return Kept(model, turns: false);

        Model Kept(Model part, bool turns)
        {
            int first = next, count = part.Shape.Triangles.Length / 3;
            next += count;
            bool whole = turns && part.Parts.Count == 0 && seen.AsSpan(first, count).Contains(true);
            var kept = new Model(part.Name, whole ? part.Shape : Some(part.Shape, i => seen[first + i])) { At = part.At, Turn = part.Turn };
            foreach (var child in part.Parts) kept.Add(Kept(child, turns: count > 0));
            return kept;
        }
    }

    /// <summary>Nothing finer than one sees it from the nearest of these places.</summary>
    public static Model Coarse(Model model, params Vector3[] eyes) => Coarse(model, eyes, Matrix4x4.Identity);

    static Model Coarse(Model part, Vector3[] eyes, Matrix4x4 parent)
    {
        var place = Matrix4x4.CreateFromQuaternion(part.Turn) * Matrix4x4.CreateTranslation(part.At) * parent;
        var (low, high) = part.Shape.Bounds();
        var middle = Vector3.Transform((low + high) / 2, place);
        float far = part.Shape.Triangles.Length == 0 ? 1 : eyes.Min(eye => Vector3.Distance(eye, middle));
        var coarse = new Model(part.Name, part.Shape.Simpler(far * Detail)) { At = part.At, Turn = part.Turn };
        foreach (var child in part.Parts) coarse.Add(Coarse(child, eyes, place));
        return coarse;
    }

    static Model For(Model part, Vector3 eye, Matrix4x4 parent)
    {
        var place = Matrix4x4.CreateFromQuaternion(part.Turn) * Matrix4x4.CreateTranslation(part.At) * parent;
        var front = new Model(part.Name, Front(part.Shape, place, eye)) { At = part.At, Turn = part.Turn };
        foreach (var child in part.Parts) front.Add(For(child, eye, place));
        return front;
    }

    static Shape Front(Shape shape, Matrix4x4 place, Vector3 eye)
    {
        return Some(shape, i =>
        {
            Vector3 a = At(3 * i), b = At(3 * i + 1), c = At(3 * i + 2);
            return Vector3.Dot(Vector3.Normalize(Vector3.Cross(c - a, b - a)), Vector3.Normalize(eye - a)) >= -Margin;
        });

        Vector3 At(int corner) => Vector3.Transform(shape.Vertices[shape.Triangles[corner]].Position, place);
    }

    /// <param name="keeps">Answers by the number of the triangle.</param>
    static Shape Some(Shape shape, Func<int, bool> keeps)
    {
        var vertices = new List<Vertex>();
        var triangles = new List<int>();
        var known = new Dictionary<int, int>();
        for (int i = 0; i < shape.Triangles.Length; i++)
        {
            if (!keeps(i / 3)) continue;
            int corner = shape.Triangles[i];
            if (known.TryAdd(corner, vertices.Count)) vertices.Add(shape.Vertices[corner]);
            triangles.Add(known[corner]);
        }
        return new(vertices.ToArray(), triangles.ToArray());
    }
}

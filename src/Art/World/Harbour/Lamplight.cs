using System.Numerics;

namespace Art;

/// <summary>Night falls on a model: what shines in it lights its surroundings, baked into the paint, so a hundred lamps cost nothing.</summary>
public static class Lamplight
{
    const float Reach = 15;

    /// <summary>The same model with the light of its lamps and windows on walls, planks and leaves.</summary>
    public static Model Lit(Model model)
    {
        var lamps = Lamps(model);
        return Lit(model, Matrix4x4.Identity, lamps);
    }

    /// <summary>Where things shine; what lies within three metres counts as one lamp.</summary>
    public static Vector3[] Lamps(Model model) => model.All()
        .SelectMany(p => p.Part.Shape.Vertices.Where(v => v.Finish.Glow > 0.7f).Select(v => Vector3.Transform(v.Position, p.Place)))
        .GroupBy(at => ((int)MathF.Floor(at.X / 3), (int)MathF.Floor(at.Y / 3), (int)MathF.Floor(at.Z / 3)))
        .Select(g => g.Aggregate(Vector3.Zero, (sum, at) => sum + at) / g.Count()).ToArray();

    static Model Lit(Model part, Matrix4x4 parent, Vector3[] lamps)
    {
        var place = Matrix4x4.CreateFromQuaternion(part.Turn) * Matrix4x4.CreateTranslation(part.At) * parent;
        var lit = new Model(part.Name, part.Shape.Change((ref Vertex v) =>
        {
            if (v.Finish.Glow > 0.7f) return;
            float light = Light(Vector3.Transform(v.Position, place), Vector3.TransformNormal(v.Normal, place), lamps);
            v.Color = v.Color.Mix(Palette.Action, 0.55f * light);
            v.Finish = v.Finish with { Glow = Math.Max(v.Finish.Glow, 0.4f * light) };
        })) { At = part.At, Turn = part.Turn };
        foreach (var child in part.Parts) lit.Add(Lit(child, place, lamps));
        return lit;
    }

    static float Light(Vector3 at, Vector3 normal, Vector3[] lamps)
    {
        float sum = 0;
        foreach (var lamp in lamps)
        {
            var towards = lamp - at;
            float far = towards.Length();
            if (far > Reach) continue;
            float near = 1 - far / Reach;
            sum += near * near * (0.35f + 0.65f * Math.Max(0, Vector3.Dot(normal, towards) / (far + 0.1f)));
        }
        return 1 - MathF.Exp(-0.9f * sum);
    }
}

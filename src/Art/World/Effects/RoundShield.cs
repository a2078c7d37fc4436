using System.Numerics;

namespace Art;

/// <summary>A cage of light around a ship, riveted like a knight's helmet. It closes from the water upwards; through it one still sees whom it saves.</summary>
public sealed class RoundShield : Effect
{
    const float Radius = 34, Height = 1.75f;       // the masts are under it too

    public override Model Make()
    {
        var colour = Team == Team.Own ? Palette.Own : Palette.Enemy;
        float top = -0.1f + 1.2f * Shown(0.25f, 0.85f), pulse = 1 + 0.02f * MathF.Sin(Phase * 30);
        var corners = Corners();
        var parts = new List<Shape>();
        for (int i = 0; i < corners.Length; i++)
        {
            if (corners[i].Y < -0.15f || corners[i].Y > top) continue;
            parts.Add(Shape.Lathe(8, new(1.7f, -0.4f), new(1.9f, 0.2f), new(1.1f, 0.8f), new(0, 0.9f))
                .Aim(corners[i], MathF.Abs(corners[i].Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY)
                .Move(corners[i] * Radius).Paint(Palette.Gold.Lighter(0.25f)).Finish(new Finish(Glow: 0.5f)));
            for (int other = 0; other < i; other++)
                if (corners[other].Y > -0.15f && corners[other].Y < top && Vector3.Distance(corners[i], corners[other]) < 0.65f)
                    parts.Add(Shape.Tube([corners[i] * Radius, Vector3.Normalize(corners[i] + corners[other]) * Radius, corners[other] * Radius], 0.42f, 5)
                        .Paint(colour.Lighter(0.3f)).Finish(new Finish(Glow: 0.9f)));
        }
        return new("round-shield", Shape.Join(parts).Scale(pulse, pulse * Height, pulse));
    }

    /// <summary>The twelve corners of an icosahedron and the middles of its edges.</summary>
    static Vector3[] Corners()
    {
        const float golden = 1.618034f;
        var twelve = new[] { -1f, 1 }.SelectMany(a => new[] { -golden, golden }.SelectMany(b => (Vector3[])[new(0, a, b), new(a, b, 0), new(b, 0, a)]))
            .Select(Vector3.Normalize).ToArray();
        var middles = twelve.SelectMany((a, i) => twelve.Take(i).Where(b => Vector3.Distance(a, b) < 1.1f).Select(b => Vector3.Normalize(a + b)));
        return [.. twelve, .. middles];
    }
}

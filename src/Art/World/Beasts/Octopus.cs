using System.Numerics;

namespace Art;

/// <summary>
/// The old one from below, in a good temper: a head like a hill, eyes that have seen ships come and go, and arms that do what they like.
/// The parts "arm.1" to "arm.6" sway around where they leave the water; the face looks to +z.
/// </summary>
public sealed class Octopus : Toy
{
    const int Arms = 6;

    static readonly Color _skin = Palette.EnemySail.Mix(Palette.Quality[2], 0.38f), _belly = Palette.Parchment.Mix(_skin, 0.25f);

    public override Model Make()
    {
        var octopus = new Model("octopus", Head() + Face());
        for (int i = 0; i < Arms; i++)
        {
            // A gap in front, so that the face is free.
            float heading = 55 + i * 250f / (Arms - 1), tall = i % 2 == 0 ? 1.15f : 0.85f;
            octopus.Add(new Model($"arm.{i + 1}", Arm(i, tall)).Placed(Vector3.Transform(new(0, 0, 15.5f), Shape.Turned(0, heading, 0)) with { Y = -1 }, heading));
        }
        return octopus.Shaded();
    }

    static Shape Head() => new Clay { Soft = 2.4f }
        .Add(Lump.Ellipsoid(10.5f, 11, 10).Move(0, 8, -1.5f).Paint(_skin))
        .Add(Lump.Ellipsoid(8.6f, 6.5f, 8).Move(0, 1.5f, 1).Paint(_skin))
        .AddPair(Lump.Ball(3.3f).Move(4.6f, 7.4f, 6.6f).Paint(_skin.Lighter(0.12f)))
        .AddPair(Lump.Limb(new(2, 11.4f, 8.2f), new(7.4f, 10.4f, 6), 1.1f, 0.8f).Paint(_skin.Darker(0.2f)), 0.8f)
        .Mold(1).Paint(v => v.Color.Darker(Math.Clamp(0.35f - v.Position.Y * 0.03f, 0, 0.35f)))
        .PaintWhere(v => MathF.Sin(v.Position.X * 0.9f + 2) * MathF.Sin(v.Position.Y * 0.8f) * MathF.Sin(v.Position.Z * 0.9f) - 0.42f, _skin.Lighter(0.35f)).Finish(new Finish(Gloss: 0.3f));

    static Shape Face()
    {
        var eye = Figurehead.Eye(2.5f, Palette.Gold).Turn(y: 16).Move(4.7f, 7.5f, 8.7f).WithMirror();
        var mouth = Shape.Tube(Curve.Smooth(6, new(-3.4f, 3.2f, 9), new(0, 2.1f, 9.9f), new(3.4f, 3.4f, 9)), 0.42f, 6).Paint(Palette.DeepInk);
        return eye + mouth;
    }

    /// <summary>Rises, leans out and curls back at its end; its suckers look inwards.</summary>
    static Shape Arm(int number, float tall)
    {
        const int steps = 16;
        float curl = 1.25f + 0.4f * Noise.At(number, 3), side = 2.4f * (Noise.At(number, 5) - 0.5f);
        Vector3 at = new(0, -3, 0);
        var path = new List<Vector3> { at };
        for (int i = 1; i <= steps; i++)
        {
            float t = i / (float)steps, lean = 0.55f * MathF.Sin(t * 2.2f) + (t > 0.5f ? -(t - 0.5f) * (t - 0.5f) * 14 * curl : 0);
            at += new Vector3(side * t * 0.3f, MathF.Cos(lean), MathF.Sin(lean)) * 1.75f * tall;
            path.Add(at);
        }
        float Thick(float t) => 2.5f * (1 - 0.86f * t);
        var arm = Shape.Tube([.. path], Thick, 10).Paint(v => v.Normal.Z < -0.35f ? _belly : _skin).Finish(new Finish(Gloss: 0.3f));
        var suckers = Enumerable.Range(2, steps - 4).Select(i =>
        {
            Vector3 way = Vector3.Normalize(path[i + 1] - path[i - 1]), inwards = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitX));
            float t = i / (float)steps;
            if (inwards.Z > 0 && t < 0.5f) inwards = -inwards;
            return Shape.Lathe(8, new(0.62f, 0), new(0.5f, 0.3f), new(0.25f, 0.12f)).Scale(Thick(t) * 0.5f).Aim(inwards, way).Move(path[i] + inwards * Thick(t) * 0.95f).Paint(_belly.Lighter(0.3f));
        });
        return Shape.Join([arm, .. suckers]);
    }
}

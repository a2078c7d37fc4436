using System.Numerics;

namespace Art;

/// <summary>A gun's shot: a star of fire at its mouth, then the cloud that rolls ahead along +z, still lit from within.</summary>
public sealed class Smoke : Effect
{
    public override Model Make()
    {
        var chance = new Random(4);
        float Any(float low, float high) => low + (high - low) * chance.NextSingle();
        float flash = Shown(0.08f, 0.12f) * (1 - Over(0.18f, 0.34f)), thin = 1 - Over(0.6f, 1), far = 1.3f * (0.45f + 1.2f * Over(0, 1));
        var clay = new Clay { Soft = 0.25f };
        for (int i = 0; i < 8; i++)
        {
            float ahead = i * far, size = (0.75f + 1.5f * MathF.Sin(MathF.Min(1, i / 5f) * 1.9f)) * (0.3f + 0.7f * Over(0, 0.4f)) * thin;
            Vector3 middle = new(Any(-0.6f, 0.6f) * size, Any(-0.4f, 0.7f) * size + ahead * 0.12f + 2 * Over(0.5f, 1), ahead);
            if (size < 0.25f) continue;
            clay.Add(Lump.Ball(size).Move(middle.X, middle.Y, middle.Z));
            for (int knob = 0; knob < 4; knob++)
            {
                // Heads of a cauliflower: without them it would be a potato.
                var at = middle + Direction((knob * 7 + i * 3) % 20, 24) * size * 0.92f;
                clay.Add(Lump.Ball(size * Any(0.4f, 0.62f)).Move(at.X, at.Y, at.Z));
            }
        }
        float Fire(Vertex v) => Math.Clamp(1 - v.Position.Z / 7.5f, 0, 1) * (1 - Over(0.45f, 0.8f));
        var cloud = Phase > 0.97f ? Shape.Empty : clay.Mold(0.7f).Scale(1.5f)
            .Paint(v => Palette.Parchment.Mix(Palette.Quality[0], Math.Clamp(-v.Normal.Y * 0.5f, 0, 1)).Mix(Palette.Action, Fire(v)))
            .Finish(v => new Finish(Glow: 0.8f * Fire(v), Sheer: 0.5f));
        var spikes = flash < 0.05f ? [] : Enumerable.Range(0, 9).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            return Spark.Spike(i == 8 ? Vector3.UnitZ : Vector3.Normalize(new(sin, cos, i % 2 == 0 ? 0.5f : 1.1f)),
                flash * (i == 8 ? 15 : i % 2 == 0 ? 8 : 11), flash * 1.5f);
        });
        return new Model("smoke", Shape.Join([cloud, .. spikes]));
    }
}

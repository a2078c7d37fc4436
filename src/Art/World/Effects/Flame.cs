namespace Art;

/// <summary>Flames as solid tongues: white-hot at the foot, red at the tip.</summary>
public static class Flame
{
    /// <summary>One tongue that licks from side to side as the time runs from 0 to 1 and begins anew.</summary>
    public static Shape Tongue(float height, float time, int seed = 0)
    {
        float beat = (time + Noise.At(seed, 5)) * MathF.Tau, tall = height * (0.86f + 0.16f * MathF.Sin(beat * 2));
        return Shape.Lathe(7, new(0.1f, -0.05f), new(0.2f, 0.1f), new(0.25f, 0.28f), new(0.19f, 0.5f), new(0.1f, 0.74f), new(0, 1))
            .Bend(p => new(p.X + 0.16f * p.Y * MathF.Sin(beat + p.Y * 5), p.Y, p.Z + 0.12f * p.Y * MathF.Cos(beat + p.Y * 4)))
            .Paint(v => v.Position.Y < 0.3f ? Palette.Gold.Lighter(0.6f).Mix(Palette.Gold, v.Position.Y / 0.3f)
                : v.Position.Y < 0.6f ? Palette.Action : Palette.Warn.Mix(Palette.EnemySail, 0.5f))
            .Finish(new Finish(Glow: 0.85f)).Scale(height * 0.9f, tall, height * 0.9f);
    }

    /// <summary>Tongues of different size around the largest.</summary>
    public static Shape Fire(float radius, float height, float time, int tongues = 7, int seed = 0) => Shape.Join(Enumerable.Range(0, tongues).Select(i =>
    {
        float away = i == 0 ? 0 : radius * (0.55f + 0.45f * Noise.At(i, seed, 1)), size = height * (i == 0 ? 1 : 0.4f + 0.4f * Noise.At(i, seed, 2));
        var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
        return Tongue(size, time, i + seed * 10).Move(sin * away, 0, cos * away);
    }));
}

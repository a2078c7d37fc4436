namespace Art;

/// <summary>A shot that missed: a column of water with a crown. Its foot is the origin.</summary>
public sealed class Splash : Effect
{
    public override Model Make()
    {
        var chance = new Random(8);
        float Any(float low, float high) => low + (high - low) * chance.NextSingle();
        // Shoots up, hangs, and falls back wider than it rose.
        float up = MathF.Sin(MathF.PI * MathF.Pow(Math.Clamp(Phase, 0.03f, 0.97f), 0.86f)), wide = 0.62f + 0.85f * Phase, thick = 1 - 0.6f * Over(0.6f, 1);
        var clay = new Clay { Soft = 1.1f }.Add(Lump.Limb(new(0, -1, 0), new(0.4f, 9.5f * up, 0), 2.1f * thick, 0.8f * thick))
            .Add(Lump.Ring(3.2f * wide, 0.8f * thick));
        for (int i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11 + Any(-0.2f, 0.2f));
            float tall = Any(3.5f, 7.5f) * up, out_ = Any(3, 4.6f) * wide;
            clay.Add(Lump.Limb(new(sin * 1.4f * wide, 0, cos * 1.4f * wide), new(sin * out_, tall, cos * out_), 1.1f * thick, 0.35f * thick));
            clay.Add(Lump.Ball(Any(0.3f, 0.65f)).Move(sin * out_ * 1.25f, tall + Any(0.8f, 2) * up, cos * out_ * 1.25f), 0.1f);
        }
        for (int i = 0; i < 5; i++) clay.Add(Lump.Ball(Any(0.5f, 1) * thick).Move(Any(-1, 1.4f), (9 + i * 1.1f) * up, Any(-1, 1)), 0.5f);
        return new Model("splash", clay.Mold(0.55f).Paint(v =>
            Palette.SeaShallow.Mix(Palette.Foam, Math.Clamp(v.Position.Y / 5 + 0.25f, 0, 1))).Finish(new Finish(Sheer: 0.5f)));
    }
}

namespace Art;

/// <summary>The smoke over a fire mountain: lit red from below, drifting to +x as it rises.</summary>
public sealed class Plume : Toy
{
    public float Height { get; init; } = 110;

    public override Model Make()
    {
        var chance = new Random(6);
        float Any(float low, float high) => low + (high - low) * chance.NextSingle();
        var clay = new Clay { Soft = 5 };
        for (int i = 0; i < 22; i++)
        {
            float t = i / 21f, size = Height * (0.07f + 0.15f * MathF.Pow(t, 0.8f));
            clay.Add(Lump.Ball(size * Any(0.75f, 1.1f)).Move(Height * 0.75f * t * t + Any(-1, 1) * size * 0.7f, Height * t, Any(-1, 1) * size * 0.7f));
        }
        Color smoke = Palette.Ink.Mix(Palette.EnemySail, 0.3f).Lighter(0.25f), lit = Palette.Action.Mix(Palette.Warn, 0.5f);
        return new Model("plume", clay.Mold(Height * 0.035f).Paint(v =>
        {
            float fire = Math.Clamp(1.1f - v.Position.Y / Height * 2.2f, 0, 1) * (0.55f - 0.45f * v.Normal.Y);
            return smoke.Mix(Palette.Horizon, 0.25f + 0.3f * v.Normal.Y).Mix(lit, Math.Clamp(fire, 0, 1));
        }).Finish(v => new Finish(Glow: Math.Clamp(0.5f - v.Position.Y / Height, 0, 0.5f), Sheer: 0.5f)));
    }
}

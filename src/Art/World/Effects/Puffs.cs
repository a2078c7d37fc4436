namespace Art;

/// <summary>A column of round smoke over a fire: thick, few, and torn off towards +x.</summary>
static class Puffs
{
    public static Shape Column(float height, float width, float time, Color low, Color high)
    {
        const int count = 9;
        var clay = new Clay { Soft = width * 0.3f };
        for (int i = 0; i < count; i++)
        {
            float t = (i + time) / count, size = width * (0.5f + 0.42f * t) * MathF.Min(1, (1 - t) * 4);
            if (size < width * 0.08f) continue;
            clay.Add(Lump.Ball(size).Move(height * 0.45f * t * t + width * 0.3f * MathF.Sin(i * 2.1f), height * t, width * 0.3f * MathF.Cos(i * 2.7f)));
            clay.Add(Lump.Ball(size * 0.62f).Move(height * 0.45f * t * t + width * 0.62f * MathF.Sin(i * 3.3f),
                height * t + size * 0.4f, width * 0.6f * MathF.Cos(i * 1.9f)));
        }
        return clay.Mold(width * 0.14f).Paint(v => low.Mix(high, Math.Clamp(v.Position.Y / height * 2.6f, 0, 1))
            .Mix(Palette.Horizon, 0.22f * Math.Max(0, v.Normal.Y))).Finish(new Finish(Sheer: 0.3f));
    }
}

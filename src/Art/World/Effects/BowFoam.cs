namespace Art;

/// <summary>The moustache of foam that a fast bow throws up: it breaks at the stem, where the origin is, and runs aft. Runs in a circle.</summary>
public sealed class BowFoam : Effect
{
    const float Half = 7.5f, Length = 21, Height = 3.8f;

    public override Model Make()
    {
        const int steps = 13;
        var clay = new Clay { Soft = 1.3f };
        for (int i = 0; i < steps; i++)
        {
            float t = (i + Phase) / steps, rise = Height * MathF.Pow(1 - t, 1.1f) * MathF.Min(1, t * 9 + 0.3f), size = (1.6f - 1.05f * t) * MathF.Min(1, t * 9 + 0.4f);
            float x = Half * (0.1f + 1.05f * MathF.Sqrt(t)) + 1.2f, z = -Length * t, up = Noise.At(i, 1), out_ = Noise.At(i, 2);
            clay.AddPair(Lump.Ellipsoid(size * 1.3f, 0.6f + rise * 0.55f, size * 1.8f).Move(x, rise * 0.25f - 0.5f, z));
            clay.AddPair(Lump.Ball(size * (0.6f + 0.4f * up)).Move(x + 0.6f + 0.9f * out_, rise * (0.75f + 0.3f * up), z), 0.6f);
            if (t < 0.7f) clay.AddPair(Lump.Ball(0.3f + size * 0.25f * up).Move(x + 1.8f + 1.6f * out_, rise * (1 + 0.5f * up) + 0.6f, z + out_), 0.05f);
        }
        return new Model("bow-foam", clay.Mold(0.62f).Finish(new Finish(Sheer: 0.5f)).Paint(v =>
            Palette.SeaShallow.Mix(Palette.Foam, Math.Clamp(v.Position.Y / Height * 1.6f + 0.2f + 0.3f * v.Normal.Y, 0, 1))));
    }
}

using System.Numerics;

namespace Art;

/// <summary>What a fast bow throws up: a thick moustache of foam, turquoise below and white where it breaks.</summary>
public static class BowWave
{
    /// <param name="half">Half the ship's breadth.</param>
    /// <param name="length">How far back the wave runs along the ship.</param>
    public static Model Make(float half, float length, float height = 4)
    {
        var chance = new Random(11);
        float Any(float low, float high) => low + (high - low) * chance.NextSingle();
        var clay = new Clay { Soft = 1.3f };
        const int steps = 17;
        for (int i = 0; i < steps; i++)
        {
            float t = i / (steps - 1f), rise = height * MathF.Pow(1 - t, 1.1f), size = 1.5f - 0.95f * t;
            // The wave leaves the stem close to it, swings out and lies down along the side.
            float x = half * (0.1f + 1.05f * MathF.Sqrt(t)) + 1.2f, z = -length * t;
            clay.AddPair(Lump.Ellipsoid(size * 1.3f, 0.6f + rise * 0.55f, size * 1.7f).Move(x, rise * 0.25f - 0.5f, z));
            clay.AddPair(Lump.Ball(size * Any(0.6f, 1)).Move(x + Any(0.6f, 1.5f), rise * Any(0.75f, 1.05f), z + Any(-0.5f, 0.8f)), 0.6f);
            if (t < 0.75f) clay.AddPair(Lump.Ball(0.3f + size * Any(0.1f, 0.3f)).Move(x + Any(1.8f, 3.4f), rise * Any(1, 1.5f) + 0.6f, z + Any(-0.5f, 1.5f)), 0.05f);
        }
        return new Model("bow-wave", clay.Mold(0.5f).Finish(new Finish(Sheer: 0.5f)).Paint(v =>
        {
            float white = v.Position.Y / height * 1.6f + 0.2f + 0.3f * v.Normal.Y;
            return Palette.SeaShallow.Mix(Palette.Foam, Math.Clamp(white, 0, 1));
        }));
    }
}

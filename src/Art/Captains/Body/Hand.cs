using System.Numerics;

namespace Art;

/// <summary>A right hand on its wrist: fingers run up along y, the palm looks to -z, the thumb is at +x. Three fingers read better than four.</summary>
static class Hand
{
    /// <summary>Where a held bar passes through the fist, along x.</summary>
    public static readonly Vector3 Grip = new(0, 0.09f, -0.052f);

    static Lump Palm => Lump.Box(0.142f, 0.125f, 0.082f, 0.038f).Move(0, 0.07f, 0);

    public static Clay Fist(Color skin)
    {
        var clay = new Clay { Soft = 0.03f }.Add(Palm.Paint(skin));
        for (int i = -1; i <= 1; i++)
        {
            float x = i * 0.052f;
            clay.Add(Lump.Limb(new(x, 0.125f, -0.012f), new(x * 0.96f, 0.128f, -0.07f), 0.031f).Paint(skin), 0.008f)
                .Add(Lump.Limb(new(x * 0.96f, 0.122f, -0.075f), new(x * 0.94f, 0.07f, -0.088f), 0.029f, 0.026f).Paint(skin), 0.008f);
        }
        return clay.Add(Lump.Limb(new(0.06f, 0.035f, -0.02f), new(0.045f, 0.055f, -0.1f), 0.032f, 0.029f).Paint(skin), 0.012f);
    }

    /// <param name="curl">0 a flat palm, 1 half closed.</param>
    public static Clay Open(Color skin, float curl)
    {
        var clay = new Clay { Soft = 0.03f }.Add(Palm.Paint(skin));
        for (int i = -1; i <= 1; i++)
        {
            Vector3 knuckle = new(i * 0.052f, 0.125f, 0), tip = new(i * (0.078f - 0.024f * curl), 0.225f - 0.06f * curl - 0.012f * i * i, -0.08f * curl);
            clay.Add(Lump.Limb(knuckle, tip, 0.031f, 0.026f).Paint(skin), 0.012f);
        }
        return clay.Add(Lump.Limb(new(0.055f, 0.04f, -0.012f), new(0.125f - 0.03f * curl, 0.105f, -0.03f - 0.03f * curl), 0.032f, 0.027f).Paint(skin), 0.03f);
    }
}

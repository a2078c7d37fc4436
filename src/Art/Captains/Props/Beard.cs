using System.Numerics;

namespace Art;

/// <summary>Beards are few thick locks, like all hair.</summary>
static class Beard
{
    /// <summary>From ear to ear under the mouth, so long.</summary>
    /// <param name="spread">1 falls straight, less runs together into a point, more fans out.</param>
    public static Shape Full(Build build, Color colour, float length, float spread = 0.7f, int locks = 7) => Shape.Join(Enumerable.Range(0, locks).Select(i =>
    {
        float aside = 2f * i / (locks - 1) - 1, around = aside * 1.35f;
        var (sin, cos) = MathF.SinCos(around);
        float down = length * (1 - 0.55f * aside * aside), width = 0.095f * (1 - 0.25f * MathF.Abs(aside));
        Vector3 root = new(sin * 0.235f, 0.01f + 0.25f * aside * aside, 0.03f + cos * 0.185f);
        return Hair.Lock(build, colour.Darker(0.06f), colour.Lighter(0.12f), width, root, new(root.X * 1.08f, root.Y - down * 0.45f, root.Z + 0.075f * cos + 0.01f),
            new(root.X * spread, root.Y - down, root.Z + 0.05f * cos + (i % 2 == 0 ? 0.02f : 0)));
    }));

    /// <summary>Two halves under the nose; the tips hang (-) or stand up (+).</summary>
    public static Shape Moustache(Build build, Color colour, float wide, float thick = 0.05f, float tips = 0.05f) =>
        Hair.Lock(build, colour, colour.Lighter(0.12f), thick, new(0.004f, 0.178f, 0.278f), new(wide * 0.4f, 0.165f, 0.285f),
        new(wide * 0.8f, 0.13f + tips * 0.3f, 0.235f), new(wide, 0.14f + tips, 0.19f)).WithMirror();
}

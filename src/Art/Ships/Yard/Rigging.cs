using System.Numerics;

namespace Art;

/// <summary>Few and thick ropes: enough to say "ship", too few to flicker in the distance.</summary>
public static class Rigging
{
    /// <summary>From a mast to the rails on both sides.</summary>
    public static Shape Shrouds(Vector3 head, params Vector3[] feet)
    {
        var ropes = feet.Select(foot => Shape.Tube([foot, head], 0.13f, 4)).ToList();
        for (int i = 1; i < 6; i++)
        {
            float t = i / 6f * 0.8f;
            ropes.Add(Shape.Tube([Vector3.Lerp(feet[0], head, t), Vector3.Lerp(feet[^1], head, t)], 0.08f, 3));
        }
        return Shape.Join(ropes).Paint(Palette.Rope.Mix(Palette.WoodDark, 0.35f)).WithMirror();
    }

    public static Shape Stay(Vector3 from, Vector3 to) => Shape.Tube([from, to], 0.12f, 4).Paint(Palette.Rope.Mix(Palette.WoodDark, 0.35f));
}

using System.Numerics;

namespace Art;

/// <summary>A scarf laid around the neck, knotted in front.</summary>
static class Scarf
{
    public static Shape Tied(Build build, Color colour, float thick = 0.036f)
    {
        float neck = build.Neck.Y, ahead = build.Chest.Deep + build.Chest.Ahead;
        var ring = Enumerable.Range(0, 13).Select(i => new Girth(0.125f, 0.125f, 0.01f).Point(i * 30, neck - 0.02f - 0.035f * MathF.Cos(i * MathF.PI / 6))).ToArray();
        Vector3 knot = new(0, neck - 0.07f, 0.165f);
        Shape Tail(float aside, float down) => Hair.Lock(build, colour, thick, knot, new(aside * 0.6f, neck - 0.135f, ahead + 0.02f),
            new(aside, neck - down, ahead + 0.03f));
        return Shape.Join(Shape.Tube(Curve.Smooth(build.Sides(12), ring), thick, build.Sides(6)).Paint(colour),
            Shape.Ball(thick * 1.2f, build.Sides(8)).Move(knot).Paint(colour), Tail(0.08f, 0.22f), Tail(-0.035f, 0.25f));
    }
}

using System.Numerics;

namespace Art;

/// <summary>What lies around a ship of 50 m: hoops of light, and things in a ring.</summary>
static class Halo
{
    public const float Wide = 19, Long = 31;

    /// <summary>A hoop over the water; size 1 goes around the ship.</summary>
    public static Shape Hoop(float height, float size, float thick, Color colour, float glow = 0.85f) =>
        Shape.Lathe(36, new(1 - thick, 0), new(1, thick * 8), new(1 + thick, 0), new(1, -thick * 8), new(1 - thick, 0))
            .Scale(Wide * size, 1, Long * size).Move(0, height, 0).Paint(colour).Finish(new Finish(Glow: glow));

    /// <summary>The place of one of several things in a ring, turned on by some degrees.</summary>
    public static Vector3 Place(int i, int count, float size, float height, float turned = 0)
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + float.DegreesToRadians(turned));
        return new(sin * Wide * size, height, cos * Long * size);
    }
}

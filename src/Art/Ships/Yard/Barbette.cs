using System.Numerics;

namespace Art;

public static class Barbette
{
    /// <summary>The drum that lifts a turret of the same size over the rail; the turret stands where it ends.</summary>
    public static Shape Under(Vector3 turret, Color colour, float size = 1, float height = 2.4f) =>
        Shape.Lathe(12, new(3.25f, -height / size), new(3.15f, -0.2f), new(2.95f, 0.1f), new(0, 0.1f)).Scale(size)
            .Paint(colour.Darker(0.25f), colour).Move(turret);
}

using System.Numerics;

namespace Art;

/// <summary>Spikes of light that last for a blink.</summary>
static class Spark
{
    public static Shape Spike(Vector3 towards, float length, float width) =>
        Shape.Lathe(4, new(0, 0), new(width, length * 0.22f), new(0, length)).Flat().Aim(towards, MathF.Abs(towards.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY)
            .Paint(Palette.Gold.Lighter(0.7f), Palette.Gold).Finish(Finish.Lamp);
}

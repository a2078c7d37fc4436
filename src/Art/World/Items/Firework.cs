using System.Numerics;

namespace Art;

/// <summary>A rocket that has just burst: stars with short tails on a ball, and a bright heart.</summary>
public sealed class Firework : Toy
{
    public Color Color { get; init; } = Palette.Gold;
    public float Radius { get; init; } = 18;

    public override Model Make()
    {
        const int stars = 34;
        var sparks = Enumerable.Range(0, stars).Select(i =>
        {
            // Evenly over the ball: a golden angle further around, a step further down.
            float height = 1 - 2 * (i + 0.5f) / stars, around = i * 2.4f, wide = MathF.Sqrt(1 - height * height);
            var way = new Vector3(MathF.Cos(around) * wide, height, MathF.Sin(around) * wide);
            float reach = Radius * (0.86f + 0.2f * Noise.At(i, 3));
            var tail = Shape.Lathe(4, new(0, reach * 0.4f), new(Radius * 0.022f, reach), new(0, reach * 1.04f)).Aim(way, MathF.Abs(way.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY).Paint(Color);
            return tail + Shape.Ball(Radius * 0.05f, 8).Move(way * reach * 1.05f - new Vector3(0, Radius * 0.05f, 0)).Paint(Color.Lighter(0.65f));
        });
        return new("firework", Shape.Join([.. sparks]).Finish(Finish.Lamp));
    }
}

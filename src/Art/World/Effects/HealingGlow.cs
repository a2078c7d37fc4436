namespace Art;

/// <summary>Fat green crosses that rise around a ship, out of a ring of light on the water.</summary>
public sealed class HealingGlow : Effect
{
    public override Model Make()
    {
        var green = Palette.Confirm.Mix(Palette.SeaShallow, 0.2f);
        float shown = Shown(0.15f, 0.8f);
        var ring = Shape.Lathe(40, new(0.86f, 0.2f), new(0.93f, 3), new(1, 0.2f)).Scale(19, 1, 31).Paint(green.Lighter(0.4f)).Finish(new Finish(Glow: 0.8f));
        var crosses = Enumerable.Range(0, 15).Select(i =>
        {
            float t = (Phase * 1.4f + Noise.At(i, 1)) % 1, size = (i % 3 == 0 ? 5.6f : i % 3 == 1 ? 4 : 2.8f) * MathF.Min(1, MathF.Min(t * 5, (1 - t) * 4)) * shown;
            var (sin, cos) = MathF.SinCos(i * 2.4f + t * 1.5f);
            return size < 0.1f ? Shape.Empty : Cross(size, green).Turn(y: 25 * MathF.Sin(i + t * 6)).Move(sin * 21, 4 + 38 * t, cos * 25);
        });
        return new("healing-glow", Shape.Join([shown > 0.05f ? ring : Shape.Empty, .. crosses]));
    }

    /// <summary>With arms to all sides, so it is a cross from wherever one looks.</summary>
    internal static Shape Cross(float size, Color colour)
    {
        Shape Arms(float length, float thick) => Shape.Join(Shape.Box(length, thick, thick, 0.1f),
            Shape.Box(thick, length, thick, 0.1f), Shape.Box(thick, thick, length, 0.1f));
        return (Arms(2, 0.62f).Paint(colour) + Arms(2.14f, 0.36f).Paint(Palette.Foam)).Scale(size).Finish(new Finish(Glow: 0.6f));
    }
}

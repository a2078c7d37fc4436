using System.Numerics;

namespace Art;

/// <summary>A crescent moon and a few large stars, hung behind the scene like in a toy theatre. They face -z.</summary>
public sealed class NightSky : Toy
{
    public override Model Make()
    {
        var stars = Enumerable.Range(0, 34).Select(i => Star(1.4f + 2.6f * MathF.Pow(Noise.At(i, 1), 3))
            .Turn(z: 30 * Noise.At(i, 4)).Move((Noise.At(i, 2) - 0.5f) * 620, 125 + 130 * Noise.At(i, 3), 0));
        return new("night-sky", Shape.Join([.. stars, Crescent(17).Turn(z: -24).Move(-150, 205, 0)])
            .Paint(v => Palette.Parchment.Mix(Palette.Gold, 0.2f)).Finish(Finish.Lamp));
    }

    static Shape Star(float size) => Shape.Plate(Enumerable.Range(0, 8).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
        return new Vector2(cos, sin) * (i % 2 == 0 ? size : size * 0.28f);
    }).ToArray(), 0.3f, 0);

    static Shape Crescent(float radius)
    {
        var outer = Enumerable.Range(0, 15).Select(i => MathF.SinCos(float.DegreesToRadians(-125 + i * 250 / 14f))).Select(a => new Vector2(a.Cos, a.Sin) * radius);
        var inner = Enumerable.Range(1, 11).Select(i => MathF.SinCos(float.DegreesToRadians(107 - i * 214 / 12f)))
            .Select(a => new Vector2(a.Cos * 0.86f - 0.42f, a.Sin * 0.86f) * radius);
        return Shape.Plate([.. outer, .. inner], 1, 0);
    }
}

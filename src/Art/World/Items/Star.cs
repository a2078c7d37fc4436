using System.Numerics;

namespace Art;

/// <summary>The star of victories and ranks: fat, rounded, and bulged towards both sides.</summary>
public sealed class Star : Toy
{
    public override Model Make()
    {
        // A peak in the middle of each face catches the light differently on each of its ten slopes.
        var face = Figure(0.94f);
        var slopes = Enumerable.Range(0, face.Length).Select(i =>
        {
            Vector2 a = face[i], b = face[(i + 1) % face.Length];
            return new Shape([new(new(a, -0.24f)), new(new(b, -0.24f)), new(new(0, 0, -0.5f))], [0, 1, 2]).Flat();
        });
        var front = Shape.Join(slopes);
        var body = Shape.Plate(Figure(1.08f), 0.46f, 0.1f).Paint(Palette.Action.Darker(0.05f));
        return new Model("star", (body + (front + front.Turn(y: 180)).Paint(Palette.Gold.Lighter(0.12f))).Finish(new Finish(Gloss: 0.35f, Glow: 0.18f))).Shaded();
    }

    public static Vector2[] Figure(float radius) => Enumerable.Range(0, 10).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / 2 + i * MathF.PI / 5);
        return new Vector2(cos, sin) * radius * (i % 2 == 0 ? 1 : 0.55f);
    }).ToArray();
}

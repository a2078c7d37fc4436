using System.Numerics;

namespace Art;

/// <summary>A round stage on which a ship shows herself from all sides.</summary>
public sealed class Turntable : Toy
{
    public override Model Make() => new Model("turntable", Shape.Join(
        Shape.Lathe(40, new(33, -4), new(35, 0), new(35, 2.2f)).Paint(Palette.WoodDark, Palette.Wood),
        Shape.Lathe(40, new(35, 2.2f), new(35.6f, 2.4f), new(35.6f, 3.6f), new(34.6f, 4), new(33.4f, 4)).Paint(Palette.Brass).Finish(Finish.Metal),
        Planks(), Cradle(-9), Cradle(9), Lamps())).Shaded();

    /// <summary>Few broad boards, sawn round at their ends.</summary>
    static Shape Planks()
    {
        const float radius = 34.3f;
        const int boards = 9, bends = 4;
        return Shape.Join(Enumerable.Range(0, boards).Select(i =>
        {
            var end = Enumerable.Range(0, bends + 1).Select(step => (2 * (i + step / (float)bends) / boards - 1) * radius)
                .Select(x => new Vector2(x, MathF.Sqrt(Math.Max(0.01f, radius * radius - x * x)))).ToArray();
            Vector2[] outline = [.. end.Select(p => -p * new Vector2(-1, 1)), .. end.Reverse()];
            return Shape.Plate(outline, 1.6f, 0.2f).Turn(x: 90).Move(0, 3.1f, 0).Paint(i % 2 == 0 ? Palette.WoodLight : Palette.WoodLight.Mix(Palette.Wood, 0.4f));
        }));
    }

    static Shape Cradle(float z) => Shape.Join(
        Shape.Box(17, 2.4f, 3, 0.4f).Move(0, 5, z).Paint(Palette.Ink.Lighter(0.12f)),
        Shape.Box(3, 7, 3, 0.4f).Turn(z: -32).Move(7.6f, 7.4f, z).WithMirror().Paint(Palette.Ink.Lighter(0.12f)));

    static Shape Lamps() => Shape.Join(Enumerable.Range(0, 12).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + 0.2f);
        return Shape.Ball(1, 10).Move(new Vector3(sin * 35.6f, 1, cos * 35.6f)).Paint(Palette.Gold.Lighter(0.4f)).Finish(Finish.Lamp);
    }));
}

using System.Numerics;

namespace Art;

/// <summary>Clothes in the wind between two posts that stand on the ground: shirts, trousers and sheets, all a size too large.</summary>
public static class WashingLine
{
    const float High = 11;

    static readonly Vector2[]
        _shirt = Outline.Mirrored([new(0, -0.4f), new(0.8f, 0), new(2.9f, -1.7f), new(2.2f, -2.8f), new(1.5f, -2.2f), new(1.6f, -5), new(0, -5)]),
        _trousers = Outline.Mirrored([new(0, 0), new(1.5f, 0), new(1.9f, -5.6f), new(0.5f, -5.6f), new(0, -2)]),
        _sheet = [new(-2.5f, -4.2f), new(2.5f, -4.6f), new(2.6f, 0), new(-2.6f, 0)];

    public static Shape Between(Vector3 from, Vector3 to, int seed, int clothes)
    {
        var up = new Vector3(0, High, 0);
        var rope = Curve.Rope(from + up, to + up, 1.6f, clothes * 2);
        Color[] colours = [Palette.EnemySail, Palette.Foam, Palette.OwnSail, Palette.Gold, Palette.Foam, Palette.SeaBright, Palette.Quality[2]];
        var hung = Enumerable.Range(0, clothes).Select(i => Shape.Plate(Cut(i * 2 + seed), 0.3f, 0)
            .Scale(1.15f).Turn(x: 8 + 10 * Noise.At(i, seed), y: 8 * Noise.At(i, seed, 2) - 4).Move(rope[i * 2 + 1]).Paint(colours[(i + seed) % colours.Length])
            .Finish(v => Finish.Cloth with { Flutter = v.Position.Y < High - 3 ? 0.2f : 0 }));
        return Shape.Join([Shape.Tube(rope, 0.2f, 3).Paint(Palette.Rope), Post(from), Post(to), .. hung]);

        static Vector2[] Cut(int number) => (number % 3) switch { 0 => _shirt, 1 => _trousers, _ => _sheet };
        Shape Post(Vector3 foot) => Shape.Tube([foot - new Vector3(0, 4, 0), foot + up * 1.04f], 0.5f, 5).Paint(Palette.WoodDark, Palette.Wood);
    }
}

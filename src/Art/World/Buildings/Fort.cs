using System.Numerics;

namespace Art;

/// <summary>Round towers and thick walls. Stones show only where they stick out.</summary>
public static class Fort
{
    static readonly Color _stone = Palette.ParchmentShade.Mix(Palette.Iron, 0.22f);

    /// <summary>With battlements, a window slit and a flag in the colours of whoever holds it.</summary>
    public static Shape Tower(float radius, float height, Color? banner = null)
    {
        float r = radius;
        var wall = Shape.Lathe(14, new(r * 1.18f, -3), new(r * 1.1f, height * 0.12f), new(r * 0.94f, height * 0.3f), new(r * 0.9f, height * 0.84f),
            new(r * 1.16f, height * 0.9f), new(r * 1.16f, height), new(r * 0.95f, height), new(r * 0.95f, height - 1), new(0, height - 1))
            .Paint(_stone.Darker(0.22f), _stone.Lighter(0.15f));
        var merlons = Enumerable.Range(0, 7).Select(i => Shape.Box(r * 0.5f, r * 0.42f, r * 0.26f, 0.15f)
            .Move(0, height + r * 0.18f, -r * 1.05f).Turn(y: i * 360f / 7).Paint(_stone.Lighter(0.2f)));
        var stones = Enumerable.Range(0, 12).Select(i => Shape.Box(r * 0.42f, height * 0.07f, 0.7f, 0.15f)
            .Move(0, height * (0.2f + 0.6f * Noise.At(i, 1)), -r * 0.9f).Turn(y: i * 30 + 20 * Noise.At(i, 2))
                .Paint(_stone.Mix(i % 3 == 0 ? Palette.WoodLight : Palette.Iron, 0.25f)));
        var flag = banner is { } colour ? [Standard(colour, r * 1.4f).Move(0, height - 1, 0)] : Array.Empty<Shape>();
        return Shape.Join([wall, .. merlons, .. stones, Fittings.Window(r * 0.3f, r * 0.5f).Move(0, height * 0.62f, -r * 0.92f), .. flag]);
    }

    /// <summary>Runs along x around the origin; two guns look out to -z.</summary>
    public static Shape Wall(float length, float height, float thick = 4)
    {
        var wall = Shape.Box(length, height + 3, thick, 0.4f).Move(0, height / 2 - 1.5f, 0).Paint(_stone.Darker(0.2f), _stone.Lighter(0.1f));
        int count = Math.Max(2, (int)(length / 4));
        var merlons = Enumerable.Range(0, count).Select(i => Shape.Box(length / count * 0.58f, 1.7f, 1.3f, 0.15f)
            .Move((i + 0.5f) * length / count - length / 2, height + 0.8f, -thick / 2 + 0.5f).Paint(_stone.Lighter(0.2f)));
        var gun = Cannon.Barrel(4.2f).Turn(y: 180)
            .Move(length * 0.22f, height * 0.55f, -thick / 2 + 0.6f).WithMirror();
        return Shape.Join([wall, gun, .. merlons]);
    }

    /// <summary>A pole with a swallow-tailed flag that streams to +x.</summary>
    public static Shape Standard(Color colour, float size)
    {
        var cloth = Shape.Grid(5, 2, (column, row) => new((row == 1 && column == 5 ? 0.72f : column / 5f) * size * 1.9f,
            size * (2.05f + 0.5f * (row - 1) - 0.06f * column), MathF.Sin(column * 1.3f) * size * 0.14f))
            .Paint(colour).Finish(v => Finish.Cloth with { Flutter = 0.25f * v.Position.X / size / 2 }).TwoSided();
        return Shape.Tube([Vector3.Zero, new(0, size * 2.7f, 0)], size * 0.09f, 5).Paint(Palette.Wood)
            + Shape.Ball(size * 0.16f, 6).Move(0, size * 2.75f, 0).Paint(Palette.Brass).Finish(Finish.Metal) + cloth;
    }
}

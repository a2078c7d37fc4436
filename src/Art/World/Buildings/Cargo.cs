namespace Art;

/// <summary>What stands about on every quay. The foot is the origin.</summary>
public static class Cargo
{
    /// <summary>Standing, two metres high, with iron hoops.</summary>
    public static Shape Barrel(Color? paint = null)
    {
        var wood = paint ?? Palette.Wood;
        float Bulge(float y) => 0.62f + 0.24f * MathF.Sin(y / 2 * MathF.PI);
        var staves = Shape.Lathe(10, new(0, 0), new(Bulge(0), 0), new(Bulge(0.6f), 0.6f), new(Bulge(1.4f), 1.4f), new(Bulge(2), 2), new(0.5f, 1.9f), new(0, 1.9f))
            .Paint(wood.Darker(0.15f), wood.Lighter(0.2f));
        var hoops = new[] { 0.3f, 1.45f }.Select(y => Shape.Lathe(10, new(Bulge(y) + 0.04f, y), new(Bulge(y + 0.25f) + 0.04f, y + 0.25f))
            .Paint(Palette.Iron).Finish(Finish.Iron));
        return Shape.Join([staves, .. hoops]);
    }

    public static Shape Crate(float size = 2) =>
        Shape.Box(size * 0.9f, size * 0.9f, size * 0.9f, 0.05f).Move(0, size / 2, 0)
            .Paint(Palette.WoodLight.Lighter(0.1f)) + Frame(size).Move(0, size / 2, 0).Paint(Palette.Wood);

    /// <summary>A heap of both, the tallest at the back.</summary>
    public static Shape Heap(int seed = 0) => Shape.Join(
        Crate(2.6f).Turn(y: 8 + seed * 20).Move(-0.4f, 0, 0.9f), Crate(1.7f).Turn(y: 30).Move(-0.3f, 2.6f, 0.9f),
        Barrel().Move(2, 0, 0.3f), Barrel(seed % 2 == 0 ? Palette.OwnSail : Palette.EnemySail)
            .Turn(y: 40).Move(0.9f, 0, -1.5f), Crate(1.4f).Turn(y: -20).Move(-1.7f, 0, -1.3f));

    /// <summary>Twelve beams along the edges of a cube.</summary>
    public static Shape Frame(float size)
    {
        float thick = size * 0.16f, out_ = (size - thick) / 2;
        var beams = new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) }.Select(c =>
            Shape.Box(thick, size, thick, thick * 0.2f).Move(c.Item1 * out_, 0, c.Item2 * out_)).ToArray();
        var upright = Shape.Join(beams);
        return Shape.Join(upright, upright.Turn(x: 90), upright.Turn(z: 90));
    }
}

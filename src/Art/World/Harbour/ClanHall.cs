namespace Art;

/// <summary>
/// Where a clan meets: a timbered room with a long table, one wall of it open to the eye. It is built as large as the harbour's houses,
/// so a captain is some three times as tall there as by himself. The floor lies at y = 0.
/// </summary>
public sealed class ClanHall : Toy
{
    public const float Width = 62, Depth = 26, High = 38, TableTop = 2.6f;

    static readonly Color _board = Palette.Wood.Mix(Palette.WoodDark, 0.45f);

    /// <summary>What stands in the middle: the long table, if nothing else.</summary>
    public Shape Inside { get; init; } = Table();

    public override Model Make() => new Model("clan-hall", Shape.Join([.. Room(), .. Beams(), .. Lights(), Inside])).Shaded();

    static IEnumerable<Shape> Room()
    {
        const int boards = 16;
        float wide = Width / boards;
        for (int i = 0; i < boards; i++)
        {
            float x = (i + 0.5f) * wide - Width / 2;
            yield return Shape.Box(wide - 0.2f, High, 1, 0.16f).Move(x, High / 2, Depth / 2).Paint(_board.Lighter(0.1f * Noise.At(i, 7)).Mix(Palette.WoodDark, 0.25f * Noise.At(i, 8)));
            yield return Shape.Box(wide - 0.14f, 1, Depth + 16, 0.14f).Move(x, -0.5f, -8).Paint(Palette.Wood.Mix(Palette.WoodLight, 0.5f * Noise.At(i, 9)));
        }
        yield return Shape.Box(1, High, Depth, 0.2f).Move(Width / 2, High / 2, 0).WithMirror().Paint(_board);
        // Behind the seams.
        yield return Shape.Box(Width, High, 0.4f, 0).Move(0, High / 2, Depth / 2 + 0.7f).Paint(Palette.WoodDark.Darker(0.5f));
        yield return Shape.Box(Width, 0.4f, Depth + 20, 0).Move(0, -1, -8).Paint(Palette.WoodDark.Darker(0.5f));
    }

    static IEnumerable<Shape> Beams()
    {
        yield return Shape.Box(Width, 2.2f, 1.6f, 0.3f).Move(0, 25.5f, Depth / 2 - 1).Paint(Palette.WoodDark);
        yield return Shape.Box(Width, 1.4f, 1.2f, 0.3f).Move(0, 8, Depth / 2 - 0.9f).Paint(Palette.WoodDark);
        foreach (float x in (float[])[10.5f, 27])
        {
            yield return Shape.Box(2.2f, High, 1.8f, 0.3f).Move(x, High / 2, Depth / 2 - 1.1f).WithMirror().Paint(Palette.WoodDark.Mix(Palette.Wood, 0.3f));
            yield return Shape.Box(1.9f, 2.2f, Depth, 0.3f).Move(x, 28, 0).WithMirror().Paint(Palette.WoodDark.Mix(Palette.Wood, 0.2f));
        }
    }

    static IEnumerable<Shape> Lights()
    {
        foreach (float x in (float[])[10.5f, 27])
            yield return (Lamp.Hanging(1.5f) + Shape.Tube([new(0, 0, 0), new(0, 4.2f, 0)], 0.16f, 4).Paint(Palette.Iron)).Move(x, 21.6f, 8).WithMirror();
    }

    static Shape Table()
    {
        var top = Enumerable.Range(0, 3).Select(i => Shape.Box(32, 0.9f, 2.3f, 0.2f).Move(0, TableTop - 0.45f, (i - 1) * 2.4f - 3).Paint(Palette.WoodLight.Mix(Palette.Wood, 0.2f + 0.15f * i)));
        var legs = Shape.Box(1.8f, TableTop - 0.9f, 5, 0.2f).Move(11, (TableTop - 0.9f) / 2, -3).WithMirror().Paint(Palette.WoodDark);
        var mugs = new[] { -12.4f, -5.6f, 3.4f, 9.2f, 13.6f }.Select((x, i) => Mug().Turn(y: i * 70).Move(x, TableTop, -3.8f - i % 2 * 1.5f));
        return Shape.Join([.. top, legs, .. mugs]);
    }

    /// <summary>How far goods stand apart in the store.</summary>
    public const float Step = 7.9f;

    /// <summary>Instead of the table: barrels and crates by turns on a long bench, one for each good.</summary>
    public static Shape Store(int goods)
    {
        const float bench = 4.6f;
        return Shape.Join([
            Shape.Box(52, bench, 7, 0.3f).Move(0, bench / 2, -6).Paint(Palette.WoodDark),
            .. Enumerable.Range(0, goods).Select(i => (i % 2 == 0 ? Cargo.Barrel().Scale(2.6f, 2.4f, 2.6f) : Cargo.Crate(4.8f).Turn(y: i * 4 - 12)).Move((i - (goods - 1) / 2f) * Step, bench, -6)),
        ]);
    }

    static Shape Mug() => Shape.Join(
        Shape.Lathe(10, new(0, 0), new(0.62f, 0), new(0.55f, 1.3f)).Paint(Palette.Wood, Palette.WoodLight), Shape.Lathe(10, new(0.6f, 0.9f), new(0.62f, 1.1f)).Paint(Palette.Brass),
        Shape.Ball(0.58f, 8).Scale(1, 0.6f, 1).Move(0, 1.35f, 0).Paint(Palette.Foam), Shape.Tube([new(0.5f, 1.1f, 0), new(1, 0.9f, 0), new(1, 0.5f, 0), new(0.5f, 0.3f, 0)], 0.13f, 5).Paint(Palette.Brass));
}

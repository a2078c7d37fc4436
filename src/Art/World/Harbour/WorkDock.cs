namespace Art;

/// <summary>Where a ship is worked on and seen from her side: a deck of timber on the water, with scaffolding behind it. She lies with her bow to +x.</summary>
public sealed class WorkDock : Toy
{
    const float Length = 92, Depth = 44, Deck = 3;

    /// <summary>Without blocks and props there is room for a ship that lies on her side.</summary>
    public bool Blocked { get; init; } = true;

    public override Model Make() => new Model("dock", Shape.Join([Boards(), Edge(), .. Blocked ? Blocks() : [], Scaffold(), .. Goods()])).Shaded();

    static Shape Boards() => Shape.Join(Enumerable.Range(0, 14).Select(i => Shape.Box(Length / 14 - 0.2f, 2, Depth - Noise.At(i, 2), 0.25f)
        .Move((i + 0.5f) * Length / 14 - Length / 2, Deck - 1, 0).Paint(Palette.WoodLight.Mix(Palette.Wood, 0.15f + 0.45f * Noise.At(i, 7)))));

    /// <summary>Towards the viewer: a heavy beam with fenders that soften the landing of boats.</summary>
    static Shape Edge() => Shape.Join([
        Shape.Box(Length + 3, 2.6f, 2, 0.4f).Move(0, Deck - 0.9f, -Depth / 2 - 0.6f).Paint(Palette.Wood, Palette.WoodLight),
        Shape.Box(Length, 5, Depth - 4, 0.4f).Move(0, -1.6f, 0).Paint(Palette.WoodDark),
        .. Enumerable.Range(0, 9).Select(i => Shape.Ball(1.7f, 12).Scale(1, 1.25f, 0.8f).Paint(Palette.Parchment).PaintWhere(v => 0.8f - MathF.Abs(v.Position.Y), Palette.EnemySail)
            .Move((i - 4) * 11, Deck - 1.4f, -Depth / 2 - 2)),
    ]);

    static IEnumerable<Shape> Blocks() => new[] { -13f, 0, 13 }.Select(x =>
        Shape.Box(4, 3, 11, 0.4f).Move(x, Deck + 1.2f, 0).Paint(Palette.WoodDark, Palette.Wood)
        + Shape.Tube([new(x, Deck, -13), new(x, Deck + 8, -6.4f)], 0.75f, 6).Paint(Palette.Wood, Palette.WoodLight));

    static Shape Scaffold()
    {
        const float back = Depth / 2 - 4, high = 26;
        var posts = Enumerable.Range(0, 7).Select(i => Shape.Tube([new((i - 3) * 13.6f, Deck, back), new((i - 3) * 13.6f, high + (i % 2) * 3, back)], 0.7f, 6).Paint(Palette.Wood, Palette.WoodLight));
        var walks = new[] { 13f, 23 }.Select(y => Shape.Box(86, 0.9f, 6, 0.2f).Move(0, y, back).Paint(Palette.WoodLight.Lighter(0.1f)));
        var braces = new[] { -34f, 34 }.Select(x => Shape.Tube([new(x - 6.4f, Deck, back - 1), new(x + 6.4f, 13, back - 1)], 0.45f, 5).Paint(Palette.Wood));
        return Shape.Join([.. posts, .. walks, .. braces, Lamp.Row(new(-41, 27, back), new(-14, 29, back), 4, sag: 2, radius: 1.1f), Lamp.Row(new(14, 29, back), new(41, 27, back), 4, sag: 2, radius: 1.1f)]);
    }

    static IEnumerable<Shape> Goods()
    {
        yield return Cargo.Heap().Scale(1.5f).Turn(y: 20).Move(-38, Deck, 6);
        yield return Cargo.Heap(1).Scale(1.4f).Turn(y: -40).Move(39, Deck, 7);
        yield return Cargo.Barrel(Palette.OwnSail).Scale(1.5f).Move(-36, 13.4f, Depth / 2 - 4);
        yield return Cargo.Barrel(Palette.EnemySail).Scale(1.5f).Move(37, 23.4f, Depth / 2 - 4);
    }
}

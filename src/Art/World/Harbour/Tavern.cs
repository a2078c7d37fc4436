namespace Art;

/// <summary>The largest house of the harbour: two gables, a terrace over the water, and a tankard that everybody can read. Looks to -z.</summary>
public static class Tavern
{
    static readonly Color _roof = Palette.EnemySail.Mix(Palette.WoodDark, 0.15f);

    public static Shape Build()
    {
        var hall = new House(17, 17, 12) { Roof = _roof, Rise = 11, Stilts = 6 }.Build();
        var wing = new House(11, 14, 8) { Roof = _roof.Mix(Palette.Action, 0.18f), Rise = 7, Stilts = 6, Chimney = false }.Build().Move(13, 0, 4);
        var turret = new House(6, 6, 7) { Roof = Palette.OwnSail.Darker(0.2f), Rise = 7, Chimney = false }.Build().Move(-9.5f, 11, 2);
        var prop = Shape.Tube([new(-8, 6, 2), new(-11, 11, 2)], 0.6f, 5).Paint(Palette.WoodDark);
        var terrace = Pier.Build(11, 26, lamp: false).Move(4, -Pier.Height - 0.2f, -8.4f);
        var awning = new Cloth
        {
            UpperLeft = new(-8, 6.2f, -8.6f), UpperRight = new(8, 6.2f, -8.6f), LowerLeft = new(-9, 4.4f, -14),
            LowerRight = new(9, 4.4f, -14), Belly = new(0, 0.7f, 0), Panels = 5, Rows = 2,
        }.Sew(p => (int)(p.X * 15) % 2 == 0 ? Palette.EnemySail : Palette.Parchment);
        var posts = Shape.Tube([new(8.6f, 0, -13.8f), new(8.8f, 4.6f, -13.8f)], 0.35f, 5).WithMirror().Paint(Palette.WoodDark);
        var lamps = Enumerable.Range(0, 4).Select(i => Lamp.Hanging(0.9f).Move(-6.6f + i * 4.4f, 4.6f, -13.6f));
        var seats = new[] { -5f, 1, 12, 15.5f }.Select((x, i) => Cargo.Barrel(i % 2 == 0 ? null : Palette.SeaBright).Move(x, 0, -12 + i % 2 * 1.5f));
        return Shape.Join([hall, wing, turret, prop, terrace, awning, posts, .. lamps, .. seats, Tankard().Move(0, 13.8f, -11.5f), Bracket().Move(0, 18.4f, -9.5f)]);
    }

    /// <summary>Five metres of beer: a barrel with a handle and a head of foam.</summary>
    static Shape Tankard()
    {
        var mug = Cargo.Barrel(Palette.Brass.Mix(Palette.Wood, 0.3f)).Scale(1.9f, 1.7f, 1.9f);
        var handle = Shape.Tube(Curve.Smooth(8, new(1.3f, 2.9f, 0), new(3, 2.7f, 0), new(3, 0.9f, 0), new(1.3f, 0.6f, 0)), 0.32f, 6)
            .Paint(Palette.Brass).Finish(Finish.Metal);
        (float X, float Y, float Size)[] heads = [(-0.9f, 3.5f, 0.9f), (0.3f, 3.8f, 1.1f), (1.3f, 3.4f, 0.75f), (-1.5f, 2.7f, 0.5f)];
        return Shape.Join([mug, handle, .. heads.Select(h => Shape.Ball(h.Size, 8).Move(h.X, h.Y, -0.3f).Paint(Palette.Foam))]);
    }

    static Shape Bracket() => Shape.Box(0.7f, 0.7f, 6, 0.1f).Paint(Palette.WoodDark) + Shape.Tube([new(0, 0, -2), new(0, -1.2f, -2)], 0.16f, 4).Paint(Palette.Iron);
}

namespace Art;

/// <summary>What a hull is coated with, and the tool for it. The foot is the origin; about six metres high, as toys are.</summary>
public sealed class CoatingPot : Toy
{
    static readonly Color _tar = Palette.DeepInk.Mix(Palette.WoodDark, 0.25f), _wax = Palette.Gold.Mix(Palette.Action, 0.25f);

    public static readonly Color Copper = Palette.EnemySail.Mix(Palette.Action, 0.5f).Mix(Palette.Wood, 0.38f);

    /// <summary>By the id of the coating: tar, wax, copper.</summary>
    public int Coating { get; init; } = 1;

    public override Model Make() => new Model("pot", Coating switch { 1 => Tar(), 2 => Wax(), _ => Sheets() }).Shaded();

    static Shape Tar()
    {
        var iron = Palette.Iron.Lighter(0.08f);
        var pot = Shape.Lathe(16, new(0, 0.7f), new(1.7f, 0.8f), new(2.7f, 2), new(2.7f, 3), new(2.2f, 4), new(2.6f, 4.4f), new(2.6f, 4.8f), new(2.2f, 4.8f), new(2.1f, 4.3f)).Paint(iron).Finish(Finish.Iron);
        var legs = Enumerable.Range(0, 3).Select(i => Shape.Tube([new(0, 1.6f, 1.8f), new(0, 0, 2.3f)], 0.36f, 6).Turn(y: i * 120 + 60).Paint(iron.Darker(0.2f)));
        var bubbles = new[] { (-0.9f, 0.3f, 0.6f), (0.5f, -1.1f, 0.42f), (-0.2f, -1.2f, 0.3f) }.Select(b => Shape.Ball(b.Item3, 10).Move(b.Item1, 4.55f, b.Item2).Paint(_tar.Lighter(0.2f)));
        var tar = Shape.Lathe(16, new(2.3f, 4.6f), new(0, 4.7f)).Paint(_tar) + Drips(2.62f, 4.7f, _tar);
        return Shape.Join([pot, .. legs, Shape.Join([tar, .. bubbles]).Finish(Finish.Lacquer), Brush(_tar).Turn(z: -24).Move(0.6f, 4, 0.4f)]);
    }

    static Shape Wax()
    {
        var staves = Shape.Lathe(14, new(0, 0), new(1.9f, 0), new(2.5f, 4.2f), new(2.2f, 4.2f), new(2.1f, 3.6f)).Paint(Palette.Wood, Palette.WoodLight);
        var hoops = new[] { (2.06f, 0.8f), (2.42f, 3.2f) }.Select(h => Shape.Lathe(14, new(h.Item1, h.Item2), new(h.Item1 + 0.08f, h.Item2 + 0.45f)).Paint(Palette.Brass).Finish(Finish.Metal));
        var wax = Shape.Lathe(14, new(2.3f, 3.9f), new(1.2f, 4.5f), new(0, 4.6f)).Paint(_wax.Lighter(0.2f)) + Drips(2.52f, 4.2f, _wax);
        var comb = Enumerable.Range(0, 7).Select(i => (Angle: i * MathF.Tau / 6, Far: i == 6 ? 0 : 0.78f))
            .Select(c => Shape.Lathe(6, new(0.42f, 0), new(0.42f, 0.5f), new(0.28f, 0.5f), new(0.24f, 0.25f), new(0, 0.25f)).Move(MathF.Sin(c.Angle) * c.Far, 0, MathF.Cos(c.Angle) * c.Far).Paint(_wax));
        return Shape.Join([staves, .. hoops, wax.Finish(Finish.Lacquer), Shape.Join(comb).Turn(x: -62).Scale(1.25f).Move(-2.4f, 1.4f, -2.3f), Brush(_wax).Turn(z: -22).Move(0.5f, 3.6f, 0.3f)]);
    }

    static Shape Sheets()
    {
        var sheets = Enumerable.Range(0, 3).Select(i => Shape.Box(6.2f, 0.3f, 4.2f, 0.1f).Turn(y: 12 * Noise.At(i, 3) - 6).Move(0, 0.3f + i * 0.4f, 0).Paint(Copper.Mix(Palette.Parchment, 0.2f * Noise.At(i, 5))));
        var roll = Shape.Lathe(18, new(1.1f, -2.4f), new(1.6f, -2.4f), new(1.6f, 2.4f), new(1.1f, 2.4f), new(1.1f, -2.4f)).Turn(z: 90).Turn(y: 14).Move(0.7f, 2.9f, 0.4f).Paint(Copper.Darker(0.15f), Copper.Lighter(0.25f));
        var nails = Enumerable.Range(0, 5).Select(i => Shape.Lathe(8, new(0.1f, 0), new(0.1f, 0.7f), new(0.28f, 0.7f), new(0.2f, 0.9f), new(0, 0.9f)).Turn(x: 80, y: i * 70).Move(-2.2f + i * 0.9f, 0.2f, -2.6f));
        var hammer = Shape.Tube([new(0, 0, 0), new(0, 4.2f, 0)], 0.28f, 7).Paint(Palette.Wood, Palette.WoodLight) + Shape.Box(2.5f, 1.2f, 1.2f, 0.2f).Move(0, 4.2f, 0).Paint(Palette.Iron.Lighter(0.15f)).Finish(Finish.Iron);
        return Shape.Join([Shape.Join([.. sheets, roll, .. nails.Select(n => n.Paint(Palette.Brass))]).Finish(Finish.Metal), hammer.Turn(z: 20, x: -24).Move(-1.9f, 1.4f, -1.9f)]);
    }

    /// <summary>Broad and flat, its bristles in the pot.</summary>
    static Shape Brush(Color wet) => Shape.Join(
        Shape.Tube([new(0, 1.6f, 0), new(0, 5.2f, 0)], t => 0.42f - 0.12f * t, 8).Paint(Palette.EnemySail),
        Shape.Box(1.9f, 1, 0.9f, 0.15f).Move(0, 1.6f, 0).Paint(Palette.Brass).Finish(Finish.Metal),
        Shape.Box(1.8f, 1.6f, 0.8f, 0.2f).Move(0, 0.5f, 0).Paint(wet, Palette.ParchmentShade));

    static Shape Drips(float radius, float top, Color wet) => Shape.Join(Enumerable.Range(0, 7).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7 + 0.4f);
        float length = 0.2f + Noise.At(i, 8);
        return Shape.Tube([new(sin * radius, top, cos * radius), new(sin * radius, top - length, cos * radius)], 0.26f, 8)
            + Shape.Ball(0.33f, 8).Move(sin * radius, top - length, cos * radius);
    })).Paint(wet);
}

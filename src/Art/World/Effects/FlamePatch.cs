namespace Art;

/// <summary>Burning oil on the water, 28 m across: do not sail here.</summary>
public sealed class FlamePatch : Effect
{
    const float Radius = 14;

    public override Model Make()
    {
        float size = Shown(0.15f, 0.8f);
        if (size < 0.03f) return new("flame-patch");
        Shape Spill(float share, float height, Color colour, float glow) => Shape.Grid(22, 1, (column, row) =>
        {
            int i = column % 22;
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 22);
            float r = Radius * share * size * (0.85f + 0.22f * MathF.Sin(i * 1.7f) * MathF.Cos(i * 0.9f)) * (1 - row);
            return new(sin * r, height + 0.5f * row, cos * r);
        }).TwoSided().Paint(colour).Finish(new Finish(Gloss: 0.4f, Glow: glow));
        var flames = Enumerable.Range(0, 22).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            float away = Radius * 0.8f * MathF.Sqrt((i + 0.5f) / 22) * size, tall = (i % 4 == 0 ? 12 : i % 4 == 2 ? 9 : 6.5f) * (0.4f + 0.6f * size);
            return Flame.Tongue(tall, Phase * 6 % 1, i).Move(sin * away, 0.5f, cos * away);
        });
        return new("flame-patch", Shape.Join([Spill(1.15f, 0.8f, Palette.DeepInk.Mix(Palette.WoodDark, 0.5f), 0),
            Spill(0.96f, 1.1f, Palette.Warn.Mix(Palette.EnemySail, 0.3f), 0.6f), .. flames]));
    }
}

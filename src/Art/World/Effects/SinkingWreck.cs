namespace Art;

/// <summary>She goes down by the bow while planks, barrels and bubbles come up around her.</summary>
public sealed class SinkingWreck : Effect
{
    public override Model Make()
    {
        float down = Over(0.05f, 1);
        var hull = Wreck.Build(Palette.Sail(Team)).Turn(x: 12 + 46 * down, z: 14 * down).Move(0, 3 - 34 * down * down, -4);
        var planks = Enumerable.Range(0, 13).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float away = 8 + (9 + 14 * Noise.At(i, 1)) * Over(0, 0.7f);
            var thing = i % 4 == 0 ? Cargo.Barrel(i == 4 ? Palette.OwnSail : null).Scale(1.5f).Turn(z: 80)
                : Shape.Box(1.5f, 0.5f, 4 + 4 * Noise.At(i, 2), 0.12f).Paint(i % 3 == 0 ? Palette.Wood : Palette.WoodLight);
            return thing.Turn(x: 8 * Noise.At(i, 3), y: i * 67).Move(sin * away, 0.35f, cos * away * 1.2f);
        });
        float boil = Shown(0.15f, 0.85f);
        var bubbles = Enumerable.Range(0, 16).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 1.7f);
            return Shape.Ball(boil * (0.9f + 1.7f * Noise.At(i, 5)), 8).Scale(1, 0.6f, 1)
                .Move(sin * (3 + 6 * Noise.At(i, 6)), 0.2f, 6 + cos * (4 + 9 * Noise.At(i, 7)))
                .Paint(Palette.SeaShallow, Palette.Foam).Finish(new Finish(Sheer: 0.5f));
        });
        return new("sinking-wreck", Shape.Join([hull, .. planks, .. boil > 0.05f ? bubbles : []]));
    }
}

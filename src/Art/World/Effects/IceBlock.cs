namespace Art;

/// <summary>Crystals that shoot up around a ship of 50 m and hold her fast; masts and sails still show whose she is.</summary>
public sealed class IceBlock : Effect
{
    public override Model Make()
    {
        const int count = 22;
        float melt = 1 - Over(0.88f, 1);
        var crystals = Enumerable.Range(0, count).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + 0.1f);
            float grown = Over(0.02f * (i % 7), 0.16f + 0.02f * (i % 7)) * melt, tall = (i % 3 == 0 ? 17 : i % 3 == 1 ? 10 : 6.5f) * (0.8f + 0.4f * Noise.At(i, 1));
            return grown < 0.03f ? Shape.Empty : Crystal(tall * 0.36f, tall * grown).Turn(x: 15 + 12 * Noise.At(i, 2))
                .Turn(y: float.RadiansToDegrees(MathF.Atan2(sin, cos))).Move(sin * 9.5f, -1, cos * 25);
        });
        float sheet = Over(0, 0.2f) * melt;
        var floe = Shape.Lathe(11, new(1, -1.2f), new(1, 0.7f), new(0.94f, 1.3f), new(0, 1.5f)).Flat()
            .Scale(14 * sheet + 0.1f, 1, 32 * sheet + 0.1f).Paint(Palette.SeaShallow.Mix(Palette.Foam, 0.4f), Palette.Foam);
        return new Model("ice-block", Shape.Join([floe, .. crystals]).Finish(new Finish(Gloss: 0.25f, Glow: 0.16f)));
    }

    /// <summary>Six-sided, with a slanting point; every face for itself.</summary>
    internal static Shape Crystal(float width, float height) =>
        Shape.Lathe(6, new(width * 0.42f, 0), new(width * 0.55f, height * 0.66f), new(0, height)).Bend(p => p with { X = p.X + 0.12f * p.Y }).Flat()
            .Paint(v => Palette.SeaBright.Mix(Palette.Foam, Math.Clamp(0.2f + v.Position.Y / height * 0.8f + 0.25f * v.Normal.X, 0, 1)));
}

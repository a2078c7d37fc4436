namespace Art;

/// <summary>Gold, gems and tokens in the round, as they stand on shelves. The front looks to -z, the foot is the origin.</summary>
static class Wares
{
    public static Shape Gold() => Shape.Join(Enumerable.Range(0, 12).Select(i => i < 9
        ? Coin.Struck(1.15f).Turn(x: 90).Move((i % 3 - 1) * 1.7f + 0.2f * Noise.At(i, 1), 0.2f + i / 3 * 0.42f, 0.3f * Noise.At(i, 2) - 0.2f)
        : Coin.Struck(1.5f).Turn(x: -14, y: (i - 10) * 22).Move((i - 10) * 1.5f, 2.5f, 0.4f + (i == 10 ? -1 : 0))));

    public static Shape Gems() => Shape.Join(Gem.Cut(1.5f, Palette.Gem).Turn(z: 10).Move(-1.3f, 1.4f, 0), Gem.Cut(1.8f, Palette.Gem).Move(1, 1.8f, 0.6f), Gem.Cut(1, Palette.Gem).Turn(z: -24).Move(0.2f, 0.9f, -1.6f));

    public static Shape Tokens() => Shape.Join(Token().Turn(x: -10, y: 18).Move(-1.2f, 1.9f, 0.5f), Token().Turn(x: -16, y: -14).Move(1.1f, 1.8f, -0.6f));

    /// <summary>A sailor's face on eight-sided brass.</summary>
    static Shape Token() => Shape.Join(
        Shape.Lathe(8, new(0, -0.2f), new(1.9f, -0.2f), new(1.95f, 0), new(1.9f, 0.2f), new(0, 0.2f)).Flat().Turn(y: 22.5f).Turn(x: 90).Paint(Palette.Brass).Finish(Finish.Metal),
        Shape.Ball(1.45f, 16).Scale(1, 1, 0.2f).Move(0, 0, -0.1f).Paint(Palette.SeaBright),
        Shape.Ball(0.78f, 14).Scale(1, 0.95f, 0.5f).Move(0, -0.18f, -0.42f).Paint(Palette.Horizon.Mix(Palette.Action, 0.36f)),
        Shape.Ball(0.8f, 14).Scale(1.1f, 0.5f, 0.6f).Move(0, 0.5f, -0.46f).Paint(Palette.Foam),
        Shape.Ball(0.1f, 8).Move(0.28f, -0.15f, -0.8f).WithMirror().Paint(Palette.DeepInk));
}

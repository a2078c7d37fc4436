namespace Art;

/// <summary>What shines out of an open chest.</summary>
static class Treasure
{
    /// <summary>A heap that fills an opening of this size; the better the chest, the more gems lie in it.</summary>
    public static Shape Heap(float width, float depth, int quality)
    {
        var glow = Shape.Ball(1, 12).Scale(width * 0.46f, depth * 0.2f, depth * 0.44f).Paint(Palette.Gold.Lighter(0.35f)).Finish(new Finish(Glow: 0.8f));
        float size = depth * 0.17f;
        var coins = Enumerable.Range(0, 9).Select(i => Coin.Struck(size).Turn(x: 50 + 70 * Noise.At(i, 1), y: 360 * Noise.At(i, 2))
            .Move((i / 8f - 0.5f) * width * 0.74f, depth * (0.15f + 0.07f * Noise.At(i, 3)), (Noise.At(i, 4) - 0.6f) * depth * 0.5f));
        Color[] colours = [Palette.Gem, Palette.Warn, Palette.Quality[2], Palette.Confirm];
        var gems = Enumerable.Range(0, quality).Select(i => Gem.Cut(size * 1.25f, colours[i])
            .Turn(x: 20 - 30 * (i % 2), z: 25 - 20 * i).Move(((i + 0.5f) / quality - 0.5f) * width * 0.6f, depth * 0.27f, -depth * 0.12f));
        return Shape.Join([glow, .. coins, .. gems]);
    }

    /// <summary>A fan of painted light, cut from paper like all the lights of a toy theatre. It stands across z.</summary>
    public static Shape Rays(float length) => Shape.Join(Enumerable.Range(0, 11).Select(i =>
    {
        float reach = length * (i % 2 == 0 ? 1 : 0.8f), half = length * (i % 2 == 0 ? 0.07f : 0.035f);
        return Shape.Grid(1, 1, (column, row) => new((column - 0.5f) * 2 * half * (row == 0 ? 0.3f : 1), row * reach, 0))
            .TwoSided().Paint(v => Palette.Parchment.Mix(Palette.Gold, v.Position.Y / reach))
                .Finish(v => new Finish(Glow: 0.95f - 0.35f * v.Position.Y / reach)).Turn(z: (i - 5) * 16);
    }));
}

namespace Art;

/// <summary>A ship that sees red: flames lick up her sides from a burning ring. Runs in a circle.</summary>
public sealed class Frenzy : Effect
{
    public override Model Make() => new("frenzy", Shape.Join([Halo.Hoop(1, 0.9f, 0.07f, Palette.Warn),
        .. Enumerable.Range(0, 20).Select(i => Flame.Tongue((i % 3 == 0 ? 15 : 9) * (0.8f + 0.4f * Noise.At(i, 2)), Phase, i).Move(Halo.Place(i, 20, 0.9f, 0.6f)))]));
}

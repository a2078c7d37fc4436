namespace Art;

/// <summary>The astronomer's stars come down on whom the nova has hurt.</summary>
public sealed class StarRain : Effect
{
    public override Model Make() => new("star-rain", Shape.Join(Enumerable.Range(0, 13).Select(i =>
    {
        float t = (Phase * 1.3f + Noise.At(i, 1)) % 1, size = 3.2f * MathF.Min(1, MathF.Min(t * 6, (1 - t) * 5)) * Shown(0.1f, 0.85f);
        return size < 0.1f ? Shape.Empty : Shape.Plate(Star.Figure(size), size * 0.35f, 0.1f).Turn(y: i * 50, z: 260 * t)
            .Move(Halo.Place(i, 13, 0.8f, 42 * (1 - t) + 3)).Paint(i % 2 == 0 ? Palette.Quality[2].Lighter(0.25f) : Palette.Gold.Lighter(0.3f)).Finish(new Finish(Glow: 0.85f));
    })));
}

namespace Art;

/// <summary>Sparks that come and go around a ship in her full dress. Runs in a circle.</summary>
public sealed class Glitter : Effect
{
    public override Model Make() => new("glitter", Shape.Join(Enumerable.Range(0, 18).Select(i =>
    {
        float size = 1.9f * MathF.Max(0, MathF.Sin(MathF.Tau * (Phase + Noise.At(i, 1))));
        return size < 0.1f ? Shape.Empty : Shape.Join(((int[])[0, 45, 90, 135]).Select(z => Shape.Box(size * (z % 90 == 0 ? 2 : 1.1f), size * 0.22f, size * 0.22f, 0).Turn(z: z)))
            .Turn(y: i * 40).Move(Halo.Place(i, 18, 0.62f + 0.3f * Noise.At(i, 4), 8 + 30 * Noise.At(i, 3))).Paint(Palette.Foam).Finish(Finish.Lamp);
    })));
}

namespace Art;

/// <summary>
/// What a torpedo leaves on the water: a bow wave at the origin, where its nose runs to +z, and a white road that tells
/// where it came from. The phase is its length.
/// </summary>
public sealed class TorpedoTrail : Effect
{
    public override Model Make()
    {
        float length = 50 * Phase + 2;
        var colour = Team == Team.Own ? Palette.Own : Palette.Enemy;
        var wave = Enumerable.Range(0, 6).Select(i => Shape.Ball(1.3f - 0.17f * i, 8)
            .Scale(0.8f, 0.9f, 1.7f).Move(1 + i * 0.72f, 0.25f, 2.6f - i * 1.9f).WithMirror());
        var road = Enumerable.Range(0, 26).Select(i =>
        {
            float t = i / 25f, size = (1.5f - 1.15f * t) * (0.7f + 0.6f * Noise.At(i, 1));
            return Shape.Ball(size, 7).Scale(1.15f, 0.42f, 1.5f).Move((Noise.At(i, 2) - 0.5f) * (1.6f + 3.4f * t), 0.2f, -3 - t * length);
        });
        // A line in the colours of whoever fired it.
        var line = Shape.Grid(1, 8, (column, row) => new((column - 0.5f) * 1.5f * (1 - row / 8f), 0.95f - 0.6f * row / 8f, -3.2f - row / 8f * length * 0.8f))
            .Paint(colour.Lighter(0.2f)).Finish(new Finish(Glow: 0.9f)).TwoSided();
        return new("torpedo-trail", Shape.Join([.. wave, .. road])
            .Paint(Palette.SeaShallow.Mix(Palette.Foam, 0.4f), Palette.Foam).Finish(new Finish(Sheer: 0.5f)) + line);
    }
}

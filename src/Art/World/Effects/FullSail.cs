namespace Art;

/// <summary>Long strokes of wind along a ship under full sail, and foam from her sides. Runs in a circle.</summary>
public sealed class FullSail : Effect
{
    public override Model Make()
    {
        var strokes = Enumerable.Range(0, 11).Select(i =>
        {
            float t = (Phase + Noise.At(i, 1)) % 1, length = 11 * MathF.Sin(MathF.PI * t) + 0.2f;
            var at = Halo.Place(i, 11, 0.95f, 5 + 26 * Noise.At(i, 3));
            return Shape.Box(0.32f, 0.32f, length, 0.1f).Move(at.X, at.Y, 32 - 74 * t).Paint(Palette.Foam).Finish(new Finish(Glow: 0.6f));
        });
        var foam = Enumerable.Range(0, 14).Select(i =>
        {
            float t = (Phase + i / 14f) % 1;
            return Shape.Ball(1.7f * (1 - t) + 0.2f, 10).Move(8 + 8 * t, 1.4f + 5 * MathF.Sin(MathF.PI * t), 17 - 40 * t - i % 3 * 3).WithMirror().Paint(Palette.SeaShallow.Mix(Palette.Foam, 0.75f), Palette.Foam);
        });
        return new("full-sail", Shape.Join([.. strokes, .. foam]));
    }
}

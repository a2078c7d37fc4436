using System.Numerics;

namespace Art;

/// <summary>A drumbeat that runs over the sea: a ring of breaking water, and short strokes of sound that fly before it.</summary>
public sealed class ShockWave : Effect
{
    public override Model Make()
    {
        const int around = 64;
        float radius = 8 + 52 * MathF.Sqrt(Phase), height = 8 * Shown(0.15f, 0.35f) + 0.3f;
        // From the long back over the crest, which is torn into tongues that curl ahead, and down the front.
        Vector2[] wave = [new(-1.5f, -0.2f), new(-0.8f, 0.14f), new(-0.3f, 0.5f), new(0.25f, 1), new(0.5f, 0.92f), new(0.2f, 0.45f), new(0.3f, -0.1f)];
        float Torn(int i) => i % 2 == 0 ? 1.1f + 0.4f * Noise.At(i % around, 1) : 0.62f;
        var ring = Shape.Grid(around, wave.Length - 1, (column, row) =>
        {
            var (sin, cos) = MathF.SinCos(column % around * MathF.Tau / around);
            float torn = row is 3 or 4 ? Torn(column) : 1, r = radius + wave[row].X * height * (row is 3 or 4 ? torn : 1);
            return new(sin * r, wave[row].Y * height * torn, cos * r);
        }, crease: 80).TwoSided().Paint(v => Palette.SeaMiddle.Mix(Palette.SeaShallow, Math.Clamp(v.Position.Y / height * 1.9f, 0, 1)))
            .PaintWhere(v => v.Position.Y - height * 0.5f, Palette.Foam).Finish(new Finish(Sheer: 0.4f, Glow: 0.1f));
        var drops = Enumerable.Range(0, 24).Select(i => Shape.Ball(height * (0.1f + 0.1f * Noise.At(i, 3)), 7)
            .Move(0, height * (1.3f + 0.5f * Noise.At(i, 4)), radius + height * (0.6f + 0.5f * Noise.At(i, 5))).Turn(y: i * 15 + 5).Paint(Palette.Foam));
        var strokes = Enumerable.Range(0, 20).Select(i => Shape.Box(i % 2 == 0 ? 1.7f : 1.1f, 0.9f, height * (i % 2 == 0 ? 1.1f : 0.7f), 0.3f)
            .Move(0, height * 0.4f + 1, radius + height * 1.9f).Turn(y: i * 18).Paint(Palette.Gold.Lighter(0.3f)).Finish(new Finish(Glow: 0.8f)));
        return new("shock-wave", Shape.Join([ring, .. drops, .. strokes]));
    }
}

namespace Art;

/// <summary>The astronomer's star bursts: a ring of violet light with stars on it runs out over the masts.</summary>
public sealed class NovaRing : Effect
{
    public override Model Make()
    {
        var violet = Palette.Quality[2];
        float radius = 7 + 45 * MathF.Sqrt(Phase), thick = 2.6f * Shown(0.1f, 0.5f) + 0.05f, burst = 1 - Over(0.25f, 0.75f);
        Shape Hoop(float r, float t, Color colour, float glow) =>
            Shape.Lathe(48, new(r - t, 0), new(r, -t * 0.5f), new(r + t, 0), new(r, t * 0.5f), new(r - t, 0)).Paint(colour).Finish(new Finish(Glow: glow));
        var stars = Enumerable.Range(0, 10).Select(i => Shape.Plate(Star.Figure(thick * (i % 2 == 0 ? 2.1f : 1.3f)), thick * 0.5f, 0.1f)
            .Turn(z: 160 * Phase).Move(0, 0, radius + 0.5f).Turn(y: i * 36 + 70 * Phase).Paint(Palette.Gold.Lighter(0.35f)).Finish(new Finish(Glow: 0.9f)));
        var rays = burst < 0.05f ? [] : Enumerable.Range(0, 14).Select(i => Spark.Spike(Direction(i, 14), (i % 2 == 0 ? 22 : 13) * burst, 1.9f * burst));
        return new("nova-ring", Shape.Join([Hoop(radius, thick, violet, 0.8f),
            Hoop(radius * 0.8f, thick * 0.4f, violet.Mix(Palette.Own, 0.6f), 0.9f), .. stars, .. rays]).Move(0, 9, 0));
    }
}

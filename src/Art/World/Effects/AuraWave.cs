namespace Art;

/// <summary>Waves of light that rise from a ring on the water, 100 m across. They take the colour of whoever holds it; runs in a circle.</summary>
public sealed class AuraWave : Effect
{
    public const float Radius = 50;

    public override Model Make() => new("aura-wave", Shape.Join(Enumerable.Range(0, 3).Select(i =>
    {
        float t = (Phase + i / 3f) % 1, thick = 1.4f * MathF.Sin(MathF.PI * t) + 0.05f;
        return Shape.Lathe(56, new(Radius - thick * 0.4f, 0), new(Radius, thick * 2.4f), new(Radius + thick * 0.4f, 0), new(Radius - thick * 0.4f, 0))
            .Move(0, 0.4f + 13 * t, 0).Paint(ForAnyColor).Finish(new Finish(Glow: 0.8f));
    })));
}

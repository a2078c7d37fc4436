namespace Art;

/// <summary>A pillar of light with motes that rise in it. It takes the colour of whoever holds the place; runs in a circle.</summary>
public sealed class LightBeam : Effect
{
    public override Model Make()
    {
        var bars = Enumerable.Range(0, 9).Select(i => Shape.Box(0.9f, 60 + 20 * MathF.Sin(Phase * MathF.Tau + i), 0.9f, 0.2f)
            .Move(0, 30, 5).Turn(y: i * 40 + 40 * Phase).Paint(ForAnyColor).Finish(new Finish(Glow: 0.9f)));
        var motes = Enumerable.Range(0, 14).Select(i => Shape.Ball(0.8f, 6).Move(0, 60 * ((Phase + Noise.At(i, 2)) % 1), 3 + 4 * Noise.At(i, 3))
            .Turn(y: i * 51).Paint(Palette.Parchment).Finish(Finish.Lamp));
        return new("light-beam", Shape.Join([.. bars, .. motes]));
    }
}

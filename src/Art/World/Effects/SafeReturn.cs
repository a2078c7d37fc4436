namespace Art;

/// <summary>Who comes back into the fight is left alone for a moment: golden hoops rise around her. Runs in a circle.</summary>
public sealed class SafeReturn : Effect
{
    public override Model Make() => new("safe-return", Shape.Join(Enumerable.Range(0, 4).Select(i =>
    {
        float t = (Phase + i / 4f) % 1;
        return Halo.Hoop(1 + 44 * t, 1 - 0.25f * t, 0.05f * MathF.Sin(MathF.PI * t) + 0.002f, i % 2 == 0 ? Palette.Gold.Lighter(0.3f) : Palette.Parchment);
    })));
}

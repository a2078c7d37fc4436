using System.Numerics;

namespace Art;

/// <summary>The great lamp is lit: rings of warm light run out from a ship.</summary>
public sealed class BlessingGiven : Effect
{
    public override Model Make()
    {
        var gold = Palette.Gold.Lighter(0.35f);
        float shown = Shown(0.08f, 0.6f);
        var hoops = Enumerable.Range(0, 3).Select(i => Halo.Hoop(4 + i * 12, 0.4f + 1.5f * MathF.Sqrt(Phase) - i * 0.14f, 0.07f * shown + 0.002f, i == 1 ? Palette.Parchment : gold));
        var rays = shown < 0.05f ? [] : Enumerable.Range(0, 16).Select(i => Spark.Spike(Vector3.Normalize(Direction(i, 16) with { Y = MathF.Abs(Direction(i, 16).Y) }), 38 * shown, 2.4f * shown).Move(0, 22, 0));
        return new("blessing-given", Shape.Join([.. hoops, .. rays]));
    }
}

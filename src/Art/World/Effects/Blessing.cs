namespace Art;

/// <summary>The light of the great lamp stands over a ship: a hoop like a halo, and rays that turn below it. Runs in a circle.</summary>
public sealed class Blessing : Effect
{
    public override Model Make()
    {
        var gold = Palette.Gold.Lighter(0.35f);
        var rays = Enumerable.Range(0, 10).Select(i => Shape.Lathe(4, new(0, 0), new(0.7f, 12), new(0, 30 + 6 * MathF.Sin(MathF.Tau * Phase + i * 2))).Flat()
            .Move(Halo.Place(i, 10, 0.95f, 1, 36 * Phase)).Paint(gold, Palette.Parchment).Finish(new Finish(Glow: 0.75f)));
        return new("blessing", Shape.Join([Halo.Hoop(54 + MathF.Sin(MathF.Tau * Phase), 0.42f, 0.13f, gold), Halo.Hoop(1.2f, 1, 0.05f, gold), .. rays]));
    }
}

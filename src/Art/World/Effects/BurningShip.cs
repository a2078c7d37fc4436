namespace Art;

/// <summary>Laid over a ship of 50 m: three fires along her deck and the smoke that everybody sees. Runs in a circle.</summary>
public sealed class BurningShip : Effect
{
    public override Model Make() => new("burning-ship", Shape.Join(
        Flame.Fire(4.6f, 17, Phase, 9, seed: 1).Move(0, 7, 10), Flame.Fire(4, 13, Phase, 8, seed: 2)
            .Move(1.5f, 7, -3), Flame.Fire(4, 15, Phase, 8, seed: 3).Move(-0.5f, 9, -15),
        Puffs.Column(46, 9, Phase, Palette.Action.Mix(Palette.Warn, 0.6f), Palette.Ink.Lighter(0.28f)).Move(1, 26, 0)));
}

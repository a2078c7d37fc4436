namespace Art;

/// <summary>A fire on deck. Its phase runs in a circle, so it can burn as long as it is let.</summary>
public sealed class DeckFire : Effect
{
    public override Model Make() => new("deck-fire", Flame.Fire(2.8f, 9, Phase, 9));
}

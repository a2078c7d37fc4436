using Engine;

namespace Korvane;

/// <summary>A battle of bots, seen by one of them. <c>--set battle.mode</c> and <c>battle.map</c> choose it.</summary>
static class BattleAtSea
{
    [Template("Stages/Battle")]
    static Node Build() => new("Battle") { new Opening() };

    sealed class Opening : Component
    {
        protected override void OnCreated() => World.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) });
    }
}

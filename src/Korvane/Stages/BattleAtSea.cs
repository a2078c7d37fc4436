namespace Korvane;

/// <summary>Battles without the way there. <c>--set battle.mode</c> and <c>battle.map</c> choose what and where.</summary>
static class BattleAtSea
{
    /// <summary>You sail, among bots.</summary>
    [Template("Stages/Battle")]
    static Node Play() => Open(hasNoPlayer: false);

    /// <summary>Bots alone, seen from the ship of one.</summary>
    [Template("Stages/BattleOfBots")]
    static Node Watch() => Open(hasNoPlayer: true);

    /// <summary>The clan's boss, whom no server sails.</summary>
    [Template("Stages/Boss")]
    static Node Boss() => new("Boss") { new Challenge() };

    static Node Open(bool hasNoPlayer) => new("Battle") { new Opening { HasNoPlayer = hasNoPlayer } };

    sealed class Opening : Component
    {
        public required bool HasNoPlayer { get; init; }

        protected override void OnCreated() => World.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) { HasNoPlayer = HasNoPlayer } });
    }

    sealed class Challenge : Component
    {
        protected override void OnCreated()
        {
            SamplePlayer.SetOut();
            (GameData.BattleMode, GameData.BossMaxHP, GameData.BossCurHP) = (BattleMode.Boss, 900_000, 640_000);
            World.Root.Add(new Node("Battle") { new BattleInfo() });
            World.Scenes.Load("battle_boss");
        }
    }
}

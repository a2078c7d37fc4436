using static Engine.Place;

namespace Korvane;

static class HeldResultScene
{
    [Template("battle_gameover_b")]
    static Node Build()
    {
        var camera = Vista.Eye(new(new(0, 24, 0), new(0, 26, 100), 45));
        var manager = new GameOverBMgr { GameOverShips = WinnersStage.Build(default), GameOverUI = new GameOverUI(), View = camera };
        var layer = new Node("GameOverUI", Fill) { manager.GameOverUI };
        layer.Active = false;
        return new Node("battle_gameover_b")
        {
            new Node("Sea") { new Surroundings() },
            new Node("PvPBase") { new BattleInfo() },
            camera, manager.GameOverShips,
            new Node("Canvas") { new Canvas(), layer },
            new Node("Manager") { manager },
        };
    }
}

namespace Korvane;

/// <summary>The pages after a battle, as they come to a player who was away when it ended.</summary>
static class ResultStages
{
    static readonly string[] _names = ["Juniper", "Mira", "Old Tom", "Wren", "Barnaby", "Saltbeard", "Captain Ko", "Brine", "Pearl", "Hobbs"];
    static readonly string[] _countries = ["GB", "IN", "IE", "NL", "CA", "NO", "KZ", "PL", "JP", "US"];
    static readonly int[] _ships = [5, 2, 3, 6, 1, 8, 9, 4, 10, 11];

    [Template("Stages/ResultScores")]
    static Node Scores() => Open(Modes.KillRace, page: 1);

    [Template("Stages/ResultDefeat")]
    static Node Defeat() => Open(Modes.KillRace, page: 1, winTeam: 2);

    [Template("Stages/ResultRanking")]
    static Node Ranking() => Open(Modes.FreeForAll, page: 1);

    [Template("Stages/ResultPodium")]
    static Node Best() => Open(Modes.KillRace, page: 2);

    [Template("Stages/Result")]
    static Node Rewards() => Open(Modes.KillRace, page: 3);

    static Node Open(int mode, int page, int winTeam = 1)
    {
        var stage = new Node("Stage");
        stage.Add(new Opening(mode, page, winTeam));
        return stage;
    }

    static Msg.CheckGameOverA Sample(int mode, int winTeam)
    {
        bool isAlone = mode == Modes.FreeForAll;
        var result = new Msg.CheckGameOverA { Mgo = new Msg.GameOver { Mode = mode, MapId = 1, WinTeam = winTeam, Team1 = winTeam == 1 ? 3 : 2, Team2 = winTeam == 1 ? 2 : 3 } };
        for (int i = 0; i < _names.Length; i++)
        {
            long id = i == 0 ? GameData.MyPlayerInfo!.Id : i;
            result.Players.Add(new Msg.PVPPlayer
            {
                Id = id, Name = _names[i], Region = _countries[i], Score = 500 - 30 * i, TeamID = isAlone ? i + 1 : i / 5 + 1, PosIdx = i % 5 + 1, ShipCfgId = _ships[i], CaptainCfgId = i + 1,
            });
            result.Mgo.Records.Add(new Msg.BattleRecord
            {
                PlayerID = id, Kills = Math.Max(0, 2 - i % 5), Bekills = i % 2, Dps = 12_836 - 2700 * (i % 5), BeDamage = 11_100 - 3300 * (i % 3), Score = isAlone ? i + 1 : 954.1f - 180.3f * (i % 5), Cup = 28, MatchScore = -1,
                BpScore = 30, Exp = 45, RewardGold = 320, ChestId = 5, ChestLv = 5, ShipExp = 60, NowShipLv = 13, ShipExpPackage = "1,2", AddGemByItem = 1, TodayGemPick = 6,
            });
        }
        long own = GameData.MyPlayerInfo!.Id, rival = 5;
        (result.Mgo.MvpID, result.Mgo.MvpIDOfLose) = winTeam == 1 ? (own, rival) : (rival, own);
        return result;
    }

    sealed class Opening(int mode, int page, int winTeam) : Component
    {
        protected override void OnStarted()
        {
            SamplePlayer.SetOut();
            GameData.BattleChests.Remove(3);
            GameData.Mode = mode;
            var levels = Config.ships_exp.All;
            (GameData.AllShips[5].Lv, GameData.AllShips[5].Exp) = (12, levels[12].Exp - 30);
            GameData.GameOverDataTmp = Sample(mode, winTeam);
            Node.Add(World.Templates.Make("battle_gameover_b")!);
            Run(GoOn());
        }

        async Routine GoOn()
        {
            await Wait.Until(() => GameOverBMgr.Ins is { GameOverUI.Page: not null });
            var result = GameOverBMgr.Ins!.GameOverUI;
            while (result.Index < page)
            {
                await Wait.Until(() => result.Page is { IsUIAnimationing: false });
                result.Continue();
            }
        }
    }
}

using Msg;

namespace Korvane;

/// <summary>What a battle adds to a quest, by the quest's kind.</summary>
static class Quests
{
    public const int ClanWin = 5, FromMates = 26, ForMates = 27;

    const int Streak = 12, BestScore = 13;

    /// <summary>How far it is after the battle. A defeat breaks a row of victories, but not one that is complete: that waits for its reward.</summary>
    public static int After(Config.adventure.Types.Record quest, int before, int mode, PVPPlayer sailed, BattleRecord record, bool won, bool isBest) =>
        quest.QuestType == Streak && !won && before < quest.Condition ? 0 : before + Progress(quest, before, mode, sailed, record, won, isBest);

    static int Progress(
        Config.adventure.Types.Record quest, int before, int mode, PVPPlayer sailed, BattleRecord record, bool won, bool isBest)
    {
        int win = won ? 1 : 0, best = isBest ? 1 : 0;
        bool withShip = quest.Param[0] == sailed.ShipCfgId, withCaptain = quest.Param.Count > 1 && quest.Param[1] == sailed.CaptainCfgId;
        bool isTwin = Config.ships.Of(sailed.ShipCfgId).SubBatch == 2;
        return quest.QuestType switch
        {
            1 or Streak => win,
            2 => mode == BattleModes.Stronghold ? win : 0,
            3 => mode == BattleModes.Escort ? win : 0,
            4 => best,
            6 => record.Kills,
            7 => record.MainHitKills,
            8 => isTwin ? 0 : record.TorpedoKills,
            9 => isTwin ? record.TorpedoKills : 0,
            10 => record.SubHitKills,
            11 => record.HornsKills,
            BestScore when mode != BattleModes.FreeForAll => Math.Max(0, (int)record.Score - before),     // the best single battle counts
            14 => withShip ? win : 0,
            15 => withShip && mode == BattleModes.Stronghold ? win : 0,
            16 => withShip && mode == BattleModes.Escort ? win : 0,
            17 => withShip ? best : 0,
            18 => withShip ? record.Kills : 0,
            19 => withCaptain ? win : 0,
            20 => withCaptain && mode == BattleModes.Stronghold ? win : 0,
            21 => withCaptain && mode == BattleModes.Escort ? win : 0,
            22 => withCaptain ? best : 0,
            23 => withCaptain ? record.Kills : 0,
            29 => mode == BattleModes.Stars ? win : 0,
            30 => withShip && mode == BattleModes.Stars ? win : 0,
            _ => 0,
        };
    }
}

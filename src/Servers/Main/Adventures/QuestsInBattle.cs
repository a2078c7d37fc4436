using Msg;

namespace Korvane;

/// <summary>What a battle adds to a quest, by the quest's kind.</summary>
static class QuestsInBattle
{
    /// <summary>How far it is after the battle. A defeat breaks a row of victories, but not one that is complete: that waits for its reward.</summary>
    public static int After(Config.adventure.Types.Record quest, int before, int mode, PVPPlayer sailed, BattleRecord record, bool won, bool isBest) =>
        quest.QuestType == Quests.WinsInARow && !won && before < quest.Condition ? 0 : before + Progress(quest, before, mode, sailed, record, won, isBest);

    static int Progress(
        Config.adventure.Types.Record quest, int before, int mode, PVPPlayer sailed, BattleRecord record, bool won, bool isBest)
    {
        int win = won ? 1 : 0, best = isBest ? 1 : 0;
        bool withShip = quest.Param[0] == sailed.ShipCfgId, withCaptain = quest.Param.Count > 1 && quest.Param[1] == sailed.CaptainCfgId;
        bool isTwin = Config.ships.Of(sailed.ShipCfgId).SubWeapon == Weapon.TwinTorpedo;
        return quest.QuestType switch
        {
            Quests.Wins or Quests.WinsInARow => win,
            Quests.StrongholdWins => mode == Modes.Stronghold ? win : 0,
            Quests.EscortWins => mode == Modes.Escort ? win : 0,
            Quests.StarWins => mode == Modes.Stars ? win : 0,
            Quests.BestPlayer => best,
            Quests.BestScore when mode != Modes.FreeForAll => Math.Max(0, (int)record.Score - before),     // the best single battle counts
            Quests.Sinkings => record.Kills,
            Quests.GunSinkings => record.MainHitKills,
            Quests.TorpedoSinkings => isTwin ? 0 : record.TorpedoKills,
            Quests.TwinTorpedoSinkings => isTwin ? record.TorpedoKills : 0,
            Quests.CrossbowSinkings => record.SubHitKills,
            Quests.RamSinkings => record.HornsKills,
            Quests.ShipWins => withShip ? win : 0,
            Quests.ShipStrongholdWins => withShip && mode == Modes.Stronghold ? win : 0,
            Quests.ShipEscortWins => withShip && mode == Modes.Escort ? win : 0,
            Quests.ShipStarWins => withShip && mode == Modes.Stars ? win : 0,
            Quests.ShipBestPlayer => withShip ? best : 0,
            Quests.ShipSinkings => withShip ? record.Kills : 0,
            Quests.CaptainWins => withCaptain ? win : 0,
            Quests.CaptainStrongholdWins => withCaptain && mode == Modes.Stronghold ? win : 0,
            Quests.CaptainEscortWins => withCaptain && mode == Modes.Escort ? win : 0,
            Quests.CaptainBestPlayer => withCaptain ? best : 0,
            Quests.CaptainSinkings => withCaptain ? record.Kills : 0,
            _ => 0,
        };
    }
}

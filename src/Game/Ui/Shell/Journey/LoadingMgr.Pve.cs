namespace Korvane;

/// <summary>A run through the campaign needs no battle server: the main server says how it begins, or how it goes on.</summary>
public sealed partial class LoadingMgr
{
    async Routine<bool> PreparePve()
    {
        var battle = BattleInfo.Ins;
        if (GameData.UseShipId == 0)
        {
            var run = await MainClient.Ins!.Insist(main => main.ContinuePveBattle());
            if (run.ShipCfgId == 0) return false;       // it has ended elsewhere
            // Told again, the last stage counts once; but he may have left before he had used what it brought.
            var last = await MainClient.Ins!.Insist(main => main.FinishPveBattle(true, run.CurHp, run.ShipCfgId, run.CurIndex - 1, run.RemainingTime));
            ForgetBuffs(battle);
            battle.WaitChooseBuffs.AddRange(last.BuffIds);
            battle.IsPveTimeOffered = last.IsWatchAd;
            foreach (int id in run.BuffIds) battle.AddCurBuffs(id);
            (battle.PveShipId, battle.PveCurHp, battle.PveIndex) = (run.ShipCfgId, run.CurHp, run.CurIndex);
            (battle.HasPveReBirthTime, battle.PveRemainingTime) = (run.HasRebirthTime, run.RemainingTime);
            return true;
        }

        int hp = GameData.GetShipAttributes(GameData.AllShips[GameData.UseShipId]).MaxHP();
        var start = await MainClient.Ins!.Insist(main => main.StartPveBattle(GameData.UseShipId, hp));
        if (!start.IsOk) return false;
        ForgetBuffs(battle);
        battle.WaitChooseBuffs.AddRange(start.BuffIds);
        (battle.PveShipId, battle.PveCurHp, battle.PveIndex) = (GameData.UseShipId, -1, 1);
        (battle.HasPveReBirthTime, battle.PveRemainingTime) = (true, Config.pve_config.Row.BattleDurTime);
        return true;
    }

    static void ForgetBuffs(BattleInfo battle)
    {
        battle.CurPveBuffs.Clear();
        battle.CurPveBuffList.Clear();
        battle.WaitChooseBuffs.Clear();
        battle.IsPveTimeOffered = false;
    }
}

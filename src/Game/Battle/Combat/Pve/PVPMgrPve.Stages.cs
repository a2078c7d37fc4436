namespace Korvane;

/// <summary>How a stage is set up.</summary>
public sealed partial class PVPMgrPve
{
    const int WeakEnemy = 19;

    /// <summary>The coating by which one knows the strongest of them.</summary>
    const int BossCoating = -1;

    async Routine IOpenStage()
    {
        Info.ClearNeedHides();
        var stage = PveStage.Of(Chapter, Info.PveIndex);
        Sea.Lay(stage.Reefs);
        Depart(stage.OwnPlace);
        long[] gone = [.. _enemies.Select(enemy => enemy.Info.Id)];
        foreach (var enemy in _enemies)
        {
            enemy.Node.Destroy();
            Ships.Remove(enemy.Info.Id);
        }
        _enemies.Clear();
        foreach (var foe in stage.Foes) _enemies.Add(Bring(foe));
        BattleUI.Ins?.RefreshUI(gone);
        PTU.Refresh();
        Weaken();

        Info.GameOver = false;
        (PTU.CanRemaing, Mask.Node.Active, Mask.Alpha) = (false, true, 1);
        await Mask.FadeTo(0, OpeningTime);
        (PTU.CanRemaing, Mask.Node.Active) = (true, false);
    }

    /// <summary>The own ship starts anew, loaded and at rest, with the hull that she has left.</summary>
    void Depart(int place)
    {
        Info.MyInfo.PosIdx = place;
        MyShipControl.ChangeTargetShip(null);
        MyShipControl.TargetShipF = null;
        MyShipControl.InitPos(Info.BirthPos[1][place], Info.BirthRot[1][place]);
        MyShipControl.Refit();
        if (CameraCenter.Ins is { } view) view.Node.Heading = MyShipControl.Node.Heading;
    }

    ShipControl Bring(PveStage.Foe foe)
    {
        var me = GameData.MyPlayerInfo!;
        var enemy = Enter(new PVPPlayer
        {
            Id = _enemies.Count + 1, Name = LanguagesTool.GetString(foe.Name), Region = me.Region, Score = me.Score, BestScore = me.BestScore, TeamID = 2, PosIdx = foe.Place,
            ShipCfgId = foe.Ship, ShipLv = foe.Lv, ShipGrade = Config.ships_exp.Of(foe.Lv).NeedQLv,
            CaptainCfgId = me.NowCaptain, CaptainLv = GameData.AllCaptains[me.NowCaptain].Lv, CoatingId = foe.IsBoss ? BossCoating : 0,
        });
        enemy.ExtraLvAdd = foe.BeyondLv * Config.pve_config.Row.ExtraLvAdd;
        enemy.CurHP = enemy.MaxHP;
        enemy.Node.Add(new PVEAIController());
        return enemy;
    }

    /// <summary>Captains stay below: nobody uses his skill on an expedition.</summary>
    ShipControl Enter(PVPPlayer player)
    {
        var ship = Bring(player);
        ship.Node.Add(new PVEShip());
        if (ship.Cap is { } captain) captain.Node.Active = false;
        return ship;
    }

    void Weaken()
    {
        if (Info.GetBuffAdd(WeakEnemy) is not (> 0 and var share)) return;
        var enemy = GameRandom.Of(_enemies);
        enemy.CurHP = Math.Max(1, (int)((1 - share) * enemy.CurHP));
    }
}

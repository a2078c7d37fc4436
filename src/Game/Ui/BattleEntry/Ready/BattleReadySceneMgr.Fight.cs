namespace Korvane;

/// <summary>What the large button does.</summary>
public sealed partial class BattleReadySceneMgr
{
    /// <summary>The server draws what a battle is about; this is what it is asked for.</summary>
    const int AnyMode = 1;

    /// <summary>A clan's room that opens for players of all regions.</summary>
    const int GlobalRoom = 1;

    public void Fight()
    {
        if (IsUIAnimationing || CurSelectedItem is not { } chosen) return;
        if (!Menu.MayBegin()) return;
        if (chosen.Ship.CaptainId == 0) Menu.Refuse("[[no_captain_prompt]]");
        else if (ActiveMatchInfo != null) StartActiveMatch(chosen.Ship);
        else Run(Start(chosen));
    }

    async Routine Start(BattleShipItemUI chosen)
    {
        var ship = chosen.Ship;
        if (FromBoss || !FromMenu && !FromTraining) SoundMgr.Play("ButtonOn");
        if (FromBoss) await StartBoss(ship);
        else if (FromMenu) await StartNormal(ship);
        else if (FromPve) StartPve(ship);
        else if (FromTraining) await StartTraining(ship);
        else if (IsSelfCreate) await OpenRoom(ship);
        else await Return(ship);
    }

    async Routine StartNormal(MyShip ship)
    {
        Guide4MainMgr.StepOn(SetSail, FightBtn.Node);
        Client.PlayerActionToS(PlayAcionType.TapBeginBattle);
        await Menu.Busy(Client.ChangeMyShip(ship.CfgId));
        WaitForMatch();
    }

    /// <summary>Where all ships of a quality sail, the others follow the chosen one.</summary>
    void StartActiveMatch(MyShip chosen)
    {
        var ships = Fleet.Pool.Count == 0 ? [chosen] : Items.Select(item => item.Ship).OrderBy(ship => ship != chosen).ToList();
        WaitForMatch().InitByActiveMatch(ActiveMatchInfo!.Type, string.Join(',', ships.Select(ship => ship.CfgId)), string.Join(',', ships.Select(ship => ship.CaptainId)));
    }

    static WaitBattleBeginMgr WaitForMatch()
    {
        GameData.SetBattleKind();
        GameData.Mode = AnyMode;
        return Menu.Show<WaitBattleBeginMgr>();
    }

    async Routine StartBoss(MyShip ship)
    {
        await Menu.Busy(Client.ChangeMyShip(ship.CfgId));
        if (await Menu.Busy(Client.IChallengeBoss()))
        {
            GameData.SetBattleKind(BattleMode.Boss);
            World.Scenes.Load("loading");
            return;
        }
        var boss = await Menu.Busy(Client.GetClanBossInfo());
        var screen = Menu.Opened<BossBattleSceneMgr>();
        Close();
        if (boss.Rlt == Msg.GetClanBossInfoA.Types.Rlt.Success)
        {
            screen?.Init(boss);
            return;
        }
        screen?.Node.Destroy();
        Menu.ChangeToMain(forceBack: true);
    }

    void StartPve(MyShip ship)
    {
        GameData.SetBattleKind(BattleMode.Pve);
        GameData.UseShipId = ship.CfgId;
        World.Scenes.Load("loading");
    }

    async Routine StartTraining(MyShip ship)
    {
        await Menu.Busy(Client.BeginTraining(ship.CfgId, ship.CaptainId));
        if (GameData.PVPServerHost == "") Menu.ShowPromptDialog("[[wait_battle_time_out]]", 1);
        else World.Scenes.Load("loading");
    }

    async Routine OpenRoom(MyShip ship)
    {
        await Menu.Busy(Client.ChangeMyShip(ship.CfgId));
        if (await Menu.Busy(Client.CreateClanMatchRoom(GlobalRoom))) Close();
    }

    /// <summary>Back into the room, which goes on with the new ship.</summary>
    async Routine Return(MyShip ship)
    {
        await Menu.Busy(Client.ChangeMyShip(ship.CfgId));
        if (RoomId != 0) await Menu.Busy(Client.EndChangeBattleShipAndCap(RoomId));
        Close();
    }
}

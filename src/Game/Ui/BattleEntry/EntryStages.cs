namespace Korvane;

static class EntryStages
{
    [Template("Stages/Modes")]
    static Node Modes() => Stage.Menu(SetOut, menu => menu.Show<ChooseBattleModeMgr>());

    [Template("Stages/ModesFirst")]
    static Node First() => Stage.Menu(SamplePlayer.BeginAnew, menu => menu.Show<ChooseBattleModeMgr>());

    [Template("Stages/BattleReady")]
    static Node Ready() => Prepare(_ => { });

    [Template("Stages/BattleReadyCaptains")]
    static Node Captains() => Prepare(ready => ready.ChangeCaptain());

    [Template("Stages/BattleReadyCrews")]
    static Node Crews() => Prepare(ready => ready.ShowForms());

    [Template("Stages/Waiting")]
    static Node Waiting() => Stage.Menu(SetOut, menu => menu.Show<WaitBattleBeginMgr>());

    static Node Prepare(Action<BattleReadySceneMgr> then) => Stage.Menu(SetOut, menu => menu.Play(Prepare(menu, then)));

    static async Routine Prepare(MenuMgr menu, Action<BattleReadySceneMgr> then)
    {
        menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: true, fromTeam: false);
        await Wait.Until(() => BattleReadySceneMgr.Ins?.CurSelectedItem != null);
        then(BattleReadySceneMgr.Ins!);
    }

    static void SetOut()
    {
        SamplePlayer.SetOut();
        GameData.ActiveMatchList.Add(new MyActiveMatchInfo
        {
            MatchId = 1, Type = (int)ActiveMatchKind.OneShip, Param = 5, CurEndTime = GameData.TimeIn(101_553), NextBeginTime = GameData.TimeIn(500_000), SettlementTime = GameData.TimeIn(101_700),
        });
        GameData.CrewFormList.AddRange([new Msg.CrewForm { Index = 1, FormStr = "3,28,14,9,2,52" }, new Msg.CrewForm { Index = 2, Name = "Storm watch" }, new Msg.CrewForm { Index = 3 }]);
        GameData.MyTaskList[1] = new Msg.DailyTask { Id = 1, Condition = 3, BattleTaskId = BattleTasks.WithShip, Param = 5 };
        int lv = 14;
        foreach (var ship in GameData.AllShips.Values.Where(ship => ship.Builded)) (ship.Lv, ship.Grade, ship.CaptainId) = (lv -= 2, ship.CfgId % 3 + 1, ship.CfgId == 6 ? 0 : ship.CfgId % 3 + 1);
        foreach (var captain in GameData.AllCaptains.Values) (captain.Owned, captain.Lv) = (captain.CfgId < 9, 1 + captain.CfgId * 5 % 8);
    }
}

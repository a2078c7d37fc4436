namespace Korvane;

static class HomeStages
{
    [Template("Stages/Home")]
    static Node Home() => Stage.Menu(SamplePlayer.SetOut);

    /// <summary>The first day.</summary>
    [Template("Stages/HomeFirst")]
    static Node First() => Stage.Menu(SamplePlayer.BeginAnew);

    [Template("Stages/HomeNight")]
    static Node Night() => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        var harbour = menu.MainCamPanel.Get<Harbour>();
        (harbour.Enabled, harbour.Day.Active, harbour.Night.Active) = (false, false, true);
    });

    /// <summary>What else the chest slots and the battle button show.</summary>
    [Template("Stages/HomeStates")]
    static Node States() => Stage.Menu(() =>
    {
        SamplePlayer.SetOut();
        GameData.BattleChests.Clear();
        GameData.BPInfo = new Msg.GetBattlePassInfoA { VipState = 1 };
        GameData.MyPlayerInfo!.OnlineHookTime = GameData.MyPlayerInfo.LimitHookTime = GameData.TimeAgo(9000);
        (GameData.IsMaintaining, GameData.SysMaintainTime) = (true, GameData.TimeIn(2530));
        SamplePlayer.Put(2, 2, state: 1, seconds: 8040).AdOpenTimes = 2;
        SamplePlayer.Put(3, 3, state: 0, seconds: 28_800, isMvp: true).AdOpenTimes = 2;
        SamplePlayer.Put(4, 2, state: 0, seconds: 10_800);
        SamplePlayer.Put(5, 4, state: 0, seconds: 86_400);
    });

    [Template("Stages/LevelUp")]
    static Node LevelUp() => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        GameData.MyPlayerInfo!.Score = 200;
        Show(menu, "LvUpPanel");
    });

    [Template("Stages/PlayerLevelUp")]
    static Node PlayerLevelUp() => Stage.Menu(SamplePlayer.SetOut, menu => Show(menu, "PlayerLvUpPanel").Get<PlayerLvUpMgr>().Init(isOpenCrew: true));

    static Node Show(MenuMgr menu, string panel)
    {
        var node = Resources.Load("Scenes/" + panel)!;
        menu.MainCanvas.Add(node);
        return node;
    }
}

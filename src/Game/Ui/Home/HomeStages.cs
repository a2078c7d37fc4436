using Msg;

namespace Korvane;

static class HomeStages
{
    [Template("Stages/Home")]
    static Node Home() => Stage.Menu(SamplePlayer.SetOut);

    /// <summary>The first day.</summary>
    [Template("Stages/HomeFirst")]
    static Node First() => Stage.Menu(SamplePlayer.BeginAnew);

    [Template("Stages/HomeNight")]
    static Node Night() => Stage.Menu(SamplePlayer.SetOut, menu => Sail(menu, 338).AlwaysNight = true);

    /// <summary>A little later, on the other side of the island.</summary>
    [Template("Stages/HomeSea")]
    static Node Sea() => Stage.Menu(SamplePlayer.SetOut, menu => Sail(menu, 203).AlwaysNight = false);

    /// <summary>With an offer of the festival.</summary>
    [Template("Stages/HomeHoliday")]
    static Node Holiday() => Stage.Menu(() =>
    {
        SamplePlayer.SetOut();
        GameData.Offer(new HolidayPromotion { Id = 1, RefreshSeconds = 116_400 });
    });

    /// <summary>The sea alone, when something happens there.</summary>
    [Template("Stages/SeaFight")]
    static Node Fight() => Fight(isMonster: false);

    [Template("Stages/SeaMonster")]
    static Node Monster() => Fight(isMonster: true);

    /// <summary>What else the chest slots and the battle button show.</summary>
    [Template("Stages/HomeStates")]
    static Node States() => Stage.Menu(() =>
    {
        EventStages.SetOut();
        GameData.BattleChests.Clear();
        GameData.BPInfo!.VipState = 1;
        GameData.MyPlayerInfo!.OnlineHookTime = GameData.MyPlayerInfo.LimitHookTime = GameData.TimeAgo(9000);
        (GameData.IsMaintaining, GameData.SysMaintainTime) = (true, GameData.TimeIn(2530));
        SamplePlayer.Put(2, 2, ChestStates.Unlocking, 8040).AdOpenTimes = 2;
        SamplePlayer.Put(3, 3, ChestStates.Locked, 28_800, isMvp: true).AdOpenTimes = 2;
        SamplePlayer.Put(4, 2, ChestStates.Locked, 10_800);
        SamplePlayer.Put(5, 4, ChestStates.Locked, 86_400);
    });

    [Template("Stages/SeaCargo")]
    static Node Cargo() => Stage.Menu(SamplePlayer.SetOut, menu => menu.Open<OnHookRewardSceneMgr>(cargo => cargo.Init(new()
    {
        OnHookDurTime = 27_600,
        Rewards =
        {
            new SignItem { ItemType = SignItem.Types.SignItemType.Gold, Num = 252 }, new SignItem { ItemType = SignItem.Types.SignItemType.Gem, Num = 3 },
            new SignItem { ItemType = SignItem.Types.SignItemType.Pice, Pices = new() { ShipCfgId = 5, PiceType = ModuleType.MtCannon, PiceCnt = 12 } },
            new SignItem { ItemType = SignItem.Types.SignItemType.Pice, Pices = new() { CapCfgId = 3, PiceCnt = 4 } }, new SignItem { ItemType = SignItem.Types.SignItemType.CrewToken, Num = 3 },
        },
    })));

    [Template("Stages/LevelUp")]
    static Node LevelUp() => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        GameData.MyPlayerInfo!.Score = 200;
        Show(menu, "LvUpPanel");
    });

    [Template("Stages/PlayerLevelUp")]
    static Node PlayerLevelUp() => Stage.Menu(SamplePlayer.SetOut, menu => Show(menu, "PlayerLvUpPanel").Get<PlayerLvUpMgr>().Init(isOpenCrew: true));

    static Node Fight(bool isMonster) => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        Sail(menu, 20).AlwaysNight = false;
        menu.ChangeVisible();
        var sea = menu.MainCamPanel.Get<Menu1Mgr>();
        sea.HideShip(visible: true);
        sea.Spawn(isMonster);
    });

    /// <param name="at">In degrees of the way around the island.</param>
    static HomeIsland Sail(MenuMgr menu, float at)
    {
        menu.MainCamPanel.Get("Center").Heading = -at;
        return menu.MainCamPanel.Get("HomeIsland").Get<HomeIsland>();
    }

    static Node Show(MenuMgr menu, string panel)
    {
        var node = Resources.Load("Scenes/" + panel)!;
        menu.MainCanvas.Add(node);
        return node;
    }
}

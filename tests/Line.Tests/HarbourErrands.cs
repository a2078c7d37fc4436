using Msg;
using static Korvane.Tests.Errand;

namespace Korvane.Tests;

/// <summary>What a player can do alone, without leaving the harbour.</summary>
static class HarbourErrands
{
    /// <summary>Days that have a festival, and an anniversary.</summary>
    const int Festival = 21, Anniversary = 212;

    public static Errand[] All =>
    [
        new("RenameA", At(() =>
        {
            Menu.Show<ModifyInfoMgr>().Name.Focus();
            Menu.World.Input.Type("Grace");
        }, "[[settings_done]]"), me => me.Info.RenameTimes = 2),
        new("CompleteGuideA", At(() => Menu.Show<NewNameMgr>(), "[[settings_done]]"), me => me.Guides.Clear()),
        new("CompleteGuideStepA", _ =>
        {
            var guide = Resources.Load("Scenes/GuidePanel")!;
            Menu.MainCanvas.Add(guide);
            guide.Get<Guide4MainMgr>().Begin(10, null);
        }),
        new("ToRateA", At(() => Menu.ToRateTips(), "[[todo]]")),
        new("ChannelBindA", At(() =>
        {
            GameData.SaveLoginInfo(LoginTypes.GooglePlayGames, "7", "Juniper");
            Menu.Show<SettingSceneMgr>();
        }, "[[logout]]"), me => me.Bound = "His account there"),
        new("ChannelValidA", sailor => sailor.Do(MainClient.Ins!.ChannelValid("GP", "7"))),
        new("ReceiveFBRewardA", sailor => sailor.Do(MainClient.Ins!.ReceiveFBReward("grace@harbour.example"))),

        // Gifts and events
        new("ReceiveSignA", At<SignSceneMgr>(() => Menu.Show<SignSceneMgr>(), calendar => calendar.ReceiveBtn)),
        new("ReceiveNewSignA", At<NewSignMgr>(() => Menu.ShowDialog("NewSignDialog"), gifts => gifts.Btn)),
        new("ReceiveTimeLimitSignA", At<TimeLimitSignMgr>(() => Menu.ShowDialog("TimeLimitSignDialog"), gifts => gifts.Btn)) { Days = Festival },
        new("ReceiveTopUpRewardA", At<TopUpMgr>(() => Menu.ShowDialog("TopUpDialog"), jars => jars.Items[0].Btn), me => me.Fairs.Gems = 1000) { Days = Festival },
        new("ExchangeAnniversaryItemA", At<AnniversaryItemUI>(() => Menu.ShowDialog("AnniversaryDialog"), present => present.Btn), me => me.Fairs.Tokens = 100) { Days = Anniversary },
        new("ReceiveNewPlayerScoreRewardA", At<NewPlayerScoreItemUI>(() => Menu.ShowDialog("NewPlayerScoreDialog"), step => step.Btn)),
        new("ReceiveGiveSkinTokenA", At<GiveSkinTokenMgr>(() => Menu.ShowDialog("GiveSkinTokenDialog"), board => board.Btn), me => me.Fairs.SkinTokens = 12),
        new("ExchangeCdkeyA", At(() => Menu.Show<CdkeyDialogMgr>().Code.Content = "FAIRWINDS", "[[open]]")),
        new("ReceiveAdGemA", At<MainAdDialogMgr>(() => Menu.Open<MainAdDialogMgr>(), film => film.Btn)),
        new("ReceiveAdPromotionA", At<AdPromotionDialogMgr>(() => Menu.Open<AdPromotionDialogMgr>(), theatre => theatre.Btn)),
        new("ReceiveAdExtraRewardA", sailor =>
        {
            sailor.GoToBattle();
            sailor.Until(() => PVPMgr.OwnShip != null);
            sailor.Until(() => sailor.Find<GameOverPanel1>() != null || sailor.IsHome(), 400);
            sailor.Press<GameOverPanel1>(result => result.AdBtn);
        }),
        new("ReceiveAdventureRewardA", At<AdventureUIMgr>(() => Menu.ChangeToAdventure(), quests => AdventureMapMgr.Ins!.IsAnimationing ? null : quests.ReceiveBtn.Node),
            me => me.Info.CurAdventure = new() { Id = 1, Progress = 1 }),
        new("GetKillSeaMonsterRewardsA", _ => Menu1Mgr.Ins!.Spawn(isMonster: true)),
        new("GetOnHookRewardsA", _ => OnHookRewardSceneMgr.Collect(isSimple: true), me => me.IdleSince = me.LeftAt.AddHours(-9)),

        // Chests
        new("OpenChestA", At<OpenBoxDialogMgr>(() => Menu.ShowOpenBox(1), chest => chest.Btn1), me => Put(me, 1)),
        new("ChestLineUpA", At(() => Menu.ShowOpenBox(2), "[[to_line_up]]"), me =>
        {
            me.PassVip = 1;
            Put(me, 1, ChestStates.Unlocking);
            Put(me, 2);
        }),
        new("ReduceChestTimeByAdA", At<OpenBoxDialogMgr>(() => Menu.ShowOpenBox(1), chest => chest.Btn3), me => Put(me, 1, ChestStates.Unlocking)),
        new("PickChestA", At<OpenBoxDialogMgr>(() => Menu.ShowOpenBox(1), chest => chest.Btn2), me => Put(me, 1, ChestStates.Unlocking)),
        new("PickExtraChestA", At<ExtraBoxDialogMgr>(() => Menu.Show<ExtraBoxDialogMgr>(), chest => chest.NeedDiamond.Node),
            me => me.Info.ExtraChest = new() { Quality = 3, Arena = 1, RemainTime = 3600 }),
        new("PickFreeChestA", At<GiftBoxDialog>(() => Menu.Open<GiftBoxDialog>(gift => gift.Init(1)), gift => gift.TakeBtn)),
        new("PickTaskChestA", At(() => Menu.Show<TaskBoxDialog>().Init((IsTask: true, TaskRewards.DailyChest, CanOpen: true)), "[[open]]"), me => me.TaskScore = 200),
        new("PickTaskWeeklyChestA", At(() => Menu.Show<TaskBoxDialog>().Init((IsTask: true, TaskRewards.FirstWeekly, CanOpen: true)), "[[open]]"), me => me.WeeklyTaskScore = 2000),
        new("PickLeagueChestA", At(() => Menu.Open<LeagueChestMgr>(), "[[receive]]"), me => me.Info.LeagueState = LeagueStates.Chest),

        // The shop
        new("BuyModuleA", At<PartsPanelUI>(() => ShopSceneMgr.Open(ShopSection.Pieces), pieces => pieces.Shelf[1].Buy.Node)),
        new("BuyDailyPiceA", At<DailyPartsDialogMgr>(() => Menu.Open<DailyPartsDialogMgr>(pieces => pieces.Init(1)), pieces => pieces.Items[0].Node)),
        new("BuyChestA", At<ShopBoxDialog>(() => Menu.Open<ShopBoxDialog>(chest => chest.Init(GameData.ShopChestList[0].ChestCfgId)), chest => chest.Btn.Node)),
        new("ExchangeA", At<GoldPanelUI>(() => ShopSceneMgr.Open(ShopSection.Gold), gold => gold.Shelf[1].Buy.Node)),
        new("ReceiveShopFreeAwardsA", At<GoldPanelUI>(() => ShopSceneMgr.Open(ShopSection.Gold), gold => gold.Shelf[0].Buy.Node),
            me => me.Shop.FreeAwards = new() { Gold = 100 }),
        new("ReceiveVipAwardA", At<VipDialogMgr>(() => Menu.Show<VipDialogMgr>().Init(2), month => month.ReceiveBtn),
            me => (me.VipEnds, me.Info.VipRewardNum) = (me.LeftAt.AddDays(20), 1)),
        new("BuyPromotionA", At<PromotionDialogMgr>(() => Menu.Show<PromotionDialogMgr>().Init((1, 2)), pieces => pieces.Lines[0].Node, "[[yes]]")),
        new("BuyHolidayPromotionA", At<HolidayPromotionDialogMgr>(() => ShowFestivalOffer(isForMoney: false), offer => offer.Btn.Node)) { Days = Festival },

        // For money
        new("BoughtGoodsA", At<DiamondPanelUI>(() => ShopSceneMgr.Open(ShopSection.Gems), gems => gems.Shelf[1].Buy.Node)),
        new("BuyIapPromotionA", At<VipDialogMgr>(() => Menu.Show<VipDialogMgr>().Init(1), month => month.Btn.Node)),
        new("BuyIapHolidayPromotionA", At<HolidayPromotionDialogMgr>(() => ShowFestivalOffer(isForMoney: true), offer => offer.Btn.Node)) { Days = Festival },
        new("SelectedCustomizePackA", At<CustomizePackMgr>(() =>
        {
            Menu.ShowDialog("CustomizePackDialog");
            for (int level = 0; level < 3; level++) CustomizePackMgr.Ins!.ItemOnClick(level, 1);
        }, trunk => trunk.BuyBtn.Node)) { Days = Festival },

        // Tasks and seasons
        new("AchievementFinishA", At<AchievementItemUI>(() => Menu.Open<AchievementSceneMgr>(), achievement => achievement.ReceiveBtn)),
        new("ReceiveDailyTaskA", At<DailyTaskItemUI>(DailyTaskSceneMgr.Open, task => task.ReceiveBtn), me => me.Tasks[0].Process = 100),
        new("ReceiveDailyTaskRewardA", At<DailyTaskSceneMgr>(DailyTaskSceneMgr.Open, tasks => tasks.Rewards[0].Node), me => me.TaskScore = 200),
        new("ReceiveBattlePassRewardA", At<BattlePassRewardItemUI>(BattlePassSceneMgr.Open, level => level.Free.Prize.Kind == PrizeKind.Chest ? level.Btn : null),
            me => me.PassScore = 5000),
        new("BattlePassQuickLvUpA", At<BattlePassRewardItemUI>(BattlePassSceneMgr.Open, level => level.CostBtn), me => (me.PassVip, me.PassScore) = (1, 100)),
        new("BuySeasonShopItemA", At<SeasonShopItemUI>(() => Menu.Open<SeasonShopMgr>(), goods => goods.Goods.Prize.Kind == PrizeKind.Chest ? goods.Btn.Node : null),
            me => me.Info.SeasonToken = 500),
        new("SeasonChangeInfoA", sailor =>
        {
            (sailor.Servers.Accounts.All.Single().Season, GameData.MyPlayerInfo!.SeasonEndTime) = (28, GameData.Now);
            Menu.CheckIndex = (int)TPopWindowsType.NewSeason;
        }),
    ];

    static MenuMgr Menu => MenuMgr.Ins!;

    static void ShowFestivalOffer(bool isForMoney) =>
        Menu.Show<HolidayPromotionDialogMgr>().Init(GameData.HolidayPromotionList.Keys.First(id => Config.onsale.Of(id).IapShopId != 0 == isForMoney));

    /// <summary>A chest in its slot.</summary>
    static void Put(Account me, int slot, int state = ChestStates.Locked)
    {
        me.Chests.Add(new BattleChest { Idx = slot, Quality = 3, Arena = 1, State = state, AdOpenTimes = 2 });
        me.ChestReady[slot] = me.LeftAt.AddHours(3);
    }
}

using Msg;

namespace Korvane.Tests;

/// <summary>What a player can do alone, without leaving the harbour.</summary>
static class HarbourErrands
{
    /// <summary>Days that have a festival, and an anniversary.</summary>
    const int Festival = 21, Anniversary = 212;

    public static Errand[] All =>
    [
        // Himself
        new("RenameA", sailor =>
        {
            Menu.Show<ModifyInfoMgr>().Name.Focus();
            sailor.World.Input.Type("Grace");
            sailor.Press("[[settings_done]]");
        }, me => me.Info.RenameTimes = 2),
        new("CompleteGuideA", sailor =>
        {
            Menu.Show<NewNameMgr>();
            sailor.Press("[[settings_done]]");
        }, me => me.Guides.Clear()),
        new("CompleteGuideStepA", _ =>
        {
            var guide = Resources.Load("Scenes/GuidePanel")!;
            Menu.MainCanvas.Add(guide);
            guide.Get<Guide4MainMgr>().Begin(10, null);
        }),
        new("ChannelBindA", sailor =>
        {
            GameData.SaveLoginInfo(LoginTypes.GooglePlayGames, "7", "Juniper");
            Menu.Show<SettingSceneMgr>();
            sailor.Press("[[logout]]");
        }, me => me.Bound = "His account there"),
        new("ToRateA", sailor =>
        {
            Menu.ToRateTips();
            sailor.Press("[[todo]]");
        }),

        // Gifts and events
        new("ReceiveSignA", sailor =>
        {
            Menu.Show<SignSceneMgr>();
            sailor.Press<SignSceneMgr>(calendar => calendar.ReceiveBtn);
        }),
        new("ReceiveNewSignA", sailor =>
        {
            Menu.ShowDialog("NewSignDialog");
            sailor.Press<NewSignMgr>(gifts => gifts.Btn);
        }),
        new("ReceiveTimeLimitSignA", sailor =>
        {
            Menu.ShowDialog("TimeLimitSignDialog");
            sailor.Press<TimeLimitSignMgr>(gifts => gifts.Btn);
        }) { Days = Festival },
        new("ReceiveTopUpRewardA", sailor =>
        {
            Menu.ShowDialog("TopUpDialog");
            sailor.Press<TopUpMgr>(jars => jars.Items[0].Btn);
        }, me => me.Fairs.Gems = 1000) { Days = Festival },
        new("ExchangeAnniversaryItemA", sailor =>
        {
            Menu.ShowDialog("AnniversaryDialog");
            sailor.Press<AnniversaryItemUI>(present => present.Btn);
        }, me => me.Fairs.Tokens = 100) { Days = Anniversary },
        new("ReceiveNewPlayerScoreRewardA", sailor =>
        {
            Menu.ShowDialog("NewPlayerScoreDialog");
            sailor.Press<NewPlayerScoreItemUI>(step => step.Btn);
        }),
        new("ReceiveGiveSkinTokenA", sailor =>
        {
            Menu.ShowDialog("GiveSkinTokenDialog");
            sailor.Press<GiveSkinTokenMgr>(board => board.Btn);
        }, me => me.Fairs.SkinTokens = 12),
        new("ExchangeCdkeyA", sailor =>
        {
            Menu.Show<CdkeyDialogMgr>().Code.Content = "FAIRWINDS";
            sailor.Press("[[open]]");
        }),
        new("ReceiveAdGemA", sailor =>
        {
            Menu.Open<MainAdDialogMgr>();
            sailor.Press<MainAdDialogMgr>(film => film.Btn);
        }),
        new("ReceiveAdPromotionA", sailor =>
        {
            Menu.Open<AdPromotionDialogMgr>();
            sailor.Press<AdPromotionDialogMgr>(theatre => theatre.Btn);
        }),
        new("ReceiveAdventureRewardA", sailor =>
        {
            Menu.ChangeToAdventure();
            sailor.Press<AdventureUIMgr>(quests => AdventureMapMgr.Ins!.IsAnimationing ? null : quests.ReceiveBtn);
        }, me => me.Info.CurAdventure = new() { Id = 1, Progress = 1 }),
        new("GetKillSeaMonsterRewardsA", _ => Menu1Mgr.Ins!.Spawn(isMonster: true)),
        new("GetOnHookRewardsA", _ => OnHookRewardSceneMgr.Collect(isSimple: true), me => me.IdleSince = me.LeftAt.AddHours(-9)),

        new("ReceiveAdExtraRewardA", sailor =>
        {
            sailor.Do(MainClient.Ins!.JoinMatch(1));
            sailor.Until(() => GameData.RoomID != 0);
            sailor.World.Scenes.Load("loading");
            sailor.Until(() => PVPMgr.OwnShip != null);
            sailor.Until(() => sailor.Find<GameOverPanel1>() != null || sailor.IsHome(), 400);
            sailor.Press<GameOverPanel1>(result => result.AdBtn);
        }),

        // Chests
        new("OpenChestA", sailor =>
        {
            Menu.ShowOpenBox(1);
            sailor.Press<OpenBoxDialogMgr>(chest => chest.Btn1);
        }, me => Put(me, 1)),
        new("ChestLineUpA", sailor =>
        {
            Menu.ShowOpenBox(2);
            sailor.Press("[[to_line_up]]");
        }, me =>
        {
            me.PassVip = 1;
            Put(me, 1, ChestStates.Unlocking);
            Put(me, 2);
        }),
        new("ReduceChestTimeByAdA", sailor =>
        {
            Menu.ShowOpenBox(1);
            sailor.Press<OpenBoxDialogMgr>(chest => chest.Btn3);
        }, me => Put(me, 1, ChestStates.Unlocking)),
        new("PickChestA", sailor =>
        {
            Menu.ShowOpenBox(1);
            sailor.Press<OpenBoxDialogMgr>(chest => chest.Btn2);
        }, me => Put(me, 1, ChestStates.Unlocking)),
        new("PickExtraChestA", sailor =>
        {
            Menu.Show<ExtraBoxDialogMgr>();
            sailor.Press<ExtraBoxDialogMgr>(chest => chest.NeedDiamond);
        }, me => me.Info.ExtraChest = new() { Quality = 3, Arena = 1, RemainTime = 3600 }),
        new("PickFreeChestA", sailor =>
        {
            Menu.Open<GiftBoxDialog>(gift => gift.Init(1));
            sailor.Press<GiftBoxDialog>(gift => gift.TakeBtn);
        }),
        new("PickTaskChestA", sailor =>
        {
            Menu.Show<TaskBoxDialog>().Init((IsTask: true, TaskRewards.DailyChest, CanOpen: true));
            sailor.Press("[[open]]");
        }, me => me.TaskScore = 200),
        new("PickTaskWeeklyChestA", sailor =>
        {
            Menu.Show<TaskBoxDialog>().Init((IsTask: true, TaskRewards.FirstWeekly, CanOpen: true));
            sailor.Press("[[open]]");
        }, me => me.WeeklyTaskScore = 2000),
        new("PickLeagueChestA", sailor =>
        {
            Menu.Open<LeagueChestMgr>();
            sailor.Press("[[receive]]");
        }, me => me.Info.LeagueState = LeagueStates.Chest),

        // The shop
        new("BuyModuleA", sailor =>
        {
            ShopSceneMgr.Open(ShopSection.Pieces);
            sailor.Press<PartsPanelUI>(pieces => pieces.Shelf[1].Buy);
        }),
        new("BuyDailyPiceA", sailor =>
        {
            Menu.Open<DailyPartsDialogMgr>(pieces => pieces.Init(1));
            sailor.Press<DailyPartsDialogMgr>(pieces => pieces.Items[0]);
        }),
        new("BuyChestA", sailor =>
        {
            Menu.Open<ShopBoxDialog>(chest => chest.Init(GameData.ShopChestList[0].ChestCfgId));
            sailor.Press<ShopBoxDialog>(chest => chest.Btn);
        }),
        new("ExchangeA", sailor =>
        {
            ShopSceneMgr.Open(ShopSection.Gold);
            sailor.Press<GoldPanelUI>(gold => gold.Shelf[1].Buy);
        }),
        new("ReceiveShopFreeAwardsA", sailor =>
        {
            ShopSceneMgr.Open(ShopSection.Gold);
            sailor.Press<GoldPanelUI>(gold => gold.Shelf[0].Buy);
        }, me => me.Shop.FreeAwards = new() { Gold = 100 }),
        new("ReceiveVipAwardA", sailor =>
        {
            Menu.Show<VipDialogMgr>().Init(2);
            sailor.Press<VipDialogMgr>(month => month.ReceiveBtn);
        }, me => (me.VipEnds, me.Info.VipRewardNum) = (me.LeftAt.AddDays(20), 1)),
        new("BuyPromotionA", sailor =>
        {
            Menu.Show<PromotionDialogMgr>().Init((1, 2));
            sailor.Press<PromotionDialogMgr>(pieces => pieces.Lines[0]);
            sailor.Press("[[yes]]");
        }),
        new("BuyHolidayPromotionA", sailor =>
        {
            Menu.Show<HolidayPromotionDialogMgr>().Init(GameData.HolidayPromotionList.Keys.First(id => Config.onsale.Of(id).IapShopId == 0));
            sailor.Press<HolidayPromotionDialogMgr>(offer => offer.Btn);
        }) { Days = Festival },

        // For money
        new("BoughtGoodsA", sailor =>
        {
            ShopSceneMgr.Open(ShopSection.Gems);
            sailor.Press<DiamondPanelUI>(gems => gems.Shelf[1].Buy);
        }),
        new("BuyIapPromotionA", sailor =>
        {
            Menu.Show<VipDialogMgr>().Init(1);
            sailor.Press<VipDialogMgr>(month => month.Btn);
        }),
        new("BuyIapHolidayPromotionA", sailor =>
        {
            Menu.Show<HolidayPromotionDialogMgr>().Init(GameData.HolidayPromotionList.Keys.First(id => Config.onsale.Of(id).IapShopId != 0));
            sailor.Press<HolidayPromotionDialogMgr>(offer => offer.Btn);
        }) { Days = Festival },
        new("SelectedCustomizePackA", sailor =>
        {
            Menu.ShowDialog("CustomizePackDialog");
            for (int level = 0; level < 3; level++) CustomizePackMgr.Ins!.ItemOnClick(level, 1);
            sailor.Press<CustomizePackMgr>(trunk => trunk.BuyBtn);
        }) { Days = Festival },

        // Tasks and seasons
        new("AchievementFinishA", sailor =>
        {
            Menu.Open<AchievementSceneMgr>();
            sailor.Press<AchievementItemUI>(achievement => achievement.ReceiveBtn);
        }),
        new("ReceiveDailyTaskA", sailor =>
        {
            DailyTaskSceneMgr.Open();
            sailor.Press<DailyTaskItemUI>(task => task.ReceiveBtn);
        }, me => me.Tasks[0].Process = 100),
        new("ReceiveDailyTaskRewardA", sailor =>
        {
            DailyTaskSceneMgr.Open();
            sailor.Press<DailyTaskSceneMgr>(tasks => tasks.Rewards[0]);
        }, me => me.TaskScore = 200),
        new("ReceiveBattlePassRewardA", sailor =>
        {
            BattlePassSceneMgr.Open();
            sailor.Press<BattlePassRewardItemUI>(level => level.Free.Prize.Kind == PrizeKind.Chest ? level.Btn : null);
        }, me => me.PassScore = 5000),
        new("BattlePassQuickLvUpA", sailor =>
        {
            BattlePassSceneMgr.Open();
            sailor.Press<BattlePassRewardItemUI>(level => level.CostBtn);
        }, me => (me.PassVip, me.PassScore) = (1, 100)),
        new("SeasonChangeInfoA", sailor =>
        {
            (sailor.Servers.Accounts.All.Single().Season, GameData.MyPlayerInfo!.SeasonEndTime) = (28, GameData.Now);
            Menu.CheckIndex = (int)TPopWindowsType.NewSeason;
        }),
        new("BuySeasonShopItemA", sailor =>
        {
            Menu.Open<SeasonShopMgr>();
            sailor.Press<SeasonShopItemUI>(goods => goods.Goods.Prize.Kind == PrizeKind.Chest ? goods.Btn : null);
        }, me => me.Info.SeasonToken = 500),
    ];

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>A chest in its slot.</summary>
    static void Put(Account me, int slot, int state = ChestStates.Locked)
    {
        me.Chests.Add(new BattleChest { Idx = slot, Quality = 3, Arena = 1, State = state, AdOpenTimes = 2 });
        me.ChestReady[slot] = me.LeftAt.AddHours(3);
    }
}

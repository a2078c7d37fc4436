using Msg;

namespace Korvane.Tests;

public sealed class PopUpTests : MenuFixture
{
    static string[] Dialogs => [.. Menu.DialogPanel.Children.Select(dialog => dialog.Name)];

    [Fact]
    public void Who_has_nothing_waiting_gets_no_pop_up() => Assert.Equal((25, 0), (Menu.CheckIndex, Dialogs.Length));

    /// <summary>From a clan's battle room nobody unloads the supply ship; what comes after that comes all the same.</summary>
    [Fact]
    public void The_chain_goes_on_in_a_clan_battle_room()
    {
        (GameData.MyPlayerInfo!.FightTimes, GameData.MyPlayerInfo.LimitHookTime, GameData.ClanMatchRoomId) = (300, GameData.TimeAgo(30_000), 5);
        Menu.CheckIndex = (int)TPopWindowsType.OnHook;
        Assert.Equal(25, Menu.CheckIndex);
    }

    [Fact]
    public void A_dialog_holds_the_chain_until_it_is_closed()
    {
        GameData.ExtraChest = new() { BoxId = 3, Quality = 1, Arena = 1, OpenNeed = 600 };
        Menu.CheckIndex = 1;
        Assert.Equal((10, "ExtraBoxPanel"), (Menu.CheckIndex, Assert.Single(Dialogs)));
        GameData.ExtraChest = null;
        Menu.DialogPanel.Children[0].Destroy();
        World.Run(FrameTime);
        Assert.Equal(25, Menu.CheckIndex);
    }

    [Fact]
    public void A_new_player_is_asked_for_his_name_and_nothing_else()
    {
        GameData.GuidSteps.Add(2);
        Menu.CheckIndex = 1;
        Assert.Equal((5, "RenameDialog"), (Menu.CheckIndex, Assert.Single(Dialogs)));
    }

    [Fact]
    public void No_step_runs_while_the_home_screen_is_hidden()
    {
        Menu.MainPanel.Active = false;
        Menu.CheckIndex = 3;
        Assert.Equal(3, Menu.CheckIndex);
    }

    [Fact]
    public void The_back_key_takes_the_reward_of_a_week()
    {
        GameData.WeeklyRankRewards.Add(new WeekRankReward { Gem = 5, Type = 1 });
        World.Run(FrameTime);
        PressBack();
        Assert.Empty(GameData.WeeklyRankRewards);
        Assert.Empty(Menu.MainCanvas.All<PromptDialogMgr>());
    }

    [Fact]
    public void Greetings_wait_for_each_other()
    {
        GameData.NewSignIndex = 0;
        Menu.CheckIndex = 1;
        GameData.WeeklyRankRewards.Add(new WeekRankReward { Gem = 5, Type = 1 });
        World.Run(FrameTime);
        Assert.Equal(("NewSignDialog", false), (Assert.Single(Dialogs), WeekRankRewardMgr.Ins.Exists()));

        PressBack();
        Wait(1);
        BeginDay();     // before the reward is taken
        Wait(0.5f);
        Assert.Equal((0, true), (Dialogs.Length, WeekRankRewardMgr.Ins.Exists()));

        GameData.WeeklyRankRewards.Clear();
        WeekRankRewardMgr.Ins!.Node.Destroy();
        Wait(0.1f);
        Assert.Equal("NewSignDialog", Assert.Single(Dialogs));
    }

    /// <summary>A greeting's gift may come as cards, and the next one would take the view from them. It does not come over the word that the account is elsewhere.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void The_next_greeting_waits_until_the_cards_are_turned(bool isElsewhere)
    {
        GameData.NewSignIndex = 0;
        CardResourceMgr.Ins!.Cards.Add(new() { Type = MyCard.Gem, Num = 12 });
        CardResourceMgr.Ins.LoadBoxObjs(type: 0, quality: 1);
        CardResourceMgr.Ins.LoadCardObjs();
        Menu.ShowOpenBoxPanel();
        Menu.CheckIndex = 1;
        Assert.Empty(Dialogs);
        GameData.OtherLogin = isElsewhere;
        Menu.HideOpenBoxPanel();
        Assert.Equal(isElsewhere ? [] : ["NewSignDialog"], Dialogs);
    }

    /// <summary>The menu opens anew after each battle. A gift that was left greets him once, and again with the next day.</summary>
    [Fact]
    public void A_greeting_comes_once_a_day()
    {
        GameData.NewSignIndex = 0;
        Menu.CheckIndex = 1;
        Assert.Equal("NewSignDialog", Assert.Single(Dialogs));
        PressBack();
        Wait(1);
        Menu.CheckIndex = 1;
        Assert.Empty(Dialogs);
        BeginDay();
        Wait(0.5f);
        Assert.Equal("NewSignDialog", Assert.Single(Dialogs));
    }

    /// <summary>He is led to the first practice battle and to the chest that they earn. The others wait behind their button once they have been offered.</summary>
    [Theory, InlineData(0, true), InlineData(1, false), InlineData(2, false), InlineData(3, true)]
    public void Practice_between_battles_is_offered_once(int fights, bool isOfferedAgain)
    {
        GameData.MyPlayerInfo!.TranningProgress = fights;
        Menu.CheckIndex = 1;
        Assert.Equal("TaskBoxPanel", Assert.Single(Dialogs));
        TaskBoxDialog.Ins!.Node.Destroy();
        World.Run(FrameTime);
        Menu.CheckIndex = 1;
        Assert.Equal(isOfferedAgain, Dialogs.Length == 1);
    }

    /// <summary>Three are on at once. Each tells of itself once while it runs, also when the program ends in between.</summary>
    [Fact]
    public void One_offer_greets_a_day()
    {
        (GameData.MyPlayerInfo!.BestScore, GameData.IsBackFormBattle) = (1000, true);
        (GameData.TopUpHasReceivedState, GameData.TopUpTimeStr) = ([false], "2026.12.8~2026.12.15");
        GameData.CustomizePackInfo = MyCustomizePackInfo.MergeMsg(new CustomizePackActive { ActiveTime = "2026.12.4~2026.12.10" });
        GameData.SkinTokenActiveInfo = new GiveSkinTokenActive { ActiveTime = "2026.12.8~2026.12.15" };
        GameData.VipEndTime = DateTimeOffset.MaxValue;      // now and then the subscription greets, too
        GameConfig.SupportInBilling = false;
        Menu.CheckIndex = (int)TPopWindowsType.Anniversary;
        Assert.Empty(Dialogs);      // nothing can be bought here

        GameConfig.SupportInBilling = true;
        foreach (string offer in (string[])["TopUpDialog", "CustomizePackDialog", "GiveSkinTokenDialog"])
        {
            Menu.CheckIndex = (int)TPopWindowsType.Anniversary;
            Assert.Equal(offer, Assert.Single(Dialogs));
            PressBack();
            Wait(1);
            Assert.Empty(Dialogs);
            GameData.TaskRefreshTime += TimeSpan.FromDays(1);
        }
        Menu.CheckIndex = (int)TPopWindowsType.Anniversary;
        Assert.Empty(Dialogs);
    }

    /// <summary>The shop's own offers cost gems and gold, which everybody has.</summary>
    [Fact]
    public void Offers_for_gems_greet_also_where_nothing_is_sold_for_money()
    {
        (GameData.MyPlayerInfo!.BestScore, GameConfig.SupportInBilling) = (1000, false);
        GameData.HolidayPromotionList[1] = new() { Id = 1 };
        Menu.CheckIndex = (int)TPopWindowsType.PromotionDialog;
        Assert.Equal("HolidayPromotionDialog", Assert.Single(Dialogs));
    }

    [Fact]
    public void A_new_season_is_told_of_after_the_next_start_too()
    {
        var me = GameData.MyPlayerInfo!;
        GameData.SeasonChangeInfo = new SeasonChangeInfoA { PreSocre = 768, CurScore = 731, AddSeasconToken = 36 };
        GameData.InitMain();
        (GameData.MyPlayerInfo, me.SeasonEndTime) = (me, GameData.TimeIn(1000));
        Menu.CheckIndex = 1;
        Assert.Equal(("NewSeasonDialog", null), (Assert.Single(Dialogs), GameData.SeasonChangeInfo));
    }

    static void BeginDay()
    {
        GameData.TaskRefreshTime += TimeSpan.FromDays(1);
        MainSceneMgr.Ins!.GreetAgain();
    }
}

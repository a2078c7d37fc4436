using Msg;

namespace Korvane.Tests;

public class EventTests : MenuFixture
{
    static string[] Dialogs => [.. Menu.DialogPanel.Children.Select(dialog => dialog.Name)];

    /// <summary>Both halves of a step's way: before its stake and behind it.</summary>
    [Theory]
    [InlineData(0, null, 100, 200, 0, 0)]
    [InlineData(100, null, 100, 200, 1, 0)]
    [InlineData(120, null, 100, 200, 1, 0.8)]
    [InlineData(120, 50, 100, 200, 1, 0.4)]
    [InlineData(150, 50, 100, 200, 1, 1)]
    [InlineData(60, 50, 100, 200, 0, 0)]
    [InlineData(500, 50, 100, null, 1, 0)]
    [InlineData(100, 100, 100, 100, 1, 0)]
    public void A_score_leads_along_the_beach(int score, int? before, int need, int? next, double to, double on)
    {
        var way = NewPlayerScoreItemUI.Way(score, before, need, next);
        Assert.Equal((to, on), (Math.Round(way.To, 3), Math.Round(way.On, 3)));
    }

    [Fact]
    public void Only_what_is_on_is_listed_and_empty_pages_say_so()
    {
        Assert.DoesNotContain(EventKind.All, kind => kind.IsOn());
        GameData.NewSignIndex = 2;
        GameData.CustomizePackInfo = MyCustomizePackInfo.MergeMsg(new CustomizePackActive());
        Assert.Equal(["Welcome gifts", "Pack your own"], EventKind.All.Where(kind => kind.IsOn()).Select(kind => kind.Name));
        Assert.True(EventKind.NewSign.IsDue());
    }

    [Fact]
    public void A_notice_counts_as_read_once_it_is_open()
    {
        foreach (int id in (int[])[1, 2]) GameData.NoticeList.Add(new MyNotice { Id = id, Sender = "Harbour", Msg = "News" });
        GameData.SavedNotices.Clear();
        Menu.Open<ActiveMgr>();
        Wait(0.5f);
        Assert.Equal((1, true), (ActiveMgr.Ins!.CurTag, Due.Notices));      // nothing else is on
        ActiveMgr.Ins.ChangeIndex(1);
        Assert.False(Due.Notices);
    }

    /// <summary>Two events wait: one after the other is shown, and a way to the shop doesn't bring the next one in between.</summary>
    [Fact]
    public void Events_greet_one_after_another()
    {
        GameData.NewSignIndex = 0;
        GameData.MyPlayerInfo!.BestScore = 1000;
        GameConfig.SupportInBilling = true;
        (GameData.TopUpHasReceivedState, GameData.NewPlayerScoreReceiveIndex, GameData.NewPlayerScoreEndTime) = ([false], 0, GameData.TimeIn(1000));
        Menu.CheckIndex = 1;
        Assert.Equal("NewSignDialog", Assert.Single(Dialogs));
        PressBack();
        Wait(1);
        Assert.Equal("TopUpDialog", Assert.Single(Dialogs));
        Menu.DialogPanel.Children[0].Get<EventDialogMgr>().LeadsAway = true;
        Menu.MainPanel.Active = false;
        Menu.ClearDialog();
        Wait(1);
        Assert.Empty(Dialogs);
        Menu.MainPanel.Active = true;
        Assert.Equal("NewPlayerScoreDialog", Assert.Single(Dialogs));
    }

    /// <summary>The shop opens with the best score, and stays open when the score falls. Until then nothing leads away from the event.</summary>
    [Fact]
    public void An_event_leads_to_the_shop_once_that_is_open()
    {
        GameData.ShopRefreshTime = GameData.TimeIn(5000);
        GameData.ShopChestList.Add(new ShopChest { ChestCfgId = 12, LeftNum = 1 });
        Menu.ShowDialog("TopUpDialog");
        Wait(0.5f);
        TopUpMgr.Ins!.OnClick(0);
        Wait(1);
        Assert.Equal(("TopUpDialog", false), (Assert.Single(Dialogs), ShopSceneMgr.Ins.Exists()));
        (GameData.MyPlayerInfo!.Score, GameData.MyPlayerInfo.BestScore) = (80, 120);
        TopUpMgr.Ins.OnClick(0);
        Wait(1);
        Assert.Equal((0, true), (Dialogs.Length, ShopSceneMgr.Ins.Exists()));
    }

    [Fact]
    public void A_level_and_a_gift_don_t_meet()
    {
        GameData.NewSignIndex = 0;
        Menu.CheckIndex = 0;
        var moment = Resources.Load("Scenes/PlayerLvUpPanel")!;
        Menu.MainCanvas.Add(moment);
        World.Run(FrameTime);
        moment.Get<PlayerLvUpMgr>().End();
        Wait(0.5f);
        Assert.Equal((11, "NewSignDialog"), (Menu.CheckIndex, Assert.Single(Dialogs)));
    }

    /// <summary>A day that begins while the calendar is open can be taken at once.</summary>
    [Fact]
    public void A_new_day_of_the_calendar_needs_no_word_from_the_server()
    {
        GameData.SignItems.AddRange([new SignItem { ItemType = SignItem.Types.SignItemType.Gold, Num = 5 }, new SignItem { ItemType = SignItem.Types.SignItemType.Gem, Num = 1 }]);
        var me = GameData.MyPlayerInfo!;
        (me.SignIndex, me.SignRemainingTimes, me.NextFreeSignTime) = (1, 0, GameData.TimeIn(1));
        var sign = Menu.Show<SignSceneMgr>();
        World.Run(FrameTime);
        Assert.Equal((true, false), (sign.ReceiveBtn.Active, sign.ReceiveBtn.Get<Button>().Interactable));
        me.NextFreeSignTime = GameData.Now;
        World.Run(FrameTime);
        Assert.True(sign.ReceiveBtn.Get<Button>().Interactable);
        (me.SignRemainingTimes, me.NextFreeSignTime) = (1, GameData.TimeIn(100));      // a missed day
        World.Run(FrameTime);
        Assert.True(sign.ReceiveBtn2.Active);
        me.SignIndex = 2;       // the calendar is at its end
        me.SignRemainingTimes = 0;
        Assert.Equal(0, Due.SignDaysLeft);
    }

    [Fact]
    public void A_festival_that_ends_before_his_eyes_ticks_off_nothing_more()
    {
        (GameData.TimeLimitSignIndex, GameData.TimeLimitSignNextTime) = (2, GameData.Now);
        Menu.ShowDialog("TimeLimitSignDialog");
        World.Run(FrameTime);
        GameData.TimeLimitSignIndex = -1;
        GameData.HasChanged();
        World.Run(FrameTime);
        Assert.Equal(2, Menu.DialogPanel.All<TimeLimitSignMgr>().Single().Items.Count(day => day.Gift.IsTaken));
    }

    [Fact]
    public void A_pack_is_full_with_one_thing_of_each_level()
    {
        GameData.CustomizePackInfo = MyCustomizePackInfo.MergeMsg(new CustomizePackActive { Lv1State = "0,1,0,0,0" });
        Menu.ShowDialog("CustomizePackDialog");
        World.Run(FrameTime);
        var pack = CustomizePackMgr.Ins!;
        pack.ItemOnClick(0, 1);     // bought before
        Assert.False(pack.AddBtns[0].Reward.Active);
        pack.ItemOnClick(0, 2);
        pack.ItemOnClick(0, 4);
        Assert.Equal([4], pack.Items.Take(5).Index().Where(item => item.Item.Chosen.Active).Select(item => item.Index));
        GameData.CustomizePackInfo = MyCustomizePackInfo.MergeMsg(new CustomizePackActive { Lv1State = "0,1,1,0,1" });
        GameData.HasChanged();
        World.Run(FrameTime);
        Assert.Equal((true, false), (pack.Tips.Active, pack.AddBtns[0].Node.Active));
    }
}

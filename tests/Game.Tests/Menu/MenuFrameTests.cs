namespace Korvane.Tests;

public class MenuFrameTests : MenuFixture
{
    public MenuFrameTests() => World.Templates.Add("Scenes/TestPanel", () => new Node("TestPanel", Place.Fill));

    [Fact]
    public void At_home_the_back_key_asks_to_leave_and_on_a_screen_it_leads_back()
    {
        PressBack();
        var question = Menu.MainCanvas.All<PromptDialogMgr>().Single().Node;
        Wait(0.5f);
        PressBack();
        Wait(0.5f);
        Assert.False(question.Exists());

        int backs = 0;
        Menu.SetBackCallBack(() => backs++);
        PressBack();
        Menu.ShowLoading(true);
        PressBack();
        Menu.ShowLoading(false);
        Menu.ShowPromptDialog("[[ok]]", 1);
        PressBack();
        Assert.Equal(1, backs);
    }

    [Fact]
    public void The_back_key_closes_the_left_menu_first_and_pressed_twice_asks_nothing()
    {
        Menu.ShowLeftMenu();
        Wait(0.1f);
        PressBack();
        Wait(0.5f);
        PressBack();
        Wait(0.5f);
        Assert.False(Menu.LMM.Node.Active);
        Assert.Empty(Menu.MainCanvas.All<PromptDialogMgr>());

        PressBack();
        PressBack();
        Wait(0.8f);
        Assert.Empty(Menu.MainCanvas.All<PromptDialogMgr>());
    }

    [Fact]
    public void The_home_panel_comes_back_when_the_last_screen_closes()
    {
        Open();
        Open();
        Assert.False(Menu.MainPanel.Active);
        Close();
        Assert.False(Menu.MainPanel.Active);
        Close();
        Assert.True(Menu.MainPanel.Active);

        void Open()
        {
            Menu.Play(Menu.IToSecene("TestPanel"));
            Wait(0.3f);
        }

        void Close()
        {
            Menu.OtherLayer.Children[^1].Destroy();
            Menu.ChangeToMain(forceBack: false);
            World.Run(FrameTime);
        }
    }

    [Fact]
    public void A_button_whose_screen_is_still_to_come_says_so()
    {
        Menu.Play(Menu.IToSecene("NowherePanel"));
        Assert.Equal("[[unlock_soon]]", TextTipsMgr.Ins!.Label.Value);
    }

    [Fact]
    public void The_spinner_stays_until_the_last_answer_has_come_or_never_will()
    {
        Job[] waiting = [Menu.Play(Menu.Busy(Never())), Menu.Play(Menu.Busy(Never()))];
        foreach (var job in waiting)
        {
            Assert.True(Menu.Loading.Node.Active);
            job.Stop();
        }
        Assert.False(Menu.Loading.Node.Active);

        static async Routine Never() => await Engine.Wait.Until(() => false);
    }

    [Fact]
    public void What_a_player_may_do_once_a_day_comes_back_with_the_day()
    {
        var me = GameData.MyPlayerInfo!;
        (me.HasClanSign, me.ClanRefreshTime) = (true, GameData.Now.AddHours(-73));
        var clan = GameData.TempClan = new() { Tag = me.ClanTag, WageTimes = 3, Members = { new Msg.Player4Clan { HasSign = true } } };
        World.Run(FrameTime);
        Assert.False(me.HasClanSign);
        Assert.False(clan.Members[0].HasSign);
        Assert.Equal(0, clan.WageTimes);
        Assert.InRange(me.ClanRefreshTime - GameData.Now, TimeSpan.FromHours(22.9), TimeSpan.FromHours(23));
    }

    [Fact]
    public void A_locked_button_says_what_opens_it()
    {
        Menu.CheckUnlock();
        Tap(Menu.TopMgr.ShopBtn);
        Assert.Equal("[[unlock_condition]]", TextTipsMgr.Ins!.Label.Value);
        Assert.Equal("grey", Menu.TopMgr.ShopBtn.Get<Image>().Material);
    }

    [Fact]
    public void A_large_screen_hides_what_lies_behind_it_and_opens_once()
    {
        World.Templates.Add("Scenes/Large", Large.Build);
        Menu.ShowPromptDialog("[[ok]]", 1);
        Menu.Open<Large>(large => large.About++);
        Menu.Open<Large>();
        Wait(0.3f);
        Menu.Open<Large>(large => large.About++);
        var screen = Menu.Opened<Large>()!;
        Assert.Equal((1, 2), (Menu.OtherLayer.Children.Length + Menu.DialogPanel.Children.Length - 1, screen.About));
        Assert.True(Menu.DialogPanel.Children[0].Get<Group>().IsCovered && Menu.TopPanel.Get<Group>().IsCovered);

        GameData.MyPlayerInfo!.Gold = 150;
        Menu.SetGold(150, isChange: false);
        World.Run(FrameTime);
        Assert.Equal("150", screen.Node.Get("Gold/Amount").Get<Text>().Content);

        int drawn = screen.Drawn;
        World.Run(FrameTime);
        Assert.Equal(drawn, screen.Drawn);
        GameData.HasChanged();
        World.Run(FrameTime);
        Assert.Equal(drawn + 1, screen.Drawn);

        PressBack();
        Wait(0.5f);
        Assert.Null(Menu.Opened<Large>());
        Assert.False(Menu.DialogPanel.Children[0].Get<Group>().IsCovered || Menu.TopPanel.Get<Group>().IsCovered);
    }

    [Fact]
    public void A_dialog_has_the_stage_to_itself_and_a_question_leaves_in_sight_what_it_is_about()
    {
        Menu.ShowPromptDialog("[[ok]]", 1);
        Wait(0.5f);
        Assert.Equal([0, 0, 0], Covers());

        var rules = Menu.Show<RulesMgr>();
        Wait(0.5f);
        Assert.Equal([1, 1, 1], Covers());

        rules.CloseAnim();
        Wait(0.5f);
        Assert.Equal([0, 0, 0], Covers());

        float[] Covers() => [.. new[] { Menu.MainPanel, Menu.TopPanel, Menu.DialogPanel.Children[0] }.Select(panel => panel.Get<Group>().Cover)];
    }

    sealed class Large : BaseDialog
    {
        public int About { get; set; }
        public int Drawn { get; private set; }

        [Template("Scenes/Large")]
        public static Node Build()
        {
            var large = new Large();
            var node = Widgets.Screen(large, "[[mail]]", () => large.CloseAnim());
            node.Add(new Follows(() => large.Drawn++));
            return node;
        }
    }
}

namespace Korvane.Tests;

/// <summary>From the bills on the wall to the wait, without a server.</summary>
public class BattleEntryTests : MenuFixture
{
    public BattleEntryTests() => SamplePlayer.SetOut();

    [Fact]
    public void Without_an_event_the_wall_speaks_of_events_in_general()
    {
        GameData.ActiveMatchList.Clear();
        var modes = OpenModes();
        Assert.False(modes.MatchView.Active);
        Wait(0.2f);
        GameData.ActiveMatchList.Add(new MyActiveMatchInfo { Type = 1, Param = 5, CurEndTime = GameData.TimeIn(90_061), SettlementTime = GameData.TimeIn(90_100) });
        modes.RefreshState();
        Assert.True(modes.MatchView.IsShown);
        Assert.Equal("1d\u00A001:01:01", modes.RemainingTime.Get<Text>().Content);
    }

    [Fact]
    public void A_bill_opens_at_its_battle()
    {
        int opens = Config.unlock_sys.Row.TeamBattle;
        GameData.MyPlayerInfo!.FightTimes = opens - 1;
        var modes = OpenModes();
        Assert.True(modes.Team is { IsLocked: true, Btn.Interactable: false, LockView.IsShown: true });
        Assert.Contains($"{opens}", modes.Team.UnlockText.Get<Text>().Content);
        modes.Close();
        World.Run(FrameTime);
        GameData.MyPlayerInfo.FightTimes = opens;
        Assert.False(OpenModes().Team.IsLocked);
    }

    [Fact]
    public void The_battle_leads_to_the_preparation_and_back_home()
    {
        Tap(OpenModes().Battle);
        Wait(0.5f);
        Assert.Null(ChooseBattleModeMgr.Ins);
        Assert.False(Menu.MainPanel.Active);
        Assert.Equal(GameData.MyPlayerInfo!.NowShip, BattleReadySceneMgr.Ins!.CurSelectedItem!.Ship.CfgId);

        BattleReadySceneMgr.Ins.ChangeCaptain();
        PressBack();
        Assert.True(BattleReadySceneMgr.Ins.IsChoosingChaptain);        // it still moves
        Wait(1);
        PressBack();
        Wait(1);
        Assert.False(BattleReadySceneMgr.Ins.IsChoosingChaptain);
        PressBack();
        Assert.Null(BattleReadySceneMgr.Ins);
        Assert.True(Menu.MainPanel.Active);
    }

    [Fact]
    public void Nobody_sails_without_a_captain_or_into_repairs()
    {
        var ready = Prepare();
        ready.CurSelectedItem!.Ship.CaptainId = 0;
        GameData.IsMaintaining = true;
        ready.Fight();
        Assert.Equal("[[will_maintain]]", Said());
        GameData.IsMaintaining = false;
        ready.Fight();
        Assert.Equal("[[no_captain_prompt]]", Said());

        string? Said() => Menu.DialogPanel.Children[^1].All<LanguageLabel>().First(label => label.Value is "[[will_maintain]]" or "[[no_captain_prompt]]").Value;
    }

    [Fact]
    public void The_plus_of_a_ship_without_a_captain_offers_her_one()
    {
        var ready = Prepare();
        var ship = ready.Items[ready.Items.IndexOf(ready.CurSelectedItem!) + 1];
        ship.SetCaptain(null);
        Tap(ship.AddCaptainBtnBg.Get<Button>());
        Assert.Equal((ship, true), (ready.CurSelectedItem, ready.IsChoosingChaptain));
    }

    /// <summary>So that one sees when nobody is.</summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("0,3,0,5", 2)]
    [InlineData("1,2,3,4,5,6,7", 5)]
    public void Who_is_on_duty_looks_over_the_button_of_the_crew(string crew, int faces)
    {
        GameData.CrewFormList.Add(new Msg.CrewForm { Index = 1, FormStr = crew });
        Assert.Equal(faces, Prepare().Faces.Count(face => face.Node.Active));
    }

    [Fact]
    public void In_a_shared_pool_two_ships_exchange_their_captains()
    {
        var match = new MyActiveMatchInfo { Type = 3, Param = 2, CurEndTime = GameData.TimeIn(900), SettlementTime = GameData.TimeIn(901) };
        var ready = Prepare(menu => menu.ChangeToBattleReady4ActiveMatch(match));
        var (one, other) = (ready.CurSelectedItem!, ready.Items.First(item => item != ready.CurSelectedItem));
        var (first, second) = (one.Ship.CaptainId, other.Ship.CaptainId);
        ready.ExchangeCaptain(second);
        Assert.Equal((second, first), (one.Ship.CaptainId, other.Ship.CaptainId));
        Assert.Equal(second, one.CaptainItem.Captain.CfgId);
    }

    [Fact]
    public void Preparing_for_an_event_hides_the_screens_that_led_there()
    {
        var match = new MyActiveMatchInfo { Type = 2, MatchId = 7, CurEndTime = GameData.TimeIn(900), SettlementTime = GameData.TimeIn(900) };
        GameData.ActiveMatchList.Add(match);
        Menu.ChangeToActiveMatch();
        Wait(1);
        ActiveMatchDetailMgr.Show(match.MatchId);
        Wait(1);
        var ready = Prepare(menu => menu.ChangeToBattleReady4ActiveMatch(match));
        Assert.Equal([ready.Node], Menu.OtherLayer.Children.Where(screen => !screen.Get<Group>().IsCovered));
        ready.BackMain();
        Wait(1);
        Assert.Same(ActiveMatchDetailMgr.Ins!.Node, Menu.Frames[^1].Node);
        Assert.True(ActiveMatchListMgr.Ins!.Get<Group>().IsCovered);
    }

    [Fact]
    public void When_an_event_ends_or_the_harbour_closes_who_prepares_is_led_back()
    {
        var match = new MyActiveMatchInfo { Type = 2, MatchId = 7, CurEndTime = GameData.TimeIn(900), NextBeginTime = GameData.TimeIn(900), SettlementTime = GameData.TimeIn(900) };
        GameData.ActiveMatchList.Add(match);
        ActiveMatchDetailMgr.Show(match.MatchId);
        Wait(0.5f);
        Prepare(menu => menu.ChangeToBattleReady4ActiveMatch(match)).ForceBackMain();
        World.Run(FrameTime);
        Assert.Equal((null, false), (BattleReadySceneMgr.Ins, Menu.MainPanel.Active));
        Assert.Same(ActiveMatchDetailMgr.Ins!.Node, Menu.Frames[^1].Node);

        var ready = Prepare(menu => menu.ChangeToBattleReady4ActiveMatch(match));
        ready.ChangeCaptain();
        ready.RemainingTime.End = GameData.Now;
        Wait(0.1f);
        Assert.Null(BattleReadySceneMgr.Ins);
        Menu.Close(ActiveMatchDetailMgr.Ins);
        World.Run(FrameTime);
        Assert.True(Menu.MainPanel.Active);
    }

    [Fact]
    public void The_wait_counts_up_and_ends_when_nobody_comes()
    {
        int patience = Config.game_config.Row.FightWaitTime;
        var wait = Menu.Show<WaitBattleBeginMgr>();
        Wait(9.1f);
        Assert.Equal("09", wait.RemainingTime.Content);
        Wait(patience - 8.5f);
        Assert.True(wait.Exists());
        Wait(0.6f);
        Assert.False(wait.Exists());
        Assert.NotNull(Menu.DialogPanel.Children.Single().Find<PromptDialogMgr>());
        Assert.True(Menu.MainCamPanel.Active);
    }

    ChooseBattleModeMgr OpenModes()
    {
        var modes = Menu.Show<ChooseBattleModeMgr>();
        World.Run(FrameTime);
        return modes;
    }

    BattleReadySceneMgr Prepare(Action<MenuMgr>? open = null)
    {
        if (open == null) Menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: true, fromTeam: false);
        else open(Menu);
        Wait(0.5f);
        return BattleReadySceneMgr.Ins!;
    }
}

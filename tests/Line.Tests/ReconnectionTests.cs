namespace Korvane.Tests;

public sealed class ReconnectionTests : IDisposable
{
    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    [Fact]
    public void In_the_menu_everything_is_renewed_behind_a_spinner()
    {
        _sailor.Login();
        _sailor.Run(3);
        GameData.AllShips.Clear();
        _sailor.Do(MenuMgr.Ins!.Busy(MainClient.Ins!.GetLeagueMembers()));
        MainClient.Ins!.Disconnect();
        _sailor.Run(0.1);
        Assert.True(MenuMgr.Ins!.Loading.Node.Active);

        _sailor.Until(() => !MenuMgr.Ins!.Loading.Node.Active);
        Assert.Equal(("menu1", true, 15), (_sailor.World.Scenes.Name, GameData.HasChannelLogin, GameData.AllShips.Count));
    }

    [Fact]
    public void A_day_that_begins_while_the_line_is_lost_takes_nothing_from_the_screens()
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Idle(GameData.TaskRefreshTime - GameData.Now - TimeSpan.FromSeconds(0.5));
        MainClient.Ins!.Disconnect();
        _sailor.Run(0.1);
        _sailor.Until(() => GameData.BPInfo!.Season == 0 || !MenuMgr.Ins!.Loading.Node.Active);
        Assert.NotEqual(0, GameData.BPInfo!.Season);
        Assert.True(GameData.TaskRefreshTime > GameData.Now);
    }

    [Fact]
    public void Whose_line_is_lost_as_an_event_ends_still_hears_of_the_ones_after_it()
    {
        _sailor.Arrive();
        var calendar = _sailor.Servers.Main.Calendar;
        _sailor.Servers.Faults.Add("check_alive", Fault.Delay);
        foreach (bool isLost in (bool[])[true, false])
        {
            foreach (double before in (double[])[3600, 0.5])
            {
                _sailor.Idle(TimeSpan.FromSeconds(calendar.WeekEnds - before));
                if (isLost && before < 1) MainClient.Ins!.Disconnect();
                _sailor.Run(15);
            }
        }
        Assert.Equal(calendar.Week, GameData.ActiveMatchList[0].MatchId);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Whose_line_is_lost_as_a_ranking_ends_or_a_boss_leaves_sees_what_comes_next(bool isBoss)
    {
        _sailor.JoinClan();
        _sailor.Arrive();
        if (isBoss) MenuMgr.Ins!.ChangeToBossBattle(force: true);
        else MenuMgr.Ins!.Open<RankSceneMgr>();
        _sailor.Run(3);
        _sailor.Idle((isBoss ? GameData.MyPlayerInfo!.ClanBossRemainingTime : GameData.WeeklyRankRefreshTime) - GameData.Now - TimeSpan.FromSeconds(0.5));
        _sailor.Servers.Faults.Add("check_alive", Fault.Delay);
        MainClient.Ins!.Disconnect();
        _sailor.Run(15);
        Assert.NotEqual(0, (isBoss ? _sailor.Find<BossBattleSceneMgr>()!.RemainingTime : WeeklyRankMgr.Ins!.RemainingTime).Seconds);
    }

    /// <summary>These don't know the question, and whoever waits for its answer ends. They know no clan, either, so that her screen closes.</summary>
    [Theory, InlineData("ActiveMatchListA"), InlineData("GetClanBossInfoA")]
    public void What_a_time_brings_is_asked_again_where_servers_are_started_anew_just_then(string answer)
    {
        _sailor.JoinClan();
        _sailor.Arrive();
        if (answer == "GetClanBossInfoA") MenuMgr.Ins!.ChangeToBossBattle(force: true);
        _sailor.Run(3);
        _sailor.Idle((answer == "GetClanBossInfoA" ? GameData.MyPlayerInfo!.ClanBossRemainingTime : GameData.WeeklyRankRefreshTime) - GameData.Now - TimeSpan.FromSeconds(0.5));
        _sailor.Servers.Faults.Add(answer, Fault.Delay);
        _sailor.Until(() => !_sailor.Servers.Faults.IsPlanned(answer));
        _sailor.RestartServers();
        _sailor.Run(30);
        _sailor.Idle(TimeSpan.FromDays(7));
        _sailor.Run(15);
        Assert.Equal((_sailor.Servers.Main.Calendar.Week, null), (GameData.ActiveMatchList[0].MatchId, _sailor.Find<BossBattleSceneMgr>()));
    }

    [Theory, InlineData(1, false), InlineData(600, true)]
    public void Battles_are_open_again_after_repairs_that_took_no_longer_than_a_lost_line(int secondsLeft, bool isClosed)
    {
        _sailor.Arrive();
        (GameData.IsMaintaining, GameData.SysMaintainTime) = (true, GameData.TimeIn(secondsLeft));
        _sailor.Run(2);
        _sailor.RestartServers();
        _sailor.Until(() => !GameData.HasChannelLogin);
        _sailor.Until(() => MainClient.Ins!.IsUpToDate);
        Assert.Equal((isClosed, "menu1"), (GameData.IsMaintaining, _sailor.World.Scenes.Name));
    }

    /// <summary>His record is the old day's then, and all else the new one's.</summary>
    [Fact]
    public void Whose_line_comes_back_at_midnight_has_the_new_day()
    {
        _sailor.Arrive();
        _sailor.Idle(GameData.TaskRefreshTime - GameData.Now - TimeSpan.FromSeconds(30));
        var before = GameData.MyPlayerInfo;
        MainClient.Ins!.Disconnect();
        _sailor.Until(() => GameData.MyPlayerInfo != before);
        before = GameData.MyPlayerInfo;
        _sailor.Idle(GameData.TaskRefreshTime - GameData.Now);
        _sailor.Run(10);
        Assert.NotSame(before, GameData.MyPlayerInfo);
    }

    /// <summary>As who lets his machine sleep at night. All lists are the new day's before anything asks for it.</summary>
    [Fact]
    public void Whose_line_is_lost_over_midnight_is_greeted_with_the_new_day_all_the_same()
    {
        _sailor.Arrive();
        _sailor.Idle(GameData.TaskRefreshTime - GameData.Now - TimeSpan.FromSeconds(5));
        MainClient.Ins!.Disconnect();
        _sailor.Idle(TimeSpan.FromSeconds(5));
        _sailor.Until(() => MainClient.Ins.IsUpToDate);
        Assert.False(MenuMgr.Ins!.HasDialog);
        _sailor.Until(() => MenuMgr.Ins.HasDialog, 10);
    }

    [Fact]
    public void A_greeting_whose_answer_is_lost_holds_up_none_of_the_others()
    {
        _sailor.Arrive();
        _sailor.Servers.Faults.Add("PlayUpgradeAnimA", Fault.Cut);
        GameData.MyPlayerInfo!.IsLvUp = 1;
        MenuMgr.Ins!.CheckIndex = (int)TPopWindowsType.PlayerLvUp;
        _sailor.Until(() => _sailor.World.Root.All<PlayerLvUpMgr>().Any());
        _sailor.Run(3);
        Hand.DismissGreetings();
        _sailor.Until(() => MenuMgr.Ins!.CheckIndex > (int)TPopWindowsType.PlayerLvUp);
    }

    /// <summary>At the latest after ten tries, or when even fewer have taken a minute.</summary>
    [Theory]
    [InlineData("main", Fault.Cut, 30)]
    [InlineData("SettingA", Fault.Lose, 100)]
    [InlineData("check_alive", Fault.Lose, 100)]
    public void What_does_not_come_back_is_left_to_the_login_which_says_what_is_wrong(string answer, Fault fault, double within)
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add(answer, fault, 1000);
        MainClient.Ins!.Disconnect();
        _sailor.Until(() => _sailor.World.Scenes.Name == "login", within);
        _sailor.Until(() => _sailor.Obstacle == "NetWorkTipsPanel", 100);
    }

    /// <summary>The line comes back only by way of the login, where no screen stays open.</summary>
    [Fact]
    public void What_was_said_into_a_lost_line_waits_to_be_said_again()
    {
        _sailor.Arrive();
        MenuMgr.Ins!.Open<ChatMgr>();
        _sailor.Run(1);
        _sailor.Until(() => ChatMgr.Ins is { MessageInput.SendBtn.Interactable: true });
        ChatMgr.Ins!.MessageInput.Field.Content = "Ahoy";
        ChatMgr.Ins.MessageInput.Field.Focus();
        _sailor.World.Input.Type(EditKey.Enter);
        _sailor.Run(0.05);
        _sailor.Servers.Faults.Add("main", Fault.Cut, 10);
        MainClient.Ins!.Disconnect();
        _sailor.Until(() => _sailor.World.Scenes.Name == "login");
        _sailor.Arrive();
        MenuMgr.Ins!.Open<ChatMgr>();
        _sailor.Run(10);
        Assert.Equal("Ahoy", ChatMgr.Ins!.MessageInput.Field.Content);
        _sailor.Press("[[sent_message]]");
        _sailor.Until(() => ChatMgr.Ins.MessageInput.Field.Content == "");
        ChatMgr.Ins.CloseAnim();
        _sailor.Run(1);
        MenuMgr.Ins!.Open<ChatMgr>();
        _sailor.Run(1);
        Assert.Equal("", ChatMgr.Ins!.MessageInput.Field.Content);
    }

    /// <summary>The line goes as everybody hears it, the player too.</summary>
    [Theory]
    [InlineData("WorldChat")]
    [InlineData("TeamBattleChat")]
    [InlineData("ClanBattleChat")]
    public void What_is_said_as_the_line_is_lost_is_heard_once(string chat)
    {
        if (chat == "ClanBattleChat") _sailor.JoinClan();
        _sailor.Arrive();
        if (chat == "WorldChat") MenuMgr.Ins!.Open<ChatMgr>();
        else if (chat == "TeamBattleChat") MenuMgr.Ins!.ChangeToTeamBattle();
        else
        {
            GuildSceneMgr.OpenRoom(0);
            _sailor.Press("[[clan_room_open]]");
            _sailor.Press("[[ready]]");
        }
        _sailor.Until(() => _sailor.Find<ChatInput>() is { SendBtn.Interactable: true });
        _sailor.Run(1);
        var field = _sailor.Find<ChatInput>()!.Field;
        field.Content = "Ahoy <3";
        _sailor.Servers.Faults.Add(chat, Fault.Cut);
        _sailor.Servers.Faults.Add("check_alive", Fault.Delay);
        _sailor.Press("[[sent_message]]");
        _sailor.Run(1.5);
        field.Focus();
        _sailor.World.Input.Type(EditKey.Enter);
        _sailor.Run(0.1);
        field.Focus();
        _sailor.World.Input.Type("Hello?");
        _sailor.Until(() => _sailor.Find<ChatInput>()!.SendBtn.Interactable && !MenuMgr.Ins!.Loading.Node.Active, 10);
        _sailor.Run(1);
        Assert.Equal("Hello?", field.Content);
        Assert.Single(_sailor.World.Root.All<Text>(), text => text.Content.Contains("Ahoy"));
    }

    /// <summary>Unless each line that hears the question is lost.</summary>
    [Theory]
    [InlineData(Fault.Lose, 1, true)]
    [InlineData(Fault.Cut, 2, true)]
    [InlineData(Fault.Cut, 3, false)]
    public void Who_awaits_an_answer_as_the_line_is_lost_gets_it_on_the_next(Fault fault, int times, bool comes)
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add("LeagueMembersA", fault, times);
        var look = MainClient.Ins!.GetLeagueMembers();
        _sailor.Do(look);
        _sailor.Until(() => !look.IsRunning);
        Assert.Equal(comes, !look.WasStopped);
        _sailor.Until(() => GameData.HasChannelLogin && !MenuMgr.Ins!.Loading.Node.Active);
    }

    /// <summary>As he presses, before the server has heard of it or before its answer is there, and now and then once more on the way back.</summary>
    [Fact]
    public void What_is_bought_on_a_line_that_is_always_cut_is_paid_for_once()
    {
        const int Times = 20, Price = 100;
        _sailor.Login();
        var me = _sailor.Servers.Accounts.All[0];
        me.Info.Gem = Times * Price;
        var dice = new Random(7);
        for (int i = 0; i < Times; i++)
        {
            int cut = dice.Next(3);
            if (cut == 0) me.Caller!.Close();
            var purchase = MainClient.Ins!.Exchange(2);
            _sailor.Do(purchase);
            if (cut == 1) me.Caller!.Close();
            if (cut == 2) MainClient.Ins.Disconnect();
            if (dice.Next(2) == 0)
            {
                _sailor.Run(dice.NextDouble() * 2);
                MainClient.Ins.Disconnect();
            }
            _sailor.Until(() => !purchase.IsRunning && MainClient.Ins.IsUpToDate);
            Assert.Equal((false, (Times - i - 1) * Price), (purchase.WasStopped, me.Info.Gem));
        }
        Assert.Equal((me.Info.Gem, me.Info.Gold), (GameData.MyPlayerInfo!.Gem, GameData.MyPlayerInfo.Gold));
    }

    /// <summary>The way back asks for all that the player sees. It must not end where somebody else asks for the same.</summary>
    [Fact]
    public void Who_asks_the_same_at_once_is_answered_too()
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add("PlayerInfoA", Fault.Cut);
        Routine[] questions = [MainClient.Ins!.GetPlayerInfo(), MainClient.Ins.GetPlayerInfo()];
        foreach (var question in questions) _sailor.Do(question);
        _sailor.Until(() => !questions.Any(question => question.IsRunning));
        Assert.DoesNotContain(questions, question => question.WasStopped);
    }

    /// <summary>One was lost with the old line. The other goes out on the new one while that is still signing in, and so arrives first.</summary>
    [Fact]
    public void Of_two_equal_questions_each_gets_its_own_answer()
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add("GetPveFMRankA", Fault.Cut);
        var lost = MainClient.Ins!.GetPveFMRank(3);
        _sailor.Do(lost);
        _sailor.Until(() => GameData.Reconnect);
        _sailor.Until(() => !GameData.Reconnect);
        while (_sailor.Servers.Accounts.All[0].Caller == null) _sailor.Servers.Advance(0.01);
        var next = MainClient.Ins.GetPveFMRank(4);
        _sailor.Do(next);
        while (!GameData.HasChannelLogin) _sailor.World.Run(0.01f);
        Assert.True(next.IsRunning);
        _sailor.Until(() => !lost.IsRunning && !next.IsRunning);
        Assert.Equal((3, 4), (lost.Result.ShipId, next.Result.ShipId));
    }

    /// <summary>Until its player wants it back here. So two devices never take it from each other by themselves.</summary>
    [Theory]
    [InlineData("menu1", false)]
    [InlineData("menu1", true)]
    [InlineData("to_menu", false)]
    public void Whoever_signs_in_elsewhere_keeps_the_account(string scene, bool isComingBack)
    {
        _sailor.Login();
        _sailor.Run(3);
        if (scene != "menu1") _sailor.World.Scenes.Load(scene);
        if (isComingBack) MainClient.Ins!.Disconnect();
        _sailor.Run(0.1);
        _sailor.Until(() => GameData.HasChannelLogin);
        if (MenuMgr.Ins is { } menu) _sailor.Do(menu.Busy(Film()));
        using var other = new Stranger(_sailor.Servers.Ports.Main);
        other.SignIn(Device.Id);
        _sailor.Until(() => _sailor.Find<PromptDialogMgr>() != null);
        _sailor.Run(3);
        _sailor.World.Input.PressBack();
        _sailor.Run(20);
        Assert.Equal("[[other_login_prompt]]", _sailor.Find<PromptDialogMgr>()?.ContentText.Value);
        _sailor.Press("[[ok]]");
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1" && MainClient.Ins!.Connected && _sailor.Find<PromptDialogMgr>() == null);

        static async Routine Film() => await Wait.Until(() => false);
    }

    static readonly string[] _onTheWayBack =
    [
        "main", "ver_host", "check_obsolete", "check_asset", "check_alive", "QueuingA", "VerConfigA", "DeviceLoginA", "SettingA", "PlayerInfoA",
        "TableA", "RefreshShopA", "AllShipsA", "GetPveInfoA", "NoticeRecordsA", "GetFriendsListA",
    ];

    public static IEnumerable<object[]> OneFault =>
        from answer in _onTheWayBack from fault in Enum.GetValues<Fault>() select new object[] { answer, fault };

    /// <summary>Whatever fails while the line comes back, the player ends in a menu that he can use or before words.</summary>
    [Theory]
    [MemberData(nameof(OneFault))]
    public void A_fault_on_the_way_back_is_got_over(string answer, Fault fault)
    {
        _sailor.Login();
        _sailor.Run(1);
        _sailor.Servers.Faults.Add(answer, fault);
        MainClient.Ins!.Disconnect();
        _sailor.Run(1);
        _sailor.Until(() =>
        {
            _sailor.AnswerPrompt();
            return _sailor.Obstacle != null || _sailor.World.Scenes.Name == "menu1" && !MenuMgr.Ins!.Loading.Node.Active && GameData.HasChannelLogin;
        }, 60);
    }

    /// <summary>Nobody tells him of that later, either. In his next clan he would read on in the old one's chat.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_is_expelled_while_his_line_is_lost_leaves_the_clan_behind(bool isTakenIn)
    {
        _sailor.JoinClan();
        _sailor.Arrive();
        GameData.ClanChats[0] = new() { Msg = "Only there" };
        MainClient.Ins!.Disconnect();
        var clans = _sailor.Servers.Main.Clans;
        var (id, former) = (GameData.MyPlayerInfo!.Id, clans.Of(GameData.MyPlayerInfo.Id)!);
        former.Members.Clear();
        var next = clans.All.First(clan => clan != former);
        if (isTakenIn) next.Members.Add(new() { Id = id });
        _sailor.Until(() => MainClient.Ins.IsUpToDate);
        Assert.DoesNotContain("Only there", GameData.ClanChats.Values.Select(chat => chat.Msg));
        Assert.Equal(isTakenIn ? next.Info.Tag : null, GameData.MyClan?.Tag);
        if (!isTakenIn) Assert.Equal(0, GameData.NewGuidMessageNum);
    }
}

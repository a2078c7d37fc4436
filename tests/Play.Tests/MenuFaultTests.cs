namespace Korvane.Tests;

/// <summary>Whatever goes wrong between the home screen and a battle, nobody is left with a spinner.</summary>
public sealed class MenuFaultTests : IDisposable
{
    readonly Sailor _sailor = new();

    public MenuFaultTests()
    {
        _sailor.Login();
        _sailor.Run(1);
    }

    public void Dispose() => _sailor.Dispose();

    static MenuMgr Menu => MenuMgr.Ins!;

    public static IEnumerable<object[]> Every => Enum.GetValues<Fault>().Select(fault => new object[] { fault });

    [Theory]
    [MemberData(nameof(Every))]
    public void A_question_in_the_menu_gives_it_free_again(Fault fault)
    {
        _sailor.Servers.Faults.Add("LeagueMembersA", fault);
        _sailor.Do(Menu.Busy(MainClient.Ins!.GetLeagueMembers()));
        Assert.True(Menu.Loading.Node.Active);
        _sailor.Until(IsFree);
    }

    [Theory]
    [MemberData(nameof(Every))]
    public void A_wait_leads_into_a_battle_or_says_that_there_is_none(Fault fault)
    {
        _sailor.Servers.Faults.Add("JoinMatchA", fault);
        Menu.Show<WaitBattleBeginMgr>();
        _sailor.Until(() => _sailor.World.Scenes.Name == "loading" || _sailor.Find<PromptDialogMgr>() != null && IsFree());
    }

    /// <summary>There is no battle into which he could be taken.</summary>
    [Theory]
    [InlineData("StartActiveMatchA")]
    [InlineData("BeginTrainingA")]
    public void Whom_an_event_or_a_practice_refuses_is_told_so(string answer)
    {
        _sailor.Servers.Faults.Add(answer, Fault.Refuse);
        if (answer == "BeginTrainingA") ChooseShip(Menu.ChangeToBattleReady4Training).Fight();
        else Menu.Show<WaitBattleBeginMgr>().InitByActiveMatch(1, "1", "2");
        _sailor.Until(() => _sailor.Find<PromptDialogMgr>() != null && IsFree());
        Assert.Equal("menu1", _sailor.World.Scenes.Name);
    }

    [Theory]
    [MemberData(nameof(Every))]
    public void A_wait_can_be_given_up(Fault fault)
    {
        _sailor.Servers.Faults.Add("JoinMatchA", Fault.Lose);
        _sailor.Servers.Faults.Add("CancelBattleA", fault);
        var wait = Menu.Show<WaitBattleBeginMgr>();
        _sailor.Run(1);
        wait.Cancel();
        _sailor.Until(() => _sailor.World.Scenes.Name == "loading" || !wait.Exists() && IsFree());
    }

    [Fact]
    public void Whose_line_is_cut_as_he_gives_up_his_wait_is_called_to_no_battle()
    {
        _sailor.Servers.Faults.Add("CancelBattleA", Fault.Cut);
        var wait = Menu.Show<WaitBattleBeginMgr>();
        _sailor.Run(1);
        wait.Cancel();
        _sailor.Until(() => !wait.Exists());
        Assert.Null(_sailor.Servers.FindBattle(GameData.MyPlayerInfo!.Id));
    }

    /// <summary>The way back lies where the button was that sets sail.</summary>
    [Fact]
    public void A_double_click_puts_to_sea_and_not_back()
    {
        _sailor.Servers.Faults.Add("JoinMatchA", Fault.Lose);
        Hand.DismissGreetings();
        Menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: true, fromTeam: false);
        _sailor.Run(1);
        var start = BattleReadySceneMgr.Ins!.FightBtn.Node;
        Hand.Tap(_sailor.World, start);
        _sailor.Run(0.2f);
        Assert.NotNull(Menu.Opened<WaitBattleBeginMgr>());
        Hand.Tap(_sailor.World, start);
        _sailor.Run(2);
        Assert.NotNull(Menu.Opened<WaitBattleBeginMgr>());
    }

    public static IEnumerable<object[]> OnTheWayOut =>
        from answer in new[] { "ChangeShipA", "BeginTrainingA", "CreateTeamBattleRoomA" } from fault in Enum.GetValues<Fault>() select new object[] { answer, fault };

    [Theory]
    [MemberData(nameof(OnTheWayOut))]
    public void Who_sets_out_gets_there_or_can_try_again(string answer, Fault fault)
    {
        _sailor.ComeHome();
        _sailor.Servers.Faults.Add(answer, fault);
        if (answer == "CreateTeamBattleRoomA") Menu.ChangeToTeamBattle();
        else if (answer == "BeginTrainingA") ChooseShip(Menu.ChangeToBattleReady4Training).Fight();
        else ChooseShip(() => Menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: true, fromTeam: false)).Fight();
        _sailor.Run(5);
        _sailor.Until(() => !_sailor.Servers.Faults.IsPlanned(answer) && (_sailor.World.Scenes.Name != "menu1" || IsFree() && (Menu.MainPanel.Active || Menu.OtherLayer.Children.Length > 0)));
    }

    static readonly string[] _onTheWayHome =
    [
        "PlayerInfoA", "BattleChestsA", "RefreshDailyTaskA", "RefreshShopA", "WorldChatListA", "InvitedListA", "GetActiveInfoA", "GetBattlePassInfoA",
        "ActiveMatchListA", "GetPveInfoA", "NoticeRecordsA", "InBattleA",
    ];

    public static IEnumerable<object[]> OneFault =>
        from answer in _onTheWayHome from fault in Enum.GetValues<Fault>() select new object[] { answer, fault };

    [Theory]
    [MemberData(nameof(OneFault))]
    public void After_a_battle_he_comes_home(string answer, Fault fault)
    {
        _sailor.Servers.Faults.Add(answer, fault);
        _sailor.World.Scenes.Load("to_menu");
        _sailor.Run(1);
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1" && IsFree());
        Assert.False(_sailor.Servers.Faults.IsPlanned(answer));
    }

    /// <summary>It was his last free change: he has the name already, and the next one has its price.</summary>
    [Fact]
    public void A_name_whose_answer_was_lost_is_not_offered_again_for_nothing()
    {
        _sailor.Servers.Accounts.All.Single().Info.RenameTimes = 1;
        _sailor.ComeHome();
        _sailor.Run(1);
        var edit = Menu.Show<ModifyInfoMgr>();
        _sailor.Run(1);
        edit.Name.Focus();
        _sailor.World.Input.Type("Moss");
        _sailor.Servers.Faults.Add("RenameA", Fault.Cut);
        _sailor.Press("[[settings_done]]");
        _sailor.Until(() => !edit.Exists());
        edit = Menu.Show<ModifyInfoMgr>();
        Assert.Equal((GameData.MyPlayerInfo!.Name, false, true), (edit.Name.Content, edit.Btn1.Node.Active, edit.Btn2.Node.Active));
    }

    BattleReadySceneMgr ChooseShip(Action open)
    {
        open();
        _sailor.Until(() => BattleReadySceneMgr.Ins?.CurSelectedItem != null);
        return BattleReadySceneMgr.Ins!;
    }

    static bool IsFree() => !Menu.Loading.Node.Active && GameData.HasChannelLogin;
}

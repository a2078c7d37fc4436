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

    /// <summary>Even if the line comes back only by way of the login, where no screen stays open.</summary>
    [Fact]
    public void What_was_said_into_a_lost_line_waits_to_be_said_again()
    {
        _sailor.Arrive();
        MenuMgr.Ins!.Open<ChatMgr>();
        _sailor.Run(1);
        _sailor.Until(() => ChatMgr.Ins is { MessageInput.SendBtn.Interactable: true });
        ChatMgr.Ins!.MessageInput.Field.Content = "Ahoy";
        ChatMgr.Ins.MessageInput.Field.Focus();
        MainClient.Ins!.Disconnect();
        _sailor.World.Input.Type(EditKey.Enter);
        _sailor.Until(() => TextTipsMgr.Ins is { Label.Value: "[[no_harbour]]" });
        Assert.Equal("Ahoy", ChatMgr.Ins.MessageInput.Field.Content);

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

    /// <summary>The line goes as everybody hears it, the player too. Until he knows, Enter doesn't say it again.</summary>
    [Theory]
    [InlineData("WorldChat")]
    [InlineData("TeamBattleChat")]
    [InlineData("ClanBattleChat")]
    public void What_was_heard_though_the_answer_was_lost_need_not_be_said_again(string chat)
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
        _sailor.Until(() => TextTipsMgr.Ins is { Label.Value: "[[no_harbour]]" });
        _sailor.Run(1.5);
        field.Focus();
        _sailor.World.Input.Type(EditKey.Enter);
        _sailor.Run(0.1);
        field.Focus();
        _sailor.World.Input.Type("Hello?");
        _sailor.Until(() => field.Content == "Hello?", 10);
        _sailor.Run(1);
        Assert.Single(_sailor.World.Root.All<Text>(), text => text.Content.Contains("Ahoy"));
    }

    [Fact]
    public void A_request_ends_with_its_connection_and_so_does_who_awaits_it()
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add("LeagueMembersA", Fault.Lose);
        bool isFree = false;
        async Routine Look()
        {
            try
            {
                await MainClient.Ins!.GetLeagueMembers();
            }
            finally
            {
                isFree = true;
            }
        }
        var look = Look();
        _sailor.Do(look);
        _sailor.Run(10);
        Assert.False(isFree);
        _sailor.Until(() => isFree, 10);
        Assert.True(look.WasStopped);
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
        using var other = new Stranger(_sailor.Servers.Ports.Main);
        other.SignIn(Device.Id);
        _sailor.Until(() => _sailor.Find<PromptDialogMgr>() != null);
        _sailor.Run(3);
        _sailor.World.Input.PressBack();
        _sailor.Run(20);
        Assert.Equal("[[other_login_prompt]]", _sailor.Find<PromptDialogMgr>()?.ContentText.Value);
        _sailor.Press("[[ok]]");
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1" && MainClient.Ins!.Connected && _sailor.Find<PromptDialogMgr>() == null);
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

    /// <summary>In a battle both lines may be cut, and what is said to bring them back may fail.</summary>
    [Theory]
    [InlineData("battle", Fault.Cut)]
    [InlineData("Begin", Fault.Cut)]
    [InlineData("Begin", Fault.Lose)]
    [InlineData("Begin", Fault.Refuse)]
    [InlineData("Begin", Fault.Garble)]
    [InlineData("main", Fault.Cut)]
    [InlineData("DeviceLoginA", Fault.Cut)]
    [InlineData("DeviceLoginA", Fault.Lose)]
    [InlineData("DeviceLoginA", Fault.Refuse)]
    [InlineData("CheckGameOverA", Fault.Cut)]
    [InlineData("CheckGameOverA", Fault.Lose)]
    public void A_battle_goes_on_or_says_why_not(string answer, Fault fault)
    {
        _sailor.Login();
        _sailor.Do(Fight());
        _sailor.Until(() => PVPMgr.OwnShip != null, 120);
        _sailor.Run(1);
        _sailor.Servers.Faults.Add(answer, fault);
        // A battle that takes him back no more asks the main server how it ended.
        if (answer == "CheckGameOverA") _sailor.Servers.Faults.Add("Begin", Fault.Refuse);
        PVPClient.Ins!.Disconnect();
        MainClient.Ins!.Disconnect();
        _sailor.Run(1);
        _sailor.Until(() => IsFighting || _sailor.Find<PromptDialogMgr>() != null || _sailor.World.Scenes.Name == "menu1", 100);

        static async Routine Fight()
        {
            await MainClient.Ins!.JoinMatch(1);
            MainClient.Ins.World.Scenes.Load("loading");
        }
    }

    static bool IsFighting => PVPMgr.Ins.Exists() && !PVPMgr.Ins.WaitReconnectResult && PVPClient.Ins!.Connected && GameData.HasChannelLogin;
}

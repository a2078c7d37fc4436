namespace Korvane.Tests;

/// <summary>From the menu into a short battle and back, whatever happens to the lines meanwhile.</summary>
public sealed class JourneyTests : IDisposable
{
    readonly Sailor _sailor = new(settings => settings.BattleSeconds = 20);

    public void Dispose() => _sailor.Dispose();

    [Theory]
    [InlineData("", Fault.Delay)]
    [InlineData("battle", Fault.Cut)]
    [InlineData("Begin", Fault.Delay)]
    [InlineData("Begin", Fault.Lose)]
    [InlineData("Begin", Fault.Cut)]
    [InlineData("Begin", Fault.Refuse)]
    [InlineData("Begin", Fault.Garble)]
    [InlineData("KillSync", Fault.Cut)]
    [InlineData("KillSync", Fault.Garble)]
    [InlineData("KillSync", Fault.Refuse)]
    [InlineData("GameOver", Fault.Delay)]
    [InlineData("GameOver", Fault.Lose)]
    [InlineData("GameOver", Fault.Cut)]
    [InlineData("GameOver", Fault.Garble)]
    [InlineData("PlayerInfoA", Fault.Cut)]
    [InlineData("BattleChestsA", Fault.Lose)]
    [InlineData("InBattleA", Fault.Garble)]
    public void Every_battle_leads_back_to_the_menu(string answer, Fault fault)
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add(answer, fault);
        _sailor.GoToBattle();
        _sailor.Until(() => _sailor.World.Scenes.Name != "menu1");
        _sailor.Until(_sailor.IsHome, 400);
        _sailor.Run(5);
        Assert.True(_sailor.IsHome());
    }

    [Theory]
    [InlineData(Modes.DeathMatch)]
    [InlineData(Modes.Flags)]
    [InlineData(Modes.FreeForAll)]
    public void So_does_every_mode_and_its_result_comes_but_once(int mode)
    {
        Settings.Run.BattleMode = mode;
        _sailor.Login();
        _sailor.GoToBattle();
        _sailor.Until(() => _sailor.World.Scenes.Name != "menu1");
        _sailor.Until(_sailor.IsHome, 400);
        Assert.Null(_sailor.Servers.Accounts.All[0].Result);
    }

    /// <summary>The server hasn't heard that he has seen it, and tells him again on the next line.</summary>
    [Fact]
    public void A_result_comes_but_once_though_the_line_is_cut_as_he_sees_it()
    {
        _sailor.Login();
        _sailor.GoToBattle();
        _sailor.Until(() => PVPMgr.OwnShip != null);
        var battle = PVPMgr.Ins;
        MainClient.Ins!.OpFuncs.On<Msg.GameOver>(battle, result =>
        {
            if (battle.Result == null) MainClient.Ins.Disconnect();
            battle.OnMsgGameOver(result);
        });
        _sailor.Until(_sailor.IsHome, 400);
        _sailor.Until(() => _sailor.Servers.Accounts.All[0].Result == null);
        Assert.True(_sailor.IsHome());
    }

    /// <summary>Of a battle that he left, on a server that doesn't hang up.</summary>
    [Fact]
    public void An_old_line_is_not_taken_for_the_new_battle_s()
    {
        _sailor.Login();
        using var former = FrameListener.OpenInMemory();
        (GameData.PVPServerHost, GameData.PVPServerPort) = ("127.0.0.1", former.Port);
        _sailor.Do(PVPClient.Ins!.Connect());
        Assert.True(PVPClient.Ins.Connected);
        _sailor.GoToBattle();
        _sailor.Until(() => PVPMgr.Ins.Exists());
    }

    [Fact]
    public void A_line_that_is_lost_on_the_way_into_a_battle_comes_back_there()
    {
        _sailor.Login();
        _sailor.GoToBattle();
        _sailor.Until(() => _sailor.World.Scenes.Name == "loading");
        _sailor.Servers.Faults.Add("main", Fault.Cut, 8);
        MainClient.Ins!.Disconnect();
        _sailor.Until(() => PVPMgr.Ins.Exists());
        Assert.False(GameData.HasChannelLogin);
        _sailor.Until(() => GameData.HasChannelLogin);
        _sailor.Until(_sailor.IsHome, 400);
    }

    /// <summary>It ends while it loads, or before he can enter it.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(1.5)]
    public void Who_comes_back_as_his_battle_ends_sees_at_once_how_it_went(double secondsLeft)
    {
        _sailor.Login();
        _sailor.GoToBattle();
        _sailor.Until(() => PVPMgr.Ins.Exists());
        _sailor.Until(() => _sailor.World.Time.Real > BattleInfo.Ins.BeginTime + 20 - secondsLeft);
        _sailor.Servers.Faults.Add("InBattleA", Fault.Delay);
        _sailor.World.Scenes.Load("login");
        _sailor.Until(() => _sailor.Find<ResultPage>() != null, 16);
    }

    [Fact]
    public void A_battle_that_he_could_not_enter_tells_him_in_the_menu_how_it_went()
    {
        _sailor.Login();
        _sailor.Servers.Faults.Add("Begin", Fault.Cut);
        _sailor.GoToBattle();
        _sailor.Until(() => _sailor.World.Scenes.Name == "loading");
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1");
        _sailor.Run(3);
        Hand.DismissGreetings();
        _sailor.Until(() => _sailor.Find<ResultPage>() != null);
        _sailor.Until(_sailor.IsHome);
        Assert.Equal(GameData.MyPlayerInfo!.Score, _sailor.Servers.Accounts.All.Single().Info.Score);
    }

    [Fact]
    public void Who_presses_again_while_a_video_s_gold_is_on_its_way_watches_no_second_one()
    {
        _sailor.Login();
        _sailor.GoToBattle();
        _sailor.Until(() => PVPMgr.Ins.Exists());
        _sailor.Until(() => _sailor.Find<GameOverPanel1>() != null || _sailor.IsHome(), 400);
        _sailor.Servers.Faults.Add("ReceiveAdExtraRewardA", Fault.Delay);
        _sailor.Press<GameOverPanel1>(result => result.AdBtn);
        _sailor.Until(() => _sailor.Servers.Faults.Answered.Contains("ReceiveAdExtraRewardA"));
        _sailor.Press<GameOverPanel1>(result => result.AdBtn);
        _sailor.Run(3);
        Assert.Empty(_sailor.World.Root.All<HomeFilm>());
    }
}

namespace Korvane.Tests;

/// <summary>The line is lost in a battle, or on the way there.</summary>
public sealed class BattleLossTests : IDisposable
{
    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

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
        EnterBattle();
        _sailor.Run(1);
        _sailor.Servers.Faults.Add(answer, fault);
        // A battle that takes him back no more asks the main server how it ended.
        if (answer == "CheckGameOverA") _sailor.Servers.Faults.Add("Begin", Fault.Refuse);
        PVPClient.Ins!.Disconnect();
        MainClient.Ins!.Disconnect();
        _sailor.Run(1);
        _sailor.Until(() => IsFighting || _sailor.Find<PromptDialogMgr>() != null || _sailor.World.Scenes.Name == "menu1", 100);
    }

    /// <summary>He had asked how it stands before his lines were cut, and hears that late.</summary>
    [Fact]
    public void A_battle_that_has_ended_without_him_shows_its_result_alone()
    {
        EnterBattle();
        _sailor.Servers.Faults.Add("CheckGameOverA", Fault.Cut);
        _sailor.Until(() => !GameData.HasChannelLogin);
        _sailor.Servers.Faults.Add("main", Fault.Cut, 4);
        PVPClient.Ins!.Disconnect();
        while (_sailor.Servers.Accounts.All[0].Result == null) _sailor.Servers.Advance(0.05);
        _sailor.Until(() => PVPMgr.Ins.Result != null);
        _sailor.Run(1);
        Assert.Null(_sailor.Find<PromptDialogMgr>());
    }

    /// <summary>The servers were started anew, and the battle's line is back before the one on which he can ask for a result, if that comes at all.</summary>
    [Theory, InlineData(4, 12, "[[bad_battle_tips]]"), InlineData(1000, 75, "[[no_harbour]]")]
    public void A_battle_that_is_no_more_can_be_left(int failures, double within, string why)
    {
        EnterBattle();
        _sailor.Run(1);
        _sailor.RestartServers();
        GameData.PVPServerPort = _sailor.Servers.Ports.Battle;
        _sailor.Servers.Faults.Add("main", Fault.Cut, failures);
        _sailor.Until(() => _sailor.Find<PromptDialogMgr>() != null, within);
        Assert.Equal(why, _sailor.Find<PromptDialogMgr>()!.ContentText.Value);
    }

    /// <summary>The scene takes a while to load, and nobody tells him later who was sunk meanwhile.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_comes_back_into_a_battle_sees_how_it_stands_when_he_is_there(bool isCutAgain)
    {
        var battle = JoinBattle();
        var me = battle.Find(GameData.MyPlayerInfo!.Id)!;
        _sailor.World.Scenes.Load("login");
        _sailor.Until(() => _sailor.World.Scenes.Name == "loading" && BattleInfo.Ins is { RoomID: not 0 });
        (me.Hp, me.BackAt, me.Record.Kills) = (0, battle.Now + 20, 2);
        me.Trans = new Msg.SyncTrans { PlayerID = me.Id, PosX = 40 };
        var foe = battle.Fighters.First(fighter => fighter.IsBot);
        foe.FrozenUntil = battle.Now + 20;
        if (isCutAgain) PVPClient.Ins!.Disconnect();
        _sailor.Until(() => PVPMgr.OwnShip != null);
        _sailor.Run(2);
        var hud = BattleUI.Ins!;
        Assert.Equal("2", hud.ControlUI.Kill1.Content);
        Assert.Equal(40, PVPMgr.OwnShip!.Node.Position.X);
        Assert.Equal(foe.FrozenUntil - battle.Now, PVPMgr.Ins.Ships[foe.Id].FrozenDur, 2.0);
        Assert.Equal(me.BackAt - battle.Now, int.Parse(hud.RebirthUI.NumText.Content), 2.0);
    }

    /// <summary>His machine is slow.</summary>
    [Fact]
    public void Who_comes_when_the_battle_runs_has_his_ship_where_a_bot_has_brought_her()
    {
        _sailor.Login();
        _sailor.GoToBattle();
        _sailor.Until(() => BattleInfo.Ins is { RoomID: not 0 });
        var battle = _sailor.Servers.FindBattle(GameData.MyPlayerInfo!.Id)!;
        while (!battle.IsRunning) _sailor.Servers.Advance(0.1);
        _sailor.World.Run(15);
        var me = battle.Find(GameData.MyPlayerInfo.Id)!;
        me.Trans = new Msg.SyncTrans { PlayerID = me.Id, PosX = 40 };
        _sailor.Until(() => PVPMgr.OwnShip != null);
        _sailor.Run(0.5);
        Assert.Equal(40, PVPMgr.OwnShip!.Node.Position.X);
    }

    /// <summary>He takes her for sunk, and she was hit again since.</summary>
    [Fact]
    public void Who_comes_back_into_a_battle_sees_what_is_left_of_a_new_ship()
    {
        var battle = JoinBattle();
        var foe = battle.Fighters.First(fighter => fighter.IsBot);
        var ship = PVPMgr.Ins.Ships[foe.Id];
        ship.CurHP = 0;
        PVPClient.Ins!.Disconnect();
        (foe.Hp, foe.StirredAt) = (50, battle.Now);
        _sailor.Until(() => !ship.Die, 10);
        _sailor.Run(0.1);
        Assert.Equal(50, ship.CurHP);
    }

    [Fact]
    public void Whose_new_ship_comes_while_the_battle_loads_has_her_where_he_began()
    {
        EnterBattle();
        var start = PVPMgr.OwnShip!.Node.Position;
        var battle = _sailor.Servers.FindBattle(GameData.MyPlayerInfo!.Id)!;
        var me = battle.Find(GameData.MyPlayerInfo.Id)!;
        _sailor.Until(() => battle.IsRunning);
        _sailor.World.Scenes.Load("login");
        _sailor.Until(() => !PVPMgr.Ins.Exists());
        (me.Hp, me.BackAt, me.Trans) = (0, battle.Now + 100, new Msg.SyncTrans { PlayerID = me.Id, PosX = 40 });
        _sailor.Until(() => _sailor.World.Scenes.Name == "loading" && BattleInfo.Ins is { RoomID: not 0 });
        me.BackAt = battle.Now;
        _sailor.Until(() => PVPMgr.OwnShip != null);
        _sailor.Run(0.5);
        Assert.Equal(start, PVPMgr.OwnShip.Node.Position);
    }

    /// <summary>He sails the bots again, and the server takes the place where he sees her for hers.</summary>
    [Fact]
    public void Who_comes_back_finds_the_convoy_on_her_way()
    {
        Settings.Run.BattleMode = Modes.Escort;
        var battle = JoinBattle();
        _sailor.World.Scenes.Load("login");
        _sailor.Until(() => !PVPMgr.Ins.Exists());
        var start = battle.Map.Escort!.Path[0].At;
        foreach (var fighter in battle.Fighters) fighter.Trans = new Msg.SyncTrans { PosX = start.X + (fighter.Team == 1 ? 0 : 1000), PosZ = start.Y };
        while (battle.Goal.Progress.Team1 < 40) _sailor.Servers.Advance(0.1);
        _sailor.Until(() => PVPMgr.OwnShip != null);
        _sailor.Run(1);
        var convoy = ((PVPMgrHuSong)PVPMgr.Ins).HuSongShip;
        Assert.Equal(0, Vector3.Distance(HuSongPath.Ins!.GetPosition(BattleInfo.Ins.HuSongProcess), convoy.Node.Position), 15f);
    }

    /// <summary>A ship obeys when the order comes back. Until then she seems ready, to the player and to the bots that he sails.</summary>
    [Fact]
    public void What_was_ordered_is_not_ordered_again_while_the_server_is_silent()
    {
        var battle = JoinBattle();
        _sailor.Servers.Faults.Add(nameof(Msg.SyncSpeedUp), Fault.Delay, 1000);
        var ends = battle.Fighters.ToDictionary(fighter => fighter, _ => 0.0);
        var orders = new Dictionary<Fighter, double>();
        for (double end = battle.Now + 60; battle.Now < end;)
        {
            if (_sailor.Find<SpeedUpBtn>() is { } button) _sailor.Tap(button);
            else _sailor.Run(0.05);
            foreach (var fighter in battle.Fighters)
            {
                if (fighter.SpeedUntil > ends[fighter])
                {
                    Assert.False(orders.TryGetValue(fighter, out double last) && battle.Now < last + 4, $"{fighter.Info.Name} speeds up twice.");
                    orders[fighter] = battle.Now;
                }
                ends[fighter] = fighter.SpeedUntil;
            }
        }
        Assert.Contains(orders.Keys, fighter => fighter.IsBot);
        Assert.Contains(orders.Keys, fighter => !fighter.IsBot);
    }

    /// <summary>A bot looks around about as often as a ping leaves, and may find the server silent each time.</summary>
    [Fact]
    public void Every_bot_fights_on_a_line_that_is_always_slow()
    {
        const int frames = 16;      // between two answers
        const float frameTime = 1 / 15f;
        var battle = JoinBattle();
        var idle = battle.Fighters.Where(fighter => fighter.IsBot).ToHashSet();
        for (double end = battle.Now + 60; battle.Now < end; idle.RemoveWhere(bot => bot.SpeedUntil > 0))
        {
            for (int i = 0; i < frames; i++)
            {
                _sailor.Wall.Advance(frameTime);
                _sailor.World.Run(frameTime);
            }
            for (int i = 0; i < frames; i++) _sailor.Servers.Advance(frameTime);
        }
        Assert.Empty(idle);
    }

    /// <summary>It heats up, and rests, only by the bolts that the server has passed on.</summary>
    [Fact]
    public void A_bot_s_crossbow_saves_up_no_bolts_while_the_server_is_silent()
    {
        EnterBattle();
        GameData.MyPlayerInfo!.FightTimes = 100;        // bots spare a beginner their second weapons
        int bolts = 0, most = 0;
        PVPClient.Ins!.OpFuncs.On<Msg.SyncSubFire>(BattleUI.Ins!, _ => bolts++);
        for (int silences = 0; silences < 4; silences++)
        {
            _sailor.Run(10);
            bolts = 0;
            for (int i = 0; i < 5 * 20; i++)
            {
                _sailor.Wall.Advance(0.05);
                _sailor.World.Run(0.05f);
            }
            _sailor.Run(0.2);
            most = Math.Max(most, bolts);
        }
        Assert.InRange(most, 1, 6);
    }

    /// <summary>Nobody tells him of it a second time, and the way into a battle may cut the way back short.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_came_while_the_line_was_lost_is_there_after_the_battle(bool onTheWay)
    {
        Settings.Run.BattleSeconds = 20;
        _sailor.Login();
        if (onTheWay)
        {
            _sailor.Servers.Faults.Add("BeginTrainingA", Fault.Cut);
            _sailor.Do(Train());
        }
        else
        {
            _sailor.GoToBattle();
            _sailor.Until(() => PVPMgr.OwnShip != null, 120);
            MainClient.Ins!.Disconnect();
        }
        _sailor.Until(() => !GameData.HasChannelLogin);
        var me = _sailor.Servers.Accounts.All[0];
        me.Mails.Add(new() { Id = me.NextNumber() });
        me.MailTimes[me.LastNumber] = _sailor.Wall.GetUtcNow().DateTime;
        _sailor.Until(() => PVPMgr.OwnShip != null && GameData.HasChannelLogin, 120);
        Assert.DoesNotContain(me.LastNumber, GameData.Mails.Keys);
        _sailor.Until(_sailor.IsHome, 400);
        Assert.Contains(me.LastNumber, GameData.Mails.Keys);
    }

    static async Routine Train()
    {
        await MainClient.Ins!.BeginTraining(1, 1);
        MainClient.Ins.World.Scenes.Load("loading");
    }

    /// <summary>His ship lies at her place, and the battle is about to begin.</summary>
    void EnterBattle()
    {
        _sailor.Login();
        _sailor.GoToBattle();
        _sailor.Until(() => PVPMgr.OwnShip != null, 120);
    }

    /// <summary>His battle, as the servers know it, once it runs.</summary>
    Room JoinBattle()
    {
        EnterBattle();
        var battle = _sailor.Servers.FindBattle(GameData.MyPlayerInfo!.Id)!;
        _sailor.Until(() => battle.IsRunning);
        return battle;
    }

    static bool IsFighting => PVPMgr.Ins.Exists() && !PVPMgr.Ins.WaitReconnectResult && PVPClient.Ins!.Connected && GameData.HasChannelLogin;
}

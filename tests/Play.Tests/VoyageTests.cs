using Msg;

namespace Korvane.Tests;

/// <summary>
/// Expeditions and the clan's boss, fought to their ends by the real client on the local servers, faster than time. The line is cut
/// whenever the player has just done something that counts.
/// </summary>
public sealed class VoyageTests : IDisposable
{
    readonly Sailor _sailor = new();
    readonly Account _me;

    public VoyageTests()
    {
        _sailor.JoinClan();
        _me = _sailor.Servers.Accounts.All.Single();
        (_me.Info.BestScore, _me.Info.Gem, _me.Info.FightTimes, _me.ClanFrom) = (1000, 500, 100, default);
        var ship = _me.Ship(_me.Info.NowShip)!;
        (ship.Lv, ship.Grade) = (60, 12);
        _sailor.Login();
        _sailor.Run(1);
    }

    public void Dispose() => _sailor.Dispose();

    [Fact]
    public void A_chapter_is_sailed_to_its_end()
    {
        foreach (string answer in (string[])["StartPveBattleA", "ChoosePveBuffA", "FinishPveBattleA", "FinishPveBattleA"]) _sailor.Servers.Faults.Add(answer, Fault.Cut);
        SetOut(_me.Info.NowShip);
        SailUntil(() => _sailor.Find<PveOverMgr>() != null);
        Assert.True(_sailor.Find<PveOverMgr>()!.SuccessDes.Active);
        Assert.Equal((2, 0, null), (_me.Chapter, _me.BestStage, _me.Run));
        _sailor.World.Input.Keys.Press(Key.Enter);
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1");
        Assert.Equal(2, GameData.PveInfo!.PveIndex);
    }

    /// <summary>Leaving keeps hull, perks and time; whoever sinks is raised once.</summary>
    [Fact]
    public void A_run_is_left_and_gone_on_with()
    {
        SetOut(_me.Info.NowShip);
        SailUntil(() => _sailor.Find<PveSuccessMgr>() != null);
        Press<PveSuccessMgr>("Bg/Quit");
        _sailor.Run(0.1);
        Assert.Equal("[[pve_exit_tips1]]", _sailor.Find<PromptDialogMgr>()!.ContentText.Value);
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1" || Answer());
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1");
        Assert.Equal(2, GameData.PveInfo!.PveSubIndex);

        (_me.Run!.Hp, _me.Run.VideoSeconds) = (777, 60);
        SetOut(0);
        _sailor.Until(() => _sailor.Find<PveRecoverMgr>() != null);       // what he had got for a video is not kept
        Press<PveRecoverMgr>("Bg/GiveUp");
        _sailor.Until(() => PVPMgr.Ins is PVPMgrPve && BattleUI.Ins != null && PVPMgr.Ins.Ships.Count > 1);
        Assert.InRange(Own.CurHP, 770, 1500);        // in quiet water she recovers a little
        Assert.Equal(_me.Run.Buffs.Count, BattleInfo.Ins.CurPveBuffs.Values.Sum());

        _sailor.Servers.Faults.Add("PveRebornA", Fault.Cut);
        BattleUI.Ins!.OpenSettings();
        _sailor.Run(1);
        Own.CurHP = 0;
        App.Ins!.Focus(isGained: false);        // in the moment in which she sinks
        App.Ins.Focus(isGained: true);
        _sailor.Until(() => _sailor.Find<PveRebirthMgr>() != null);
        Assert.Null(_sailor.Find<PvePauseMgr>());
        _sailor.Until(() => _sailor.Find<BattleSettingSceneMgr>() == null, 1, "The settings hide what has to be answered in time.");
        Press<PveRebirthMgr>("Bg/Gems");        // it has only just appeared, and he was still fighting
        _sailor.World.Input.Keys.Press(Key.Enter);
        _sailor.Run(1);
        Assert.Equal(500, _me.Info.Gem);
        // Who leaves the film early has given up nothing, and is hurried no more.
        Press<PveRebirthMgr>("Bg/Video");
        _sailor.Until(() => _sailor.World.Root.All<HomeFilm>().Any());
        GoBack();
        _sailor.Run(20);
        Press<PveRebirthMgr>("Bg/Gems");
        _sailor.Until(() => !Own.Die);
        Assert.Equal((485, Own.MaxHP), (_me.Info.Gem, Own.CurHP));
        Own.CurHP = 0;
        _sailor.Until(() => _sailor.Find<PveOverMgr>() != null);
        Assert.Null(_me.Run);
    }

    /// <summary>There nothing else leads on, so he has closed the window.</summary>
    [Fact]
    public void A_choice_that_was_left_open_waits()
    {
        SetOut(_me.Info.NowShip);
        SailUntil(() => BattleInfo.Ins.Exists() && BattleInfo.Ins.PveIndex == 2 && _sailor.Find<PveChooseBuffMgr>() != null);
        int[] offered = [.. BattleInfo.Ins.WaitChooseBuffs];
        _sailor.World.Scenes.Load("to_menu");
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1");
        _me.Run!.Hp = 777;
        SetOut(0);
        _sailor.Until(() => _sailor.Find<PveChooseBuffMgr>() != null);
        _sailor.Run(20);
        Assert.Equal(offered, BattleInfo.Ins.WaitChooseBuffs);
        Assert.Equal(777, Own.CurHP);       // she doesn't recover while he thinks
        SailUntil(() => BattleInfo.Ins.PveIndex == 3);
    }

    /// <summary>It stops, too, for whoever turns to another window, also before the fight begins.</summary>
    [Fact]
    public void The_back_key_stops_the_run_and_lets_it_go_on()
    {
        SetOut(_me.Info.NowShip);
        App.Ins!.Focus(isGained: false);
        SailUntil(() => _sailor.Find<PvePauseMgr>() != null);
        App.Ins.Focus(isGained: true);
        GoBack();
        SailUntil(() => PVPMgr.Ins is PVPMgrPve { Ships.Count: > 1 } && _sailor.Find<PveTitleUI>() is { CanRemaing: true });
        GoBack();
        float time = _sailor.Find<PveTitleUI>()!.GetDur();
        _sailor.Run(5);
        Assert.Equal(time, _sailor.Find<PveTitleUI>()!.GetDur());

        Assert.False(_sailor.Find<PvePauseMgr>()!.Node.Get("Bg/Btn2").Active);       // a chapter is left between its stages
        GoBack();
        Assert.Null(_sailor.Find<PvePauseMgr>());
        _sailor.Run(5);
        Assert.InRange(_sailor.Find<PveTitleUI>()!.GetDur(), time - 6, time - 4);

        BattleUI.Ins!.OpenSettings();
        _sailor.Run(1);
        GoBack();
        _sailor.Run(1);
        Assert.Null(_sailor.Find<BattleSettingSceneMgr>());
        Assert.Null(_sailor.Find<PvePauseMgr>());

        App.Ins.Focus(isGained: false);
        Assert.NotNull(_sailor.Find<PvePauseMgr>());
    }

    /// <summary>They would hide why everything stands still.</summary>
    [Fact]
    public void Open_settings_make_way_when_the_run_stops()
    {
        _me.Run = new CampaignRun { Ship = _me.Info.NowShip, Hp = 999, Stage = 2, Seconds = 3 };
        SetOut(0);
        _sailor.Until(() => _sailor.Find<PveTitleUI>() is { CanRemaing: true });
        BattleUI.Ins!.OpenSettings();
        _sailor.Run(0.1);
        App.Ins!.Focus(isGained: false);
        App.Ins.Focus(isGained: true);
        _sailor.Run(0.1);
        Assert.Null(_sailor.Find<BattleSettingSceneMgr>());
        GoBack();
        Assert.Null(_sailor.Find<PvePauseMgr>());

        BattleUI.Ins.OpenSettings();
        _sailor.Until(() => _sailor.Find<PromptDialogMgr>() != null);       // the time is up
        _sailor.Run(1);
        Assert.Null(_sailor.Find<BattleSettingSceneMgr>());
    }

    [Fact]
    public void Beyond_the_map_stages_go_on_until_the_ship_sinks()
    {
        _me.Chapter = Campaign.EndlessChapter;
        _sailor.Do(MainClient.Ins!.GetPveInfo());
        _sailor.Run(1);
        SetOut(_me.Info.NowShip);
        _sailor.Servers.Faults.Add("FinishPveBattleA", Fault.Cut);
        SailUntil(() => BattleInfo.Ins.Exists() && BattleInfo.Ins.PveIndex == 3 && PVPMgr.Ins.Ships.Count > 1 && !BattleInfo.Ins.GameOver);
        _sailor.Run(1);
        GoBack();
        Press<PvePauseMgr>("Bg/Btn2");
        _sailor.Run(0.1);
        Assert.Equal("[[pve_exit_tips2]]", _sailor.Find<PromptDialogMgr>()!.ContentText.Value);
        GoBack();
        Assert.Null(_sailor.Find<PromptDialogMgr>());
        Assert.NotNull(_sailor.Find<PvePauseMgr>());
        GoBack();
        (BattleInfo.Ins.HasPveReBirthTime, Own.CurHP) = (false, 0);
        _sailor.Until(() => _sailor.Find<PveOverMgr>() != null);
        Assert.True(_sailor.Find<PveOverMgr>()!.NewScore.Active);
        Assert.Equal(2, _me.EndlessBest[_me.Info.NowShip]);
    }

    [Fact]
    public void The_boss_is_attacked_and_the_damage_told_once()
    {
        _sailor.Servers.Faults.Add("ChallengeBossA", Fault.Cut);
        MenuMgr.Ins!.ChangeToBattleReady4Boss();
        _sailor.Until(() => _sailor.Find<BattleReadySceneMgr>() is { IsUIAnimationing: false, CurSelectedItem: not null });
        _sailor.Find<BattleReadySceneMgr>()!.Fight();
        _sailor.Until(() => ShipBoss.Ins != null && BattleUI.Ins != null, 60);
        Assert.Equal(1, _me.BossFights);
        _sailor.Servers.Faults.Add("GetChallengeBossRecordA", Fault.Cut);
        int whole = Own.CurHP;
        for (int i = 0; i < 40 && !BattleInfo.Ins.GameOver; i++)
        {
            Own.ChangeTargetShip(ShipBoss.Ins!.Node);
            Own.FireMain2();
            Own.FireTorpedo2(ShipBoss.Ins.Node.Position);
            _sailor.Run(1);
        }
        Assert.True(Own.CurHP < whole);         // she fights back
        _sailor.Until(() => _sailor.Find<BossBattleRecordMgr>() != null, 150);
        int damage = BattleInfo.Ins.Damage2Boss;
        Assert.True(damage > 0);
        Press<BossBattleRecordMgr>("Bg/Ok");
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1");

        GetClanBossInfoA? info = null;
        async Routine Ask() => info = await MainClient.Ins!.GetClanBossInfo();
        _sailor.Do(Ask());
        _sailor.Until(() => info != null);
        Assert.Equal(damage, info!.Damage);
    }

    static ShipControl Own => PVPMgr.Ins.MyShipControl;

    void SetOut(int ship)
    {
        GameData.SetBattleKind(BattleMode.Pve);
        GameData.UseShipId = ship;
        _sailor.World.Scenes.Load("loading");
        _sailor.Run(0.1);
    }

    /// <summary>Fights well, and presses whatever leads on.</summary>
    void SailUntil(Func<bool> isSo)
    {
        double aim = 0;
        _sailor.Until(() =>
        {
            if (isSo()) return true;
            if (_sailor.World.Time.Now < aim) return false;
            aim = _sailor.World.Time.Now + 0.5;
            if (_sailor.Find<PveChooseBuffMgr>() is { } perks) _sailor.Tap(perks.TakeBtn.Get<Button>());
            else if (_sailor.Find<PveRecoverMgr>() != null) Press<PveRecoverMgr>("Bg/GiveUp");
            else if (_sailor.Find<PveSuccessMgr>() != null) Press<PveSuccessMgr>("Bg/Ok");
            else if (PVPMgr.Ins is PVPMgrPve { Ships.Count: > 1 } && !BattleInfo.Ins.GameOver) Fight();
            return false;
        }, 900);
    }

    /// <summary>Closes in on the next enemy with everything that she has, and mends what that costs her.</summary>
    static void Fight()
    {
        Own.CurHP = Own.MaxHP;
        if (PVPMgr.Ins.Ships.Values.Where(ship => ship != Own && !ship.Die).MinBy(ship => Vector3.Distance(ship.Node.Position, Own.Node.Position)) is not { } foe) return;
        if (Vector3.Distance(foe.Node.Position, Own.Node.Position) > 150) Own.InitPos(foe.Node.Position - foe.Node.Forward * 100, foe.Node.Rotation);
        Own.ChangeTargetShip(foe.Node);
        if (Own.CanFireMain(foe.Node)) Own.FireMain3();
        if (Own.CanFireTorpedo()) Own.FireTorpedo3(foe.Node.Position);
    }

    void Press<T>(string button) where T : Component => _sailor.Tap(_sailor.Find<T>()!.Node.Get(button).Get<Button>());

    void GoBack()
    {
        _sailor.World.Input.PressBack();
        _sailor.Run(0.2);
    }

    bool Answer()
    {
        _sailor.AnswerPrompt();
        return false;
    }
}

namespace Korvane.Tests;

/// <summary>The player's fingers and keys on the controls of a torpedo ship.</summary>
public class ControlsTests : BattleFixture
{
    public ControlsTests() => Meet();

    [Fact]
    public void One_thumb_steers_while_others_look_around_and_fire_all_there_is()
    {
        float heading = CameraCenter.Ins!.Node.Heading;
        var helm = At(Controls.LeftBottom.All<HelmUI>().Single());
        World.Input.Press(LeftThumb, helm + new Vector2(60, 0));
        Wait(0.1f);
        World.Input.Move(LeftThumb, helm + new Vector2(-200, 0));
        Wait(0.1f);
        Assert.Equal(-Ship(1).Rd.RotateSpeed, Ship(1).RotateSpeed, 0.01f);
        Assert.True(Ship(1).Moving);

        World.Input.Press(Mouse, new(960, 900));
        World.Input.Move(Mouse, new(1000, 900));
        Wait(0.05f);
        Assert.InRange(CameraCenter.Ins.Node.Heading, heading + 2, heading + 10);

        // All at once, each with a finger of its own.
        string[] weapons = ["cannon", "torpedo", "speedUp", "skill"];
        for (int i = 0; i < weapons.Length; i++) World.Input.Press(10 + i, At(Control(weapons[i])));
        Wait(0.05f);
        for (int i = 0; i < weapons.Length; i++) World.Input.Release(10 + i, At(Control(weapons[i])));
        Wait(0.05f);
        Assert.Equal("CaptainLock, SyncMainFire, SyncTorpedoFire, SyncSpeedUp, CaptainFire", Reports());
        Tap(Control("cannon"));
        Assert.Equal("", Reports());        // asked once already, and the server has not answered yet

        World.Input.Release(LeftThumb, helm);
        Wait(1.1f);
        Assert.Equal(0, Ship(1).RotateSpeed);
    }

    /// <summary>As with the mouse. That is when help is called for.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void In_the_ice_and_sunk_one_looks_round_and_speaks(bool isSunk)
    {
        if (isSunk) Ship(1).CurHP = 0;
        else Ship(1).FrozenDur = 3;
        float heading = CameraCenter.Ins!.Node.Heading;
        World.Input.Keys.Press(Key.Tab);
        World.Input.Keys.Press(Key.D4);
        Wait(0.4f);
        Assert.NotEqual(heading, CameraCenter.Ins.Node.Heading, 1f);
        Assert.Equal("SendBattleQuickMsg", Reports());
    }

    [Fact]
    public void Keys_do_what_fingers_do()
    {
        World.Input.Keys.Press(Key.D);
        World.Input.Keys.Press(Key.Space);
        Wait(0.1f);
        Assert.True(Ship(1).RotateSpeed > 0);
        World.Input.Keys.Release(Key.Space);
        World.Input.Keys.Release(Key.D);
        Wait(0.1f);
        Assert.Equal("SyncMainFire", Reports());

        // Torpedoes are aimed with the mouse, and Esc takes them back.
        World.Input.Keys.Press(Key.F);
        Wait(0.05f);
        World.Input.Mouse += new Vector2(80, 0);
        Wait(0.1f);
        var aim = Ship(1).Node.All<AimPath>().Single();
        Assert.Equal(90, Angles.Between(CameraCenter.Ins!.Node.Heading, aim.Node.Heading), 5f);
        World.Input.PressBack();
        Wait(0.1f);
        World.Input.Keys.Release(Key.F);
        Wait(0.1f);
        Assert.Equal("", Reports());

        World.Input.PressBack();
        Wait(0.1f);
        Assert.NotNull(BattleSettingSceneMgr.Ins);
        var chat = Controls.Node.All<ChatUI>().Single();
        chat.ShowMessage();
        World.Input.PressBack();
        Wait(0.5f);
        Assert.Equal((null, true), (BattleSettingSceneMgr.Ins, chat.ChatBg.Active));
    }

    /// <summary>One thing at a time: the weapon that is held, then the settings, and only then the way out.</summary>
    [Fact]
    public void In_a_practice_the_back_key_asks_to_leave_when_there_is_nothing_else_to_leave()
    {
        GameData.SetBattleKind(chosenTraining: true);
        World.Scenes.Load("battle6_1");
        Wait(0.2f);
        Meet();
        World.Input.Keys.Press(Key.F);
        Wait(0.1f);
        PressBack();
        World.Input.Keys.Release(Key.F);
        BattleUI.Ins!.OpenSettings();
        Wait(0.1f);
        PressBack();
        Assert.Null(BattleSettingSceneMgr.Ins);
        Assert.Empty(BattleUI.Ins.Node.All<PromptDialogMgr>());
        PressBack();
        Assert.Single(BattleUI.Ins.Node.All<PromptDialogMgr>());

        // Once it is over, its result leads home.
        PVPMgr.Ins.OnMsgGameOver(new Msg.GameOver { WinTeam = 1 });
        Assert.False(BattleUI.Ins.Node.All<TrainingCloseBtn>().Single().Node.IsShown);

        void PressBack()
        {
            World.Input.PressBack();
            Wait(0.5f);
        }
    }

    /// <summary>What has opened over the controls is pressed by fingers alone: it may have a price.</summary>
    [Fact]
    public void No_key_presses_what_lies_over_its_control()
    {
        var (offer, isPressed) = (new Button(), false);
        offer.Clicked += () => isPressed = true;
        var over = new Node("Offer", Engine.Place.Fill) { new Image { TakesTouches = true }, offer };
        BattleUI.Ins!.Node.Add(over);
        foreach (var key in (Key[])[Key.Space, Key.LeftShift, Key.D])
        {
            World.Input.Keys.Press(key);
            Wait(0.1f);
            World.Input.Keys.Release(key);
            Wait(0.1f);
        }
        Assert.Equal((false, ""), (isPressed, Reports()));

        World.Input.Keys.Press(Key.Space);
        over.Destroy();
        Wait(0.1f);
        World.Input.Keys.Release(Key.Space);
        Wait(0.1f);
        Assert.Equal("SyncMainFire", Reports());
    }

    /// <summary>In the campaign nobody is asked: the ship fires as soon as the finger lifts.</summary>
    [Fact]
    public void Without_a_server_the_ship_obeys_at_once()
    {
        GameData.BattleMode = BattleMode.Pve;
        foreach (string weapon in (string[])["cannon", "torpedo", "speedUp", "skill"]) Tap(Control(weapon));
        Assert.Equal((true, true, true), (Ship(1).FirstMainCD > 0, Ship(1).CurTorpedoCDs[0] > 0, Ship(1).CurSpeedUpCd > 0));
        Assert.Equal("SyncSpeedUp", Reports());     // as it asks for everywhere; nobody listens there
    }
}

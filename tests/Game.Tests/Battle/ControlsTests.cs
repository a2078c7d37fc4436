namespace Korvane.Tests;

/// <summary>The player's fingers and keys on the controls of a torpedo ship.</summary>
public class ControlsTests : BattleFixture
{
    const int Mouse = 0, LeftThumb = 1, Crossbow = 7;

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

    /// <summary>With the tiller and with the wheel; a key gives the full rudder.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_helm_turns_her_both_ways(int controlMode)
    {
        GameData.ControlMode = controlMode;
        World.Scenes.Load("battle6_1");
        Wait(0.2f);
        var helm = Controls.LeftBottom.All<Helm>().Single();
        foreach (var (side, key) in ((int, Key)[])[(-1, Key.A), (1, Key.D)])
        {
            World.Input.Press(LeftThumb, At(helm) + new Vector2(side * 50, 0));
            Wait(0.1f);
            Assert.InRange(side * Ship(1).RotateSpeed, 1, Ship(1).Rd.RotateSpeed);
            World.Input.Release(LeftThumb, At(helm));
            Wait(1.1f);

            World.Input.Keys.Press(key);
            Wait(0.1f);
            Assert.Equal(side * Ship(1).Rd.RotateSpeed, Ship(1).RotateSpeed, 0.1f);
            World.Input.Keys.Release(key);
            Wait(1.1f);
        }
    }

    [Fact]
    public void Who_holds_the_helm_through_the_ice_steers_on_behind_it()
    {
        World.Input.Keys.Press(Key.D);
        Ship(1).FrozenDur = 2;
        Wait(1.9f);
        Assert.Equal(0, Ship(1).RotateSpeed);
        Wait(0.2f);
        Assert.Equal(Ship(1).Rd.RotateSpeed, Ship(1).RotateSpeed, 0.1f);
    }

    /// <summary>Between two stages of an expedition, where she is made ready anew.</summary>
    [Theory]
    [InlineData(Key.D)]
    [InlineData(Key.W)]
    public void Who_holds_a_key_over_a_stop_sails_on_behind_it(Key key)
    {
        World.Input.Keys.Press(key);
        Wait(0.1f);
        Ship(1).ToPause = true;
        Wait(0.1f);
        Ship(1).Refit();
        Ship(1).ToPause = false;
        Wait(0.1f);
        Assert.True(Ship(1).Moving);
        Assert.Equal(key == Key.D ? Ship(1).Rd.RotateSpeed : 0, Ship(1).RotateSpeed, 0.1f);
    }

    [Fact]
    public void A_key_that_is_brushed_takes_no_helm_out_of_the_hand()
    {
        var helm = At(Controls.LeftBottom.All<HelmUI>().Single());
        World.Input.Press(Mouse, helm);
        World.Input.Keys.Press(Key.A);
        Wait(0.1f);
        World.Input.Keys.Release(Key.A);
        Wait(0.1f);
        World.Input.Move(Mouse, helm + new Vector2(200, 0));
        Wait(0.1f);
        Assert.True(Ship(1).RotateSpeed > 0);

        // But a key that stays takes over.
        World.Input.Keys.Press(Key.A);
        Wait(0.1f);
        World.Input.Release(Mouse, helm);
        Wait(0.1f);
        Assert.Equal(-Ship(1).Rd.RotateSpeed, Ship(1).RotateSpeed, 0.1f);
    }

    [Fact]
    public void The_tiller_lies_over_as_long_as_she_turns()
    {
        var tiller = Controls.LeftBottom.All<HelmUI>().Single();
        for (int i = 0; i < 2; i++)
        {
            World.Input.Keys.Press(Key.D);
            Wait(0.4f);
            Assert.Equal(-50, tiller.Lever.Roll, 0.1f);
            World.Input.Keys.Release(Key.D);
            Wait(0.05f);
        }
    }

    /// <summary>Nor for a ship that is sunk. Who keeps it down gets under way as soon as he may, and can drop the anchor all the same.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_key_weighs_the_anchor_before_its_time(bool isSunk)
    {
        if (isSunk) Ship(1).CurHP = 0;
        else
        {
            BattleInfo.Ins.BeginTime = World.Time.Real + 3;
            World.Scenes.Load("battle6_1");
        }
        Wait(0.2f);
        World.Input.Keys.Press(Key.W);
        Wait(0.1f);
        Assert.False(Ship(1).Moving);

        if (isSunk) Tell(new Msg.Reborth { PlayerID = 1 });
        Wait(6);
        Assert.True(Ship(1).Moving);
        World.Input.Keys.Press(Key.S);
        Wait(0.1f);
        Assert.False(Ship(1).Moving);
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

    /// <summary>For another window that comes to the front the system lifts all fingers.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Neither_the_back_key_nor_another_window_fires_what_is_held(bool turnsAway)
    {
        World.Input.Press(Mouse, At(Control("torpedo")));
        World.Input.Keys.Press(Key.Space);
        Wait(0.1f);
        if (turnsAway) App.Ins!.Focus(isGained: false);
        else World.Input.PressBack();
        Wait(0.05f);
        World.Input.Release(Mouse, At(Control("torpedo")));
        World.Input.Keys.Release(Key.Space);
        Wait(0.1f);
        Assert.Equal("", Reports());
        Assert.Null(BattleSettingSceneMgr.Ins);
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

    [Fact]
    public void Nothing_leaves_when_the_finger_lifts_over_the_cross()
    {
        var torpedo = At(Control("torpedo"));
        World.Input.Press(RightThumb, torpedo);
        Wait(0.05f);
        World.Input.Move(RightThumb, torpedo + new Vector2(0, 150));
        Wait(0.05f);
        Assert.NotEmpty(Ship(1).Node.All<AimPath>());

        var cross = At(Controls.CancelBtn);
        World.Input.Move(RightThumb, cross);
        Wait(0.05f);
        World.Input.Release(RightThumb, cross);
        Wait(0.05f);
        Assert.Equal("", Reports());
        Assert.Empty(Ship(1).Node.All<AimPath>());
        Assert.False(Controls.CancelBtn.Node.Active);
    }

    [Fact]
    public void Beside_a_crossbow_the_other_weapons_can_be_let_go_too()
    {
        Sail(Crossbow);
        foreach (var key in (Key[])[Key.Space, Key.LeftShift, Key.E])
        {
            World.Input.Keys.Press(key);
            Wait(0.1f);
            Assert.True(Controls.CancelBtn.Node.Active);
            World.Input.PressBack();
            Wait(0.1f);
            World.Input.Keys.Release(key);
            Wait(0.1f);
        }
        Assert.Equal("CaptainLock", Reports());
    }

    [Theory]
    [InlineData(Crossbow, Key.F)]
    [InlineData(5, Key.LeftShift)]
    public void A_gun_that_is_held_can_be_let_go_though_another_weapon_was_used_meanwhile(int ship, Key other)
    {
        Sail(ship);
        World.Input.Keys.Press(Key.Space);
        World.Input.Keys.Press(other);
        Wait(0.1f);
        World.Input.Keys.Release(other);
        Wait(0.1f);
        World.Input.PressBack();
        Wait(0.1f);
        World.Input.Keys.Release(Key.Space);
        Wait(0.1f);
        Assert.DoesNotContain("SyncMainFire", Reports());
    }

    [Fact]
    public void A_net_does_not_silence_a_crossbow_that_is_held()
    {
        Sail(Crossbow);
        Ship(3).Board(Captains.Slowness);
        World.Input.Keys.Press(Key.F);
        for (int i = 0; i < 5; i++)
        {
            Wait(0.4f);     // at another moment between two bolts
            Tell(new Msg.CaptainHit { PlayerID = 3, TargetID = 1, CurHP = Ship(1).CurHP, EffectDur = 5 });
        }
        Reports();
        Wait(1);
        Assert.Equal("SyncSubFire", Reports());
    }

    /// <summary>Pressed within the second after a launch, the button aims anew as soon as that is over.</summary>
    [Fact]
    public void A_finger_that_comes_too_early_does_not_aim_where_the_last_one_did()
    {
        Tap(Control("torpedo"));
        World.Input.Press(RightThumb, At(Control("torpedo")));
        Place(3, 40, -50);
        Wait(1.2f);
        Assert.NotEmpty(Ship(1).Node.All<AimPath>());
        World.Input.Release(RightThumb, At(Control("torpedo")));
        Wait(0.05f);
        Assert.Equal([0, 40], Heard.OfType<Msg.SyncTorpedoFire>().Select(order => (int)MathF.Round(order.ToX)));
    }

    /// <summary>The hand lies still, and so does the course on the water.</summary>
    [Fact]
    public void Torpedoes_leave_where_they_are_aimed_though_she_sails_on_and_turns()
    {
        Ship(1).Moving = true;
        World.Input.Keys.Press(Key.F);
        Wait(0.1f);
        World.Input.Mouse += new Vector2(80, 0);
        World.Input.Keys.Press(Key.D);
        Wait(3);
        float seen = Ship(1).Node.All<AimPath>().Single().Node.Heading;
        Assert.Equal(90, Angles.Between(CameraCenter.Ins!.Node.Heading, seen), 6f);      // the button gives way a little
        World.Input.Keys.Release(Key.F);
        Wait(0.05f);
        var order = Heard.OfType<Msg.SyncTorpedoFire>().Single();
        Assert.Equal(seen, Angles.Heading(new(order.ToX - order.OX, 0, order.ToZ - order.OZ)), 1f);
    }

    /// <summary>She was frozen or sealed just then, or the line was cut.</summary>
    [Theory]
    [InlineData(Captains.Wall)]
    [InlineData(Captains.ShockWave)]
    public void A_skill_that_never_comes_back_leaves_no_aim_at_sea(int captain)
    {
        Ship(1).Board(captain);
        World.Input.Keys.Press(Key.E);
        Wait(0.1f);
        Assert.True(IsAimSeen());
        World.Input.Keys.Release(Key.E);
        Wait(0.1f);
        Assert.Contains("CaptainFire", Reports());
        Assert.False(IsAimSeen());

        bool IsAimSeen() => World.Scenes.Current!.Children.Any(thing => thing is { Active: true, Name: "SkillPath" or "ShieldFace" });
    }

    /// <summary>An expedition can be paused with the mouse while keys hold the weapons.</summary>
    [Fact]
    public void Who_lets_go_in_a_pause_fires_nothing()
    {
        foreach (var key in (Key[])[Key.Space, Key.F, Key.LeftShift]) World.Input.Keys.Press(key);
        Wait(0.1f);
        World.Time.Scale = 0;
        foreach (var key in (Key[])[Key.Space, Key.F, Key.LeftShift]) World.Input.Keys.Release(key);
        Wait(0.1f);
        Assert.Equal("", Reports());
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

    void Sail(int ship)
    {
        BattleInfo.Ins.MyInfo.ShipCfgId = ship;
        World.Scenes.Load("battle6_1");
        Wait(0.2f);
        Meet();
    }
}

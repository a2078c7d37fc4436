namespace Korvane.Tests;

/// <summary>The player's fingers and keys on the controls of a torpedo ship.</summary>
public class HudTests : BattleFixture
{
    const int Left = 1, Right = RightThumb, Mouse = 0;

    public HudTests()
    {
        Place(1, 0, -250);
        Place(3, 0, -50, heading: 180);
        Place(4, 400, 400);
        Wait(1);
        Reports();
    }

    [Fact]
    public void One_thumb_steers_while_others_look_around_and_fire_all_there_is()
    {
        float heading = CameraCenter.Ins!.Node.Heading;
        var helm = At(Controls.LeftBottom.All<HelmUI>().Single());
        World.Input.Press(Left, helm + new Vector2(60, 0));
        Wait(0.1f);
        World.Input.Move(Left, helm + new Vector2(-200, 0));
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

        World.Input.Release(Left, helm);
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
            World.Input.Press(Left, At(helm) + new Vector2(side * 50, 0));
            Wait(0.1f);
            Assert.InRange(side * Ship(1).RotateSpeed, 1, Ship(1).Rd.RotateSpeed);
            World.Input.Release(Left, At(helm));
            Wait(1.1f);

            World.Input.Keys.Press(key);
            Wait(0.1f);
            Assert.Equal(side * Ship(1).Rd.RotateSpeed, Ship(1).RotateSpeed, 0.1f);
            World.Input.Keys.Release(key);
            Wait(1.1f);
        }
    }

    /// <summary>Round the whole horizon, also to who is out of range: the guns then have no target.</summary>
    [Fact]
    public void Tab_looks_at_one_enemy_after_the_other()
    {
        Place(4, 0, -900);
        Wait(0.1f);
        foreach (int id in (int[])[4, 3, 4])
        {
            World.Input.Keys.Press(Key.Tab);
            Wait(0.4f);
            World.Input.Keys.Release(Key.Tab);
            var view = CameraCenter.Ins!.Node;
            Assert.Equal(0, Angles.Between(view.Heading, Angles.Heading(Ship(id).Node.Position - view.Position)), 2f);
            Assert.Equal(id == 3 ? Ship(3).Node : null, Ship(1).TargetShip);
        }
    }

    /// <summary>The marked ship keeps her name whoever lies beside her. What somebody carries takes room, too.</summary>
    [Theory]
    [InlineData(10, 0, false)]
    [InlineData(42, 0, true)]
    [InlineData(42, 2, false)]
    public void A_label_makes_room_for_one_that_counts_more(float aside, int stars, bool hasRoom)
    {
        BattleInfo.Ins.Carried[4] = stars;
        Place(3, 0, -170, heading: 180);
        Place(4, aside, -165, heading: 180);
        Wait(0.5f);
        bool HasName(int id) => Ship(id).ShipTopPoint.All<ShipUIControl>().Single().Person.IsShown;
        int marked = Ship(1).TargetShip == Ship(3).Node ? 3 : 4;
        Assert.Equal((true, hasRoom), (HasName(marked), HasName(7 - marked)));
    }

    /// <summary>Who lies close behind the marked ship has a small bar, and it comes to lie on her name.</summary>
    [Theory]
    [InlineData(-185, true)]
    [InlineData(-300, false)]
    public void A_bar_on_the_marked_ship_s_name_hardly_shows(float behind, bool isFaint)
    {
        Place(3, 0, -170, heading: 180);
        Place(4, 0, behind, heading: 180);
        Wait(0.5f);
        Assert.Equal(Ship(3).Node, Ship(1).TargetShip);
        Assert.Equal(isFaint, Ship(4).ShipTopPoint.All<ShipUIControl>().Single().CG.Alpha < 1);
    }

    /// <summary>Neither is the marked ship; the friend is nearer, and has his name.</summary>
    [Fact]
    public void What_a_small_bar_carries_leaves_every_name_legible()
    {
        BattleInfo.Ins.Carried[4] = 2;
        Place(3, 0, -170, heading: 180);
        Place(2, 60, -180);
        Place(4, 62, -150, heading: 180);
        Wait(0.5f);
        var (friend, enemy) = (Ship(2).ShipTopPoint.All<ShipUIControl>().Single(), Ship(4).ShipTopPoint.All<ShipUIControl>().Single());
        Assert.Equal((Ship(3).Node, true, false), (Ship(1).TargetShip, friend.Person.IsShown, enemy.Person.IsShown));
        Assert.True(enemy.CG.Alpha < 1);
    }

    [Theory]
    [InlineData(BattleItems.Powder)]
    [InlineData(BattleItems.Speed)]
    [InlineData(BattleItems.Loading)]
    public void What_was_picked_up_shows_as_long_as_it_works(int item)
    {
        var sign = BattleUI.Ins!.Node.All<BattleItemUI>().Single(one => one.Id == item);
        Wait(0.1f);
        Assert.False(sign.Sign.Active);
        Ship(1).PickItem(item);
        Wait(0.1f);
        Assert.Equal((true, "12"), (sign.Sign.Active, sign.Seconds.Content));
        Wait(12);
        Assert.False(sign.Sign.Active);
    }

    /// <summary>The reason stands at the button, so that it covers no enemy.</summary>
    [Fact]
    public void A_button_that_refuses_says_why_beside_it()
    {
        Place(3, 900, 900);
        Wait(0.2f);
        Tap(Control("cannon"));
        var tip = BattleUI.Ins!.Node.All<TextTipsMgr>().Single();
        Assert.Equal("[[not_locked]]", tip.Label.Value);
        Assert.InRange(Vector2.Distance(At(tip), At(Control("cannon"))), 0, 200);
    }

    [Fact]
    public void Who_lies_at_anchor_is_told_how_to_weigh_it()
    {
        var advice = Controls.LeftBottom.All<AnchorBtn>().Single().Advice;
        Wait(2);
        Assert.True(advice.IsShown);
        World.Input.Keys.Press(Key.W);
        Wait(0.1f);
        Assert.False(advice.IsShown);
        World.Input.Keys.Press(Key.S);      // who drops it himself knows
        Wait(3);
        Assert.False(advice.IsShown);
    }

    [Fact]
    public void Nothing_leaves_when_the_finger_lifts_over_the_cross()
    {
        var torpedo = At(Control("torpedo"));
        World.Input.Press(Right, torpedo);
        Wait(0.05f);
        World.Input.Move(Right, torpedo + new Vector2(0, 150));
        Wait(0.05f);
        Assert.NotEmpty(Ship(1).Node.All<AimPath>());

        var cross = At(Controls.CancelBtn);
        World.Input.Move(Right, cross);
        Wait(0.05f);
        World.Input.Release(Right, cross);
        Wait(0.05f);
        Assert.Equal("", Reports());
        Assert.Empty(Ship(1).Node.All<AimPath>());
        Assert.False(Controls.CancelBtn.Node.Active);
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
        World.Input.PressBack();
        Wait(0.5f);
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

    /// <summary>Pressed within the second after a launch, the button aims anew as soon as that is over.</summary>
    [Fact]
    public void A_finger_that_comes_too_early_does_not_aim_where_the_last_one_did()
    {
        Tap(Control("torpedo"));
        World.Input.Press(Right, At(Control("torpedo")));
        Place(3, 40, -50);
        Wait(1.2f);
        Assert.NotEmpty(Ship(1).Node.All<AimPath>());
        World.Input.Release(Right, At(Control("torpedo")));
        Wait(0.05f);
        Assert.Equal([0, 40], Heard.OfType<Msg.SyncTorpedoFire>().Select(order => (int)MathF.Round(order.ToX)));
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

    [Fact]
    public void Sunk_with_a_finger_on_the_guns_it_does_not_fire()
    {
        World.Input.Press(Right, At(Control("cannon")));
        Wait(0.05f);
        Tell(new Msg.MainHit { PlayerID = 3, TargetID = 1, Damage = 9000, CurHP = 0, Killed = true, Reborth = 8 });
        World.Input.Release(Right, At(Control("cannon")));
        Wait(0.1f);
        Assert.Equal("", Reports());
        Assert.True(BattleUI.Ins!.RebirthUI.Node.IsShown);
        Assert.Equal(("0", "1"), (Controls.Kill1.Content, Controls.Kill2.Content));

        Tell(new Msg.Reborth { PlayerID = 1 });
        Assert.True(Controls.RightBottom.IsShown);
    }

    /// <summary>He reports himself, for only so does the server send him what happens. Then he hears when his ship returns.</summary>
    [Fact]
    public void Who_comes_back_to_a_sunk_ship_gets_her_again()
    {
        Tell(new Msg.MainHit { PlayerID = 3, TargetID = 1, Damage = 9000, CurHP = 0, Killed = true, Reborth = 8 });
        Reports();
        CutLine();
        Assert.Contains(Heard, message => message is Msg.SyncTrans { PlayerID: 1 });
        Tell(new Msg.PlayerHPs { Hps = { new Msg.CurHP { PlayerID = 1, Hp = Ship(1).MaxHP } } });
        Assert.True(Controls.RightBottom.IsShown);
    }

    [Fact]
    public void Who_was_sunk_while_away_is_told_when_he_returns()
    {
        BattleInfo.Ins.ReConnMyRebirthTime = GameData.TimeIn(6).DateTime;
        Tell(new Msg.PlayerHPs { Hps = { new Msg.CurHP { PlayerID = 1, Hp = 0 } } });
        Assert.Equal((true, "6"), (BattleUI.Ins!.RebirthUI.Node.IsShown, BattleUI.Ins.RebirthUI.NumText.Content));
    }

    /// <summary>Sunk in the ice: neither frost nor an empty captain comes back with her.</summary>
    [Fact]
    public void A_new_ship_has_free_controls_and_all_charges()
    {
        Ship(1).Cap!.MagicCount = 0;
        Tell(new Msg.CaptainHit { PlayerID = 3, TargetID = 1, CurHP = Ship(1).CurHP, EffectDur = 5 });
        Ship(1).FrozenDur = 5;
        BattleUI.Ins!.ShowUnfreez(5);
        Tell(new Msg.MainHit { PlayerID = 3, TargetID = 1, Damage = 9000, CurHP = 0, Killed = true, Reborth = 3 });
        Wait(3);
        Tell(new Msg.Reborth { PlayerID = 1 });
        Wait(0.1f);
        Assert.DoesNotContain(Controls.FrozenUIs, ice => ice.Node.Active);
        Assert.Equal(Ship(1).Cap!.MaxCount, Ship(1).Cap!.MagicCount);
    }

    /// <summary>Two ships within the cone: the nearer to the middle is chosen, and told to the server.</summary>
    [Fact]
    public void The_view_chooses_the_target()
    {
        Assert.Equal(Ship(3).Node, Ship(1).TargetShip);
        CameraCenter.Ins!.Node.Heading = 90;
        Wait(0.1f);
        Assert.Null(Ship(1).TargetShip);
        Place(4, 150, -240);
        Wait(0.1f);
        Assert.Equal(Ship(4).Node, Ship(1).TargetShip);
        Assert.Equal(4, Heard.OfType<Msg.SyncLock>().Last().TargetID);
    }

    [Fact]
    public void The_view_rises_before_land_and_keeps_the_whole_ship()
    {
        var (eye, ship) = (CameraCenter.Ins!.Cam, Ship(1));
        float height = eye.Node.Position.Y;
        var cliff = new Node("Cliff") { new Collider { Shape = RoundedHull.Box(new(400, 400, 400)), Layer = Layers.Obstacle } };
        cliff.Position = ship.Node.Position - new Vector3(0, 0, 200 + ship.Size.Z);
        World.Root.Add(cliff);
        Wait(2);
        Assert.True(eye.Node.Position.Y > height + 5);
        foreach (float end in (float[])[-0.5f, 0.5f])
        {
            var seen = eye.ToScreen(ship.Node.ToWorld(new(0, 0, end * ship.Size.Z)));
            Assert.True(seen.Z > 0);
            Assert.InRange(seen.X, 0, World.Screen.Size.X);
            Assert.InRange(seen.Y, 0, World.Screen.Size.Y);
        }

        cliff.Destroy();
        Wait(2);
        Assert.Equal(height, eye.Node.Position.Y, 0.1f);
    }

    /// <summary>However many hits come, the view returns to its height.</summary>
    [Fact]
    public void Hits_shake_the_view_and_leave_it_where_it_was()
    {
        float height = CameraCenter.Ins!.Node.Position.Y;
        for (int i = 0; i < 30; i++)
        {
            Ship(1).BeShoot();
            World.Run(FrameTime);
        }
        Wait(0.2f);
        Assert.Equal(height, CameraCenter.Ins.Node.Position.Y);
        Assert.True(BattleUI.Ins!.BeHitUI.Active);
    }

    [Theory]
    [InlineData(0, "[[training_use_cannon]]", true, true)]
    [InlineData(1, "[[training_use_torpedo]]", false, true)]
    [InlineData(2, "[[training_use_skill]]", false, false)]
    public void A_training_names_the_weapon_to_try_and_locks_later_ones(int fights, string hint, bool torpedoLocked, bool skillLocked)
    {
        GameData.SetBattleKind(training: true);
        GameData.MyPlayerInfo!.TranningProgress = fights;
        World.Scenes.Load("battle6_1");
        Wait(0.2f);
        var tips = BattleUI.Ins!.TrainingTips!;
        Assert.Equal((hint, true), (tips.Value, tips.Node.IsShown));
        Assert.Equal((torpedoLocked, skillLocked), (Control("torpedo").Node.Get("Lock").Active, Control("skill").Node.Get("Lock").Active));
        Assert.Empty(Controls.Node.All<ChatUI>());
        Assert.False(Controls.Kills.Node.IsShown);

        Place(1, 0, -250);
        Place(3, 0, -50, heading: 180);
        Wait(1);
        Tap(Control("cannon"));
        Assert.Equal(fights > 0, tips.Node.IsShown);
    }

    /// <summary>An answer that went with its connection must not keep the button busy.</summary>
    [Fact]
    public void The_score_board_opens_with_what_the_server_says()
    {
        var button = BattleUI.Ins!.Node.Get("RankBtn").Get<Button>();
        Tap(button);
        Tap(button);
        Assert.Single(Heard.OfType<Msg.BattleRecordsR>());
        Tell(new Msg.BattleRecordsA { Records = { new Msg.BattleRecord { PlayerID = 3, TeamID = 2, Dps = 1234, Kills = 1 } } });
        Wait(0.1f);
        Assert.Contains(BattleUI.Ins.Node.All<Text>(), text => text.Content == "1,234");

        World.Input.PressBack();
        Wait(0.1f);
        Assert.Empty(BattleUI.Ins.Node.All<ScoreBoard>());
        Assert.True(button.Node.IsShown);
    }

    /// <summary>The lock is on the enemy until he is beyond reach, where aiming no longer helps.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(1000)]
    public void Focus_stays_between_nothing_and_all(float away)
    {
        Place(3, 0, -250 + away, heading: 180);
        Ship(1).TargetShip = Ship(3).Node;
        World.Run(FrameTime);
        Assert.InRange(BattleInfo.Ins.MainFocusK, 0, 1);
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

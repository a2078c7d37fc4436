namespace Korvane.Tests;

/// <summary>A weapon from the press until it is let go: it is aimed, or taken back.</summary>
public class HeldWeaponTests : BattleFixture
{
    const int Crossbow = 7;

    public HeldWeaponTests() => Meet();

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

    void Sail(int ship)
    {
        BattleInfo.Ins.MyInfo.ShipCfgId = ship;
        World.Scenes.Load("battle6_1");
        Wait(0.2f);
        Meet();
    }
}

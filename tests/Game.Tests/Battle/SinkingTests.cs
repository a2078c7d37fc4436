namespace Korvane.Tests;

/// <summary>The player's ship goes down, and he gets her again.</summary>
public class SinkingTests : BattleFixture
{
    public SinkingTests() => Meet();

    [Fact]
    public void Sunk_with_a_finger_on_the_guns_it_does_not_fire()
    {
        World.Input.Press(RightThumb, At(Control("cannon")));
        Wait(0.05f);
        Tell(new Msg.MainHit { PlayerID = 3, TargetID = 1, Damage = 9000, CurHP = 0, Killed = true, Reborth = 8 });
        World.Input.Release(RightThumb, At(Control("cannon")));
        Wait(0.1f);
        Assert.Equal("", Reports());
        Assert.True(BattleUI.Ins!.RebirthUI.Node.IsShown);
        Assert.Equal(("0", "1"), (Controls.Kill1.Content, Controls.Kill2.Content));

        Tell(new Msg.Reborth { PlayerID = 1 });
        Assert.True(Controls.RightBottom.IsShown);
    }

    /// <summary>He sees who was sunk meanwhile, and reports himself, for only so does the server send him what happens. Then he hears when his ship returns.</summary>
    [Fact]
    public void Who_comes_back_to_a_sunk_ship_gets_her_again()
    {
        Tell(new Msg.MainHit { PlayerID = 3, TargetID = 1, Damage = 9000, CurHP = 0, Killed = true, Reborth = 8 });
        Reports();
        CutLine();
        Assert.Contains(Heard, message => message is Msg.SyncTrans { PlayerID: 1 });
        Assert.Equal("3", Controls.Kill1.Content);
        Tell(new Msg.PlayerHPs { Hps = { new Msg.CurHP { PlayerID = 1, Hp = 250 } } });
        Assert.Equal((true, Ship(1).MaxHP), (Controls.RightBottom.IsShown, Ship(1).CurHP));
    }

    /// <summary>Also if he had left a ship that was sunk already, and lost the next one, too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_was_sunk_while_away_is_told_when_he_returns(bool wasSunk)
    {
        if (wasSunk) Tell(new Msg.MainHit { PlayerID = 3, TargetID = 1, Damage = 9000, CurHP = 0, Killed = true, Reborth = 2 });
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
}

namespace Korvane.Tests;

/// <summary>The helm and the anchor, under fingers and keys.</summary>
public class SteeringTests : BattleFixture
{
    public SteeringTests() => Meet();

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
}

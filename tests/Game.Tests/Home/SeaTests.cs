namespace Korvane.Tests;

/// <summary>What goes on behind the home panels.</summary>
public sealed class SeaTests : MenuFixture
{
    readonly Menu1Mgr _sea;

    public SeaTests()
    {
        GameRandom.Seed(3);
        SamplePlayer.SetOut();
        World.Scenes.Load("menu1");
        World.Run(FrameTime);
        _sea = Menu1Mgr.Ins!;
    }

    /// <summary>All its ships wait while they fight. What was won flies to the supply ship.</summary>
    [Fact]
    public void The_fleet_sinks_who_lies_in_its_way_and_sails_on()
    {
        Assert.Equal(2, _sea.Mais.Length);
        _sea.Spawn(isMonster: false);
        var foe = Assert.IsType<Menu1Ship>(Assert.Single(_sea.Enemys));
        Until(() => !_sea.Moving);
        var (at, strength) = (_sea.Center.Heading, foe.HP);
        Wait(5);
        Assert.Equal(at, _sea.Center.Heading);
        Assert.InRange(foe.HP, 1, strength - 1);

        Until(() => foe.Die);
        World.Run(FrameTime);
        Assert.Empty(_sea.Enemys);
        Assert.Single(_sea.Adrift.All<FlyTo>());
        Wait(12);
        Assert.NotEqual(at, _sea.Center.Heading);
        Assert.Empty(_sea.Adrift.Children);
    }

    /// <summary>Another screen covers the sea in the middle of a fight.</summary>
    [Fact]
    public void A_fight_that_nobody_saw_goes_on_later()
    {
        _sea.Spawn(isMonster: false);
        Until(() => !_sea.Moving);
        Menu.MainCamPanel.Active = false;
        Wait(1);
        Assert.Empty(_sea.Enemys);
        Menu.MainCamPanel.Active = true;
        var foe = (Menu1Ship)Assert.Single(_sea.Enemys);
        Until(() => foe.Die);
    }

    /// <summary>What drifts on the near side of the way is taken on board, sooner or later.</summary>
    [Fact]
    public void The_supply_ship_picks_up_what_drifts()
    {
        Until(() => _sea.Adrift.All<Menu1Prop>().Any(), 200);
        var prop = _sea.Adrift.All<Menu1Prop>().First();
        Until(() => !prop.Exists(), 400);
    }

    void Until(Func<bool> isSo, float seconds = 90)
    {
        for (; !isSo(); seconds -= FrameTime)
        {
            Assert.True(seconds > 0);
            World.Run(FrameTime);
        }
    }
}

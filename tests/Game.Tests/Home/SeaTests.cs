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
        Menu.SkipGreetings();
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

    [Fact]
    public void The_longest_ships_fight_without_touching()
    {
        float longest = ShipHull.All.Max(hull => hull.Length);
        foreach (var place in _sea.FrontPos.Children)
            Assert.True(Vector3.Distance(place.Position, _sea.ShipPos2.Position) - Menu1AI.Farthest > longest);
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

    /// <summary>The longer she was not unloaded, the higher.</summary>
    [Theory]
    [InlineData(600, -1), InlineData(3600, 0), InlineData(10_000, 1), InlineData(30_000, 2)]
    public void The_heap_grows_with_what_comes_on_board(int away, int heap)
    {
        var ship = _sea.ShipPos3.All<Menu1Yunshu>().Single();
        GameData.MyPlayerInfo!.LimitHookTime = GameData.TimeAgo(away);
        Wait(0.1f);
        Assert.DoesNotContain(ship.BaoZangTrans, pile => pile.Active);
        ship.ShowGetFx();
        Wait(0.1f);
        Assert.Equal(heap, ship.BaoZangTrans.ToList().FindIndex(pile => pile.Active));
        Assert.Equal(heap >= 0, MainSceneMgr.Ins!.OnHookTips.Active);
        GameData.MyPlayerInfo.LimitHookTime = GameData.Now;
        Wait(0.1f);
        Assert.DoesNotContain(ship.BaoZangTrans, pile => pile.Active);
    }

    /// <summary>For pictures the same button hides all that lies over the sea, and brings it back.</summary>
    [Fact]
    public void The_sea_can_be_seen_alone()
    {
        GameConfig.HideBattleUI = true;
        Wait(1);
        var pass = Menu.MainPanel.All<Button>().Single(button => button.Node.Name == "BattlePassBtn");
        Tap(pass);
        Assert.Equal((0, 0, false), (Menu.MainPanel.Get<Group>().Alpha, Menu.TopPanel.Get<Group>().Alpha, _sea.ShipPos3.Children[0].Active));
        Tap(pass);
        Assert.Equal((1, 1, true), (Menu.MainPanel.Get<Group>().Alpha, Menu.TopPanel.Get<Group>().Alpha, _sea.ShipPos3.Children[0].Active));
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

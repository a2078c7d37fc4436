namespace Korvane.Tests;

/// <summary>Ships and captains that answer a tap.</summary>
public class TouchModelTests : MenuFixture
{
    public TouchModelTests() => SamplePlayer.SetOut();

    [Fact]
    public void The_captain_answers_where_he_is_to_be_seen()
    {
        Menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: false, fromTeam: false);
        Wait(1);
        string voice = SoundMgr.CaptainSound(Menu.CurCaptainId);
        var chest = Menu.Captain!.ToWorld(new(0, Menu.Captain.Get<Body>().Skeleton.High.Y / 2, 0));
        Tap(chest);
        Assert.Single(Sounds, voice);
        Tap(chest - Menu.Captain.Right * 4);
        GameData.IsGuide = true;
        Tap(chest);
        GameData.IsGuide = false;
        Menu.ShowPromptDialog("[[ok]]", 1);
        Tap(chest);
        Assert.Single(Sounds, voice);
    }

    [Fact]
    public void The_supply_ship_gives_what_she_has_brought()
    {
        var hull = Menu1Mgr.Ins!.ShipPos3.ToWorld(new(0, 5, 0));
        MainSceneMgr.Ins!.OnHookTips.Active = false;
        Tap(hull);
        Assert.DoesNotContain("ButtonOn", Sounds);
        MainSceneMgr.Ins.OnHookTips.Active = true;
        Tap(hull);
        Assert.Contains("ButtonOn", Sounds);
    }

    /// <summary>In the dock a surface lies over her that turns the view.</summary>
    [Fact]
    public void A_ship_in_the_dock_shows_herself_from_all_sides()
    {
        var ship = Dock(GameData.MyPlayerInfo!.NowShip);
        ship.Get<ShipSkin>().ShipSailSkin = 3;
        Tap(ship.ToWorld(new(0, 10, 0)));
        Assert.True(Menu.RotateShipPanel.Active);
        Assert.Equal(3, Menu.Ship!.Get<ShipSkin>().ShipSailSkin);
        Menu.RotateShipPanel.Get<RotateShipMgr>().BackMenu();
        World.Run(FrameTime);

        Menu.Opened<ShipsDetailSceneMgr>()!.ChangeShowingState(1);
        World.Run(FrameTime);
        Tap(ship.ToWorld(new(0, 10, 0)));
        Assert.False(Menu.RotateShipPanel.Active, "the pages are changing");
    }

    Node Dock(int id)
    {
        Menu.Open<ShipsDetailSceneMgr>(dock => dock.Init(id));
        Wait(0.5f);
        return Menu.Opened<ShipsDetailSceneMgr>()!.Get<ScreenFrame>().Stage!.Get<ShipStand>().Ship!;
    }

    void Tap(Vector3 at)
    {
        var seen = World.Seen.Camera!.ToScreen(at);
        World.Input.Press(0, new(seen.X, seen.Y));
        World.Input.Release(0, new(seen.X, seen.Y));
        World.Run(FrameTime);
    }
}

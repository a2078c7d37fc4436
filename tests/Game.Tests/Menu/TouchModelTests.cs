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
        var harbour = Menu.MainCamPanel.Get<Harbour>();
        var hull = harbour.SupplyShip.ToWorld(new(0, 5, 0));
        MainSceneMgr.Ins!.OnHookTips.Active = false;
        Tap(hull);
        Assert.DoesNotContain("ButtonOn", Sounds);
        MainSceneMgr.Ins.OnHookTips.Active = true;
        Tap(hull);
        Assert.Contains("ButtonOn", Sounds);
    }

    /// <summary>In the garage a surface lies over her that turns her.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ship_in_the_garage_shows_herself_from_all_sides(bool isAnimation)
    {
        var garage = new Node("ShipsDetailPanel", Place.Fill) { new Garage { IsAnimation = isAnimation }, new Node("RotateImg", Place.Fill) { new Image { Alpha = 0 }, new Surface() } };
        var ship = ShipSkin.OwnShip(GameData.MyPlayerInfo!.NowShip);
        ship.Get<ShipSkin>().ShipSailSkin = 3;
        ship.Add(new TouchShipMgr());
        Menu.ShipsDetailCamPanel.Get("ShipPos").Add(ship);
        Menu.ShipsDetailCamPanel.Add(new Node("Camera") { LocalPosition = new(0, 10, -100) });
        Menu.ShipsDetailCamPanel.Get("Camera").Add(new Camera());
        Menu.MainPanel.Active = Menu.TopPanel.Active = false;
        Menu.SetView(Menu.ShipsDetailCamPanel);

        Tap(new Vector3(0, 10, 0));
        Assert.False(Menu.RotateShipPanel.Active, "the garage is closed");
        Menu.OtherLayer.Add(garage);
        Tap(new Vector3(0, 10, 0));
        Assert.Equal(!isAnimation, Menu.RotateShipPanel.Active);
        Assert.Equal(isAnimation ? 0 : 3, Menu.Ship!.Get<ShipSkin>().ShipSailSkin);
    }

    void Tap(Vector3 at)
    {
        var seen = World.Seen.Camera!.ToScreen(at);
        World.Input.Press(0, new(seen.X, seen.Y));
        World.Input.Release(0, new(seen.X, seen.Y));
        World.Run(FrameTime);
    }

    sealed class Garage : Component, IAnimates
    {
        public bool IsAnimation { get; init; }
    }

    sealed class Surface : Component, ISeeThrough;
}

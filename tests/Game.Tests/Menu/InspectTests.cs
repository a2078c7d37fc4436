namespace Korvane.Tests;

/// <summary>The ship from all sides.</summary>
public class InspectTests : MenuFixture
{
    readonly RotateShipMgr _view;

    public InspectTests()
    {
        Menu.ShowShare();
        World.Run(FrameTime);
        _view = Menu.RotateShipPanel.Get<RotateShipMgr>();
    }

    /// <summary>However far the finger pulls, the eye stays between the waves and the masthead.</summary>
    [Theory]
    [InlineData(400, 10)]
    [InlineData(-400, 60)]
    public void The_view_tilts_only_so_far(float way, float pitch)
    {
        var at = World.Screen.Size / 2;
        World.Input.Press(0, at);
        for (int i = 1; i <= 20; i++)
        {
            World.Input.Move(0, at + new Vector2(0, way * i / 20));
            World.Run(FrameTime);
        }
        World.Input.Release(0, at + new Vector2(0, way));
        Wait(3);
        Assert.Equal(pitch, float.RadiansToDegrees(MathF.Asin(-_view.Cam.Forward.Y)), 0.5f);
    }

    [Fact]
    public void A_picture_to_share_has_no_buttons_tips_or_fingers_on_it()
    {
        var seen = (Buttons: true, Tips: true, Touches: true, Text: false, Word: "");
        ShareMediator.Service = word => seen = (HasButtons(), TextTipsMgr.Ins.Exists(), Menu.MainCanvas.All<TouchEffect>().Any(ripple => ripple.Node.IsShown), HasText(), word);
        Menu.ShowTips("Ahoy");
        Tap(_view.Node.Get("ShareBtn").Get<Button>());
        Wait(0.1f);
        ShareMediator.Service = null;
        Assert.Equal((false, false, false, true, "Korvane"), seen);
        Assert.Equal((true, false), (HasButtons(), HasText()));

        bool HasButtons() => _view.Node.All<Button>().Any(button => button.Node.IsShown);
        bool HasText() => _view.Node.All<ShareText>().Single().Words.IsShown;
    }

    [Fact]
    public void The_way_back_shows_what_was_there_before()
    {
        PressBack();
        Assert.Equal((false, true, false, true), (Menu.RotateShipPanel.Active, Menu.MainPanel.Active, Menu.LeftMenuPanel.Children[0].Active, Menu.MainCamPanel.Active));
    }

    [Fact]
    public void From_the_dock_each_way_back_has_its_own_view()
    {
        GameData.AllShips[1] = new MyShip { CfgId = 1, Lv = 1, Grade = 1, Builded = true };
        PressBack();
        Menu.ChangeToShips();
        Wait(0.5f);
        ShipsViewSceneMgr.OpenDetail(1);
        Wait(0.5f);
        Menu.ShowShare();
        Wait(0.1f);
        Assert.True(_view.Cam.Active);
        foreach (var screen in (Func<Component?>[])[Menu.Opened<ShipsDetailSceneMgr>, Menu.Opened<ShipsViewSceneMgr>])
        {
            PressBack();
            Wait(0.5f);
            Assert.True(screen()!.Get<ScreenFrame>().Stage!.Active);
        }
        PressBack();
        Wait(0.5f);
        Assert.Equal((true, true), (Menu.MainPanel.Active, Menu.MainCamPanel.Active));
    }

    /// <summary>Such as a team's room, to which he has been asked meanwhile.</summary>
    [Fact]
    public void A_screen_that_opens_is_seen()
    {
        GameData.AllShips[1] = new MyShip { CfgId = 1, Lv = 1, Grade = 1, Builded = true };
        Menu.ChangeToShips();
        Wait(0.5f);
        Assert.Equal((true, false, false), (Menu.Opened<ShipsViewSceneMgr>()!.Node.IsShown, _view.Node.Active, Menu.MainPanel.Active));
    }

    /// <summary>A coat of paint lasts as long as it was paid for.</summary>
    [Theory]
    [InlineData(60, 2)]
    [InlineData(-60, 0)]
    public void She_wears_what_the_player_has_given_her(int seconds, int coating)
    {
        GameData.AllShips[3] = new MyShip { CfgId = 3, CoatingId = 2, CoatingOverTime = GameData.TimeIn(seconds) };
        Menu.SetShip(3);
        Assert.Equal(coating, Menu.Ship!.Get<ShipSkin>().CoatingId);
    }
}

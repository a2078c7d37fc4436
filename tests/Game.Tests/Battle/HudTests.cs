namespace Korvane.Tests;

/// <summary>The player's fingers and keys on the controls of a torpedo ship.</summary>
public class HudTests : BattleFixture
{
    const int Left = 1, Right = 2;

    public HudTests()
    {
        Place(1, 0, -250);
        Place(3, 0, -50, heading: 180);
        Place(4, 400, 400);
        Wait(1);
        Reports();
    }

    static ControlUI Controls => BattleUI.Ins!.ControlUI;

    [Fact]
    public void One_thumb_steers_while_the_other_fires_all_there_is()
    {
        var helm = At(Controls.LeftBottom.All<HelmUI>().Single());
        World.Input.Press(Left, helm + new Vector2(60, 0));
        Wait(0.1f);
        World.Input.Move(Left, helm + new Vector2(-900, 0));
        Wait(0.1f);
        Assert.Equal(-Ship(1).Rd.RotateSpeed, Ship(1).RotateSpeed, 0.01f);
        Assert.True(Ship(1).Moving);

        Tap(Control("cannon"));
        Tap(Control("torpedo"));
        Tap(Control("speedUp"));
        Assert.Equal("SyncMainFire, SyncTorpedoFire, SyncSpeedUp", Reports());
        Tap(Control("cannon"));
        Assert.Equal("", Reports());        // asked once already, and the server has not answered yet

        World.Input.Release(Left, helm);
        Wait(1.1f);
        Assert.Equal(0, Ship(1).RotateSpeed);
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

    static Component Control(string name) => Controls.RightBottom.Get(name).Get<Button>();

    void Tap(Component control)
    {
        World.Input.Press(Right, At(control));
        Wait(0.05f);
        World.Input.Release(Right, At(control));
        Wait(0.05f);
    }

    static Vector2 At(Component control)
    {
        var node = control.Node;
        var middle = node.ToWorld(new Vector3((new Vector2(0.5f) - node.Place.Pivot) * node.Size, 0));
        return new(middle.X, middle.Y);
    }
}

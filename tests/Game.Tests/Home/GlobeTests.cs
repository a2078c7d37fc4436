namespace Korvane.Tests;

/// <summary>The globe in a finger's hands.</summary>
public sealed class GlobeTests : MenuFixture
{
    [Fact]
    public void A_tap_on_a_ship_leads_to_her_and_back()
    {
        World.Scenes.Load("globe");
        Wait(0.1f);
        var globe = EarthScenceTouchMgr.Ins!;
        var ship = World.Scenes.Current!.All<EarthTouchShipMgr>().First();
        var far = At(ship);
        World.Input.Press(0, far);
        World.Input.Release(0, far);
        Wait(2.2f);
        Assert.Equal((true, true, false), (globe.IsBig, globe.Btn.Active, globe.LeftBtn.Active));
        Assert.InRange(Vector2.Distance(At(ship), World.Screen.Size / 2), 0, World.Screen.Size.Y / 4);

        Drag(new(200, 0));
        Assert.Equal(ship.CamTargetPos, globe.Cam.LocalPosition);
        globe.Reset();
        Wait(1.4f);
        Assert.Equal((false, -EarthScenceTouchMgr.Farthest), (globe.IsBig, globe.Cam.Z));
    }

    /// <summary>Whoever changes his mind on the way need not wait.</summary>
    [Fact]
    public void A_new_goal_ends_the_flight_to_the_old_one()
    {
        World.Scenes.Load("globe");
        Wait(0.1f);
        var globe = EarthScenceTouchMgr.Ins!;
        var ships = World.Scenes.Current!.All<EarthTouchShipMgr>().ToArray();
        globe.MoveTo(ships[0].EarthTargetRotation, ships[0].CamTargetPos);
        Wait(1);
        globe.MoveTo(ships[1].EarthTargetRotation, ships[1].CamTargetPos);
        Wait(2.2f);
        Assert.True(globe.IsBig);
        Assert.InRange(Degrees(globe.Earth.LocalRotation, ships[1].EarthTargetRotation), 0, 1);
    }

    /// <summary>A quarter of the screen turns it by an eighth of a half turn, and then it runs on.</summary>
    [Fact]
    public void It_turns_with_the_finger_and_runs_on()
    {
        World.Scenes.Load("globe");
        Wait(0.1f);
        var globe = EarthScenceTouchMgr.Ins!;
        var before = globe.Earth.LocalRotation;
        Drag(new(World.Screen.Size.X / 4, 0));
        var dropped = globe.Earth.LocalRotation;
        Assert.InRange(Degrees(before, dropped), 22, 28);
        Wait(0.5f);
        Assert.True(Degrees(dropped, globe.Earth.LocalRotation) > 5);
    }

    static float Degrees(Quaternion from, Quaternion to) => 2 * float.RadiansToDegrees(MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(from, to)))));

    Vector2 At(Component ship)
    {
        var seen = World.Seen.Camera!.ToScreen(ship.Node.ToWorld(new(0, 8, 0)));
        return new(seen.X, seen.Y);
    }

    void Drag(Vector2 way)
    {
        var from = new Vector2(400, 200);
        World.Input.Press(0, from);
        World.Run(FrameTime);
        for (int i = 1; i <= 5; i++)
        {
            World.Input.Move(0, from + way * i / 5);
            World.Run(FrameTime);
        }
        World.Input.Release(0, from + way);
        World.Run(FrameTime);
    }
}

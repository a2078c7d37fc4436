namespace Korvane.Tests;

/// <summary>Where the player looks, and whom he has in sight.</summary>
public class ViewTests : BattleFixture
{
    public ViewTests() => Meet();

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

    /// <summary>Round the whole horizon, also to who is out of range: the guns then have no target.</summary>
    [Fact]
    public void Tab_looks_at_one_enemy_after_the_other()
    {
        Place(4, 0, -900);
        Wait(0.1f);
        foreach (int id in (int[])[4, 3, 4])
        {
            World.Input.Keys.Press(Key.Tab);
            Wait(0.4f);
            World.Input.Keys.Release(Key.Tab);
            var view = CameraCenter.Ins!.Node;
            Assert.Equal(0, Angles.Between(view.Heading, Angles.Heading(Ship(id).Node.Position - view.Position)), 2f);
            Assert.Equal(id == 3 ? Ship(3).Node : null, Ship(1).TargetShip);
        }
    }

    /// <summary>The lock is on the enemy until he is beyond reach, where aiming no longer helps.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(1000)]
    public void Focus_stays_between_nothing_and_all(float away)
    {
        Place(3, 0, -250 + away, heading: 180);
        Ship(1).TargetShip = Ship(3).Node;
        World.Run(FrameTime);
        Assert.InRange(BattleInfo.Ins.MainFocusK, 0, 1);
    }

    [Fact]
    public void The_view_rises_before_land_and_keeps_the_whole_ship()
    {
        var (eye, ship) = (CameraCenter.Ins!.Cam, Ship(1));
        float height = eye.Node.Position.Y;
        var cliff = new Node("Cliff") { new Collider { Shape = RoundedHull.Box(new(400, 400, 400)), Layer = Layers.Obstacle } };
        cliff.Position = ship.Node.Position - new Vector3(0, 0, 200 + ship.Size.Z);
        World.Root.Add(cliff);
        Wait(2);
        Assert.True(eye.Node.Position.Y > height + 5);
        foreach (float end in (float[])[-0.5f, 0.5f])
        {
            var seen = eye.ToScreen(ship.Node.ToWorld(new(0, 0, end * ship.Size.Z)));
            Assert.True(seen.Z > 0);
            Assert.InRange(seen.X, 0, World.Screen.Size.X);
            Assert.InRange(seen.Y, 0, World.Screen.Size.Y);
        }

        cliff.Destroy();
        Wait(2);
        Assert.Equal(height, eye.Node.Position.Y, 0.1f);
    }

    /// <summary>However many hits come, the view returns to its height.</summary>
    [Fact]
    public void Hits_shake_the_view_and_leave_it_where_it_was()
    {
        float height = CameraCenter.Ins!.Node.Position.Y;
        for (int i = 0; i < 30; i++)
        {
            Ship(1).BeShoot();
            World.Run(FrameTime);
        }
        Wait(0.2f);
        Assert.Equal(height, CameraCenter.Ins.Node.Position.Y);
        Assert.True(BattleUI.Ins!.BeHitUI.Active);
    }
}

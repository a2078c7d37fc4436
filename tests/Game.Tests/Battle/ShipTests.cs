namespace Korvane.Tests;

public class ShipTests : BattleFixture
{
    /// <summary>A ship sails north at 10 m/s, as another client tells once. It is drawn out by the delay and 0.3 s.</summary>
    [Theory]
    [InlineData(0, 0.2f, 0.6f, 5)]
    [InlineData(100, 0, 0.5f, 103)]         // too far off to sail there
    [InlineData(0, 0, 5, 3)]                // after that it waits for news
    public void A_ship_follows_the_reports_of_its_own_client(float z, float delay, float after, float expected)
    {
        Place(3, 0, 0);
        Tell(new Msg.SyncTrans { PlayerID = 3, PosZ = z, MoveSpeed = 10, SendTime = GameData.GetNowTimeStamp() - (long)(delay * 1000) });
        Wait(after);
        Assert.Equal(expected, Ship(3).Node.Position.Z, 0.5f);
    }

    /// <summary>Reports need a tenth of a second, and for a whole one there were none.</summary>
    [Fact]
    public void A_ship_makes_good_what_it_lost_while_no_report_came()
    {
        const float speed = 20, delay = 0.1f;
        Place(3, 0, -300);
        double start = World.Time.Now;
        float Way() => -300 + speed * (float)(World.Time.Now - start);
        for (int tenth = 0; tenth < 60; tenth++, Wait(0.1f))
            if (tenth is < 10 or > 20) Tell(new Msg.SyncTrans { PlayerID = 3, PosZ = Way() - delay * speed, MoveSpeed = speed, SendTime = GameData.GetNowTimeStamp() - (long)(delay * 1000) });
        Assert.Equal(Way(), Ship(3).Node.Position.Z, 2f);
    }

    /// <summary>Reports tell the speed without what a speed-up adds to it, and the next one may be a little late.</summary>
    [Fact]
    public void A_ship_that_speeds_up_is_never_pulled_back()
    {
        const float speed = 20;
        Place(3, 0, -300);
        Tell(new Msg.SyncSpeedUp { PlayerID = 3, SendTime = GameData.GetNowTimeStamp() });
        float haste = 1 + Ship(3).Rd.SpeedUpPer1 / 100f * Math.Max(Ship(3).HornsNum, 1);
        double start = World.Time.Now;
        for (int report = 0; report < 10; report++)
        {
            Tell(new Msg.SyncTrans { PlayerID = 3, PosZ = -300 + speed * haste * (float)(World.Time.Now - start), MoveSpeed = speed, SendTime = GameData.GetNowTimeStamp() });
            for (int frame = 0; frame < 10; frame++)
            {
                float before = Ship(3).Node.Position.Z;
                Wait(FrameTime);
                Assert.True(Ship(3).Node.Position.Z > before);
            }
        }
    }

    /// <summary>Ships lie elsewhere by some metres on every client: on this one they have passed each other.</summary>
    [Fact]
    public void A_ram_that_has_struck_is_gone_for_everybody()
    {
        Tell(new Msg.SyncSpeedUp { PlayerID = 3, SendTime = GameData.GetNowTimeStamp() });
        Assert.Equal(1, Ship(3).HornsNum);
        Tell(new Msg.HornsHit { PlayerID = 3, TargetID = 2, Damage = 10, CurHP = Ship(2).CurHP - 10 });
        Assert.Equal((0, 0f), (Ship(3).HornsNum, Ship(3).SpeedUpRemainingTime));
    }

    /// <summary>She lies against a rock under full sail, and her reports tell so: the same place, and her speed. Then she speeds up, and none comes.</summary>
    [Fact]
    public void A_ship_that_has_run_aground_is_not_seen_ashore()
    {
        const float radius = 10;
        Place(3, 0, 0);
        PlaceRock(radius, Ship(3).Size.Z / 2 + radius);
        for (int report = 0; report < 20; report++, Wait(0.1f))
            Tell(new Msg.SyncTrans { PlayerID = 3, MoveSpeed = 20, SendTime = GameData.GetNowTimeStamp() });
        Assert.Equal(0, Ship(3).Node.Position.Z, 1.5f);
        Tell(new Msg.SyncSpeedUp { PlayerID = 3, SendTime = GameData.GetNowTimeStamp() });
        Wait(3);
        Assert.Equal(0, Ship(3).Node.Position.Z, 1.5f);
    }

    /// <summary>While no report came she has sailed around it, and lies there at anchor or against its shore.</summary>
    [Theory]
    [InlineData(20, 0, 0)]
    [InlineData(20, 20, 0)]
    [InlineData(4, 20, 90)]
    public void An_island_keeps_no_ship_from_her_place(float radius, float speed, float heading)
    {
        float offShore = radius + (heading == 0 ? Ship(3).Size.Z : Ship(3).Size.X) / 2 + 1;
        PlaceRock(radius, 0);
        Place(3, 0, -offShore, heading);
        for (int report = 0; report < 20; report++, Wait(0.1f))
            Tell(new Msg.SyncTrans { PlayerID = 3, PosZ = offShore, RotateY = heading, MoveSpeed = speed, SendTime = GameData.GetNowTimeStamp() });
        Assert.Equal(offShore, Ship(3).Node.Position.Z, 8f);
    }

    void PlaceRock(float radius, float z)
    {
        var rock = new Node("Rock") { new Collider { Shape = RoundedHull.Ball(radius), Layer = Layers.Land } };
        Ship(3).Node.Parent!.Add(rock);
        rock.Position = new(0, 0, z);
    }

    /// <summary>Her reports still tell speed and helm, and each is of another age.</summary>
    [Fact]
    public void A_ship_in_the_ice_lies_still()
    {
        Place(3, 0, 0);
        Ship(3).FrozenDur = 5;
        for (int report = 0; report < 20; report++, Wait(0.1f))
            Tell(new Msg.SyncTrans { PlayerID = 3, MoveSpeed = 20, RotateSpeed = 20, SendTime = GameData.GetNowTimeStamp() - report % 2 * 300 });
        Assert.Equal((0, 0), (Ship(3).Node.Position.Z, Ship(3).Node.Heading));
    }

    [Fact]
    public void Nobody_takes_the_helm_of_the_player()
    {
        Tell(new Msg.SyncTrans { PlayerID = 1, PosX = 50, SendTime = GameData.GetNowTimeStamp() });
        Assert.False(Ship(1).NetControl);
        Tell(new Msg.SyncTrans { PlayerID = 1, PosX = 50, PosZ = -60, ToBack = true });
        Assert.Equal(new Vector3(50, 0, -60), Ship(1).Node.Position);
    }

    [Fact]
    public void An_anchor_holds_the_player_in_a_turn()
    {
        var ship = Ship(1);
        Place(1, 0, -250);
        (ship.Moving, ship.RotateSpeed) = (true, ship.Rd.RotateSpeed);
        Wait(3);
        ship.Moving = false;
        Wait(1.1f);
        var at = ship.Node.Position;
        Wait(1);
        Assert.Equal(at, ship.Node.Position);
    }

    /// <summary>Two guns, two volleys: a shell each 0.1 s, a pause between the volleys.</summary>
    [Fact]
    public void A_salvo_takes_its_time_and_loads_all_guns()
    {
        var ship = Ship(1);
        var shots = new List<double>();
        foreach (var gun in ship.MainGuns) gun.OnFired += () => shots.Add(World.Time.Now);
        Tell(new Msg.SyncMainFire { PlayerID = 1, TargetID = 3, GunIdx = { 1, 2 }, SendTime = GameData.GetNowTimeStamp() });
        Wait(1);

        double start = shots[0];
        var expected = Enumerable.Range(0, ship.MainCnt).SelectMany(volley => new[] { volley * 0.3, volley * 0.3 + 0.1 });
        Assert.Equal(expected, shots.Select(at => Math.Round(at - start, 1)));
        Assert.All(ship.MainGuns, gun => Assert.Equal(ship.MainGunCD - 1, ship.CurMainCDs[gun.Idx], 0.1f));
    }

    /// <summary>He fired at one enemy and looks at another by the time the server passes it on.</summary>
    [Fact]
    public void The_player_keeps_his_aim()
    {
        Place(1, 0, -250);
        Place(3, -150, -250);
        Place(4, 0, -170);
        Wait(0.1f);
        Assert.Same(Ship(4).Node, Ship(1).TargetShip);
        Tell(new Msg.SyncLock { SenderID = 1, TargetID = 3 });
        Tell(new Msg.SyncMainFire { PlayerID = 1, TargetID = 3, GunIdx = { 1 }, K = 1, SendTime = GameData.GetNowTimeStamp() });
        Assert.Same(Ship(4).Node, Ship(1).TargetShip);
        BattleInfo.Ins.IsAIHolder = true;
        Wait(5);
        Assert.Equal(3, Heard.OfType<Msg.MainHitVote>().First().TargetID);
    }

    /// <summary>Where the picture has no room for the finer things, distant guns are silent.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(3, false)]
    public void The_player_always_hears_his_own_guns(int by, bool isHeard)
    {
        var sounds = new List<string>();
        World.Sounds.Started += sounds.Add;
        World.Screen.Quality = Screen.LowQuality;
        Place(1, 0, -250);
        Place(3, 0, -170);
        Tell(new Msg.SyncMainFire { PlayerID = by, TargetID = 4 - by, GunIdx = { 1 }, SendTime = GameData.GetNowTimeStamp() });
        Wait(0.2f);
        Assert.Equal(isHeard, sounds.Any(sound => sound.StartsWith("ShipFire")));
    }

    [Fact]
    public void Sunk_it_goes_down_and_comes_back_whole()
    {
        var ship = Ship(3);
        Tell(new Msg.MainHit { PlayerID = 1, TargetID = 3, Damage = 100, CurHP = ship.MaxHP / 4 });
        Assert.False(ship.FireFx.Active);
        Tell(new Msg.MainHit { PlayerID = 1, TargetID = 3, Damage = 100, CurHP = ship.MaxHP / 10 });
        Assert.True(ship.FireFx.Active);
        Tell(new Msg.MainHit { PlayerID = 1, TargetID = 3, Damage = 5000, CurHP = 0, Killed = true, Reborth = 12 });
        Assert.Equal((true, 1), (ship.Die, BattleInfo.Ins.TeamKillNum[1]));

        Wait(5);
        Assert.True(ship.Bodys.Position.Y < -10);
        Assert.False(ship.Flag.IsShown);
        Wait(6);
        Assert.False(ship.Node.Active);

        Tell(new Msg.Reborth { PlayerID = 3 });
        Assert.Equal((false, true, true, ship.MaxHP), (ship.Die, ship.Node.Active, ship.Flag.IsShown, ship.CurHP));
        Assert.Equal(BattleInfo.Ins.BirthPos[2][1], ship.Node.Position);
        Assert.Equal(0, ship.Bodys.LocalPosition.Y, 1f);
    }

    [Fact]
    public void Land_and_edge_stop_it()
    {
        var ship = Ship(1);
        Place(1, 0, -480, heading: 180);
        ship.Moving = true;
        Wait(20);
        var map = BattleMap.Get(1)!;
        float edge = map.Middle.Y - map.Size / 2;
        Assert.Equal(edge + ship.Size.Z / 2, ship.Node.Position.Z, 1f);
    }
}

namespace Korvane.Tests;

public class CaptainTests : BattleFixture
{
    /// <summary>Shells, blessings and mines are reported by everybody, the rest by the bot holder alone.</summary>
    [Theory]
    [InlineData(1, 3, true, "CaptainHitVote")]
    [InlineData(1, 3, false, "")]
    [InlineData(1, 2, true, "")]
    [InlineData(4, 3, false, "CaptainHitVote")]
    [InlineData(5, 2, true, "SyncSkillTreatment")]
    [InlineData(5, 2, false, "")]
    [InlineData(6, 3, false, "CaptainHitVote")]
    [InlineData(8, 3, true, "CaptainHitVote")]
    [InlineData(8, 3, false, "")]
    [InlineData(11, 3, true, "CaptainHitVote")]
    [InlineData(11, 3, false, "")]
    [InlineData(12, 3, true, "SyncNovaTreatment, CaptainHitVote")]
    [InlineData(12, 3, false, "")]
    [InlineData(13, 3, true, "CaptainHitVote")]
    [InlineData(13, 2, true, "")]
    [InlineData(14, 3, false, "CaptainHitVote")]
    [InlineData(16, 2, false, "SyncSkillBlessing")]
    public void Contacts_are_reported(int captain, int struck, bool isHolder, string expected)
    {
        Use(captain, struck, isHolder);
        Wait(6);
        Assert.Equal(expected.Split(", ").Order(), Reports().Split(", ").Order());
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void A_shield_takes_the_shells_until_it_breaks(int captain)
    {
        Use(captain, 3, isHolder: true);
        var shield = Ship(1).Spsd!;
        float whole = shield.CurHp;
        Tell(new Msg.SyncMainFire { PlayerID = 3, TargetID = 1, GunIdx = { 1 }, K = 1, SendTime = GameData.GetNowTimeStamp() });
        Wait(4);
        Assert.Equal("", Reports());
        Assert.InRange(shield.CurHp, 1, whole - 1);

        shield.BeShoot(default, whole);
        Wait(0.1f);
        Assert.Null(Ship(1).Spsd);
    }

    /// <summary>Some ships load him again before his wall is down.</summary>
    [Fact]
    public void A_new_wall_stands_where_he_aims_by_then()
    {
        Use(3, 3, isHolder: false);
        var former = Ship(1).Spsd;
        Tell(new Msg.CaptainFire { PlayerID = 1, TZ = -400, SendTime = GameData.GetNowTimeStamp() });
        Assert.False(former.Exists());
        Assert.Equal(180, Math.Abs(Ship(1).Spsd!.Node.Heading), 1f);
    }

    [Fact]
    public void Mines_lie_and_burst_by_the_servers_word()
    {
        Use(7, 3, isHolder: true);
        Tap(Control("skill"));
        Assert.Contains("PutMine", Reports());
        Tell(new Msg.PutMine { PlayerId = 1, MineId = 5, X = 0, Z = -170 });
        Wait(0.1f);
        Assert.Equal("MineBomb", Reports());
        Tell(new Msg.MineBomb { MineId = 5 });
        Wait(0.5f);
        Assert.Equal("CaptainHitVote", Reports());
        Assert.Empty(PVPMgr.Ins.Mines);
    }

    [Fact]
    public void Charges_come_back_one_by_one()
    {
        Use(7, 3, isHolder: false);
        var captain = Ship(1).Cap!;
        int most = captain.MaxCount;
        Assert.Equal((true, most - 1), (most > 1, captain.MagicCount));
        Wait(captain.CD + 0.1f);
        Assert.Equal((most, 0f), (captain.MagicCount, captain.CurCD));
    }

    /// <summary>What he sent while he aimed comes back when he has let go. It must not leave a mark on the sea, nor a wall that never stands.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(8)]
    public void Whoever_lets_go_aims_no_more(int captain)
    {
        Board(captain);
        var aim = new Vector3(0, 0, -170);
        Ship(1).Cap!.Lock(aim);
        Assert.Equal(1, Marks());
        Ship(1).Cap!.Cancel();
        Wait(0.1f);
        Tell(new Msg.CaptainLock { PlayerID = 1, TX = aim.X, TZ = aim.Z });
        Wait(0.1f);
        Assert.Equal(0, Marks());

        int Marks() => World.Scenes.Current!.Children.Count(thing => thing is { Active: true, Name: "ShieldFace" or "SkillPath" });
    }

    /// <summary>Shells burst on it some metres beyond bow and stern, wherever they come from. Who lies beside her is not under it.</summary>
    [Fact]
    public void The_round_shield_covers_the_whole_ship_and_no_other()
    {
        var ship = Ship(1);
        ship.SkillShieldCircle(5, 1000);
        foreach (var from in (Vector3[])[new(200, 0, 0), new(0, 5, -90)])
            Assert.InRange(Vector3.Distance(ship.Node.Position, ship.Spsd!.HitEdgePos(ship.Node.Position + from)), ship.Size.Z / 2 + 5, 32);
    }

    /// <summary>A blessing frees from ice, slowness and seal; another spell does not.</summary>
    [Fact]
    public void Spells_lie_on_a_ship_until_it_is_blessed()
    {
        Use(4, 3, isHolder: false);
        Tell(new Msg.CaptainHit { PlayerID = 1, TargetID = 3, CurHP = Ship(3).CurHP, EffectDur = 3 });
        Board(6);
        Tell(new Msg.CaptainHit { PlayerID = 1, TargetID = 3, CurHP = Ship(3).CurHP, EffectDur = 3 });
        Wait(0.5f);
        Assert.False(Ship(3).CanMove);
        Ship(3).BeBlessing(2);
        Assert.True(Ship(3).CanMove);
    }

    /// <summary>Also when another player's client runs the bots and reports it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(13)]
    public void Whom_a_captain_strikes_feels_it(int captain)
    {
        bool shudders = false;
        Ship(3).OnBeShootDo += () => shudders = true;
        Use(captain, 3, isHolder: false);
        Wait(3);
        Assert.True(shudders);
    }

    [Fact]
    public void A_friend_s_help_does_not_betray_who_hides()
    {
        var ship = Ship(3);
        ship.SkillInvisible(5, 1);
        Wait(0.1f);
        ship.JustShowTreatmentFx(3);
        Assert.All(ship.Node.All<Effect>(), glow => Assert.Equal(0u, glow.Layer));
        ship.InvisibleDur = 0;
        Wait(0.1f);
        Assert.All(ship.Node.All<Effect>(), glow => Assert.Equal(1u, glow.Layer));
    }

    /// <summary>Ship 1 gets this captain and uses him on another one, 80 m ahead.</summary>
    void Use(int captain, int target, bool isHolder)
    {
        Board(captain);
        Place(1, 0, -250);
        for (int id = 2; id <= 4; id++) Place(id, id == target ? 0 : 350, id == target ? -170 : -400 + id * 50, 90);
        BattleInfo.Ins.IsAIHolder = isHolder;
        Wait(0.1f);
        Reports();
        Tell(new Msg.CaptainFire { PlayerID = 1, TargetID = target, TX = 0, TZ = captain == 11 ? -250 : -170, SendTime = GameData.GetNowTimeStamp() });
    }

    void Board(int captain)
    {
        var me = Ship(1);
        me.Cap?.Node.Destroy();
        me.Info.CaptainCfgId = captain;
        me.Info = me.Info;
        me.InitInfo();
    }
}

using Msg;

namespace Korvane.Tests;

/// <summary>What the captains do to those whom they reach, and for their own.</summary>
public class CaptainTests
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(Captains.Ice, true)]
    [InlineData(Captains.Slowness, true)]
    [InlineData(Captains.Mines, false)]
    [InlineData(8, false)]
    [InlineData(Captains.Nova, false)]
    [InlineData(Captains.Shark, false)]
    [InlineData(Captains.Seal, true)]
    public void A_blow_takes_its_share_of_the_struck_ship(int captain, bool lasts)
    {
        var test = new Fight(captain);
        bool isShark = captain == Captains.Shark;
        var vote = new CaptainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id, Dis = isShark ? 200 : 0 };
        var hit = test.Line.Ask<CaptainHit>(vote);
        float percent = test.Me.OfCaptain(2) + (isShark ? 2 * test.Me.OfCaptain(3) : 0);
        Assert.Equal(test.Foe.FullHp * percent / 100, hit.Damage, 1.0);
        Assert.Equal(lasts ? test.Me.OfCaptain(1) : 0, hit.EffectDur, 0.01);

        test.Harbour.Advance(3);
        test.Line.Send(vote);         // what every client reports counts once, also from one that stood still for a while
        test.Harbour.Advance(0.2);
        Assert.Equal(!lasts, test.Line.Hear<CaptainHit>() != null);
    }

    /// <summary>A bond may ready him while his first shell still flies.</summary>
    [Fact]
    public void Two_shells_in_the_air_strike_twice_and_no_more()
    {
        var test = new Fight(Captains.Ice);
        var vote = new CaptainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id };
        for (int i = 0; i < 2; i++) test.Line.Ask<CaptainFire>(new CaptainFire { PlayerID = test.Me.Id, TargetID = test.Foe.Id });
        for (int i = 0; i < 2; i++)
        {
            test.Line.Ask<CaptainHit>(vote);
            test.Harbour.Advance(2);
        }
        test.Line.Send(vote);
        test.Harbour.Advance(0.2);
        Assert.Null(test.Line.Hear<CaptainHit>());
    }

    [Fact]
    public void A_blessing_keeps_ice_away_and_lessens_damage()
    {
        var test = new Fight(Captains.Ice);
        test.Foe.BlessedUntil = test.Room.Now + 5;
        test.Foe.Blessing = 0.5f;
        var hit = test.Line.Ask<CaptainHit>(new CaptainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id });
        Assert.True(hit.ActiveSkill);
        Assert.Equal(test.Foe.FullHp * test.Me.OfCaptain(2) / 100 / 2, hit.Damage, 1.0);
    }

    [Theory]
    [InlineData(Captains.Ice)]
    [InlineData(Captains.Seal)]
    public void Ice_and_seal_hold_also_for_who_comes_back(int captain)
    {
        var test = new Fight(captain);
        int seconds = (int)MathF.Ceiling(test.Line.Ask<CaptainHit>(new CaptainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id }).EffectDur);
        var state = new Seat(test.Harbour, test.Port, test.Me.Id).Begin.AllReconInfo.Single(info => info.PlayerId == test.Foe.Id);
        Assert.Equal(captain == Captains.Ice ? (seconds, 0) : (0, seconds), (state.FrozenDurs, state.SealDurs));
    }

    /// <summary>All her weapons are loaded then, whatever did it.</summary>
    [Fact]
    public void The_Crown_s_bond_wakes_when_her_captain_sinks_somebody_while_she_speeds_up()
    {
        const int crown = 15, partner = 13;
        var test = new Fight(Captains.Nova, me =>
        {
            me.Info.NowShip = crown;
            foreach (int id in (int[])[crown, partner])
            {
                me.Ships.RemoveAll(ship => ship.CfgId == id);
                me.Ships.Add(new Ship { CfgId = id, Builded = true, Lv = 10, Grade = 1, CrewFormIndex = 1 });
            }
        });
        test.Me.SpeedUntil = test.Room.Now + 5;
        test.Foe.Hp = 1;
        var hit = test.Line.Ask<CaptainHit>(new CaptainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id });
        Assert.Equal((true, true), (hit.Killed, hit.ActiveSkill));
    }

    /// <summary>Clients end it then, and with it all that a bond gives her meanwhile.</summary>
    [Theory]
    [InlineData(Captains.Ice)]
    [InlineData(Captains.Slowness)]
    public void A_speed_up_ends_with_the_strike_of_the_ram_and_in_ice_or_nets(int captain)
    {
        var test = new Fight(captain, me => me.Info.BestScore = Config.game_config.Row.RamUnlockScore);
        test.Me.SpeedUntil = test.Foe.SpeedUntil = test.Room.Now + 5;
        test.Line.Ask<HornsHit>(new HornsHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id });
        Assert.Equal((false, true), (test.Me.IsSpeeding, test.Foe.IsSpeeding));
        test.Line.Ask<CaptainHit>(new CaptainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id });
        Assert.False(test.Foe.IsSpeeding);
    }

    [Fact]
    public void A_captain_is_ready_when_his_ship_returns()
    {
        var test = new Fight(Captains.FireRing);
        test.Line.Ask<CaptainFire>(new CaptainFire { PlayerID = test.Me.Id });
        test.Me.Return(test.Room.Now, safe: 0);
        Assert.False(((IWarship)test.Me).IsCaptainResting);
    }

    [Theory]
    [InlineData(Captains.Slowness, false)]
    [InlineData(Captains.Ice, true)]
    public void Who_sinks_a_ship_with_a_net_is_ready_again(int captain, bool rests)
    {
        var test = new Fight(captain);
        test.Line.Ask<CaptainFire>(new CaptainFire { PlayerID = test.Me.Id });
        test.Foe.Hp = 1;
        test.Line.Ask<CaptainHit>(new CaptainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id });
        Assert.Equal(rests, ((IWarship)test.Me).IsCaptainResting);
    }

    [Fact]
    public void Healing_helps_at_once_and_for_a_while()
    {
        var test = new Fight(Captains.Healing);
        test.Friend.Hp = test.Friend.FullHp / 2;
        test.Friend.StirredAt = double.MaxValue;       // without its own recovery
        test.Line.Send(new SyncSkillTreatment { Sender = test.Me.Id, Target = test.Friend.Id });
        test.Harbour.Advance(8);
        Assert.Equal(0.5 + (test.Me.OfCaptain(2) / test.Me.OfCaptain(1) + test.Me.OfCaptain(3)) / 100, test.Friend.HpShare, 0.02);
        Assert.Contains(test.Line.Next<PlayerHPs>().Hps, hp => hp.PlayerID == test.Friend.Id);
    }

    [Fact]
    public void A_counter_shield_throws_damage_back()
    {
        var test = new Fight(Captains.CounterShield);
        test.Line.Ask<CaptainFire>(new CaptainFire { PlayerID = test.Me.Id });
        var hit = test.Line.Ask<MainHit>(new MainHitVote { PlayerID = test.Foe.Id, TargetID = test.Me.Id });
        var back = test.Line.Next<CaptainHit>();
        Assert.Equal((test.Me.Id, test.Foe.Id), (back.PlayerID, back.TargetID));
        Assert.Equal(hit.Damage * test.Me.OfCaptain(2) / 100, back.Damage, 1.0);
    }

    [Theory]
    [InlineData(Captains.Invisibility, 3)]
    [InlineData(Captains.Frenzy, 2)]
    public void The_next_salvo_hits_harder(int captain, int value)
    {
        var test = new Fight(captain);
        int plain = Salvo(isBerserk: false);
        test.Line.Ask<CaptainFire>(new CaptainFire { PlayerID = test.Me.Id });
        Assert.Equal(plain * (1 + test.Me.OfCaptain(value) / 100), Salvo(isBerserk: captain == Captains.Frenzy), plain * 0.05);

        int Salvo(bool isBerserk)
        {
            var fire = test.Line.Ask<SyncMainFire>(new SyncMainFire { PlayerID = test.Me.Id, TargetID = test.Foe.Id });
            while (true)
            {
                test.Foe.Hp = test.Foe.FullHp;
                var hit = test.Line.Ask<MainHit>(new MainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id, Act = fire.Act, Kuangbao = isBerserk });
                if (!hit.IsCrit) return hit.Damage;
            }
        }
    }

    [Fact]
    public void Mines_are_numbered_and_go_off_by_themselves()
    {
        var test = new Fight(Captains.Mines);
        int first = test.Line.Ask<PutMine>(new PutMine { PlayerId = test.Me.Id }).MineId;
        int second = test.Line.Ask<PutMine>(new PutMine { PlayerId = test.Me.Id }).MineId;
        Assert.NotEqual(first, second);
        for (int i = 0; i < 2; i++) test.Line.Send(new MineBomb { MineId = first });
        Assert.Equal(first, test.Line.Next<MineBomb>().MineId);
        var again = new Seat(test.Harbour, test.Port, test.Me.Id);
        again.Sail();
        Assert.Equal(second, again.Line.Next<PutMine>().MineId);
        Assert.Equal(second, again.Line.Next<MineBomb>(within: 42).MineId);
    }
}

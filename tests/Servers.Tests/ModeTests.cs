using Msg;

namespace Korvane.Tests;

/// <summary>Every mode is played to its end by a scripted holder whose own ship alone reaches the goal.</summary>
public class ModeTests
{
    static readonly BattleMap _map = BattleMap.Get(1)!;

    [Theory]
    [InlineData(1, typeof(OccupyProcess), 200)]
    [InlineData(2, typeof(GrabFlagProcess), 0)]
    [InlineData(3, typeof(HuSongProcess), 0)]
    [InlineData(4, null, 0)]
    [InlineData(5, typeof(StarsSync), 0)]
    [InlineData(6, typeof(KillSync), 0)]
    [InlineData(7, typeof(AloneSync), 0)]
    public void A_mode_tells_how_things_stand_and_ends(int mode, Type? state, int seconds)
    {
        using var harbour = new Harbour(settings => (settings.BattleMode, settings.BattleMap, settings.BattleSeconds) = (mode, 1, seconds == 0 ? 30 : seconds));
        var client = harbour.SignIn();
        long id = client.AskId();
        var battle = new Seat(harbour, client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort, id);
        battle.Sail(_map.Ring.At.X, _map.Ring.At.Y);
        battle.Line.Next<AIHolder>(within: 15);
        if (state != null) battle.Line.Next(message => message.GetType() == state);
        if (mode == Modes.Flags)
        {
            var flag = battle.Line.Next<GenerateFlag>().Flag;
            Assert.Equal(1, battle.Line.Ask<PickFlagA>(new PickFlag { PlayerID = id, FlagID = flag.Id }).OwnFlagCnt);
        }
        if (mode is Modes.DeathMatch or Modes.KillRace or Modes.FreeForAll) Sink(battle, id);

        var over = client.Next<GameOver>(within: 300);
        // The ring is held from half a minute on; the escort doesn't get home in that time.
        Assert.Equal(mode == Modes.Escort ? 2 : 1, over.WinTeam);
        Assert.Equal(mode, over.Mode);
        Assert.Equal(10, over.Records.Count);
        if (mode == Modes.Stronghold) Assert.Equal(100, over.Team1);
        if (mode == Modes.FreeForAll) Assert.Equal(1, over.Records.Single(record => record.PlayerID == id).Score);
    }

    /// <summary>A score moves exactly while its side is said to hold the ring, and that takes more ships than the others have inside.</summary>
    [Fact]
    public void The_side_with_more_ships_holds_the_ring()
    {
        using var harbour = new Harbour(settings => (settings.BattleMode, settings.BattleMap) = (Modes.Stronghold, 1));
        var (battle, room) = Open(harbour);
        foreach (var (team1, team2, holder) in ((int, int, int)[])[(1, 0, 1), (1, 1, 0), (2, 1, 1), (3, 3, 0), (1, 2, 2), (0, 0, 2), (1, 0, 1)])
        {
            Gather(room, _map.Ring.At, _map.Ring.Radius, team1, team2);
            harbour.Advance(20);
            battle.Line.Forget();
            OccupyProcess before = battle.Line.Next<OccupyProcess>(), after = before;
            for (int second = 0; second < 3; second++) after = battle.Line.Next<OccupyProcess>();
            Assert.Equal((holder, holder == 1, holder == 2), (after.HoldState, after.Team1 > before.Team1, after.Team2 > before.Team2));
        }
    }

    /// <summary>One hunter is enough to stop her, however many escorts there are.</summary>
    [Fact]
    public void The_convoy_sails_only_while_her_escorts_have_her_to_themselves()
    {
        using var harbour = new Harbour(settings => (settings.BattleMode, settings.BattleMap) = (Modes.Escort, 1));
        var (battle, room) = Open(harbour);
        foreach (var (escorts, hunters, inside, way) in ((int, int, int, int)[])[(1, 0, 1, 1), (5, 1, 3, 0), (0, 1, 2, -1), (3, 0, 1, 1), (0, 0, 0, -1)])
        {
            Gather(room, _map.Escort!.Path[0].At, Reaches.Of.EscortRing, escorts, hunters);
            harbour.Advance(2);
            battle.Line.Forget();
            HuSongProcess before = battle.Line.Next<HuSongProcess>(), after = battle.Line.Next<HuSongProcess>();
            Assert.Equal((inside, way), (after.InState, Math.Sign(after.Team1 - before.Team1)));
        }
    }

    /// <summary>Clients count down by clocks of their own. The battle itself goes on from where it stood.</summary>
    [Fact]
    public void A_ring_opens_on_time_also_when_the_servers_stood_still()
    {
        using var harbour = new Harbour(settings => settings.BattleMode = Modes.Stronghold);
        var client = harbour.SignIn();
        long id = client.AskId();
        int port = client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort;
        var before = new Seat(harbour, port, id).Begin;
        harbour.Servers.Advance(0.1, stood: before.BeginRemainSecond + 1);
        var after = new Seat(harbour, port, id).Begin;
        Assert.Equal(before.UnlockRemainSecond - before.BeginRemainSecond - 1, after.UnlockRemainSecond, 0.5);

        var called = harbour.Join(port);        // before they were awake again
        called.Send(new Ready { PlayerID = id });
        harbour.Servers.Advance(0.1, stood: 5);
        Assert.Equal(after.UnlockRemainSecond - 5, called.Next<Begin>().UnlockRemainSecond, 0.5);
        harbour.Servers.Advance(0.1, stood: 3600);
        Assert.Equal(0, new Seat(harbour, port, id).Begin.UnlockRemainSecond, 0.5);
    }

    /// <summary>There the plate shows what he has sunk and his place, where other modes count for the sides.</summary>
    [Fact]
    public void Who_comes_back_into_a_free_for_all_sees_his_own_place()
    {
        using var harbour = new Harbour(settings => settings.BattleMode = Modes.FreeForAll);
        var client = harbour.SignIn();
        long id = client.AskId();
        int port = client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort;
        var others = harbour.Servers.FindBattle(id)!.Fighters.Where(fighter => fighter.Id != id).ToArray();
        harbour.Servers.FindBattle(id)!.Find(id)!.Record.Kills = 4;
        (others[0].Record.Kills, others[1].Record.Kills, others[2].Record.Kills) = (6, 5, 1);
        var begin = new Seat(harbour, port, id).Begin;
        Assert.Equal((4, 3), (begin.Team1Kill, begin.Team2Kill));
    }

    /// <summary>Only there the sides have different tasks: who was always on the same would know but half of the mode.</summary>
    [Fact]
    public void A_player_escorts_in_one_battle_and_hunts_in_another()
    {
        using var harbour = new Harbour(settings => settings.BattleMode = Modes.Escort);
        var client = harbour.SignIn();
        long id = client.AskId();
        var tasks = new HashSet<int>();
        for (int battles = 0; battles < 20; battles++)
        {
            client.Ask<JoinMatchA>(new JoinMatchR());
            var room = harbour.Servers.FindBattle(id)!;
            Assert.Equal(5, room.Fighters.Count(fighter => fighter.Team == 1));
            tasks.Add(room.Find(id)!.Team);
        }
        Assert.Equal([1, 2], tasks.Order());
    }

    /// <summary>Nobody tells later what lies on the sea and who carries what.</summary>
    [Fact]
    public void Who_comes_back_hears_of_every_flag()
    {
        using var harbour = new Harbour(settings => (settings.BattleMode, settings.BattleMap) = (Modes.Flags, 1));
        var client = harbour.SignIn();
        long id = client.AskId();
        int port = client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort;
        var battle = new Seat(harbour, port, id);
        battle.Sail();
        battle.Line.Ask<PickFlagA>(new PickFlag { PlayerID = id, FlagID = battle.Line.Next<GenerateFlag>(within: 15).Flag.Id });
        var lying = battle.Line.Next<GenerateFlag>(within: 15).Flag;

        var again = new Seat(harbour, port, id);
        again.Sail();
        Assert.Equal(lying, again.Line.Next<GenerateFlag>().Flag);
        // Who carries none may have carried some when he left.
        Assert.Equal(again.Begin.Players.Select(player => new PickFlagA { PlayerId = player.Id, OwnFlagCnt = player.Id == id ? 1 : 0 }),
            again.Begin.Players.Select(_ => again.Line.Next<PickFlagA>()));
    }

    /// <summary>Before the bots are his: from then on he tells where he sees her.</summary>
    [Fact]
    public void Who_comes_back_to_the_convoy_hears_at_once_where_she_is()
    {
        using var harbour = new Harbour(settings => (settings.BattleMode, settings.BattleMap) = (Modes.Escort, 1));
        var (battle, room) = Open(harbour);
        battle.Line.Send(new HuSongGo { StrongholdX = 5, StrongholdZ = 6 });
        harbour.Advance(2);
        var again = new Seat(harbour, harbour.Servers.Ports.Battle, room.Holder!.Id);
        again.Sail();
        var news = Assert.IsType<HuSongProcess>(again.Line.Next(message => message is HuSongProcess or AIHolder));
        Assert.Equal((5, 6), (news.StrongholdX, news.StrongholdZ));
    }

    /// <summary>A battle whose goal is open.</summary>
    static (Seat Battle, Room Room) Open(Harbour harbour)
    {
        var client = harbour.SignIn();
        long id = client.AskId();
        var battle = new Seat(harbour, client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort, id);
        battle.Sail();
        harbour.Advance(battle.Begin.UnlockRemainSecond);
        return (battle, harbour.Servers.FindBattle(id)!);
    }

    /// <summary>Puts so many ships of each team into a ring, and all others just outside.</summary>
    static void Gather(Room room, Vector2 ring, float radius, int team1, int team2)
    {
        foreach (var team in room.Fighters.GroupBy(fighter => fighter.Team))
            foreach (var (i, fighter) in team.Index())
                fighter.Trans = new SyncTrans { PosX = ring.X + (i < (team.Key == 1 ? team1 : team2) ? 0 : radius + 1), PosZ = ring.Y };
    }

    static void Sink(Seat battle, long id)
    {
        long foe = battle.Begin.Players.First(player => player.TeamID == 2).Id;
        while (!battle.Line.Ask<MainHit>(new MainHitVote { PlayerID = id, TargetID = foe }).Killed) { }
    }
}

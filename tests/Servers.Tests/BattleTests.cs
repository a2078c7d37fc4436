using Msg;

namespace Korvane.Tests;

public class BattleTests
{
    [Fact]
    public void A_battle_runs_from_the_match_to_its_result_and_pays()
    {
        using var harbour = new Harbour(settings => settings.BattleSeconds = 20);
        var client = harbour.SignIn();
        long id = client.AskId();

        var ticket = client.Ask<JoinMatchA>(new JoinMatchR { Mode = 1 });
        Assert.Equal(6, ticket.Mode);
        Assert.Equal(ticket.RoomId, client.Ask<InBattleA>(new InBattleR()).RoomId);

        var battle = new Seat(harbour, ticket.PvpPort, id);
        Assert.Equal((10, 12), (battle.Begin.Players.Count, (int)Math.Round(battle.Begin.BeginRemainSecond)));
        Assert.Equal(5, battle.Begin.Players.Count(player => player.TeamID == 1));
        Assert.Equal(10, battle.Begin.Players.Select(player => (player.TeamID, player.PosIdx)).Distinct().Count());

        harbour.Advance(5);
        Assert.Null(battle.Line.Hear<KillSync>());              // its scene doesn't run yet
        battle.Sail();
        Assert.Equal(id, battle.Line.Next<AIHolder>(within: 10).HolderID);
        Assert.InRange(battle.Line.Next<KillSync>().EndTime, 18, 20);

        var foe = battle.Begin.Players.First(player => player.TeamID == 2);
        int shots = 0;
        for (bool sunk = false; !sunk; shots++)
        {
            var fire = battle.Line.Ask<SyncMainFire>(new SyncMainFire { PlayerID = id, TargetID = foe.Id, GunIdx = { 1 } });
            Assert.True(fire is { Act: > 0, SendTime: > 0 });
            var hit = battle.Line.Ask<MainHit>(new MainHitVote { PlayerID = id, TargetID = foe.Id, Distance = 80, Act = fire.Act });
            sunk = hit.Killed;
            Assert.Equal(sunk, hit.CurHP < 1);
            Assert.True(hit.Damage > 0 && sunk == hit.Reborth > 0);
        }
        Assert.InRange(shots, 2, 60);
        Assert.Equal(foe.Id, battle.Line.Next<Reborth>(within: 13).PlayerID);

        var over = client.Next<GameOver>(within: 20);
        var record = over.Records.Single(record => record.PlayerID == id);
        Assert.Equal((1, id, 1), (over.WinTeam, over.MvpID, record.Kills));
        Assert.True(record is { RewardGold: > 0, Cup: > 0, ShipExp: > 0, ChestId: > 0, MatchScore: -1 });
        Assert.Equal(0, client.Ask<InBattleA>(new InBattleR()).RoomId);

        var me = client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;
        Assert.Equal((Config.player_init.All[0].Gold + record.RewardGold, record.Cup, 1, 1), (me.Gold, me.Score, me.WinTimes, me.FightTimes));
        Assert.Equal((1, 0), client.Ask<BattleChestsA>(new BattleChestsR()).Chests.Select(chest => (chest.State, chest.RemainTime)).Single());

        Assert.Equal(over, client.Ask<CheckGameOverA>(new CheckGameOverR()).Mgo);
        Assert.True(battle.Line.Connected);
        client.Send(new CheckGameOverN());
        Assert.Null(client.Ask<CheckGameOverA>(new CheckGameOverR()).Mgo);
        battle.Line.Hear<Ping>();
        Assert.False(battle.Line.Connected);
    }

    /// <summary>Pieces come from chests, and without pieces gold buys nothing. The first battles pay as if they were won.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, 0)]
    [InlineData(101, 1)]
    public void Who_loses_gets_a_chest_now_and_then(int lostBefore, int chests)
    {
        var test = new Fight(captain: 1);
        var account = test.Harbour.Servers.Accounts.All.Single();
        account.Info.FightTimes = lostBefore;
        test.Room.Finish(3 - test.Me.Team);
        Assert.Equal((lostBefore + 1, chests), (account.Info.FightTimes, account.Chests.Count));
        Assert.True(account.Info.Gold > 0);
    }

    [Fact]
    public void A_defeat_pays_less_than_a_victory()
    {
        var (victory, defeat) = (Result(won: true), Result(won: false));
        float share = ServerRules.Of.Rewards.DefeatShare;
        Assert.Equal(victory.RewardGold * share, defeat.RewardGold, 1.0);
        Assert.Equal(victory.ShipExp * share, defeat.ShipExp, 1.0);
        Assert.True(victory.BpScore > defeat.BpScore && victory.Cup > defeat.Cup);

        static BattleRecord Result(bool won)
        {
            var test = new Fight(captain: 1);
            test.Friend.Record.Kills = test.Foe.Record.Kills = 5;       // somebody else is the best player, who gets more
            test.Room.Finish(won ? test.Me.Team : test.Foe.Team);
            return test.Harbour.Servers.Accounts.All.Single().Result!.Mgo.Records.Single(record => record.PlayerID == test.Me.Id);
        }
    }

    [Theory]
    [InlineData(Modes.KillRace)]
    [InlineData(Modes.FreeForAll)]
    public void Who_has_left_is_not_the_best_player(int mode)
    {
        using var harbour = new Harbour(settings => (settings.BattleMode, settings.BattleSeconds) = (mode, 5));
        var client = harbour.SignIn();
        long id = client.AskId();
        new Seat(harbour, client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort, id).Sail();
        var room = harbour.Servers.FindBattle(id)!;
        var me = room.Find(id)!;
        me.Record.Kills = 2;      // others sail his ship on
        room.Leave(me);
        Assert.NotEqual(id, client.Next<GameOver>(within: 30).MvpID);
    }

    [Fact]
    public void What_each_weapon_takes_stands_in_the_records()
    {
        var test = new Fight(captain: 1);
        var (me, foe) = (test.Me.Id, test.Foe.Id);
        test.Foe.Hp = 1_000_000;        // bears them all
        int shell = test.Line.Ask<MainHit>(new MainHitVote { PlayerID = me, TargetID = foe }).Damage;
        int torpedo = test.Line.Ask<TorpedoHit>(new TorpedoHitVote { PlayerID = me, TargetID = foe }).Damage;
        int bolt = test.Line.Ask<SubHit>(new SubHitVote { PlayerID = me, TargetID = foe }).Damage;
        int flame = test.Line.Ask<SyncShotHit>(new ShotHitVote { PlayerID = me, TargetID = foe }).Damage;
        int blow = test.Line.Ask<CaptainHit>(new CaptainHitVote { PlayerID = me, TargetID = foe }).Damage;

        var records = test.Line.Ask<BattleRecordsA>(new BattleRecordsR()).Records.ToDictionary(record => record.PlayerID);
        Assert.Equal((shell, torpedo, bolt + flame, blow), (records[me].MainDamage, records[me].TorpedoDamage, records[me].SubDamage, records[me].CapDamage));
        Assert.Equal((shell + torpedo + bolt + flame + blow, 0), (records[me].Dps, records[me].BeDamage));
        Assert.Equal(records[me].Dps, records[foe].BeDamage);
    }

    [Fact]
    public void A_ship_recovers_once_it_has_been_quiet_around_her()
    {
        var test = new Fight(captain: 1);
        int quiet = ServerRules.Of.Battle.QuietSeconds;
        test.Foe.Hp = test.Foe.FullHp / 2;
        int left = test.Line.Ask<MainHit>(new MainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id }).CurHP;
        test.Harbour.Advance(quiet - 1);
        Assert.Equal(left, test.Foe.Hp);
        test.Harbour.Advance(3);
        Assert.InRange(test.Foe.Hp, left + 1, test.Foe.FullHp - 1);

        test.Foe.SealedUntil = test.Room.Now;       // a seal is no rest either
        left = test.Foe.Hp;
        test.Harbour.Advance(quiet - 1);
        Assert.Equal(left, test.Foe.Hp);
    }

    [Fact]
    public void Whoever_loses_his_battle_finds_back_into_it()
    {
        using var harbour = new Harbour(settings => settings.BattleSeconds = 60);
        var client = harbour.SignIn();
        long id = client.AskId();
        var battle = new Seat(harbour, client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort, id);
        battle.Sail();
        battle.Line.Next<AIHolder>(within: 20);
        battle.Line.Close();
        client.Close();
        harbour.Advance(5);

        client = harbour.SignIn(again: true);
        var ticket = client.Ask<InBattleA>(new InBattleR());
        Assert.NotEqual(0, ticket.RoomId);
        battle = new Seat(harbour, ticket.PvpPort, id);
        Assert.Contains(battle.Begin.AllTrans, trans => trans.PlayerID == id && trans.PosX == Seat.X);
        Assert.True(battle.Begin.BeginRemainSecond < 0);
        battle.Sail();
        Assert.Equal(id, battle.Line.Next<AIHolder>().HolderID);
        Assert.NotNull(client.Next<GameOver>(within: 60));

        // Whoever was away at the end hears of it when he signs in again.
        client.Close();
        Assert.NotNull(harbour.SignIn(again: true).Next<GameOver>());
    }

    [Fact]
    public void A_client_without_a_player_gets_one_battle_which_ends_with_it()
    {
        using var harbour = new Harbour();
        harbour.SignIn();
        var bot = harbour.Connect(harbour.Servers.Ports.Battle);
        var seat = bot.Ask<AIHA>(new AIHR());
        Assert.Equal(seat, bot.Ask<AIHA>(new AIHR()));
        var room = harbour.Servers.FindBattle(seat.Player.Id)!;
        Assert.True(bot.Ask<Begin>(new Ready { PlayerID = seat.Player.Id }).Ok);
        bot.Close();
        harbour.Advance(1);
        Assert.True(room.IsOver);
    }

    /// <summary>Everybody may know his number.</summary>
    [Fact]
    public void Nobody_takes_a_players_seat_from_elsewhere()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        long id = client.AskId();
        int port = client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort;
        client.Close();
        var thief = harbour.Connect(port, "127.0.0.2");
        thief.Send(new Ready { PlayerID = id });
        harbour.Advance(1);
        Assert.Equal((false, null), (thief.Connected, thief.Hear<Begin>()));
        Assert.True(new Seat(harbour, port, id).Begin.Ok);
    }

    /// <summary>She would pick up what she lost there, and hold the ring in which she was sunk.</summary>
    [Fact]
    public void A_ship_that_returns_is_not_where_she_sank()
    {
        var test = new Fight(captain: 1);
        test.Line.Send(new SyncTrans { PlayerID = test.Foe.Id, PosX = 50 });
        test.Foe.Hp = 1;
        Assert.True(test.Line.Ask<MainHit>(new MainHitVote { PlayerID = test.Me.Id, TargetID = test.Foe.Id }).Killed);
        Assert.Equal(50, test.Foe.At.X);
        test.Line.Next<Reborth>(within: 13);
        Assert.Null(test.Foe.Trans);
    }

    [Fact]
    public void A_training_battle_that_ends_while_the_line_is_down_is_told_of_later()
    {
        using var harbour = new Harbour(settings => settings.BattleSeconds = 10);
        var client = harbour.SignIn();
        long id = client.AskId();
        var battle = new Seat(harbour, client.Ask<BeginTrainingA>(new BeginTrainingR { ShipId = 1, CaptainId = 2 }).PvpPort, id);
        battle.Sail();
        battle.Line.Next<AIHolder>(within: 20);
        client.Close();
        harbour.Advance(15);

        client = harbour.SignIn(again: true);
        Assert.True(client.Next<GameOver>().IsTraining);
        Assert.NotEmpty(client.Ask<CheckGameOverA>(new CheckGameOverR()).Players);
        Assert.Null(harbour.SignIn().Ask<CheckGameOverA>(new CheckGameOverR()).Mgo);       // a new start has other things to do
    }

    [Fact]
    public void A_new_battle_ends_the_part_in_the_old_one()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        long id = client.AskId();
        var first = client.Ask<BeginTrainingA>(new BeginTrainingR { ShipId = 1, CaptainId = 2 });
        var second = client.Ask<JoinMatchA>(new JoinMatchR());
        Assert.NotEqual(first.RoomId, second.RoomId);
        Assert.Equal(second.RoomId, client.Ask<InBattleA>(new InBattleR()).RoomId);
        Assert.Equal(second.RoomId, new Seat(harbour, second.PvpPort, id).Begin.RoomID);
    }

    [Fact]
    public void Who_went_on_to_the_next_battle_sees_how_both_have_ended()
    {
        using var harbour = new Harbour(settings => settings.BattleSeconds = 20);
        var client = harbour.SignIn();
        long id = client.Ask<PlayerInfoA>(new PlayerInfoR()).Player.Id;
        long[] rooms = [Begin(), Begin()];
        harbour.Advance(40);
        foreach (long room in rooms.Reverse())
        {
            Assert.Equal(room, client.Ask<CheckGameOverA>(new CheckGameOverR()).Mgo?.RoomId);
            client.Send(new CheckGameOverN());
        }
        Assert.Null(client.Ask<CheckGameOverA>(new CheckGameOverR()).Mgo);

        long Begin()
        {
            var ticket = client.Ask<JoinMatchA>(new JoinMatchR());
            return new Seat(harbour, ticket.PvpPort, id).Begin.RoomID;
        }
    }

    [Fact]
    public void A_good_player_waits_long_for_his_equals_only_if_somebody_could_come()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        harbour.Servers.Accounts.All.Single(account => account.Caller != null).Info.Score = 3200;
        client.Send(new JoinMatchR());
        client.Next<JoinMatchA>(within: 5);

        harbour.SignIn("another");
        client.Send(new JoinMatchR());
        harbour.Advance(15);
        Assert.Null(client.Hear<JoinMatchA>());
        client.Next<JoinMatchA>(within: 10);
    }
}

using Google.Protobuf;
using Msg;

namespace Korvane.Tests;

/// <summary>Two players in one battle: who may speak for which ship, and what is counted once.</summary>
public class SenderTests
{
    readonly Harbour _harbour = new();
    readonly Seat _holder, _guest;
    readonly long _holderId, _guestId, _bot;

    public SenderTests()
    {
        var clients = new[] { _harbour.SignIn("one"), _harbour.SignIn("two") };
        foreach (var account in _harbour.Servers.Accounts.All) account.Info.BestScore = 500;        // with rams
        foreach (var client in clients) client.Send(new JoinMatchR());
        var port = clients.Select(client => client.Next<JoinMatchA>().PvpPort).Distinct().Single();
        var ids = clients.Select(client => client.AskId()).ToArray();
        (_holderId, _guestId) = (ids[0], ids[1]);
        _holder = new Seat(_harbour, port, _holderId);
        _guest = new Seat(_harbour, port, _guestId);
        Assert.Equal((1, 2), (Team(_holderId), Team(_guestId)));
        _bot = _holder.Begin.Players.First(player => player.IsAI && player.TeamID == 2).Id;
        _holder.Sail();
        _guest.Sail();
        Assert.Equal(_holderId, _guest.Line.Next<AIHolder>(within: 20).HolderID);
    }

    int Team(long id) => _holder.Begin.Players.Single(player => player.Id == id).TeamID;

    [Fact]
    public void Who_falls_silent_sails_the_bots_no_longer()
    {
        _holder.Line.IsFrozen = true;
        _harbour.Advance(3);
        Assert.Equal(_guestId, _guest.Line.Hear<AIHolder>()?.HolderID);
        Assert.True(_holder.Line.Connected);
        _harbour.Advance(9);
        Assert.False(_holder.Line.Connected);
    }

    [Fact]
    public void Commands_are_taken_from_whoever_drives_the_ship()
    {
        (Seat From, long Ship, bool Passes)[] cases =
            [(_guest, _guestId, true), (_guest, _holderId, false), (_guest, _bot, false), (_holder, _bot, true), (_holder, _guestId, false)];
        foreach (var (from, ship, passes) in cases)
            foreach (var command in new IMessage[]
                     {
                         new SyncMainFire { PlayerID = ship }, new SyncTorpedoFire { PlayerID = ship }, new SyncSpeedUp { PlayerID = ship },
                         new CaptainFire { PlayerID = ship }, new SyncLock { SenderID = ship }, new SyncShotFire { PlayerID = ship },
                     })
            {
                from.Line.Forget();
                from.Line.Send(command);
                _harbour.Advance(0.2);
                Assert.True(from.Line.Heard(command.Descriptor) == passes, $"{command.Descriptor.Name} of {ship} from {(from == _holder ? "holder" : "guest")}");
            }
    }

    [Fact]
    public void Transforms_reach_everybody_but_their_sender()
    {
        _holder.Line.Forget();
        _guest.Line.Forget();
        _holder.Line.Send(new SyncTrans { PlayerID = _bot, PosX = 5 });
        _harbour.Advance(0.2);
        Assert.Equal(_bot, _guest.Line.Hear<SyncTrans>()!.PlayerID);
        Assert.Null(_holder.Line.Hear<SyncTrans>());
    }

    [Fact]
    public void A_ram_that_everybody_reports_strikes_once()
    {
        _holder.Line.Ask<SyncSpeedUp>(new SyncSpeedUp { PlayerID = _holderId });
        foreach (var seat in new[] { _holder, _guest }) seat.Line.Send(new HornsHitVote { PlayerID = _holderId, TargetID = _bot });
        Assert.True(_guest.Line.Next<HornsHit>().Damage > 0);
        _harbour.Advance(2);
        Assert.Null(_guest.Line.Hear<HornsHit>());
    }

    [Fact]
    public void Shells_are_reported_by_the_holder_alone()
    {
        _guest.Line.Send(new MainHitVote { PlayerID = _guestId, TargetID = _holderId });
        _harbour.Advance(0.5);
        Assert.Null(_holder.Line.Hear<MainHit>());
    }

    /// <summary>Only a friend's ship in its way ends a torpedo for everybody who sees it.</summary>
    [Fact]
    public void What_bursts_under_way_is_told_by_the_holder()
    {
        foreach (var (contact, isEverybodys) in new (IMessage, bool)[] { (new SyncTorpedoCollide(), false), (new SyncShotBomb { Index = 1 }, false), (new SyncTorpedoDestroy(), true) })
            foreach (var from in new[] { _guest, _holder })
            {
                _guest.Line.Forget();
                from.Line.Send(contact);
                _harbour.Advance(0.2);
                Assert.Equal(from == _holder || isEverybodys, _guest.Line.Heard(contact.Descriptor));
            }
    }

    [Fact]
    public void A_lost_player_s_ship_sails_on_until_he_is_back()
    {
        _guest.Line.Close();
        Assert.Equal(_guestId, _holder.Line.Next<LostPlayer>().PlayerId);
        Assert.True(_holder.Line.Ask<SyncMainFire>(new SyncMainFire { PlayerID = _guestId }).Act > 0);

        var back = new Seat(_harbour, _harbour.Servers.Ports.Battle, _guestId);
        back.Sail();
        Assert.Equal(_guestId, _holder.Line.Next<BackPlayer>().PlayerId);
        _holder.Line.Send(new SyncMainFire { PlayerID = _guestId });
        _harbour.Advance(0.3);
        Assert.Null(_holder.Line.Hear<SyncMainFire>());
    }
}

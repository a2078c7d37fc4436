using System.Net;
using Msg;

namespace Korvane;

/// <summary>
/// The battles. Clients report what touches what, and this server says what it does: it owns hit points, items, goals and
/// the clock. A client takes his place in a room by his player's id, from where that player has signed in.
/// </summary>
sealed class BattleServer
{
    readonly List<Room> _rooms = [];
    readonly TimeProvider _wall;
    readonly Random _dice;
    long _lastRoom;

    public BattleServer(Port port, TimeProvider wall, Random dice)
    {
        Port = port.Number;
        _wall = wall;
        _dice = dice;
        _lastRoom = wall.GetUtcNow().ToUnixTimeSeconds();      // a room's number is never used twice
        port.OnCall = Welcome;
    }

    public int Port { get; }

    /// <summary>Arranges a battle for a bot client, which has no account.</summary>
    public Func<Room>? Hire { get; set; }

    /// <summary>Where a player has signed in from. Everybody may know his number.</summary>
    public Func<long, IPAddress?>? OriginOf { get; set; }

    public Room Open(BattlePlan plan)
    {
        foreach (var player in plan.Players)
            if (Find(player.Id) is { } former) former.Leave(former.Find(player.Id)!);
        var room = new Room(++_lastRoom, plan, _wall, _dice);
        _rooms.Add(room);
        return room;
    }

    /// <summary>The battle that a player belongs to and that still goes on.</summary>
    public Room? Find(long player) => _rooms.Find(room => !room.IsOver && room.Find(player) is { IsBot: false, HasLeft: false });

    /// <summary>Ends the connections of a battle whose result has arrived.</summary>
    public void Dismiss(long player)
    {
        foreach (var room in _rooms.Where(room => room.IsOver)) room.Find(player)?.Caller?.Close();
    }

    /// <inheritdoc cref="Room.Wake"/>
    public void Wake(double stood)
    {
        for (int i = 0; i < _rooms.Count; i++) _rooms[i].Wake(stood);
    }

    public void Advance(double seconds)
    {
        for (int i = 0; i < _rooms.Count; i++)
        {
            _rooms[i].Advance(seconds);
            _rooms[i].PartFromSilent();
        }
        _rooms.RemoveAll(room => room.IsEmpty);
    }

    void Welcome(Caller caller)
    {
        Room? room = null, hired = null;
        Fighter? me = null;
        caller.OnBody = body =>
        {
            var type = (MsgType)Common.UnpackMsgType(body);
            if (type == MsgType.ThePing) caller.Answer(Common.UnpackMsg<Ping>(body));
            else if (type == MsgType.TheReady) Seat(Common.UnpackMsg<Ready>(body).PlayerID);
            else if (type == MsgType.TheAihr) Employ();
            else if (me?.Caller == caller) room!.Hear(me, type, body);
        };
        caller.OnGone = () =>
        {
            if (me?.Caller == caller) room!.Lose(me);
            hired?.Close();
        };

        void Employ()
        {
            hired ??= Hire!();
            caller.Send(new AIHA { Player = hired.Fighters[0].Info, RoomId = hired.Id, Mode = hired.Mode, MapId = hired.Map.Id });
        }

        void Seat(long player)
        {
            if (OriginOf?.Invoke(player) is { } origin && !origin.Equals(caller.Origin))
            {
                caller.Close();     // who has come into another network tries again until his main line is back
                return;
            }
            room = Find(player);
            me = room?.Find(player);
            caller.Send(me == null ? new Begin() : room!.Seat(me, caller));
        }
    }
}

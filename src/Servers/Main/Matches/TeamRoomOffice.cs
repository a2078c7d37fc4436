using Msg;

namespace Korvane;

/// <summary>Rooms in which friends and clan mates gather for a battle on the same side.</summary>
sealed class TeamRoomOffice : Office
{
    const double RivalThinks = 4, Countdown = 3, Forgiven = 30;      // s

    readonly List<TeamRoom> _rooms = [];
    readonly List<(TeamRoom Room, long Rival, double Left)> _thinking = [];
    readonly Matchmaker _matches;
    long _last;

    public TeamRoomOffice(MainServer server, Matchmaker matches) : base(server)
    {
        _matches = matches;
        _last = new DateTimeOffset(Calendar.Now).ToUnixTimeSeconds();
        server.People.IsInTeam = id => Of(id) != null;
        server.OnServed += Renew;
        server.OnCame += me => Of(me.Id)?.Talk.Repeat(me);
        On<CreateTeamBattleRoomR>(Create);
        On<LeaveTeamBattleRoomR>((me, _) =>
        {
            Leave(me.Id);
            return new LeaveTeamBattleRoomA { IsSuccessful = true };       // he is out, also when the room went before him
        });
        On<ApplyJoinTeamBattleRoomR>((me, ask) => new ApplyJoinTeamBattleRoomA { Rlt = Apply(me, ask.PlayerId) });
        On<InviteJoinTeamBattleRoomR>((me, ask) => new InviteJoinTeamBattleRoomA { Rlt = Invite(me, ask.PlayerId) });
        On<JoinTeamBattleRoomR>(Join);
        On<ChangeTeamBattleStateR>((me, ask) =>
        {
            if (Of(me.Id) is { } room) SetReady(room, me.Id, ask.IsReady);
            return new ChangeTeamBattleStateA();
        });
        On<StartTeamBattleR>((me, ask) => new StartTeamBattleA { Rlt = Start(me, ask.RoomId) });
        On<CheckTeamBattleStateR>(Check);
        On<TeamBattleChatTalkR>((me, said) =>
        {
            if (server.People.Of(me).Say(said.Msg) is { } text && Of(me.Id) is { } room)
            {
                var (id, at) = (++_last, Calendar.Now);
                Tell(room, room.Talk.Add(() => new TeamBattleChat { Id = id, RoomId = room.Id, SenderID = me.Id, Msg = text, SendAt = Calendar.Since(at) }));
            }
            return new TeamBattleChatTalkA();
        });
    }

    TeamRoom? Of(long id) => _rooms.Find(room => room.Members.ContainsKey(id));

    public void Advance(double seconds)
    {
        for (int i = 0; i < _thinking.Count; i++) _thinking[i] = _thinking[i] with { Left = _thinking[i].Left - seconds };
        foreach (var entry in _thinking.Where(entry => entry.Left <= 0).ToArray())
        {
            _thinking.Remove(entry);
            if (!_rooms.Contains(entry.Room)) continue;
            // An invited rival first comes, and then makes his ship ready.
            if (entry.Room.Members.ContainsKey(entry.Rival)) SetReady(entry.Room, entry.Rival, true);
            else if (Enter(entry.Room, entry.Rival)) _thinking.Add((entry.Room, entry.Rival, RivalThinks));
        }
        // Who has lost his connection keeps his place for a while.
        foreach (long id in _rooms.SelectMany(room => room.Members.Keys).Where(HasLeft).ToArray()) Leave(id);
        foreach (var room in _rooms.ToArray())
            if (room.StartsIn is { } left)
            {
                room.StartsIn = left - seconds;
                if (room.StartsIn <= 0) Fight(room);
            }
    }

    bool HasLeft(long id) => Server.Accounts.Find(id) is { Caller: null } me && Calendar.Since(me.LeftAt) > Forgiven;

    /// <summary>Takes a start back while the battle is being prepared.</summary>
    public bool Cancel(Account me, long id)
    {
        if (Of(me.Id) is not { StartsIn: not null } room || room.Id != id || room.Host != me.Id) return false;
        room.StartsIn = null;
        Tell(room, new NotifyHostCancelTeamBattle { RoomId = id }, except: me.Id);
        return true;
    }

    void Tell(TeamRoom room, Google.Protobuf.IMessage message, long except = 0)
    {
        foreach (long id in room.Members.Keys.Where(id => id != except)) Server.Accounts.Find(id)?.Caller?.Send(message);
    }

    CreateTeamBattleRoomA Create(Account me, CreateTeamBattleRoomR ask)
    {
        Leave(me.Id);
        var room = new TeamRoom(++_last, me.Id);
        room.Admit(me.Id, isReady: true);
        _rooms.Add(room);
        return new CreateTeamBattleRoomA { RoomId = room.Id, Player = Server.People.Fighter(me.Id) };
    }

    void Leave(long id)
    {
        if (Of(id) is not { } room) return;
        Tell(room, new NotifyLeaveTeamBattleRoom { PlayerId = id }, except: id);
        room.Members.Remove(id);
        if (id == room.Host) _rooms.Remove(room);
    }

    bool Suits(TeamRoom room, int score) => TeamRules.Suits(Server.People.Find(room.Host)!.Score, score);

    ApplyJoinTeamBattleRoomA.Types.Rlt Apply(Account me, long id)
    {
        if (Server.People.IsInClanRoom(id)) return ApplyJoinTeamBattleRoomA.Types.Rlt.ErrClanMatch;
        if (Of(id) is not { } room) return ApplyJoinTeamBattleRoomA.Types.Rlt.ErrHasDestroy;
        if (room.Members.Count >= TeamRules.Seats) return ApplyJoinTeamBattleRoomA.Types.Rlt.ErrFull;
        Server.Accounts.Find(room.Host)?.Caller?.Send(new NotifyApplyJoinTeamBattleRoom { PlayerId = me.Id, PlayerName = me.Info.Name });
        return ApplyJoinTeamBattleRoomA.Types.Rlt.Success;
    }

    InviteJoinTeamBattleRoomA.Types.Rlt Invite(Account me, long id)
    {
        if (Of(me.Id) is not { } room || room.Members.Count >= TeamRules.Seats || Server.People.Find(id) is not { } who) return InviteJoinTeamBattleRoomA.Types.Rlt.Other;
        if (!who.IsThere) return InviteJoinTeamBattleRoomA.Types.Rlt.ErrHasOff;
        // Who waits alone in his own room may come over.
        if (Of(id) is { Members.Count: > 1 } || who.State == Person.InBattle || Server.People.IsInClanRoom(id)) return InviteJoinTeamBattleRoomA.Types.Rlt.ErrHasJoinTeam;
        if (!Suits(room, who.Score)) return InviteJoinTeamBattleRoomA.Types.Rlt.ErrScore;
        if (who.Account is { } player) player.Caller?.Send(new NotifyInviteJoinTeamBattleRoom { RoomId = room.Id, PlayerName = me.Info.Name });
        else if (_thinking.TrueForAll(entry => entry.Rival != id)) _thinking.Add((room, id, RivalThinks));
        return InviteJoinTeamBattleRoomA.Types.Rlt.Success;
    }

    JoinTeamBattleRoomA Join(Account me, JoinTeamBattleRoomR ask)
    {
        if (_rooms.Find(room => room.Id == ask.RoomId) is not { } room || room.StartsIn != null && !room.Members.ContainsKey(me.Id))
            return new JoinTeamBattleRoomA { Rlt = JoinTeamBattleRoomA.Types.Rlt.ErrHasDestroy };
        if (!Suits(room, me.Info.Score)) return new JoinTeamBattleRoomA { Rlt = JoinTeamBattleRoomA.Types.Rlt.ErrScore };
        if (!room.Members.ContainsKey(me.Id))
        {
            if (room.Members.Count >= TeamRules.Seats) return new JoinTeamBattleRoomA { Rlt = JoinTeamBattleRoomA.Types.Rlt.ErrFull };
            Leave(me.Id);
            Enter(room, me.Id);
        }
        return new JoinTeamBattleRoomA { Rlt = JoinTeamBattleRoomA.Types.Rlt.Success, Players = { Players(room) }, States = States(room) };
    }

    bool Enter(TeamRoom room, long id)
    {
        if (room.Members.Count >= TeamRules.Seats || room.StartsIn != null) return false;
        Tell(room, new NotifyJoinTeamBattleRoom { Player = Server.People.Fighter(id) });
        room.Admit(id, isReady: false);
        return true;
    }

    /// <summary>Shows all members, himself too, when somebody has another ship now.</summary>
    void Renew(Account me)
    {
        if (Of(me.Id) is not { } room) return;
        var now = Server.People.Fighter(me.Id);
        if (room.Shown.TryGetValue(me.Id, out var shown) && !shown.Equals(now)) Tell(room, new NotifyTeamBattleRoomPlayerChange { Player = now });
        room.Shown[me.Id] = now;
    }

    IEnumerable<Player4ClanMatch> Players(TeamRoom room) => room.Members.Keys.Select(Server.People.Fighter);
    static string States(TeamRoom room) => string.Join(',', room.Members.Values.Select(isReady => isReady ? 1 : 0));

    void SetReady(TeamRoom room, long id, bool isReady)
    {
        room.Members[id] = isReady || id == room.Host;
        Tell(room, new NotifyPlayerTeamBattleState { PlayerId = id, IsReady = room.Members[id] });
    }

    StartTeamBattleA.Types.Rlt Start(Account me, long id)
    {
        if (Of(me.Id) is not { } room || room.Id != id) return StartTeamBattleA.Types.Rlt.ErrHasDestroy;
        if (room.Host != me.Id || room.StartsIn != null) return StartTeamBattleA.Types.Rlt.Other;
        if (room.Members.Values.Contains(false)) return StartTeamBattleA.Types.Rlt.ErrHasUnReady;
        room.StartsIn = Countdown;
        Tell(room, new NotifyStartWaitingTeamBattle { RoomId = id });
        return StartTeamBattleA.Types.Rlt.Success;
    }

    void Fight(TeamRoom room)
    {
        _rooms.Remove(room);
        var battle = _matches.OpenTeam([.. room.Members.Keys]);
        foreach (var player in room.Members.Keys.Select(Server.Accounts.Find).OfType<Account>()) _matches.Call(player, battle);
    }

    CheckTeamBattleStateA Check(Account me, CheckTeamBattleStateR ask)
    {
        if (Of(me.Id) is { } room && room.Id == ask.RoomId)
        {
            // Whose line was cut as the host started hasn't heard of it.
            if (room.StartsIn != null) me.Caller?.Send(new NotifyStartWaitingTeamBattle { RoomId = room.Id });
            return new CheckTeamBattleStateA { Rlt = CheckTeamBattleStateA.Types.Rlt.Success, Players = { Players(room) }, States = States(room) };
        }
        return new CheckTeamBattleStateA
        {
            Rlt = Server.Battles.Find(me.Id) != null ? CheckTeamBattleStateA.Types.Rlt.ErrHasInBattle : CheckTeamBattleStateA.Types.Rlt.ErrHasDestroy,
        };
    }
}

sealed record TeamRoom(long Id, long Host)
{
    /// <summary>Who is in it, the host first, and whether he is ready.</summary>
    public OrderedDictionary<long, bool> Members { get; } = [];

    /// <summary>How players in it were last seen.</summary>
    public Dictionary<long, Player4ClanMatch> Shown { get; } = [];

    public RoomTalk Talk { get; } = new();

    /// <summary>Seconds until the battle, once the host has started it.</summary>
    public double? StartsIn { get; set; }

    public void Admit(long id, bool isReady)
    {
        Members.Add(id, isReady);
        Talk.Admit(id);
    }
}

using Msg;

namespace Korvane;

/// <summary>Battle rooms of a clan: a member opens one, others join, and they fight another clan together.</summary>
sealed class ClanRoomOffice : Office
{
    const int Forgiven = 30;        // s

    readonly List<ClanRoom> _rooms = [];
    readonly Matchmaker _matches;
    readonly EventMatchOffice _events;
    long _last;

    public ClanRoomOffice(MainServer server, Matchmaker matches, EventMatchOffice events) : base(server)
    {
        (_matches, _events) = (matches, events);
        _last = new DateTimeOffset(Calendar.Now).ToUnixTimeSeconds();
        // What was open or at sea when the servers ended is gone.
        foreach (var clan in Clans.All) clan.Lines.RemoveAll(line => News(line) is { State: not (RoomState.Lost or RoomState.Won) });
        server.People.IsInClanRoom = id => Of(id) != null;
        server.OnCame += me => Of(me.Id)?.Talk.Repeat(me);
        On<SearchClanMatchRoomR>((me, _) => new SearchClanMatchRoomA { Rooms = { _rooms.Where(room => room.Clan == Clans.Of(me.Id)).Select(Record) } });
        On<CreateClanMatchRoomR>((me, ask) => Create(me, ask.Type) is { } room
            ? new CreateClanMatchRoomA { IsSucessful = true, RoomID = room.Id } : new CreateClanMatchRoomA());
        On<JoinClanMatchRoomR>((me, ask) => new JoinClanMatchRoomA
        {
            Rlt = Find(me, ask.RoomId) is not { } room || Of(me.Id) != null ? JoinClanMatchRoomA.Types.Rlt.ErrOther
                : Join(room, me.Id) ? JoinClanMatchRoomA.Types.Rlt.Success : JoinClanMatchRoomA.Types.Rlt.ErrFull,
        });
        On<LeaveClanMatchRoomR>((me, _) => new LeaveClanMatchRoomA { IsSuccessful = Leave(me.Id) });
        On<StartChangeBattleShipAndCapR>((me, ask) =>
        {
            if (Of(me.Id) is { } room && room.Members[me.Id] == RoomMates.Ready)
            {
                room.Members[me.Id] = RoomMates.Choosing;
                Clans.Tell(room.Clan, new NotifyStartChangeBattleShipAndCap { RoomId = room.Id, PlayerId = me.Id });
            }
            return new StartChangeBattleShipAndCapA();
        });
        On<ChangeBattleShipAndCapR>((me, ask) =>
        {
            if (Of(me.Id) is { } room && room.Members[me.Id] == RoomMates.Choosing)
            {
                room.Members[me.Id] = RoomMates.Changed;
                Clans.Tell(room.Clan, new NotifyChangeBattleShipAndCap { RoomId = room.Id, Player = server.People.Fighter(me.Id) });
            }
            return new ChangeBattleShipAndCapA();
        });
        On<StartClanMatchR>((me, ask) => new StartClanMatchA { Rlt = Start(me, ask.RoomId) });
        On<ClanBattleChatTalkR>(Talk);
    }

    Clans Clans => Server.Clans;

    public void Advance()
    {
        foreach (var room in _rooms.Where(IsOver).ToArray()) Leave(room.Host);
        foreach (long id in _rooms.SelectMany(room => room.Members.Keys.Where(id => HasLeft(room, id))).ToArray()) Leave(id);
    }

    /// <summary>A room for the clan cup ends with it.</summary>
    bool IsOver(ClanRoom room) => Calendar.Since(room.At) >= Clan.Rules.BattleRoomDur || room.IsForCup && !_events.IsClanCupOpen;

    /// <summary>Who has left the clan has no place here; who has lost his connection keeps his for a while.</summary>
    bool HasLeft(ClanRoom room, long id) =>
        room.Clan.Member(id) == null || Server.Accounts.Find(id) is { Caller: null } me && Calendar.Since(me.LeftAt) > Forgiven;

    /// <summary>The room in which somebody waits.</summary>
    public ClanRoom? Of(long id) => _rooms.Find(room => room.Members.ContainsKey(id));
    ClanRoom? Find(Account me, long id) => _rooms.Find(room => room.Id == id && room.Clan == Clans.Of(me.Id));

    /// <summary>A room of this clan that has a place for one of its rivals.</summary>
    public ClanRoom? Waiting(Clan clan) => _rooms.Find(room => room.Clan == clan && room.Members.Count < TeamRules.Seats);

    ClanMatchRoom Record(ClanRoom room) => new()
    {
        RoomId = room.Id, Type = room.Type, CreateAt = Calendar.Since(room.At), Players = { room.Members.Keys.Select(Server.People.Fighter) },
        PlayersStatus = string.Join(',', room.Members.Values),
    };

    ClanRoom? Create(Account me, int type)
    {
        if (Clans.Of(me.Id) is not { } clan || Of(me.Id) != null || me.Info.NowCaptain == 0 || Server.Battles.Find(me.Id) != null) return null;
        var room = new ClanRoom(++_last, clan, type, Calendar.Now, me.Id, _events.IsClanCupOpen);
        room.Admit(me.Id);
        _rooms.Add(room);
        Clans.Tell(clan, Record(room));
        Clans.Notify(clan, NoticeType.NtNewBattleRoom, me.Info.Name, except: me.Id);
        Say(room, RoomState.Open, host: Server.People.Of(me).PlainName);
        return room;
    }

    static RoomNews? News(ClanChatLine line) => line.Chat.MsgType == ClanChatType.CctBattleResult ? RoomNews.Read(line.Chat.Msg) : null;

    /// <summary>The clan's chat has one line for each room.</summary>
    void Say(ClanRoom room, RoomState state, string host = "", IReadOnlyList<(string Region, string Name)>? crew = null)
    {
        room.Clan.Lines.RemoveAll(line => News(line)?.Room == room.Id);
        Clans.Say(room.Clan, ClanChatType.CctBattleResult, room.Host, $"{new RoomNews(room.Id, state, host, crew ?? [])}");
    }

    public bool Join(ClanRoom room, long id)
    {
        if (room.Members.Count >= TeamRules.Seats) return false;
        room.Admit(id);
        Clans.Tell(room.Clan, new ClanMatchRoomPlayerIn { RoomId = room.Id, Player = Server.People.Fighter(id) });
        return true;
    }

    /// <summary>Without its host a room ends for all.</summary>
    bool Leave(long id)
    {
        if (Of(id) is not { } room) return false;
        Clans.Tell(room.Clan, new ClanMatchRoomPlayerOut { RoomId = room.Id, PlayerId = id });
        room.Members.Remove(id);
        if (id != room.Host) return true;
        _rooms.Remove(room);
        Say(room, RoomState.Withdrawn);
        return true;
    }

    StartClanMatchA.Types.Rlt Start(Account me, long id)
    {
        if (Find(me, id) is not { } room || room.Host != me.Id) return StartClanMatchA.Types.Rlt.Other;
        _rooms.Remove(room);
        long[] team = [.. room.Members.Keys];
        (string, string)[] crew = [.. team.Select(Server.People.Find).Select(who => (who!.Region, who.PlainName))];
        Clans.Tell(room.Clan, new NotifyStartWaitingClanMatch { RoomId = room.Id });
        Say(room, RoomState.Fighting, crew: crew);
        var battle = _matches.OpenTeam(team, (player, record, won, isBest) => Settle(room.Clan, player, record, won, isBest),
            (battle, over) => Say(room, over.WinTeam == battle.Find(me.Id)!.Team ? RoomState.Won : RoomState.Lost, crew: crew),
            _events.IsMixedCupOpen, room.Clan);
        foreach (var player in team.Select(Server.Accounts.Find).OfType<Account>())
            player.Caller?.Send(new NotifyStartClanMatch
            {
                PvpHost = player.Caller.Host, PvpPort = _matches.Port, Mode = battle.Mode, MapId = battle.Map.Id, NeedGuide = player.KnownModes.Add(battle.Mode),
            });
        return StartClanMatchA.Types.Rlt.Success;
    }

    /// <summary>Who fights for his clan is paid in gems and tokens, though for tokens he must still be in it.</summary>
    void Settle(Clan clan, Account me, BattleRecord record, bool won, bool isBest)
    {
        record.ClanBattleRewardGem = won ? Clan.Rules.ClanBattleWinGem : Clan.Rules.ClanBattleLoseGem;
        me.Info.Gem += record.ClanBattleRewardGem;
        if (clan.Member(me.Id) != null) Clans.Earn(clan, me.Id, Clan.Rules.JoinBattleReward);
        _events.CountForClan(clan, me, record, won, isBest);
        if (won) AdventureOffice.Count(me, Quests.ClanWins);
    }

    ClanBattleChatTalkA Talk(Account me, ClanBattleChatTalkR said)
    {
        if (Server.People.Of(me).Say(said.Msg) is { } text && Find(me, said.RoomId) is { } room)
        {
            var (id, at) = (++_last, Calendar.Now);
            Clans.Tell(room.Clan, room.Talk.Add(() => new ClanBattleChat { Id = id, RoomId = room.Id, SenderID = me.Id, Msg = text, SendAt = Calendar.Since(at) }));
        }
        return new ClanBattleChatTalkA();
    }
}

/// <param name="Type">What its host has chosen: 1 against all the world, 2 near by.</param>
sealed record ClanRoom(long Id, Clan Clan, int Type, DateTime At, long Host, bool IsForCup)
{
    /// <summary>Who is in it, the host first, and what he does.</summary>
    public OrderedDictionary<long, int> Members { get; } = [];

    public RoomTalk Talk { get; } = new();

    public void Admit(long id)
    {
        Members.Add(id, RoomMates.Ready);
        Talk.Admit(id);
    }
}

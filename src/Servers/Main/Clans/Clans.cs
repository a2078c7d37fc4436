using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>All clans: who is in which, and how a clan hears of something.</summary>
sealed partial class Clans
{
    const int KeptLines = 100;

    readonly MainServer _server;
    readonly Shelf<Clan> _shelf;
    long _lastLine;

    /// <summary>The number in the newest tag. A battle that is still fought for a clan counts for her tag, also when she is gone.</summary>
    int _lastTag;

    public Clans(MainServer server)
    {
        _server = server;
        _shelf = server.Archive.Open<Clan>("clans");
        Seasons = server.Archive.Open<HistoryClanRankInfo>("seasons");
        // Clients know a line of the chat by its number, also when it is gone, and whatever the clock says.
        _lastLine = All.SelectMany(clan => clan.Lines).Select(line => line.Chat.Id).Append(new DateTimeOffset(server.Calendar.Now).ToUnixTimeSeconds()).Max();
        if (All.Count > 0) return;
        foreach (var clan in FirstClans.Make(server.People.Rivals, server.Calendar)) _shelf.Add(clan.Info.Tag, clan);
    }

    public IReadOnlyList<Clan> All => _shelf.All;

    /// <summary>The best clans of past seasons.</summary>
    public Shelf<HistoryClanRankInfo> Seasons { get; }

    public Clan? Find(string tag) => All.FirstOrDefault(clan => clan.Info.Tag == tag);

    public Clan? Of(long member) => All.FirstOrDefault(clan => clan.Member(member) != null);

    /// <summary>The clan whose leader he is.</summary>
    public Clan? OwnedBy(long leader) => Of(leader) is { } clan && clan.Leader == leader ? clan : null;

    /// <summary>Puts his clan beside a player in a ranking.</summary>
    public void Name(Player4Rank player)
    {
        if (Of(player.Id) is { } clan) (player.ClanName, player.ClanIcon, player.ClanLv) = (clan.Info.Name, clan.Info.Icon, clan.Info.Lv);
    }

    public Clan Found(ClanData info, long leader)
    {
        // The tag of a clan that has won a cup, or for which somebody has fought in one, stays hers, also when she is gone.
        var tags = All.Select(clan => clan.Info.Tag).Concat(Seasons.All.SelectMany(season => season.Clans).Select(clan => clan.ClanTag))
            .Concat(_server.Accounts.All.SelectMany(player => new[] { player.Event?.Clan, player.LastEvent?.Clan }).OfType<string>());
        _lastTag = Math.Max(_lastTag, tags.Max(tag => int.Parse(tag[1..]))) + 1;
        info.Tag = $"K{_lastTag}";
        var clan = new Clan { Info = info, Members = { new ClanMember { Id = leader, Job = ClanJob.Leader } }, Day = _server.Calendar.Day };
        _shelf.Add(info.Tag, clan);
        Forget(leader);
        return clan;
    }

    /// <summary>Somebody asks to be taken in. Those who decide hear of it.</summary>
    public void Apply(Clan clan, long id)
    {
        clan.Applicants.Add(id);
        foreach (var me in Accounts(clan).Where(member => clan.IsLed(member.Id))) me.Caller?.Send(new NotifyApplyJoinClan { ApplyPlayer = Row(id) });
    }

    /// <summary>Takes somebody in. The clan hears of it; he does too, unless he is just asking for it.</summary>
    public void Join(Clan clan, Person who, bool isTold)
    {
        clan.Members.Add(new ClanMember { Id = who.Id });
        Forget(who.Id);
        if (who.Account is { } me)
        {
            me.Info.JoinClanTimes++;
            me.ClanFrom = _server.Calendar.Now.AddSeconds(Clan.Rules.JoinClanCd);
            if (isTold) _server.Notify(me, NoticeType.NtClanInvite, $"{clan.Info.Tag},{clan.Info.Name},{clan.Info.Icon}");
        }
        Say(clan, ClanChatType.CctJoin, who.Id, who.Signature);
    }

    /// <summary>Lets somebody go, with what he has asked for. The last one closes the clan.</summary>
    public void Leave(Clan clan, Person who, ClanChatType how, string line)
    {
        clan.Members.RemoveAll(member => member.Id == who.Id);
        clan.Lines.RemoveAll(line => line.Plea != null && line.Chat.SenderID == who.Id);
        if (clan.Members.Count > 0)
        {
            Say(clan, how, who.Id, line);
            return;
        }
        _shelf.Remove(clan.Info.Tag);
    }

    /// <summary>Who is in a clan no longer waits for others.</summary>
    void Forget(long id)
    {
        foreach (var clan in All)
        {
            clan.Applicants.Remove(id);
            clan.Invited.Remove(id);
        }
    }

    /// <summary>Adds a line to the clan's chat, which tells of all that happens there.</summary>
    public ClanChatLine Say(Clan clan, ClanChatType type, long sender, string text, ClanPlea? plea = null)
    {
        var line = new ClanChatLine
        {
            Chat = new ClanChat { Id = ++_lastLine, MsgType = type, SenderID = sender, Msg = text },
            At = _server.Calendar.Now, Plea = plea,
        };
        clan.Lines.Add(line);
        if (clan.Lines.Count > KeptLines) clan.Lines.RemoveAt(0);
        Send(clan, line);
        return line;
    }

    /// <summary>Sends a line to all members, again when it has changed.</summary>
    public void Send(Clan clan, ClanChatLine line)
    {
        foreach (var me in Accounts(clan)) me.Caller?.Send(For(me, line));
    }

    /// <summary>A line as somebody reads it: a request for pieces tells him what he has given himself.</summary>
    public ClanChat For(Account reader, ClanChatLine line)
    {
        var chat = line.Chat.Clone();
        chat.SendAt = _server.Calendar.Since(line.At);
        if (line.Plea is { } plea)
            chat.Msg = $"{_server.People.Find(chat.SenderID)?.PlainName},{plea.Ship},{(int)plea.Module},{plea.Wanted},{plea.Received},{plea.Given.GetValueOrDefault(reader.Id)}";
        return chat;
    }

    public IEnumerable<Account> Accounts(Clan clan) => clan.Members.Select(member => _server.Accounts.Find(member.Id)).OfType<Account>();

    public void Tell(Clan clan, IMessage message, long except = 0)
    {
        foreach (var me in Accounts(clan))
            if (me.Id != except) me.Caller?.Send(message);
    }

    public void Notify(Clan clan, NoticeType type, string text, long except = 0)
    {
        foreach (var me in Accounts(clan))
            if (me.Id != except) _server.Notify(me, type, text);
    }

    /// <summary>What a member has done for the clan: tokens for himself, activity for all.</summary>
    public void Earn(Clan clan, long id, int tokens)
    {
        var member = clan.Member(id)!;
        if (member.EarnedOn != _server.Calendar.Day) (member.EarnedOn, member.EarnedToday) = (_server.Calendar.Day, 0);
        member.Earned += tokens;
        member.EarnedToday += tokens;
        clan.Info.Donations += tokens * clan.Info.Lv;
        clan.Info.DonateWeekly += tokens * clan.Info.Lv;
        if (_server.Accounts.Find(id) is { } me) me.Info.ClanToken += tokens;
    }
}

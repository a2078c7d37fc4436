using Msg;

namespace Korvane;

/// <summary>Friends: finding and making them, what they write and the gold that they swap once a day.</summary>
sealed class FriendOffice : Office
{
    const int Suggested = 12, Found = 30, KeptLines = 50;
    const double RivalThinks = 15;      // s

    double _waited;

    public FriendOffice(MainServer server) : base(server)
    {
        On<GetFriendsListR>((me, _) => List(me));
        On<SearchFriendsR>((me, ask) => new SearchFriendsA { Friends = { Search(me, ask.Name.Trim()).Select(who => Record(me, who.Id)) } });
        On<GetApplyMakeFriendListR>((me, _) => new GetApplyMakeFriendListA { Players = { me.Admirers.Select(server.People.Find).OfType<Person>().Select(Admirer) } });
        On<MakeFriendR>((me, ask) => new MakeFriendA { Rlt = Ask(me, ask.Id) });
        On<DealMakeFriendApplyR>(Decide);
        On<DelFriendR>((me, ask) =>
        {
            me.Friends.RemoveAll(friend => friend.Id == ask.FriendId);
            if (server.Accounts.Find(ask.FriendId) is { } other && other.Friends.RemoveAll(friend => friend.Id == me.Id) > 0) other.Caller?.Send(List(other));
            return new DelFriendA();
        });
        On<FriendChatTalkR>(Talk);
        On<SendGoldR>((me, ask) => new SendGoldA
        {
            Ok = me.Friends.Where(friend => ask.Id is MailOffice.All || friend.Id == ask.Id).ToArray().Count(friend => SendGold(me, friend)) > 0,
        });
        On<FriendMailRecordsR>(ShowMails);
        On<ReadFriendMailR>((me, ask) =>
        {
            if (me.FriendMails.Find(mail => mail.Id == ask.MailId) is not { } mail) return new ReadFriendMailA();
            mail.IsRead = true;
            return new ReadFriendMailA { Ok = true };
        });
        On<ReceveiFriendMailRewardR>((me, ask) => new ReceveiFriendMailRewardA { Ok = Take(me, ask.MailId) });
    }

    static Config.game_config.Types.Record Rules => Config.game_config.Row;
    static bool IsFull(Account me) => me.Friends.Count >= Rules.FriendMaxNum;

    /// <summary>Rivals answer those who have asked them to be friends, and friends who write; and once a day one asks by himself.</summary>
    public void Advance(double seconds)
    {
        _waited += seconds;
        if (_waited < RivalThinks) return;
        _waited = 0;
        foreach (var me in Server.Accounts.All.Where(me => me.Caller != null))
            foreach (var friend in me.Friends.Where(friend => friend.Chats.LastOrDefault()?.SenderID == me.Id))
                if (Server.Accounts.Find(friend.Id) == null && Server.People.Find(friend.Id) is { IsThere: true } rival)
                    Hear(me, friend, friend.Id, rival.SayKey(Dice.Pick(ServerRules.Of.Bots.Answers)));
        foreach (var me in Server.Accounts.All.Where(me => me is { Caller: not null, AskedRivals.Count: > 0 }))
        {
            long rival = me.AskedRivals[0];
            me.AskedRivals.RemoveAt(0);
            me.Admirers.Remove(rival);
            if (IsFull(me) || me.Friend(rival) != null) continue;
            me.Friends.Add(new Friendship { Id = rival });
            me.Caller!.Send(Record(me, rival)!);
        }
        foreach (var me in Server.Accounts.All.Where(me => me.Caller != null && me.AdmiredOn != Calendar.Day && me.Info.FightTimes >= ServerRules.Of.Welcome.KillRaces))
        {
            me.AdmiredOn = Calendar.Day;
            var suiting = Search(me, "").Where(who => who is { Account: null, IsThere: true }).ToArray();
            if (IsFull(me) || me.Admirers.Count > 0 || suiting.Length == 0) continue;
            var rival = Dice.Pick(suiting);      // not the one again whom he has sent away
            me.Admirers.Add(rival.Id);
            me.Caller!.Send(Admirer(rival));
        }
    }

    /// <summary>Somebody has come or gone, has something else to do now, or another score.</summary>
    public void TellChange(Account me, Person who)
    {
        if (me.Friend(who.Id) != null) me.Caller?.Send(new NotifyFriendStateChange { FriendId = who.Id, State = State(who), Score = who.Score });
    }

    public int State(Person who) => who.State == Person.InBattle ? Presence.Busy
        : who.State > 0 ? who.State
        : Server.People.IsInTeam(who.Id) ? Presence.InTeam
        : Server.People.IsInClanRoom(who.Id) ? Presence.Busy : Presence.Here;

    GetFriendsListA List(Account me) => new() { Friends = { me.Friends.Select(friend => Record(me, friend.Id)).OfType<Friend>() } };

    Friend? Record(Account me, long id)
    {
        if (Server.People.Find(id) is not { } who) return null;
        var record = new Friend { Id = id, Region = who.Region, Name = who.Name, Score = who.Score, State = State(who) };
        if (me.Friend(id) is not { } friend) return record;
        record.IsSendedGold = friend.GaveOn == Calendar.Day;
        foreach (var chat in friend.Chats) chat.SendAt = Calendar.Since(friend.ChatTimes[chat.Id]);
        record.Chats.AddRange(friend.Chats);
        return record;
    }

    static ApplyMakeFriendPlayer Admirer(Person who) => new() { Id = who.Id, Region = who.Region, Name = who.Name, Score = who.Score };

    /// <summary>Players with this name or the number on their profile; without a name some who are about as good, and other rivals each time.</summary>
    IEnumerable<Person> Search(Account me, string name)
    {
        var others = Server.People.All.Where(who => who.Id != me.Id);
        if (name != "") return others.Where(who => who.Name.Contains(name, StringComparison.OrdinalIgnoreCase) || Common.ID2String(who.Id) == name).Take(Found);
        var suiting = others.Where(who => me.Friend(who.Id) == null && !me.AskedRivals.Contains(who.Id))
            .OrderBy(who => (!who.IsThere, Math.Abs(who.Score - me.Info.Score))).Take(2 * Suggested).ToArray();
        Dice.Shuffle(suiting);
        return suiting.OrderBy(who => who.Account == null).Take(Suggested);
    }

    MakeFriendA.Types.Rlt Ask(Account me, long id)
    {
        if (id == me.Id || Server.People.Find(id) is not { } who) return MakeFriendA.Types.Rlt.Other;
        if (me.Friend(id) != null || me.AskedRivals.Contains(id) || who.Account?.Admirers.Contains(me.Id) == true) return MakeFriendA.Types.Rlt.ErrRepeated;
        if (IsFull(me)) return MakeFriendA.Types.Rlt.ErrFriendsFull;
        if (who.Account is not { } other)
        {
            me.AskedRivals.Add(id);
            return MakeFriendA.Types.Rlt.Success;
        }
        if (IsFull(other)) return MakeFriendA.Types.Rlt.ErrTaFriendsFull;
        other.Admirers.Add(me.Id);
        other.Caller?.Send(Admirer(Server.People.Of(me)));
        return MakeFriendA.Types.Rlt.Success;
    }

    DealMakeFriendApplyA Decide(Account me, DealMakeFriendApplyR ask)
    {
        var refused = new DealMakeFriendApplyA { Rlt = DealMakeFriendApplyA.Types.Rlt.ErrOther };
        if (!me.Admirers.Contains(ask.PlayerId) || Server.People.Find(ask.PlayerId) is not { } who) return refused;
        var other = who.Account;
        if (ask.IsApproved && (IsFull(me) || other != null && IsFull(other))) return new DealMakeFriendApplyA { Rlt = DealMakeFriendApplyA.Types.Rlt.ErrFriendsFull };
        me.Admirers.Remove(who.Id);
        if (!ask.IsApproved) return new DealMakeFriendApplyA();
        me.Friends.Add(new Friendship { Id = who.Id });
        if (other != null)
        {
            other.Admirers.Remove(me.Id);
            other.Friends.Add(new Friendship { Id = me.Id });
            other.Caller?.Send(Record(other, me.Id)!);
        }
        return new DealMakeFriendApplyA { FriendInfo = Record(me, who.Id) };
    }

    FriendChatTalkA Talk(Account me, FriendChatTalkR said)
    {
        if (Server.People.Of(me).Say(said.Msg) is not { } text || me.Friend(said.TargetId) is not { } friend) return new FriendChatTalkA();
        Hear(me, friend, me.Id, text);
        if (Server.Accounts.Find(friend.Id) is { } other && other.Friend(me.Id) is { } back) Hear(other, back, me.Id, text);
        return new FriendChatTalkA();
    }

    void Hear(Account reader, Friendship friend, long from, string text)
    {
        var chat = new FriendChat { Id = reader.NextNumber(), SenderID = from, Msg = text, FriendId = friend.Id };
        friend.Chats.Add(chat);
        friend.ChatTimes[chat.Id] = Calendar.Now;
        if (friend.Chats.Count > KeptLines)
        {
            friend.ChatTimes.Remove(friend.Chats[0].Id);
            friend.Chats.RemoveAt(0);
        }
        reader.Caller?.Send(chat);
    }

    bool SendGold(Account me, Friendship to)
    {
        if (to.GaveOn == Calendar.Day) return false;
        to.GaveOn = Calendar.Day;
        if (Server.Accounts.Find(to.Id) is { } other) Deliver(other, Server.People.Of(me));
        return true;
    }

    void Deliver(Account to, Person from)
    {
        var mail = new FriendMail
        {
            Id = to.NextNumber(), Title = "[[mail_gold_title]]", Content = "[[mail_gold_text]]", SendName = from.Name,
            SendId = from.Id, Rewards = { new MailReward { RewardType = MailRewardType.Gold, Num = Rules.FriendGold } },
        };
        to.FriendMails.Add(mail);
        to.FriendMailTimes[mail.Id] = Calendar.Now;
        to.Caller?.Send(mail);
    }

    FriendMailRecordsA ShowMails(Account me, FriendMailRecordsR ask)
    {
        // Rivals who are his friends think of him once a day, the keen ones more often.
        foreach (var friend in me.Friends.Where(friend => friend.GotOn != Calendar.Day && Server.Accounts.Find(friend.Id) == null))
        {
            friend.GotOn = Calendar.Day;
            if (Dice.NextDouble() < Rivals.Zeal(friend.Id) && Server.People.Find(friend.Id) is { } rival) Deliver(me, rival);
        }
        foreach (var mail in me.FriendMails) mail.SendAt = Calendar.Since(me.FriendMailTimes[mail.Id]);
        return new FriendMailRecordsA { Mails = { me.FriendMails } };
    }

    /// <summary>Gold is swapped: taking it sends some back.</summary>
    bool Take(Account me, long id)
    {
        var mails = me.FriendMails.FindAll(mail => id == MailOffice.All ? mail.Rewards.Count > 0 : mail.Id == id);
        foreach (var mail in mails)
        {
            foreach (var reward in mail.Rewards) Gifts.Give(me, Prize.Of(reward));
            if (me.Friend(mail.SendId) is { } friend) SendGold(me, friend);
            me.FriendMails.Remove(mail);
            me.FriendMailTimes.Remove(mail.Id);
        }
        return mails.Count > 0 || id == MailOffice.All;
    }
}

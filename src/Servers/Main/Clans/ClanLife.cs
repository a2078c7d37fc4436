using Msg;

namespace Korvane;

/// <summary>
/// What goes on in clans without the players: days and weeks change, and the rivals there do their share. They answer applications
/// and invitations, ask for pieces and give some, and come along when a player opens a battle room or fights the boss.
/// </summary>
sealed class ClanLife : Office
{
    const int KeptSeasons = 6, Honoured = 3;

    readonly MeansOffice _means;
    readonly ClanChatOffice _chat;
    readonly BossOffice _bosses;
    readonly ClanRoomOffice _rooms;
    double _waited;

    public ClanLife(MainServer server, MeansOffice means, ClanChatOffice chat, BossOffice bosses, ClanRoomOffice rooms) : base(server)
    {
        (_means, _chat, _bosses, _rooms) = (means, chat, bosses, rooms);
        On<GetClanRankHistoryR>((_, _) => new GetClanRankHistoryA { RankInfos = { Clans.Seasons.All.TakeLast(KeptSeasons) } });
    }

    Clans Clans => Server.Clans;

    public void Advance(double seconds)
    {
        if (Clans.All[0].Day != Calendar.Day) BeginDay();
        _rooms.Advance();
        _waited += seconds;
        if (_waited < ServerRules.Of.Clans.BeatSeconds) return;
        _waited = 0;
        foreach (var clan in Clans.All.ToArray())
        {
            Admit(clan);
            if (Clans.Accounts(clan).Any(member => member.Caller != null)) Live(clan);
        }
        foreach (var me in Server.Accounts.All.Where(me => me.Caller != null)) Invite(me);
    }

    /// <summary>Once a day a clan that would suit him asks somebody who has none.</summary>
    void Invite(Account me)
    {
        if (me.InvitedOn == Calendar.Day || me.Info.Lv < Config.unlock_sys.Row.Guild || Clans.Of(me.Id) != null) return;
        me.InvitedOn = Calendar.Day;
        var suiting = Clans.All.Where(clan => clan.Welcomes(me.Info.Score)).ToArray();
        if (suiting.Length == 0 || Clans.All.Any(clan => clan.Invited.Contains(me.Id))) return;
        var host = Dice.Pick(suiting);
        host.Invited.Add(me.Id);
        me.Caller!.Send(Clans.Invitation(host));
    }

    IEnumerable<ClanMember> RivalsOf(Clan clan) => clan.Members.Where(member => Server.Accounts.Find(member.Id) == null);

    ClanMember? AnyRival(Clan clan)
    {
        var there = RivalsOf(clan).Where(member => Server.People.Rivals.Away(member.Id) == 0).ToArray();
        return there.Length == 0 ? null : Dice.Pick(there);
    }

    void BeginDay()
    {
        int last = Clans.All[0].Day;
        bool isNewWeek = last / 7 != Calendar.Week, isNewSeason = last / Korvane.Calendar.SeasonDays + 1 != Calendar.Season;
        if (isNewWeek) PayPlaces();
        if (isNewSeason) Remember(last / Korvane.Calendar.SeasonDays);
        foreach (var row in Clans.Ranking(clan => clan.Info.DonateWeekly)) Clans.Find(row.Tag)!.WeekPlace = isNewWeek ? 0 : row.Rank;
        foreach (var row in Clans.Ranking(clan => clan.Info.Donations)) Clans.Find(row.Tag)!.SeasonPlace = isNewSeason ? 0 : row.Rank;
        foreach (var clan in Clans.All)
        {
            (clan.Day, clan.IsRestocked, clan.Info.WageTimes) = (Calendar.Day, false, 0);
            clan.Sold.Clear();
            if (isNewWeek) clan.Info.DonateWeekly = 0;
            if (isNewSeason) clan.Info.Donations = 0;
            foreach (var member in RivalsOf(clan).ToArray()) Serve(clan, member.Id);
            if (Server.Accounts.Find(clan.Leader) != null) continue;
            _means.LevelUp(clan);
            _means.PayWages(clan);
        }
    }

    /// <summary>What a rival does for his clan in a day.</summary>
    void Serve(Clan clan, long rival)
    {
        double zeal = Rivals.Zeal(rival);
        if (Dice.NextDouble() > zeal) return;
        _means.Sign(clan, rival);
        if (Dice.NextDouble() < zeal) _means.Contribute(clan, rival, Config.contribution.Of(Contributions.Gold));
        if (zeal <= 0.8) return;
        clan.Info.Token++;
        Clans.Notify(clan, NoticeType.NtTokenChange, $"{clan.Info.Token}");
    }

    /// <summary>A clan's place in the week's ranking is worth gems to its members.</summary>
    void PayPlaces()
    {
        foreach (var row in Clans.Ranking(clan => clan.Info.DonateWeekly))
            if (RankOffice.Prize(Contests.OfClans, row.Rank) is { } prize)
                foreach (var member in Clans.Accounts(Clans.Find(row.Tag)!)) member.WeekPrizes.Add(prize);
    }

    void Remember(int season)
    {
        int first = (season + 1 - Calendar.Season) * Korvane.Calendar.SeasonDays;
        Clans.Seasons.Add($"{season:d6}", new HistoryClanRankInfo
        {
            TimeStr = Calendar.Period(first, first + Korvane.Calendar.SeasonDays),
            Clans =
            {
                Clans.Ranking(clan => clan.Info.Donations).Take(Honoured)
                    .Select(row => new ClanData4RankHistory { ClanTag = row.Tag, ClanName = row.Name, Icon = row.Icon, Lv = row.Lv }),
            },
        });
    }

    /// <summary>Rivals who lead a clan let people in, and those who are invited come.</summary>
    void Admit(Clan clan)
    {
        bool isLedByRival = Server.Accounts.Find(clan.Leader) == null;
        long next = isLedByRival ? clan.Applicants.FirstOrDefault() : clan.Invited.FirstOrDefault(id => Server.Accounts.Find(id) == null);
        if (next == 0 || clan.IsFull || Server.People.Find(next) is not { } who) return;
        Clans.Join(clan, who, isTold: true);
        if (isLedByRival && AnyRival(clan) is { } host && Server.People.Find(host.Id) is { } friend)
            Clans.Say(clan, ClanChatType.CctTalk, host.Id, $"{friend.Signature},{Dice.Pick(ServerRules.Of.Clans.Greetings)}");
    }

    void Live(Clan clan)
    {
        if (AnyRival(clan) is { } rival && Server.People.Find(rival.Id) is { } who)
        {
            if (Dice.Next(40) == 0) Clans.Say(clan, ClanChatType.CctTalk, who.Id, $"{who.Signature},{Dice.Pick(ServerRules.Of.Clans.Talk)}");
            if (clan.Lines.Find(line => _chat.IsOpen(line) && Server.Accounts.Find(line.Chat.SenderID) != null) is { } asked) _chat.Give(clan, asked, who);
            else if (Dice.Next(30) == 0) _chat.Ask(clan, who.Id, Dice.Pick(Ordinary), Dice.Pick(Pieces.Modules), 1 + Leagues.Of(who.Score));
            if (_rooms.Waiting(clan) is { } room && _rooms.Of(who.Id) == null) _rooms.Join(room, who.Id);
            if (Dice.Next(10) == 0) _bosses.Send(clan, who.Id);
        }
        // A player's own clan draws people who would suit.
        if (clan.Info.Condition == ClanCharter.Closed || clan.IsFull || clan.Applicants.Count > 0 || Dice.Next(6) > 0) return;
        if (Server.Accounts.Find(clan.Leader) == null) return;
        var free = Server.People.All.Where(other => other.Account == null && other.IsThere && other.Score >= clan.RequiredScore && Clans.Of(other.Id) == null).ToArray();
        if (free.Length == 0) return;
        var guest = Dice.Pick(free);
        if (clan.Info.Condition == ClanCharter.Open)
        {
            Clans.Join(clan, guest, isTold: true);
            return;
        }
        Clans.Apply(clan, guest.Id);
    }

    static int[] Ordinary => [.. Config.ships.All.Where(ship => ship.Quality == 1).Select(ship => ship.Id)];
}

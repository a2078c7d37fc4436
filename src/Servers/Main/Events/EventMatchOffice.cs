using Msg;

namespace Korvane;

/// <summary>
/// Event matches: a different kind each week, open at the weekend, with a ranking and tasks. The last one stays on the list until its
/// reward is taken.
/// </summary>
sealed class EventMatchOffice : Office
{
    const int OneShip = 1, FullPower = 2, OneQuality = 3, ClanCup = 4, Hunt = 5, MixedClanCup = 6;
    const int TasksAMatch = 3;     // as many as its screen has places for
    const int Saturday = 5, DaySeconds = 86400, Weekend = 2 * DaySeconds;

    readonly Matchmaker _matches;

    public EventMatchOffice(MainServer server, Matchmaker matches) : base(server)
    {
        _matches = matches;
        On<ActiveMatchListR>((me, _) => Show(me));
        On<ActiveMatchRankR>((me, ask) =>
        {
            var rows = Ranking((int)ask.MatchId);
            return new ActiveMatchRankA { SelfInfo = rows.First(row => row.Id == me.Id), Players = { rows } };
        });
        On<ActiveMatchRankClansR>((me, ask) =>
        {
            var rows = ClanRanking((int)ask.MatchId);
            return new ActiveMatchRankClansA { SelfInfo = rows.FirstOrDefault(row => row.Tag == Side(me, (int)ask.MatchId)) ?? new ClanData4Rank(), Clans = { rows } };
        });
        On<StartActiveMatchR>(Start);
        On<ActiveMatchRewardInfoR>((me, ask) => Unpaid(me) is not { } last || last.Week != ask.MatchId ? new ActiveMatchRewardInfoA() : new ActiveMatchRewardInfoA
        {
            SelfRank = Standing(me, last.Week).Place, SelfRate = last.Fights == 0 ? 0 : 100 * last.Wins / last.Fights, RankReward = Gems(me, last.Week),
        });
        On<ReceiveActiveMatchRewardR>((me, ask) => new ReceiveActiveMatchRewardA { Rlt = Take(me, ask.MatchId), CurGem = me.Info.Gem, CurGold = me.Info.Gold });
        On<GetBattleActiveInfoR>((_, _) =>
        {
            bool isCup = IsCup(Calendar.Week);
            return new GetBattleActiveInfoA { NextClanBattleTime = isCup ? Opens : Opens + 7 * DaySeconds, ClanBattleOverTime = isCup && IsOpen ? Calendar.WeekEnds : 0 };
        });
    }

    bool IsOpen => Calendar.WeekEnds <= Weekend;

    /// <summary>Clan battles count for it now.</summary>
    public bool IsClanCupOpen => IsOpen && IsCup(Calendar.Week);

    /// <summary>Nobody in a team should bring now what another one of it brings.</summary>
    public bool IsMixedCupOpen => IsOpen && Kind(Calendar.Week) == MixedClanCup;

    /// <summary>Seconds until the next opening.</summary>
    int Opens => IsOpen ? Calendar.WeekEnds + Saturday * DaySeconds : Calendar.WeekEnds - Weekend;

    static int Kind(int week) => ServerRules.Of.Events.Matches[week % ServerRules.Of.Events.Matches.Length];

    static bool IsCup(int week) => Kind(week) is ClanCup or MixedClanCup;

    /// <summary>The ship or the quality with which a week's match is sailed.</summary>
    static int Param(int week)
    {
        var ships = Config.ships.All;
        return Kind(week) switch { OneShip or Hunt => ships[week % ships.Count].Id, OneQuality => 1 + week % 4, _ => 0 };
    }

    string? Tag(Account me) => Server.Clans.Of(me.Id)?.Info.Tag;

    /// <summary>His record of this week; the one before it waits for its reward.</summary>
    EventRecord Record(Account me)
    {
        if (me.Event is { } record && record.Week == Calendar.Week) return record;
        me.LastEvent = me.Event is { Points: > 0 } last && last.Week == Calendar.Week - 1 ? last : null;
        return me.Event = new EventRecord { Week = Calendar.Week };
    }

    ActiveMatchListA Show(Account me)
    {
        var record = Record(me);
        var list = new ActiveMatchListA { MatchList = { Info(me, record, Calendar.WeekEnds) } };
        if (Unpaid(me) is { } last) list.MatchList.Add(Info(me, last, 0));
        return list;
    }

    static EventRecord? Unpaid(Account me) => me.LastEvent is { IsPaid: false } last ? last : null;

    ActiveMatchInfo Info(Account me, EventRecord record, int settles)
    {
        var (place, points) = Standing(me, record.Week);
        return new ActiveMatchInfo
        {
            Type = Kind(record.Week), Param = Param(record.Week), MatchId = record.Week, SettlementTime = settles, SelfRank = place, SelfPoint = points,
            NextBeginTime = Opens, CurEndTime = IsOpen && settles > 0 ? settles : 0, ShipIds = record.ShipIds, CaptainIds = record.CaptainIds, TaskList = { Tasks(record) },
        };
    }

    /// <summary>Others each week.</summary>
    static IEnumerable<ActiveMatchTask> Tasks(EventRecord record) => Rows(record.Week).Select(row => new ActiveMatchTask
    {
        CfgId = row.Id, Condition = row.Condition[0], RewardGold = row.RewardsGold[0],
        Progress = row.Id switch { 2 => record.Wins, 3 => record.Sunk, 4 => record.Bests, _ => record.Fights },
    });

    static IEnumerable<Config.active_match_quest.Types.Record> Rows(int week)
    {
        var rows = Config.active_match_quest.All;
        return rows.Skip(week % (rows.Count - TasksAMatch + 1)).Take(TasksAMatch);
    }

    static EventRecord? Record(Account me, int week) => me.Event?.Week == week ? me.Event : me.LastEvent?.Week == week ? me.LastEvent : null;

    /// <summary>In a cup he stands with the clan for which he has fought, or else might fight.</summary>
    string? Side(Account me, int week) => Record(me, week)?.Clan ?? Tag(me);

    static int Points(Account me, int week) => Record(me, week)?.Points ?? 0;

    int Points(long id, int week) => Server.Accounts.Find(id) is { } me ? Points(me, week) : Rivals.EventPoints(id, week, Over(week));

    /// <summary>How much of a week's match is over.</summary>
    double Over(int week) => week < Calendar.Week ? 1 : week > Calendar.Week || !IsOpen ? 0 : 1 - (double)Calendar.WeekEnds / Weekend;

    IReadOnlyList<Player4Rank> Ranking(int week)
    {
        var rows = Server.People.All.Select(who => new Player4Rank
        {
            Id = who.Id, Name = who.Name, Region = who.Region, Score = who.Score, WeekScore = Points(who.Id, week),
        }).OrderByDescending(row => row.WeekScore).ThenByDescending(row => row.Id).ToList();     // before it opens no player is the first
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i].Rank = i + 1;
            Server.Clans.Name(rows[i]);
        }
        return rows;
    }

    IReadOnlyList<ClanData4Rank> ClanRanking(int week)
    {
        var players = Server.Accounts.All.ToLookup(player => Side(player, week), player => Points(player, week));
        return Server.Clans.Ranking(clan => players[clan.Info.Tag].Sum()
            + clan.Members.Where(member => Server.Accounts.Find(member.Id) == null).Sum(member => Points(member.Id, week)));
    }

    /// <summary>In a cup it is his clan that has a place and points.</summary>
    (int Place, int Points) Standing(Account me, int week)
    {
        if (IsCup(week)) return ClanRanking(week).FirstOrDefault(row => row.Tag == Side(me, week)) is { } clan ? (clan.Rank, clan.WeekScore) : default;
        var own = Ranking(week).First(row => row.Id == me.Id);
        return (own.Rank, own.WeekScore);
    }

    int Gems(Account me, int week)
    {
        int place = Standing(me, week).Place, whose = IsCup(week) ? Contests.OfClans : Contests.OfPlayers;
        return place == 0 ? 0 : Config.active_match.All.FirstOrDefault(row => row.Type == whose && place <= row.RewardsRanking)?.RewardsGem ?? 0;
    }

    ReceiveActiveMatchRewardA.Types.Rlt Take(Account me, long week)
    {
        Record(me);
        if (Unpaid(me) is not { } last || last.Week != week) return ReceiveActiveMatchRewardA.Types.Rlt.ErrOverTime;
        me.Info.Gem += Gems(me, last.Week);
        me.Info.Gold += Tasks(last).Where(task => task.Progress >= task.Condition).Sum(task => task.RewardGold);
        last.IsPaid = true;
        return ReceiveActiveMatchRewardA.Types.Rlt.Success;
    }

    StartActiveMatchA Start(Account me, StartActiveMatchR ask)
    {
        int kind = Kind(Calendar.Week);
        if (!IsOpen || kind != ask.MatchType || IsCup(Calendar.Week)) return new StartActiveMatchA { Rlt = StartActiveMatchA.Types.Rlt.ErrHasOver };
        if (!int.TryParse(ask.ShipIds.Split(',')[0], out int ship) || !int.TryParse(ask.CaptainIds.Split(',')[0], out int captain) || !Fits(me, ship, captain))
            return new StartActiveMatchA();
        var record = Record(me);
        (record.ShipIds, record.CaptainIds) = (ask.ShipIds, ask.CaptainIds);
        var own = Crews.Player(me, ship, captain, Calendar.Now);
        if (kind == FullPower) Lend(own);
        var room = _matches.OpenEvent(me, own, kind == FullPower ? null : IsAdmitted, isAlone: kind == Hunt, Count);
        return new StartActiveMatchA
        {
            Rlt = StartActiveMatchA.Types.Rlt.Success, PvpHost = me.Caller!.Host, PvpPort = _matches.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id,
        };
    }

    bool Fits(Account me, int ship, int captain) =>
        me.Captain(captain) is { } commander && me.Ship(ship) is { } sailed && Kind(Calendar.Week) switch
        {
            FullPower => sailed.Builded && commander.Onwed,
            var kind => IsAdmitted(Config.ships.Of(ship)) && (commander.Onwed || kind == OneQuality),
        };

    /// <summary>Whether this week everybody sails this ship, or her quality.</summary>
    bool IsAdmitted(Config.ships.Types.Record ship) => (Kind(Calendar.Week) == OneQuality ? ship.Quality : ship.Id) == Param(Calendar.Week);

    /// <summary>For one kind ships and captains are lent at their best.</summary>
    static void Lend(PVPPlayer player)
    {
        var ship = Config.ships.Of(player.ShipCfgId);
        (player.ShipLv, player.ShipGrade) = (ship.Hps.Count - 1, ship.HpsStartUp.Count - 1);
        player.CaptainLv = Config.captains.Of(player.CaptainCfgId).Sp1.Count - 1;
    }

    /// <summary>Counts a battle for the match that runs. In the hunt places and sunk ships count, otherwise victories.</summary>
    public void Count(Account me, BattleRecord battle, bool won, bool isBest)
    {
        if (!IsOpen) return;
        var (record, rules) = (Record(me), ServerRules.Of.Rewards);
        battle.MatchScore = Kind(record.Week) == Hunt ? Prey(battle) : won ? rules.PassWin : rules.PassDefeat;
        record.Points += battle.MatchScore;
        record.Fights++;
        record.Sunk += battle.Kills;
        if (won) record.Wins++;
        if (isBest) record.Bests++;
    }

    /// <summary>Points for the place, which is the score where each fights alone, and for each ship sunk: the table's last row.</summary>
    static int Prey(BattleRecord battle)
    {
        var rows = Config.kill_mode_rank.All;
        int place = (int)battle.Score;
        return battle.Kills * rows[^1].Score + (place < rows.Count ? rows[place - 1].Score : 0);
    }

    /// <summary>A clan's battle counts while its cup runs.</summary>
    public void CountForClan(Clan clan, Account me, BattleRecord battle, bool won, bool isBest)
    {
        if (!IsClanCupOpen) return;
        Record(me).Clan = clan.Info.Tag;
        Count(me, battle, won, isBest);
    }
}

using Msg;

namespace Korvane;

/// <summary>The rankings of the week and of the season, and what a good week pays.</summary>
sealed class RankOffice : Office
{
    const int AllQualities = 5;

    public RankOffice(MainServer server) : base(server)
    {
        On<WeeklyRankMembersR>(Week);
        On<TotalRankMembersR>(Season);
        On<WeekRankRewardR>((me, _) => new WeekRankRewardA { WeekRankEnd = Calendar.WeekEnds, WeekRankRewards = { Collect(me) } });
        On<WeeklyRankClansR>((me, ask) =>
        {
            var rows = server.Clans.Ranking(clan => ask.IsSeason ? clan.Info.Donations : clan.Info.DonateWeekly);
            foreach (var row in rows)
                if (server.Clans.Find(row.Tag)! is var clan && (ask.IsSeason ? clan.SeasonPlace : clan.WeekPlace) is > 0 and var before) row.RankChange = before - row.Rank;
            string? own = server.Clans.Of(me.Id)?.Info.Tag;
            return new WeeklyRankClansA { SelfInfo = rows.FirstOrDefault(row => row.Tag == own) ?? new ClanData4Rank(), Clans = { rows } };
        });
        On<PrRankMembersR>(Strength);
        On<LeagueMembersR>((me, _) =>
        {
            int league = Growth.League(me);
            var members = Rank(me, player => player.Score).All.Where(player => Leagues.Of(player.Score) == league).ToList();
            for (int i = 0; i < members.Count; i++) members[i].Rank = i + 1;
            return new LeagueMembersA { Players = { members } };
        });
        On<GetPlayerPublishR>((_, ask) => new GetPlayerPublishA { Player = server.People.Profile(ask.PlayerId) });
        server.OnSnapshot += (me, player) =>
        {
            player.WeekRankRewards.AddRange(Collect(me));
            player.Gem = me.Info.Gem;       // with the gems of these rewards
        };
    }

    Rivals Rivals => Server.People.Rivals;

    /// <summary>Counts what a battle has won.</summary>
    public void Count(Account me, int score)
    {
        Close(me);
        if (me.RankDay != Calendar.Day) (me.RankDay, me.ScoreBefore, me.WeekScoreBefore) = (Calendar.Day, me.Info.Score, me.WeekScore);
        me.WeekScore += Math.Max(0, score);
    }

    WeeklyRankMembersA Week(Account me, WeeklyRankMembersR ask)
    {
        var (own, players) = Rank(me, player => player.WeekScore);
        return new WeeklyRankMembersA { RefreshTime = Calendar.WeekEnds, SelfInfo = own, Players = { players } };
    }

    TotalRankMembersA Season(Account me, TotalRankMembersR ask)
    {
        var (own, players) = Rank(me, player => player.Score);
        var left = Config.season_shop.All.Select(row => row.MaxNum - me.SeasonShop.GetValueOrDefault(row.Id));
        return new TotalRankMembersA { SelfInfo = own, Players = { players }, ShopRemainingNum = string.Join(',', left) };
    }

    (Player4Rank Own, IReadOnlyList<Player4Rank> All) Rank(Account me, Func<Player4Rank, int> points)
    {
        var all = Sorted(Rivals.All.Concat(Server.Accounts.All.Select(Row)), points);
        var before = Sorted(Rivals.Yesterday.Concat(Server.Accounts.All.Select(Yesterday)), points).Select((player, i) => (player.Id, Place: i + 1)).ToDictionary(player => player.Id, player => player.Place);
        for (int i = 0; i < all.Count; i++)
        {
            all[i].Rank = i + 1;
            all[i].LeagueRankChange = before[all[i].Id] - all[i].Rank;
            Server.Clans.Name(all[i]);
        }
        return (all.Find(player => player.Id == me.Id)!, all);
    }

    static List<Player4Rank> Sorted(IEnumerable<Player4Rank> players, Func<Player4Rank, int> points) => [.. players.OrderByDescending(points).ThenBy(player => player.Id)];

    /// <summary>As he stood when the day began. On the first day of a week nobody has moved yet.</summary>
    Player4Rank Yesterday(Account account)
    {
        var row = Row(account);
        if (account.RankDay == Calendar.Day) (row.Score, row.WeekScore) = (account.ScoreBefore, account.WeekScoreBefore);
        return row;
    }

    /// <summary>The sailors by their strongest ship of one quality, or of all.</summary>
    PrRankMembersA Strength(Account me, PrRankMembersR ask)
    {
        var rows = Rank(me, player => player.Score).All.Select(player => new Player4PrRank
        {
            Id = player.Id, Name = player.Name, Score = player.Score, Region = player.Region, WinTimes = player.WinTimes, ClanName = player.ClanName,
            ClanIcon = player.ClanIcon, ClanLv = player.ClanLv, Pr = Strength(player.Id, ask.Quality),
        }).Where(row => row.Pr > 0).OrderByDescending(row => row.Pr).ToList();
        for (int i = 0; i < rows.Count; i++) rows[i].Rank = i + 1;
        return new PrRankMembersA { SelfInfo = rows.Find(row => row.Id == me.Id), Players = { rows } };
    }

    long Strength(long id, int quality)
    {
        if (Server.Accounts.Find(id) is { } player)
            return player.Ships.Where(ship => ship.Builded && Fits(ship.CfgId)).Select(ship => Rating(ship)).DefaultIfEmpty().Max();
        return Rivals.Profile(id) is { } rival && Fits(rival.NowShip) ? Rating(new Ship { CfgId = rival.NowShip, Lv = rival.ShipLv, Grade = rival.ShipGrade }) : 0;

        bool Fits(int ship) => quality == AllQualities || Config.ships.Of(ship).Quality == quality;
    }

    Player4Rank Row(Account account) => new()
    {
        Id = account.Id, Name = account.Info.Name, Region = account.Info.Region, Score = account.Info.Score, WinTimes = account.Info.WinTimes,
        WeekScore = Server.People.WeekScore(account),
    };

    /// <summary>What good weeks have paid since he last asked.</summary>
    IReadOnlyList<WeekRankReward> Collect(Account me)
    {
        Close(me);
        WeekRankReward[] prizes = [.. me.WeekPrizes];
        me.WeekPrizes.Clear();
        me.Info.Gem += prizes.Sum(prize => prize.Gem);
        return prizes;
    }

    /// <summary>
    /// Ends a week that is over, for all who have won something in it: each one's place depends on the others. Who knows nothing of
    /// rankings yet is paid nothing for them.
    /// </summary>
    void Close(Account me)
    {
        foreach (var week in Server.Accounts.All.Where(player => player.WeekScore > 0 && player.RankWeek != Calendar.Week).GroupBy(player => player.RankWeek).ToArray())
        {
            int[] scores = [.. Rivals.Scores(week.Key), .. week.Select(player => player.WeekScore)];
            foreach (var player in week)
            {
                bool isRanked = Growth.BestLeague(player) >= Config.unlock_sys.Row.Rank;
                int place = scores.Count(score => score > player.WeekScore) + 1;
                if (isRanked && Prize(Contests.OfPlayers, place) is { } prize) player.WeekPrizes.Add(prize);
                player.WeekScore = 0;
            }
        }
        me.RankWeek = Calendar.Week;
    }

    /// <summary>What a place in a week's ranking is worth.</summary>
    public static WeekRankReward? Prize(int whose, int place) =>
        Config.league_level.All.FirstOrDefault(row => row.Type == whose && place <= row.RewardsRanking) is { } band
            ? new WeekRankReward { Gem = band.RewardsGem, Type = whose } : null;

    static int Rating(Ship ship) => ShipFormulas.PowerRating(
        Config.ships.Of(ship.CfgId), ship.Grade, ship.Lv, Pieces.Modules.Count(module => Pieces.IsActive(ship, module)),
        Config.game_config.Row, Config.attr_config.Row);
}

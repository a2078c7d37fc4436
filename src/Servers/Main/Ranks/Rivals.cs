using Msg;

namespace Korvane;

/// <summary>
/// The other sailors of the rankings. They are made up, but the same everywhere and every day: they gather score over the season as
/// players do who sail more or less often.
/// </summary>
sealed class Rivals(Calendar calendar)
{
    const long FirstId = 1L << 39;
    const int WeekLength = 7, GoodWeek = 300, LongestPause = 48;
    const int Tardy = 5;       // some ships are up to so many levels behind their league

    static ServerRules.BotRules People => ServerRules.Of.Bots;
    static int Count => People.Names.Length;

    public static IEnumerable<long> Ids => Enumerable.Range(0, Count).Select(rival => FirstId + rival);

    public IEnumerable<Player4Rank> All => Enumerable.Range(0, Count).Select(rival => Row(rival));

    /// <summary>As they stood a day ago, if that was in the same week.</summary>
    public IEnumerable<Player4Rank> Yesterday => Enumerable.Range(0, Count).Select(rival => Row(rival, Math.Max(1, calendar.Day % WeekLength)));

    /// <summary>What each of them had scored when a week was over.</summary>
    public IEnumerable<int> Scores(int week) => Enumerable.Range(0, Count).Select(rival => WeekScore(rival, week, WeekLength));

    public Player4Rank? Find(long id) => id >= FirstId && id < FirstId + Count ? Row((int)(id - FirstId)) : null;

    /// <summary>How long ago he was last there, in seconds; 0 while he is.</summary>
    public int Away(long id)
    {
        int rival = (int)(id - FirstId), hour = (int)(calendar.Now.Ticks / TimeSpan.TicksPerHour), since = 0;
        while (since < LongestPause && !IsAwake(rival, hour - since)) since++;
        return since == 0 ? 0 : since * 3600 - 3599 + (int)(calendar.Now.Ticks % TimeSpan.TicksPerHour / TimeSpan.TicksPerSecond);
    }

    /// <summary>Everybody by himself: seeds that only add up wake a whole clan in one hour and send it to bed in the next.</summary>
    static bool IsAwake(int rival, int hour) => new Random(rival * 7919 ^ hour * 104729).NextDouble() < 0.15 + 0.45 * Zeal(rival);

    /// <summary>What everybody may see of one of them.</summary>
    public PlayerPublish? Profile(long id)
    {
        if (Find(id) is not { } row) return null;
        int league = Leagues.Of(row.Score), lv = Config.matching.Of(league).OrdinaryLevel - (int)(id % Tardy);
        var dice = new Random((int)(id - FirstId));
        return new PlayerPublish
        {
            Id = id, Name = row.Name, Region = row.Region, Score = row.Score, BestScore = row.Score, WinTimes = row.WinTimes, MvpTimes = row.WinTimes / 4,
            Lv = league * 4, ShipLv = lv, ShipGrade = Config.ships_exp.Of(lv).NeedQLv, CaptainLv = league,
            NowShip = dice.Pick(Config.ships.All.Where(ship => ship.UnlockArena <= league)).Id,
            NowCaptain = dice.Pick(Config.captains.All.Where(captain => captain.UnlockArena <= league)).Id,
        };
    }

    Player4Rank Row(int rival) => Row(rival, calendar.Day % WeekLength + 1);

    /// <param name="day">Of this week, from 1.</param>
    Player4Rank Row(int rival, int day)
    {
        int week = calendar.Week;
        // Who is good now was good before: the score of the season follows the zeal.
        int score = (int)(Zeal(rival) * Zeal(rival) * 3500) + WeekScore(rival, week, day);
        return new Player4Rank
        {
            Id = FirstId + rival, Name = People.Names[rival],
            Region = People.Regions[rival % People.Regions.Length], Score = score, WeekScore = WeekScore(rival, week, day), WinTimes = score / 12,
        };
    }

    /// <summary>What one of them has gathered in the event match of a week, by how much of it is over.</summary>
    public static int EventPoints(long id, int week, double share) => (int)(WeekScore((int)(id - FirstId), week, WeekLength) * share);

    static int WeekScore(int rival, int week, int days) =>
        (int)(GoodWeek * Zeal(rival) * (0.6 + 0.8 * new Random(week * Count + rival).NextDouble()) * days / WeekLength);

    /// <summary>From somebody who looks in now and then to somebody who never sleeps.</summary>
    public static double Zeal(long rival) => 0.05 + 0.95 * new Random((int)(rival % FirstId)).NextDouble();
}

using Msg;

namespace Korvane;

/// <summary>
/// The other sailors of the rankings. They are made up, but the same everywhere and every day: they gather score over the season as
/// players do who sail more or less often.
/// </summary>
sealed class Rivals(Calendar calendar)
{
    const int Count = 120;
    const long FirstId = 1L << 39;
    const int WeekLength = 7, GoodWeek = 300;

    static ServerRules.BotRules People => ServerRules.Of.Bots;

    public IEnumerable<Player4Rank> All => Enumerable.Range(0, Count).Select(Row);

    /// <summary>What each of them had scored when a week was over.</summary>
    public IEnumerable<int> Scores(int week) => Enumerable.Range(0, Count).Select(rival => WeekScore(rival, week, WeekLength));

    public PlayerPublish? Find(long id)
    {
        if (id < FirstId || id >= FirstId + Count) return null;
        var row = Row((int)(id - FirstId));
        int league = Leagues.Of(row.Score), lv = CfgMgr.GetTable<Config.matching>().GetRecordById(league)!.OrdinaryLevel;
        var dice = new Random((int)(id - FirstId));
        return new PlayerPublish
        {
            Id = id, Name = row.Name, Region = row.Region, Score = row.Score, BestScore = row.Score, WinTimes = row.WinTimes, MvpTimes = row.WinTimes / 4,
            Lv = league * 4, ShipLv = lv, ShipGrade = CfgMgr.GetTable<Config.ships_exp>().GetRecordByLv(lv)!.NeedQLv, CaptainLv = league,
            NowShip = Pick(dice, CfgMgr.GetTable<Config.ships>().Records.Where(ship => ship.UnlockArena <= league)).Id,
            NowCaptain = Pick(dice, CfgMgr.GetTable<Config.captains>().Records.Where(captain => captain.UnlockArena <= league)).Id,
        };
    }

    Player4Rank Row(int rival)
    {
        int week = calendar.Week, day = calendar.Day % WeekLength + 1;
        // Who is good now was good before: the score of the season follows the zeal.
        int score = (int)(Zeal(rival) * Zeal(rival) * 3500) + WeekScore(rival, week, day);
        return new Player4Rank
        {
            Id = FirstId + rival, Name = People.Names[rival % People.Names.Length] + (rival < People.Names.Length ? "" : " II"),
            Region = People.Regions[rival % People.Regions.Length], Score = score, WeekScore = WeekScore(rival, week, day), WinTimes = score / 12,
        };
    }

    static int WeekScore(int rival, int week, int days) =>
        (int)(GoodWeek * Zeal(rival) * (0.6 + 0.8 * new Random(week * Count + rival).NextDouble()) * days / WeekLength);

    /// <summary>From somebody who looks in now and then to somebody who never sleeps.</summary>
    static double Zeal(int rival) => 0.05 + 0.95 * new Random(rival).NextDouble();

    static T Pick<T>(Random dice, IEnumerable<T> choices)
    {
        var all = choices.ToArray();
        return all[dice.Next(all.Length)];
    }
}

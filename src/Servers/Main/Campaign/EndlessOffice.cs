using System.Globalization;
using Msg;

namespace Korvane;

/// <summary>The boards of the endless chapter. What a week's place is worth can be taken in the week after it.</summary>
sealed class EndlessOffice : Office
{
    const int Listed = 100;
    const int SecondsPerStage = 52;      // of somebody good: the clock ends a run after 17

    public EndlessOffice(MainServer server) : base(server)
    {
        On<GetPveFMRankR>(Rank);
        On<GetPveFMRewardInfoR>((me, _) => new GetPveFMRewardInfoA
        {
            FinalModeRankRewardState = IsRankDue(me) ? EndlessFeats.PlaceDue : Place(me, Calendar.Week) > 0 ? EndlessFeats.PlaceEarned : 0,
            FinalModeBesterRewardState = IsBestDue(me) ? EndlessFeats.BestDue : Place(me, Calendar.Week) == 1 ? EndlessFeats.BestEarned : 0,
            FinalModeSelfRank = IsRankDue(me) ? Place(me, LastWeek) : Place(me, Calendar.Week),
        });
        On<ReceivePveFMRewardR>((me, ask) => new ReceivePveFMRewardA
        {
            Rlt = Take(me, ask.RewardType) ? ReceivePveFMRewardA.Types.Rlt.Success : ReceivePveFMRewardA.Types.Rlt.NotFinishErr,
        });
    }

    int LastWeek => Calendar.Week - 1;

    IEnumerable<Player4Rank> Rivals => Server.People.Rivals.All;

    /// <param name="seconds">That the run has taken so far.</param>
    public void Count(Account me, int ship, int stage, int seconds)
    {
        if (stage > me.EndlessBest.GetValueOrDefault(ship)) (me.EndlessBest[ship], me.EndlessTimes[ship]) = (stage, seconds);
        me.EndlessWeeks[Calendar.Week] = Math.Max(me.EndlessWeeks.GetValueOrDefault(Calendar.Week), stage);
        foreach (int week in me.EndlessWeeks.Keys.Where(week => week < LastWeek).ToArray()) me.EndlessWeeks.Remove(week);
    }

    public GetPveInfoA Complete(Account me, GetPveInfoA info)
    {
        (info.HasFmRankReward, info.HasFmBesterReward) = (IsRankDue(me), IsBestDue(me));
        (info.PveSelfRank, info.FmRewardSelfRank) = (Place(me, Calendar.Week), Place(me, LastWeek));
        int week = Calendar.Week;
        info.Bester = Rivals.Select(rival => new PveFinalModeBester { PlayerId = rival.Id, Name = rival.Name, BestLevel = Stages(rival.Id, week) })
            .Concat(Server.Accounts.All.Select(account => new PveFinalModeBester { PlayerId = account.Id, Name = account.Info.Name, BestLevel = account.EndlessWeeks.GetValueOrDefault(week) }))
            .MaxBy(one => one.BestLevel);
        return info;
    }

    int Place(Account me, int week) => !me.EndlessWeeks.TryGetValue(week, out int stage) ? 0
        : 1 + Server.Accounts.All.Count(other => other.EndlessWeeks.GetValueOrDefault(week) > stage) + Rivals.Count(rival => Stages(rival.Id, week) > stage);

    bool IsRankDue(Account me) => Place(me, LastWeek) > 0 && me.EndlessRankPaid != LastWeek;
    bool IsBestDue(Account me) => Place(me, LastWeek) == 1 && me.EndlessBestPaid != LastWeek;

    bool Take(Account me, int reward)
    {
        switch (reward)
        {
            case EndlessFeats.Place when IsRankDue(me):
                me.EndlessRankPaid = LastWeek;
                me.Info.Gem += Config.pve_f_mode_rank.All.FirstOrDefault(row => row.Rank >= Place(me, LastWeek))?.RewardGem ?? 0;
                return true;
            case EndlessFeats.Best when IsBestDue(me):
                me.EndlessBestPaid = LastWeek;
                me.Info.Gem += Config.pve_config.Row.FModeBesterReward;
                return true;
            default: return false;
        }
    }

    /// <summary>The best with a ship.</summary>
    GetPveFMRankA Rank(Account me, GetPveFMRankR ask)
    {
        int ship = ask.ShipId != 0 ? ask.ShipId : me.Info.NowShip;
        var rows = Server.Accounts.All.Select(account => Row(account, ship)).Concat(Rivals.Select(rival => Row(rival, ship)))
            .Where(row => row.Level > 0).OrderByDescending(row => row.Level).ThenBy(row => row.RecordTime).ThenBy(row => row.Id).ToList();
        for (int i = 0; i < rows.Count; i++) rows[i].Rank = i + 1;
        return new GetPveFMRankA { ShipId = ship, SelfInfo = rows.Find(row => row.Id == me.Id) ?? Row(me, ship), Players = { rows.Take(Listed) } };
    }

    static Player4PveRank Row(Account account, int ship) => new()
    {
        Id = account.Id, Name = account.Info.Name, Score = account.Info.Score, Region = account.Info.Region, Level = account.EndlessBest.GetValueOrDefault(ship), RecordTime = Clock(account.EndlessTimes.GetValueOrDefault(ship)),
    };

    static Player4PveRank Row(Player4Rank rival, int ship)
    {
        int stages = Sails(rival.Id, ship) ? Stages(rival.Id, ship) : 0;
        return new() { Id = rival.Id, Name = rival.Name, Score = rival.Score, Region = rival.Region, Level = stages, RecordTime = Clock(stages * SecondsPerStage + (int)(rival.Id % SecondsPerStage)) };
    }

    static string Clock(int seconds) => string.Create(CultureInfo.InvariantCulture, $"{seconds / 60:00}:{seconds % 60:00}");

    /// <summary>Each of the made-up rivals has a third of the ships.</summary>
    static bool Sails(long rival, int ship) => (rival + ship) % 3 == 0;

    /// <summary>How far a rival came, by his zeal and some luck. Many have not got through the chapters yet.</summary>
    /// <param name="luck">The week, or the ship.</param>
    static int Stages(long rival, int luck)
    {
        const double needed = 0.45;
        const int most = 16;
        double zeal = Korvane.Rivals.Zeal(rival);
        return zeal < needed ? 0 : (int)(most * zeal * zeal * (0.6 + 0.4 * new Random((int)(rival % 100_000) * 31 + luck).NextDouble()));
    }
}

using Msg;

namespace Korvane;

/// <summary>The boards of the endless chapter. What a week's place is worth can be taken in the week after it.</summary>
sealed class EndlessOffice : Office
{
    const int ForRank = 1, ForBest = 2;
    const int RankEarned = 1, RankDue = 2, BestEarned = 2, BestDue = 3;      // the two rewards count differently

    public EndlessOffice(MainServer server) : base(server)
    {
        On<GetPveFMRankR>(Rank);
        On<GetPveFMRewardInfoR>((me, _) => new GetPveFMRewardInfoA
        {
            FinalModeRankRewardState = IsRankDue(me) ? RankDue : Place(me, Calendar.Week) > 0 ? RankEarned : 0,
            FinalModeBesterRewardState = IsBestDue(me) ? BestDue : Place(me, Calendar.Week) == 1 ? BestEarned : 0,
            FinalModeSelfRank = IsRankDue(me) ? Place(me, LastWeek) : Place(me, Calendar.Week),
        });
        On<ReceivePveFMRewardR>((me, ask) => new ReceivePveFMRewardA
        {
            Rlt = Take(me, ask.RewardType) ? ReceivePveFMRewardA.Types.Rlt.Success : ReceivePveFMRewardA.Types.Rlt.NotFinishErr,
        });
    }

    int LastWeek => Calendar.Week - 1;

    public void Count(Account me, int ship, int stage)
    {
        me.EndlessBest[ship] = Math.Max(me.EndlessBest.GetValueOrDefault(ship), stage);
        me.EndlessWeeks[Calendar.Week] = Math.Max(me.EndlessWeeks.GetValueOrDefault(Calendar.Week), stage);
        foreach (int week in me.EndlessWeeks.Keys.Where(week => week < LastWeek).ToArray()) me.EndlessWeeks.Remove(week);
    }

    public GetPveInfoA Complete(Account me, GetPveInfoA info)
    {
        (info.HasFmRankReward, info.HasFmBesterReward) = (IsRankDue(me), IsBestDue(me));
        (info.PveSelfRank, info.FmRewardSelfRank) = (Place(me, Calendar.Week), Place(me, LastWeek));
        if (Server.Accounts.All.Where(account => account.EndlessWeeks.ContainsKey(Calendar.Week)).MaxBy(account => account.EndlessWeeks[Calendar.Week]) is { } best)
            info.Bester = new PveFinalModeBester { PlayerId = best.Id, Name = best.Info.Name, BestLevel = best.EndlessWeeks[Calendar.Week] };
        return info;
    }

    int Place(Account me, int week) => !me.EndlessWeeks.TryGetValue(week, out int stage) ? 0
        : 1 + Server.Accounts.All.Count(other => other.EndlessWeeks.GetValueOrDefault(week) > stage);

    bool IsRankDue(Account me) => Place(me, LastWeek) > 0 && me.EndlessRankPaid != LastWeek;
    bool IsBestDue(Account me) => Place(me, LastWeek) == 1 && me.EndlessBestPaid != LastWeek;

    bool Take(Account me, int reward)
    {
        switch (reward)
        {
            case ForRank when IsRankDue(me):
                me.EndlessRankPaid = LastWeek;
                me.Info.Gem += CfgMgr.GetTable<Config.pve_f_mode_rank>().Records.FirstOrDefault(row => row.Rank >= Place(me, LastWeek))?.RewardGem ?? 0;
                return true;
            case ForBest when IsBestDue(me):
                me.EndlessBestPaid = LastWeek;
                me.Info.Gem += CfgMgr.GetTable<Config.pve_config>().Row.FModeBesterReward;
                return true;
            default: return false;
        }
    }

    /// <summary>The best with a ship, among the players of these servers.</summary>
    GetPveFMRankA Rank(Account me, GetPveFMRankR ask)
    {
        int ship = ask.ShipId != 0 ? ask.ShipId : me.Info.NowShip, rank = 0;
        var rows = Server.Accounts.All.Where(account => account.EndlessBest.ContainsKey(ship)).OrderByDescending(account => account.EndlessBest[ship])
            .Select(account => new Player4PveRank
            {
                Id = account.Id, Name = account.Info.Name, Score = account.Info.Score, Region = account.Info.Region, Level = account.EndlessBest[ship], Rank = ++rank,
            }).ToList();
        var own = rows.Find(row => row.Id == me.Id) ?? new Player4PveRank { Id = me.Id, Name = me.Info.Name, Score = me.Info.Score, Region = me.Info.Region };
        return new GetPveFMRankA { ShipId = ship, SelfInfo = own, Players = { rows } };
    }
}

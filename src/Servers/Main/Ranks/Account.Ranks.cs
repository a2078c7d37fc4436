using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>What he has won in the rankings' week, and which week that is.</summary>
    public int WeekScore { get; set; }

    public int RankWeek { get; set; }

    /// <summary>What he had when this day of his began, for how far he has moved in the rankings since.</summary>
    public int RankDay { get; set; }

    public int ScoreBefore { get; set; }
    public int WeekScoreBefore { get; set; }

    /// <summary>What his place and his clan's in past weeks were worth, until he is told.</summary>
    public List<WeekRankReward> WeekPrizes { get; set; } = [];
}

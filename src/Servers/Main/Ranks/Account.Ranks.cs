namespace Korvane;

sealed partial class Account
{
    /// <summary>What he has won in the rankings' week, and which week that is.</summary>
    public int WeekScore { get; set; }

    public int RankWeek { get; set; }
}

namespace Korvane;

sealed partial class Account
{
    public int PassSeason { get; set; }
    public int PassScore { get; set; }

    /// <summary>0 without, 1 the paid pass, 2 the premium one.</summary>
    public int PassVip { get; set; }

    /// <summary>What he has taken of each level: nothing, the free reward, both.</summary>
    public int[] PassRewards { get; set; } = [];

    /// <summary>The season in which he last played, for the change of seasons.</summary>
    public int Season { get; set; }

    /// <summary>What he has bought for season tokens, by row.</summary>
    public Dictionary<int, int> SeasonShop { get; set; } = [];
}

namespace Korvane;

sealed partial class Account
{
    /// <summary>The chapter that he is on, 1 to 10, or the endless one after them.</summary>
    public int Chapter { get; set; } = 1;

    /// <summary>The most stages that he has cleared there.</summary>
    public int BestStage { get; set; }

    /// <summary>How many rewards of each chapter he has taken.</summary>
    public int[] ChapterRewards { get; set; } = new int[Campaign.EndlessChapter];

    public CampaignRun? Run { get; set; }

    public int EndlessDay { get; set; }
    public int EndlessRuns { get; set; }

    /// <summary>The most stages of the endless chapter, by ship.</summary>
    public Dictionary<int, int> EndlessBest { get; set; } = [];

    /// <summary>Seconds that those took.</summary>
    public Dictionary<int, int> EndlessTimes { get; set; } = [];

    /// <summary>The most stages of the endless chapter by week, and the weeks whose rewards he has taken.</summary>
    public Dictionary<int, int> EndlessWeeks { get; set; } = [];

    public int EndlessRankPaid { get; set; }
    public int EndlessBestPaid { get; set; }
}

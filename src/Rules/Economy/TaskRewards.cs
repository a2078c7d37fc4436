namespace Korvane;

/// <summary>What the points of tasks buy, by the rows of their table. The day's chest is the last of its rewards, then come the week's.</summary>
public static class TaskRewards
{
    public const int DailyChest = 5, FirstWeekly = 6, Count = 7;

    /// <summary>The kind of a reward that is gems. Others are gold, or a chest.</summary>
    public const int OfGems = 2;

    /// <summary>The chest that a new player's training earns.</summary>
    public const int TrainingChest = 22;
}

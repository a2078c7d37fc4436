namespace Korvane;

/// <summary>The daily tasks, by the numbers that clients count too.</summary>
static class DailyTasks
{
    public const int
        Win = 1,
        OpenChest = 2,
        Upgrade = 6,
        BuyPieces = 7,
        Recruit = 8,
        IdleReward = 9,
        SeaMonster = 10,
        Sink = 11,
        FirstBattleTask = 12,
        LastBattleTask = 14;
}

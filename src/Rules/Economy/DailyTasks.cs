namespace Korvane;

/// <summary>The daily tasks by their numbers. Clients count by themselves what they have done, and servers too.</summary>
public static class DailyTasks
{
    public const int
        Win = 1,
        OpenChest = 2,
        GiveOrdinary = 3,
        GiveRare = 4,
        AskForPieces = 5,
        Upgrade = 6,
        BuyPieces = 7,
        Recruit = 8,
        IdleReward = 9,
        SeaMonster = 10,
        Sink = 11,
        FirstBattleTask = 12;
}

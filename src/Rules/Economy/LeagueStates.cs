namespace Korvane;

/// <summary>What a player's league shows him: the chart of all of them, the chest that a week has earned, its members, or that it is over.</summary>
public static class LeagueStates
{
    public const int Chart = 0, Chest = 1, Members = 2, Over = 3;
}

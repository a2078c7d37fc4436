namespace Korvane;

/// <summary>What floats on the water for whoever comes first, by the number in its table.</summary>
public static class BattleItems
{
    public const int
        Repair = 1,
        Powder = 2,
        Speed = 3,
        Loading = 4,
        Gems = 5;
}

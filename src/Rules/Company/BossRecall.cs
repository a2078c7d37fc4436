namespace Korvane;

/// <summary>What calls a sunk boss back at once.</summary>
public static class BossRecall
{
    public const int ForFund = 1, ForGems = 2;
}

namespace Korvane;

/// <summary>What a player answers when his ship has sunk in the campaign.</summary>
public static class Rebirths
{
    public const int GiveUp = 0, ForGems = 1, ForVideo = 2;
}

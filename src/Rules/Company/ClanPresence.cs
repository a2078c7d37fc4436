namespace Korvane;

/// <summary>What a clan hears of a member who comes, goes or fights.</summary>
public static class ClanPresence
{
    public const int Here = 1, Gone = 2, Fighting = 3;
}

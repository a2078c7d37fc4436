namespace Korvane;

/// <summary>What a battle is about, by the numbers of the protocol.</summary>
public static class Modes
{
    public const int
        Stronghold = 1,
        Flags = 2,
        Escort = 3,
        DeathMatch = 4,
        Stars = 5,
        KillRace = 6,
        FreeForAll = 7;
}

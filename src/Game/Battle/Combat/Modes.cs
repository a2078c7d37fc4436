namespace Korvane;

/// <summary>What a battle is about, by the server's numbers.</summary>
public static class Modes
{
    public const int Stronghold = 1, Flag = 2, HuSong = 3, DeathMatch = 4, Star = 5, Kill = 6, Alone = 7;
}

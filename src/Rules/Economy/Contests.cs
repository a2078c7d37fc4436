namespace Korvane;

/// <summary>Among whom a week's ranking is held, as the tables of its prizes say.</summary>
public static class Contests
{
    public const int OfPlayers = 1, OfClans = 2;
}

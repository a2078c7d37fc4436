namespace Korvane;

/// <summary>What friends see of each other. Above these stand the seconds since somebody was there.</summary>
public static class Presence
{
    /// <summary>Busy is who fights, or waits for a battle of his clan.</summary>
    public const int Here = 0, InTeam = -1, Busy = -2;
}

namespace Korvane;

/// <summary>What a place in a formation is good for.</summary>
public enum CrewPlaceState
{
    Locked = 1,

    /// <summary>Opens with the player's level, or at once for gems.</summary>
    Next,

    /// <summary>The next one of another row: for gems alone.</summary>
    ForGems,

    Free,
    Taken,
}

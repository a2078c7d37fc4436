namespace Korvane;

/// <summary>The kinds of event matches, as the server numbers them.</summary>
public enum ActiveMatchKind
{
    None = 0,

    /// <summary>Everybody sails the same ship.</summary>
    OneShip = 1,

    /// <summary>Every ship and captain is at the top level.</summary>
    FullPower = 2,

    /// <summary>Only ships of one quality.</summary>
    OneQuality = 3,

    Clans = 4,

    /// <summary>Everybody sails the same ship, and everybody is against everybody.</summary>
    Hunt = 5,

    ClansMixed = 6,
}

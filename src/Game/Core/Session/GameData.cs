namespace Korvane;

/// <summary>The session: what the main server told last, and what the player chose. Split along its sections, one file each.</summary>
public static partial class GameData
{
    /// <summary>Whether the player's language is read from right to left. The language switch sets it.</summary>
    public static bool IsRTLLanguage { get; set; }

    public static bool IsGuide { get; set; }

    /// <summary>A guided player is not to wander off.</summary>
    public static bool IsBackLocked => IsGuide;
}

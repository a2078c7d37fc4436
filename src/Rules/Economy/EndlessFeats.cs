namespace Korvane;

/// <summary>What the endless chapter pays for a week: for a place in its ranking, and for the first one besides.</summary>
public static class EndlessFeats
{
    public const int Place = 1, Best = 2;

    /// <summary>How each stands: earned this week, or due from the last one. The two count differently.</summary>
    public const int PlaceEarned = 1, PlaceDue = 2, BestEarned = 2, BestDue = 3;
}

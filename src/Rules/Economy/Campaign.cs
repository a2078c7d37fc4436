namespace Korvane;

/// <summary>What the campaign's tables have no row for.</summary>
public static class Campaign
{
    /// <summary>The chapter after the last one, which has no end.</summary>
    public const int EndlessChapter = 11;

    /// <summary>Offered like a perk, but held by nobody.</summary>
    public const int Repair = 0;
}

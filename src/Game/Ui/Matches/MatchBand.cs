namespace Korvane;

/// <summary>Places of an event match that are worth the same.</summary>
/// <param name="Last">The last of them.</param>
public readonly record struct MatchBand(int First, int Last, int Gems)
{
    public string Places => First == Last ? $"{First}" : $"{First}~{Last}";

    /// <summary>The best first.</summary>
    public static IReadOnlyList<MatchBand> Of(bool clans)
    {
        var rows = Config.active_match.All.Where(row => row.Type == (clans ? Contests.OfClans : Contests.OfPlayers)).ToArray();
        return [.. rows.Select((row, i) => new MatchBand(i == 0 ? 1 : rows[i - 1].RewardsRanking + 1, row.RewardsRanking, row.RewardsGem))];
    }
}

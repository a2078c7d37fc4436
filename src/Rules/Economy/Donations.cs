namespace Korvane;

/// <summary>Pieces that clan mates give each other.</summary>
public static class Donations
{
    /// <summary>How much a piece counts towards the achievement: more, the rarer its ship.</summary>
    public static int Score(int quality)
    {
        var rules = Config.donate.Row;
        return (int)(rules.QuestScore * Math.Pow(rules.DiffRate, quality - 1));
    }

    /// <summary>Of the four lists of such numbers in the table, the one for this quality.</summary>
    public static IList<int> Of(int quality, params IList<int>[] lists) => lists[Math.Clamp(quality, 1, lists.Length) - 1];
}

namespace Korvane;

/// <summary>What screens tell of a chest before it is opened.</summary>
/// <param name="Grade">Decides its picture, from 1.</param>
/// <param name="IsCaptains">Pieces of captains, not of ships.</param>
/// <param name="Rare">At least so many; 0 where none is certain, and so for the others.</param>
/// <param name="RareChance">In words, as are the others; null where the chest has none of them.</param>
public sealed record ChestContents(
    int Grade, bool IsCaptains, int Gold, int Pieces, int Rare, int Epic, int Legend, string RareChance, string? EpicChance, string? LegendChance)
{
    const string None = "N";

    /// <param name="league">The one in which a chest was won; for all others the player's own.</param>
    public static ChestContents Of(int chestId, int league)
    {
        var row = Config.chest.Find(chestId) ?? throw new KeyNotFoundException($"no chest {chestId}");
        return new ChestContents(
            row.Quality[league], row.IsForCaptains, (int)row.Gold[league], row.PicesCount[league],
            (int)row.RarePices[league], (int)row.EpicPices[league], (int)row.LegendPices[league],
            row.RarePicesDr[league], Chance(row.EpicPicesDr[league]), Chance(row.LegendPicesDr[league]));
    }

    static string? Chance(string text) => text == None ? null : text;
}

namespace Korvane;

/// <summary>Places among the best of the last chapter.</summary>
static class PveRanks
{
    const int Last = 1000;

    /// <summary>Nobody is counted beyond the thousandth place.</summary>
    public static string Of(int rank) => rank is >= 1 and <= Last ? $"{rank}" : $"{Last}+";

    /// <summary>The places that are worth the same, as "4~10".</summary>
    /// <param name="index">Of the band, from 0.</param>
    public static string Band(int index)
    {
        var bands = Config.pve_f_mode_rank.All;
        int first = index == 0 ? 1 : bands[index - 1].Rank + 1, last = bands[index].Rank;
        return first == last ? $"{last}" : $"{first}~{last}";
    }

    /// <summary>Who has no place sees what the last ones pay.</summary>
    public static int BandOf(int rank)
    {
        var bands = Config.pve_f_mode_rank.All;
        return rank < 1 ? bands.Count - 1 : Enumerable.Range(0, bands.Count).FirstOrDefault(i => rank <= bands[i].Rank, bands.Count - 1);
    }
}

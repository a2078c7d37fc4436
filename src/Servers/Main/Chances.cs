namespace Korvane;

static class Chances
{
    public static T Pick<T>(this Random dice, IEnumerable<T> choices)
    {
        var all = choices as IReadOnlyList<T> ?? [.. choices];
        return all[dice.Next(all.Count)];
    }

    /// <summary>Which entry comes up, each as often as it says; they need not add up to 1.</summary>
    public static int Throw(this Random dice, IReadOnlyList<float> chances)
    {
        double drawn = dice.NextDouble() * chances.Sum();
        int entry = 0;
        for (int i = 0; i < chances.Count; i++)
            if (chances[i] > 0)
            {
                entry = i;
                if ((drawn -= chances[i]) < 0) break;
            }
        return entry;
    }
}

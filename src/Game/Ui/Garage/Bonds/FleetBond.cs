namespace Korvane;

/// <summary>What ships do for each other: the words of a bond at one of its levels.</summary>
static class FleetBond
{
    public static void Describe(LanguageLabel label, int bond, int level)
    {
        var row = CfgMgr.GetTable<Config.yoke_skill>().GetRecordById(bond)!;
        label.Value = $"[[yoke_skill{bond}]]";
        label.UpdateParams(Figure(row.Param1, level), Figure(row.Param2, level), Figure(row.Param3, level));
    }

    /// <summary>Whole numbers without a fraction.</summary>
    static string Figure(IList<float> values, int level) => values[level] % 1 > 0 ? values[level].ToString("0.0", LanguagesTool.Culture) : values[level].ToString("0", LanguagesTool.Culture);
}

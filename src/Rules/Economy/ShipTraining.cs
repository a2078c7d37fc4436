namespace Korvane;

public static class ShipTraining
{
    /// <summary>Whether more experience would do anything for a ship: at the limit of her grade she learns up to the next level's threshold.</summary>
    public static bool CanLearn(int exp, int lv, int grade) =>
        CfgMgr.GetTable<Config.ships_exp>().GetRecordByLv(lv + 1) is { } next && (grade >= next.NeedQLv || exp < next.Exp);

    /// <summary>Experience and level of a ship that has learnt more. Her grade sets a limit, at which experience still counts.</summary>
    public static (int Exp, int Lv) Learn(int exp, int lv, int grade, int more)
    {
        var levels = CfgMgr.GetTable<Config.ships_exp>();
        exp = Math.Max(exp, levels.GetRecordByLv(lv)?.Exp ?? 0) + more;
        while (levels.GetRecordByLv(lv + 1) is { } next && next.NeedQLv <= grade && exp >= next.Exp) lv++;
        return (exp, lv);
    }
}

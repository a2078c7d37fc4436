namespace Korvane;

public static class ShipTraining
{
    /// <summary>Experience and level of a ship that has learnt more. Her grade sets a limit, at which experience still counts.</summary>
    public static (int Exp, int Lv) Learn(int exp, int lv, int grade, int more)
    {
        var levels = CfgMgr.GetTable<Config.ships_exp>();
        exp = Math.Max(exp, levels.GetRecordByLv(lv)?.Exp ?? 0) + more;
        while (levels.GetRecordByLv(lv + 1) is { } next && next.NeedQLv <= grade && exp >= next.Exp) lv++;
        return (exp, lv);
    }
}

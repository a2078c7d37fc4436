namespace Korvane;

public static class ShipTraining
{
    /// <summary>Whether more experience would do anything for a ship: at the limit of her grade she learns up to the next level's threshold.</summary>
    public static bool CanLearn(int exp, int lv, int grade) =>
        Config.ships_exp.Find(lv + 1) is { } next && (grade >= next.NeedQLv || exp < next.Exp);

    /// <summary>Experience and level of a ship that has learnt more. Her grade sets a limit, at which experience still counts.</summary>
    public static (int Exp, int Lv) Learn(int exp, int lv, int grade, int more)
    {
        exp = Math.Max(exp, Config.ships_exp.Find(lv)?.Exp ?? 0) + more;
        while (Config.ships_exp.Find(lv + 1) is { } next && next.NeedQLv <= grade && exp >= next.Exp) lv++;
        return (exp, lv);
    }
}

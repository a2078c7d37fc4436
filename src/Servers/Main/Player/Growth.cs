namespace Korvane;

/// <summary>How players rise: by experience to levels, by score to leagues.</summary>
static class Growth
{
    const int LevelUp = 1, LevelUpWithCrew = 2;

    public static int League(Account me) => Leagues.Of(me.Info.Score);

    /// <summary>What opens with a league opens for good.</summary>
    public static int BestLeague(Account me) => Leagues.Of(me.Info.BestScore);

    public static void GainExp(Account me, int exp)
    {
        me.Info.Exp += exp;
        while (Config.player_lv.Find(me.Info.Lv + 1) is { } next && me.Info.Exp >= next.Exp)
        {
            me.Info.Lv = next.Lv;
            me.Info.IsLvUp = Math.Max(me.Info.IsLvUp, CrewOffice.OpenByLevel(me) ? LevelUpWithCrew : LevelUp);
        }
    }

    public static void GainScore(Account me, int score)
    {
        int league = BestLeague(me);
        me.Info.Score = Math.Max(0, me.Info.Score + score);
        me.Info.BestScore = Math.Max(me.Info.BestScore, me.Info.Score);
        if (BestLeague(me) > league) me.Info.IsNewUpgrade = true;
    }
}

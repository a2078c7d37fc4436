namespace Korvane;

public static class Leagues
{
    /// <summary>The league of a score. Nobody falls below the first.</summary>
    public static int Of(int score)
    {
        var leagues = Config.arena.All;
        int at = leagues.Count - 1;
        while (at > 0 && score < leagues[at].Score) at--;
        return leagues[at].Lv;
    }
}

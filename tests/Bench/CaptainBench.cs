namespace Korvane.Benches;

/// <summary>How often each captain's side wins a kill race.</summary>
static class CaptainBench
{
    const int Battles = 2400;

    public static void Run() => Shares.Run("captains", Battles, Play, Compare);

    /// <summary>Prints for each seat which captain sat there, and 1 if his side won.</summary>
    static void Play(int battle)
    {
        var (players, winner, _) = EvenFight.Play(battle, Modes.KillRace, battle % BattleMap.All.Count + 1);
        foreach (var player in players) Console.WriteLine($"{player.CaptainCfgId} {(player.TeamID == winner ? 1 : 0)}");
    }

    static void Compare(IEnumerable<string[]> seats)
    {
        foreach (var captain in seats.GroupBy(seat => int.Parse(seat[0]), seat => int.Parse(seat[1])).OrderBy(captain => captain.Key))
            Measure.Print($"captains.{captain.Key}", 100 * captain.Average(), "% won");
    }
}

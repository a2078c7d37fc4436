namespace Korvane.Benches;

/// <summary>Whether both sides win equally often, and how long it takes them, by mode and map.</summary>
static class ModeBench
{
    const int Each = 100;

    static readonly (int Mode, BattleMap Map)[] _fields =
        [.. from mode in new[] { Modes.Stronghold, Modes.Flags, Modes.Escort, Modes.DeathMatch, Modes.Stars, Modes.KillRace }
            from map in BattleMap.All
            where mode != Modes.Escort || map.Escort != null
            select (mode, map)];

    public static void Run() => Shares.Run("modes", Each * _fields.Length, Play, Compare);

    static void Play(int battle)
    {
        var (mode, map) = _fields[battle % _fields.Length];
        var (_, winner, seconds) = EvenFight.Play(battle, mode, map.Id);
        Console.WriteLine($"{mode}_{map.Id} {(winner == 1 ? 1 : 0)} {seconds}");
    }

    static void Compare(IEnumerable<string[]> battles)
    {
        foreach (var field in battles.GroupBy(battle => battle[0]).OrderBy(field => field.Key))
        {
            Measure.Print($"modes.{field.Key}", 100 * field.Average(battle => int.Parse(battle[1])), "% won by team 1");
            Measure.Print($"modes.{field.Key}.length", field.Average(battle => int.Parse(battle[2])), "s");
        }
    }
}

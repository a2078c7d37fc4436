namespace Korvane.Benches;

/// <summary>What players earn in a day, a week and a season, what they have by then, and whether there is always something to buy.</summary>
static class EconomyBench
{
    const int Lives = 3;

    static readonly (string Name, int Days)[] _spans = [("day", 1), ("week", 7), ("season", 30)];

    public static void Run()
    {
        foreach (var habit in (Habit[])[Habit.Casual, Habit.Luckless, Habit.Keen])
        {
            var servers = new List<LocalServers>();
            var lives = Enumerable.Range(1, Lives).Select(seed =>
            {
                var wall = new SharedClock();
                servers.Add(LocalServers.Start(new Settings { Data = "", Port = 0, Seed = seed, Lesson = 0 }, inMemory: true, wall));
                return new Career(servers[^1], wall, habit, "device", seed);
            }).ToArray();
            int lived = 0;
            foreach (var (span, days) in _spans)
            {
                foreach (var life in lives) life.Live(days - lived);
                lived = days;
                Print($"{span}.battles", life => life.Me.Info.FightTimes, "");
                Print($"{span}.gold", life => life.Earned.Values.Sum(), "earned");
                Print($"{span}.gems", life => life.Gems, "earned");
                Print($"{span}.league", life => life.League, "of 10");
                Print($"{span}.ships", life => life.Fleet, $"of {lives[0].Me.Ships.Count}");
                Print($"{span}.captains", life => life.Crew, $"of {lives[0].Me.Captains.Count}");
                Print($"{span}.grade", life => life.BestGrade, "of 20, his best ship");
                Print($"{span}.share", life => 100 * life.Share, "% of all grades of all ships");
            }
            foreach (string source in lives.SelectMany(life => life.Earned.Keys).Distinct()) Print($"from.{source.Replace(' ', '_')}", life => 100.0 * life.Earned.GetValueOrDefault(source) / life.Earned.Values.Sum(), "% of the gold");
            foreach (string good in lives.SelectMany(life => life.Spent.Keys).Distinct()) Print($"for.{good.Replace(' ', '_')}", life => 100.0 * life.Spent.GetValueOrDefault(good) / life.Spent.Values.Sum(), "% of the gold");
            Measure.Print($"economy.{habit.Name}.longest_wait", lives.Max(life => life.LongestWait), "battles from one upgrade to the next, at most");
            foreach (var server in servers) server.Dispose();

            void Print(string name, Func<Career, double> value, string unit) => Measure.Print($"economy.{habit.Name}.{name}", lives.Average(value), unit);
        }
    }
}

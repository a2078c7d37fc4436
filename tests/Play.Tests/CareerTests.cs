namespace Korvane.Tests;

/// <summary>Players who live in the game for days and weeks.</summary>
public sealed class CareerTests
{
    /// <summary>./bench economy tells how they fare in a season.</summary>
    [Theory]
    [InlineData("casual", 7)]
    [InlineData("luckless", 10)]
    [InlineData("keen", 12)]
    public void There_is_always_something_within_reach_and_never_everything(string name, int longestWait)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = 3, Lesson = 0 };
        var wall = new SharedClock();
        using var servers = LocalServers.Start(Settings.Run, inMemory: true, wall);
        var life = new Career(servers, wall, new[] { Habit.Casual, Habit.Luckless, Habit.Keen }.Single(habit => habit.Name == name), "device", seed: 3);
        life.Live(days: 10);
        Assert.InRange(life.Upgrades.Count(battle => battle <= 5), 5, 15);
        Assert.InRange(life.LongestWait, 1, longestWait);
        Assert.InRange(life.Share, 0.02, 0.25);
    }

    /// <summary>A new account, a week old, and with every ship: at each age he presses every button that there is.</summary>
    [Fact]
    public void On_the_way_to_a_full_fleet_every_button_has_an_answer()
    {
        var errors = new List<string>();
        void Listen(string text, string trace, LogKind kind)
        {
            if (kind is LogKind.Error or LogKind.Exception) errors.Add($"{text}\n{trace}");
        }
        Log.Received += Listen;
        using var sailor = new Sailor(settings => settings.Purchases = true);
        try
        {
            var seen = new SortedSet<string>();
            foreach (int ships in (int[])[1, 6, CfgMgr.GetTable<Config.ships>().Records.Count])
            {
                var life = new Career(sailor.Servers, sailor.Wall, Habit.Keen, Device.Id, seed: 1);
                while (life.Fleet < ships) life.Live(days: 1);
                life.Leave();
                var way = new CuriousWay();
                var pilot = new Pilot(way.Go);
                sailor.Login();
                sailor.World.Root.Add(new Node("Pilot") { pilot });
                for (int i = 0; i < 36_000 && !pilot.HasArrived && pilot.Trouble == null; i++)
                {
                    sailor.Run(0.1);
                    pilot.Station = null;       // nobody takes pictures here
                }
                Assert.True(pilot.HasArrived, $"He is lost in {pilot.Place}. {pilot.Trouble}");
                pilot.Node.Destroy();
                Assert.Empty(way.Dead);
                seen.UnionWith(way.Seen);
            }
            Assert.Empty(errors);
            Assert.InRange(seen.Count, 80, int.MaxValue);
        }
        finally
        {
            Log.Received -= Listen;
        }
    }
}

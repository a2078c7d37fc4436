namespace Korvane.Tests;

/// <summary>Players who live in the game for days and weeks.</summary>
public sealed class CareerTests
{
    /// <summary>Bytes: buffers and caches breathe a little.</summary>
    const long Slack = 1 << 20;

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
        using var sailor = new Sailor(settings => settings.Purchases = true);
        var seen = new SortedSet<string>();
        foreach (int ships in (int[])[1, 6, Config.ships.All.Count])
        {
            Rise(sailor, ships);
            seen.UnionWith(LookRound(sailor).Seen);
        }
        Assert.InRange(seen.Count, 80, int.MaxValue);
    }

    [Fact]
    public void A_long_evening_on_bad_lines_costs_no_memory()
    {
        using var sailor = new Sailor(settings => settings.Purchases = true);
        Rise(sailor, ships: 12);
        var mishaps = new Mishaps(sailor.Servers.Faults, seed: 5);
        LookRound(sailor, mishaps);
        long before = GC.GetTotalMemory(forceFullCollection: true);
        for (int i = 0; i < 2; i++) LookRound(sailor, mishaps);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, before + Slack);
        Assert.True(sailor.Servers.Faults.Struck > 30);
    }

    /// <summary>Lives until the player has so many ships, and signs in as he.</summary>
    static void Rise(Sailor sailor, int ships)
    {
        var life = new Career(sailor.Servers, sailor.Wall, Habit.Keen, Device.Id, seed: 1);
        while (life.Fleet < ships) life.Live(days: 1);
        life.Leave();
        PlayerPrefs.SetString("chat_ignore", "");       // he hears again whom he silenced when he was younger
        sailor.Login();
    }

    /// <summary>Presses every button. A fault in a frame ends the test by itself, one of the servers here.</summary>
    static CuriousWay LookRound(Sailor sailor, Mishaps? mishaps = null)
    {
        var errors = new List<string>();
        void Listen(string text, string trace, LogKind kind)
        {
            if (kind is LogKind.Error or LogKind.Exception) errors.Add($"{text}\n{trace}");
        }
        var way = new CuriousWay();
        var pilot = new Pilot(way.Go);
        Log.Received += Listen;
        sailor.World.Root.Add(new Node("Pilot") { pilot });
        for (double left = 3600; left > 0 && !pilot.HasArrived && pilot.Trouble == null; left -= 0.1)
        {
            mishaps?.Advance(0.1);
            sailor.Run(0.1);
            pilot.Station = null;       // nobody takes pictures here
        }
        Log.Received -= Listen;
        Assert.True(pilot.HasArrived, $"He is lost in {pilot.Place}. {pilot.Trouble}");
        pilot.Node.Destroy();
        Assert.Empty(way.Dead.Union(way.Blinding));
        Assert.Empty(errors);
        return way;
    }
}

namespace Korvane.Benches;

/// <summary>What a casual player owns when he comes to a chapter of the campaign.</summary>
sealed record ExpeditionFleet(int Best, IReadOnlyList<Msg.Ship> Ships)
{
    const int LevelsInGrade = 10;      // so many levels make a ship as much stronger as a grade does

    /// <summary>A life in which he comes to each chapter as soon as a ship has the level that the chapter's first stage names.</summary>
    public static ExpeditionFleet[] Grow(int seed)
    {
        var wall = new SharedClock();
        using var servers = LocalServers.Start(new Settings { Data = "", Port = 0, Seed = seed, Lesson = 0 }, inMemory: true, wall);
        var life = new Career(servers, wall, Habit.Casual, "device", seed);
        return [.. Config.pve.All.GroupBy(stage => stage.Area, stage => stage.ShipLv).Select(chapter =>
        {
            while (life.League < Config.unlock_sys.Row.Pve || life.Me.Ships.Where(ship => ship.Builded).Max(ship => ship.Lv) < chapter.First()) life.Live(days: 1);
            var best = life.Me.Ships.Where(ship => ship.Builded).MaxBy(ship => ship.Lv + LevelsInGrade * ship.Grade)!;
            return new ExpeditionFleet(best.CfgId, [.. life.Me.Ships.Select(ship => ship.Clone())]);
        })];
    }
}

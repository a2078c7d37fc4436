namespace Korvane.Benches;

/// <summary>Ten bots with equal ships; who is on board of which ship is drawn by lot.</summary>
static class EvenFight
{
    const int Ships = 15, Captains = 16, Seats = 10;
    const int Score = 3000;                 // good bots, who know their captains
    const float FrameTime = 1 / 30f;

    /// <param name="Seconds">From the moment when the ships are there.</param>
    public readonly record struct Outcome(IReadOnlyList<Msg.PVPPlayer> Players, int Winner, int Seconds);

    public static Outcome Play(int seed, int mode, int map)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = seed };
        var players = Crew(new Random(seed));
        int winner = 0;
        float time = 0;
        var world = new World();
        Startup.Begin(world);
        world.Root.Add(new Node("Sparring")
        {
            new Sparring(Settings.Run) { Arrange = servers => servers.Arrange(mode, map, players, result => winner = result.WinTeam) },
        });
        while (winner == 0)
        {
            world.Run(FrameTime);
            if (!Sparring.HasBegun) continue;
            time += FrameTime;
            BattleBench.RemoveDisplay();
        }
        Startup.End(world);
        return new(players, winner, (int)time);
    }

    /// <summary>The first seat is a player's, whose guns take aim more often than a bot's: it may be on either side.</summary>
    static List<Msg.PVPPlayer> Crew(Random dice)
    {
        int ship = dice.Next(Ships) + 1, lv = dice.Next(1, 90), captainLv = 1 + lv / 8, side = dice.Next(2);
        return [.. Enumerable.Range(0, Seats).Select(seat => new Msg.PVPPlayer
        {
            Id = seat + 1, IsAI = seat > 0, Name = $"{seat + 1}", Region = "DE", Lv = 20, Score = Score, BestScore = Score, EnemyAIDamage = 1,
            TeamID = (seat + side) % 2 + 1, PosIdx = seat / 2 + 1,
            ShipCfgId = ship, ShipLv = lv, ShipGrade = Config.ships_exp.Of(lv).NeedQLv,
            CaptainCfgId = dice.Next(Captains) + 1, CaptainLv = captainLv,
        })];
    }
}

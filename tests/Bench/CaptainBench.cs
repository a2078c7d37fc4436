using System.Diagnostics;

namespace Korvane.Benches;

/// <summary>
/// How often each captain's side wins. Ten bots with equal ships fight a kill race; who is on board of which ship is drawn by
/// lot. Managers exist once, so each processor plays its share in a process of its own.
/// </summary>
static class CaptainBench
{
    const string Share = "CAPTAIN_BENCH_SHARE";
    const int Captains = 16, Ships = 15, Seats = 10, Battles = 2400;
    const int Score = 3000;                 // good bots, who know their captains
    const float FrameTime = 1 / 30f;

    static readonly int Processes = Math.Max(1, Environment.ProcessorCount / 2);

    public static void Run()
    {
        if (int.TryParse(Environment.GetEnvironmentVariable(Share), out int share)) PlayShare(share);
        else Compare();
    }

    static void Compare()
    {
        var (won, fought) = (new int[Captains + 1], new int[Captains + 1]);
        var players = Enumerable.Range(0, Processes).Select(Start).ToArray();
        foreach (var player in players)
        {
            while (player.StandardOutput.ReadLine() is { } line)
            {
                if (line.Split(' ') is not [var captain, var wins] || !int.TryParse(captain, out int id)) continue;
                fought[id]++;
                won[id] += int.Parse(wins);
            }
        }
        for (int id = 1; id <= Captains; id++) Measure.Print($"captains.{id}", 100.0 * won[id] / fought[id], "% won");
    }

    static Process Start(int share)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [typeof(CaptainBench).Assembly.Location, "captains"]) { RedirectStandardOutput = true };
        start.Environment[Share] = share.ToString();
        return Process.Start(start)!;
    }

    /// <summary>Prints for each seat of each battle which captain sat there, and 1 if his side won.</summary>
    static void PlayShare(int share)
    {
        for (int seed = share + 1; seed <= Battles; seed += Processes)
        {
            var (players, winner) = Fight(seed);
            foreach (var player in players) Console.WriteLine($"{player.CaptainCfgId} {(player.TeamID == winner ? 1 : 0)}");
        }
    }

    static (List<Msg.PVPPlayer> Players, int Winner) Fight(int seed)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = seed };
        var players = Crew(new Random(seed));
        int winner = 0, map = seed % BattleMap.All.Count + 1;
        var world = new World();
        Startup.Begin(world);
        world.Root.Add(new Node("Sparring")
        {
            new Sparring(Settings.Run) { Arrange = servers => servers.Arrange(Modes.Kill, map, players, result => winner = result.WinTeam) },
        });
        while (winner == 0) world.Run(FrameTime);
        Startup.End(world);
        return (players, winner);
    }

    static List<Msg.PVPPlayer> Crew(Random dice)
    {
        int ship = dice.Next(Ships) + 1, lv = dice.Next(1, 90), captainLv = 1 + lv / 8;
        return [.. Enumerable.Range(0, Seats).Select(seat => new Msg.PVPPlayer
        {
            Id = seat + 1, IsAI = seat > 0, Name = $"{seat + 1}", Region = "DE", Lv = 20, Score = Score, BestScore = Score, EnemyAIDamage = 1,
            TeamID = seat % 2 + 1, PosIdx = seat / 2 + 1,
            ShipCfgId = ship, ShipLv = lv, ShipGrade = CfgMgr.GetTable<Config.ships_exp>().GetRecordByLv(lv)!.NeedQLv,
            CaptainCfgId = dice.Next(Captains) + 1, CaptainLv = captainLv,
        })];
    }
}

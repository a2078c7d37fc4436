using System.Diagnostics;

namespace Korvane.Benches;

/// <summary>Battles of ten bots, with the client that runs them all.</summary>
static class BattleBench
{
    const int Battles = 8, Ships = 10;
    const int BattleSeconds = 240;
    const int From = 30, To = 210;      // seconds in which everybody fights
    const int Fps = 60, BotFps = 30;

    public static void Run()
    {
        var times = new List<double>();
        var bytes = new List<long>();
        int sunk = 0;
        for (int seed = 1; seed <= Battles; seed++) sunk += Fight(seed, Fps, times, bytes);

        Measure.Print("battle.ms", At(times, 0.5), "ms");
        Measure.Print("battle.ms_slow", At(times, 0.99), "ms");
        // Messages come several times a second. The frames between them are those that allocate least.
        Measure.Print("battle.bytes", At(bytes, 0.1), "bytes");
        MeasureDisplay();
        Measure.Print("battle.sinkings", (double)sunk / Battles / Ships, "for each ship");
        Measure.Print("battle.parallel", Parallel(), "battles");
    }

    /// <summary>What names, marks, controls and news cost: the same battle with them and without.</summary>
    static void MeasureDisplay()
    {
        var (with, without) = (new List<double>(), new List<double>());
        var (bytesWith, bytesWithout) = (new List<long>(), new List<long>());
        Fight(seed: 1, Fps, with, bytesWith);
        Fight(seed: 1, Fps, without, bytesWithout, hasDisplay: false);
        Measure.Print("battle.hud_ms", At(with, 0.5) - At(without, 0.5), "ms");
        Measure.Print("battle.hud_bytes", At(bytesWith, 0.1) - At(bytesWithout, 0.1), "bytes");
    }

    /// <summary>How many bot clients, each a process with a server of its own, processors and memory bear in real time.</summary>
    static double Parallel()
    {
        App.IsBatchMode = true;
        var before = Process.GetCurrentProcess().TotalProcessorTime;
        Fight(seed: 1, BotFps, [], []);
        App.IsBatchMode = false;
        double used = (Process.GetCurrentProcess().TotalProcessorTime - before).TotalSeconds;
        double room = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / (double)Environment.WorkingSet;
        return Math.Min(Environment.ProcessorCount * BattleSeconds / used, room);
    }

    /// <summary>Plays a battle and tells how many ships were sunk.</summary>
    static int Fight(int seed, int fps, List<double> times, List<long> bytes, bool hasDisplay = true)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = seed, BattleMode = Modes.Kill, BattleMap = seed % BattleMap.All.Count + 1 };
        var world = new World();
        Startup.Begin(world);
        long began = 0, allocated = 0;
        double time = 0;
        world.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) { Before = Stop, After = Go } });

        for (int frame = 0; !(frame > From * fps && BattleInfo.Ins.EndTime <= 0); frame++)
        {
            (time, allocated) = (0, 0);
            Go();
            world.Run(1f / fps);
            Stop();
            if (!hasDisplay) Remove();
            if (frame < From * fps || frame > To * fps) continue;
            times.Add(time);
            bytes.Add(allocated);
        }
        int sunk = BattleInfo.Ins.Team1KillCout + BattleInfo.Ins.Team2KillCout;
        Startup.End(world);
        return sunk;

        static void Remove()
        {
            if (BattleUI.Ins is not { ControlUI: not null } display) return;
            display.Node.Destroy();
            foreach (var ship in PVPMgr.Ins.Ships.Values)
                foreach (var label in ship.ShipTopPoint.Children) label.Destroy();
        }

        void Go()
        {
            allocated -= GC.GetAllocatedBytesForCurrentThread();
            began = Stopwatch.GetTimestamp();
        }

        void Stop()
        {
            time += Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            allocated += GC.GetAllocatedBytesForCurrentThread();
        }
    }

    static double At<T>(List<T> values, double share) where T : struct, IConvertible =>
        values.Order().ElementAt((int)(values.Count * share)).ToDouble(null);
}

using System.Diagnostics;

namespace Korvane.Benches;

/// <summary>Battles of ten bots, with the client that runs them all.</summary>
static class BattleBench
{
    const string Display = "display";
    const int Battles = 8, Ships = 10;
    const int From = 30, To = 210;      // seconds in which everybody fights
    const int Fps = 60;
    const int Compared = 3600;      // frames

    /// <summary>Messages come several times a second. The frames between them are those that allocate least.</summary>
    const double Between = 0.1;

    public static void Run()
    {
        if (FramePlayer.Role is { } role)
        {
            Fight(seed: 1, (time, bytes) => FramePlayer.Tell(time, bytes), hasDisplay: role == Display);
            return;
        }
        var times = new List<double>();
        var bytes = new List<long>();
        int sunk = 0;
        for (int seed = 1; seed <= Battles; seed++)
            sunk += Fight(seed, (time, allocated) =>
            {
                times.Add(time);
                bytes.Add(allocated);
            });

        Measure.Print("battle.ms", At(times, 0.5), "ms");
        Measure.Print("battle.ms_slow", At(times, 0.99), "ms");
        Measure.Print("battle.bytes", At(bytes, Between), "bytes");
        MeasureDisplay();
        Measure.Print("battle.sinkings", (double)sunk / Battles / Ships, "for each ship");
    }

    /// <summary>What names, marks, controls and news cost: the same battle with them and without, frame by frame.</summary>
    static void MeasureDisplay()
    {
        using var with = new FramePlayer(AppContext.BaseDirectory, "battle", Display);
        using var without = new FramePlayer(AppContext.BaseDirectory, "battle", "bare");
        while (with.Frames.Count < Compared)
        {
            with.Turn();
            without.Turn();
        }
        // It works hard in one frame out of ten and rests in the others: only the average tells how long it takes.
        Measure.Print("battle.hud_ms", with.Frames.Zip(without.Frames, (a, b) => a[0] - b[0]).Average(), "ms");
        // It also aims for the player, so the two battles bring other messages. Their average bytes would tell of that.
        Measure.Print("battle.hud_bytes", Quiet(with) - Quiet(without), "bytes");

        static double Quiet(FramePlayer player) => At<double>([.. player.Frames.Select(frame => frame[1])], Between);
    }

    /// <summary>Plays a battle and tells how many ships were sunk.</summary>
    /// <param name="tell">Hears of each frame how long it took, in milliseconds, and what it allocated.</param>
    static int Fight(int seed, Action<double, long> tell, bool hasDisplay = true)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = seed, BattleMode = Modes.KillRace, BattleMap = seed % BattleMap.All.Count + 1 };
        var world = new World();
        Startup.Begin(world);
        long began = 0, allocated = 0;
        double time = 0;
        world.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) { Before = Stop, After = Go } });

        for (int frame = 0; !(frame > From * Fps && BattleInfo.Ins.EndTime <= 0); frame++)
        {
            (time, allocated) = (0, 0);
            Go();
            world.Run(1f / Fps);
            Stop();
            if (!hasDisplay) RemoveDisplay();
            if (frame < From * Fps || frame > To * Fps) continue;
            tell(time, allocated);
        }
        int sunk = BattleInfo.Ins.Team1KillCout + BattleInfo.Ins.Team2KillCout;
        Startup.End(world);
        return sunk;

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

    /// <summary>Nobody looks, and names, marks and controls take half of the time.</summary>
    public static void RemoveDisplay()
    {
        if (BattleUI.Ins is not { ControlUI: not null } display) return;
        display.Node.Destroy();
        foreach (var ship in PVPMgr.Ins.Ships.Values)
            foreach (var label in ship.ShipTopPoint.Children) label.Destroy();
    }

    static double At<T>(List<T> values, double share) where T : struct, IConvertible =>
        values.Order().ElementAt((int)(values.Count * share)).ToDouble(null);
}

using System.Diagnostics;
using Desktop;

namespace Korvane.Benches;

/// <summary>How long the slowest frame takes while a screen opens: everything on it is made and drawn for the first time.</summary>
static class ScreenBench
{
    const float FrameTime = 1 / 60f;

    /// <summary>A screen has everything made and drawn by then.</summary>
    const int FramesToOpen = 8;

    /// <summary>What is there already when a player opens a screen.</summary>
    const string Start = "Stages/Menu";

    public static void Run()
    {
        var world = new World { Painter = new Art.Painter() };
        Startup.Begin(world);
        // Small, for without a graphics card it is the pixels that take the time.
        using var window = new Window(world, "bench", 320, 180, hidden: true);

        var (worst, name) = (0.0, "");
        foreach (string stage in world.Templates.Paths.Where(path => path.StartsWith("Stages/") && path != Start).ToList())
        {
            Open(world, Start);
            double slowest = Open(world, stage);
            // A battle is loaded behind a scene of its own.
            if (!PVPMgr.Ins.Exists() && slowest > worst) (worst, name) = (slowest, stage["Stages/".Length..]);
        }
        Measure.Print("screens.worst_ms", worst, $"ms {name}");
        Startup.End(world);
    }

    /// <summary>The slowest frame, in milliseconds.</summary>
    static double Open(World world, string stage)
    {
        double slowest = 0;
        world.Scenes.Load(stage);
        for (int frame = 0; frame < FramesToOpen; frame++)
        {
            long start = Stopwatch.GetTimestamp();
            world.Run(FrameTime);
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return slowest;
    }
}

using System.Diagnostics;

namespace Korvane;

/// <summary>A client without window, sound and player. It joins one battle and ends with it.</summary>
static class BotRun
{
    const float FrameTime = 1 / 30f, StepLength = 0.1f;

    /// <summary>Seconds that are made up for. After a longer stall no frames may hurry on while answers are still under way.</summary>
    const double LongestCatchUp = 0.5;

    public static int Run()
    {
        App.IsBatchMode = true;
        using var home = Home.Open();
        var world = new World { Failed = Log.Error };
        world.Time.StepLength = StepLength;
        home.Join(world);
        Startup.Begin(world);
        if (home.BattlePort is { } port) GameData.PVPServerPort = port;
        world.Scenes.Load("bot");

        var clock = Stopwatch.StartNew();
        for (double next = 0; !App.Ins!.IsQuitting; next += FrameTime / home.Speed)
        {
            world.Run(FrameTime);
            next = Math.Max(next, clock.Elapsed.TotalSeconds - LongestCatchUp);
            double left = next - clock.Elapsed.TotalSeconds;
            if (left > 0) Thread.Sleep(TimeSpan.FromSeconds(left));
        }
        Startup.End(world);
        return 0;
    }
}

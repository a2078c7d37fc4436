using System.Diagnostics;
using Desktop;

namespace Korvane.Benches;

/// <summary>
/// A running battle of ten bots, each picture drawn and shown as the player gets it, only without a wait between them.
/// AGAINST=FOLDER names another clone of this repository, built: both then play the same battle by turns, and each picture is
/// compared with its twin.
/// </summary>
static class PaceBench
{
    const int Width = 1280, Height = 720;
    const int From = 24, Frames = 900;      // seconds, frames
    const float Frame = 1 / 30f;

    public static void Run()
    {
        if (FramePlayer.Role is { } quality)
        {
            Play(int.Parse(quality));
            return;
        }
        foreach (var (name, level) in ((string, int)[])[("low", Screen.LowQuality), ("high", Screen.BestQuality)])
        {
            string? other = Environment.GetEnvironmentVariable("AGAINST");
            using var ours = new FramePlayer(AppContext.BaseDirectory, "pace", $"{level}");
            using var theirs = other == null ? null : new FramePlayer(Path.Combine(other, "tests/Bench/bin/Release/net10.0"), "pace", $"{level}");
            while (ours.Frames.Count < Frames)
            {
                ours.Turn();
                theirs?.Turn();
            }
            Print(name, ours);
            if (theirs == null) continue;
            Print($"{name}.other", theirs);
            Measure.Print($"pace.{name}.ratio", At(ours.Frames.Zip(theirs.Frames, (a, b) => a[0] / b[0]), 0.5), "of the other's time");
        }
    }

    static void Print(string name, FramePlayer player)
    {
        var times = player.Frames.Select(figures => figures[0]);
        Measure.Print($"pace.{name}", At(times, 0.5), "ms");
        Measure.Print($"pace.{name}.slow", At(times, 0.95), "ms, one in twenty takes longer");
        Measure.Print($"pace.{name}.longest", times.Max(), "ms");
    }

    static void Play(int quality)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = 1, BattleMode = Modes.KillRace };
        var world = new World { Painter = new Art.Painter() };
        Startup.Begin(world);
        GameData.QualityLevel = quality;
        using var window = new Window(world, "Bench", Width, Height);
        double servers = 0;
        long began = 0;
        world.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) { Before = () => began = Stopwatch.GetTimestamp(), After = () => servers = Stopwatch.GetElapsedTime(began).TotalMilliseconds } });
        var draw = world.Draw;
        world.Draw = null;
        for (float time = 0; time < From; time += Frame) world.Run(Frame);
        world.Draw = draw;
        for (int i = 0; i < 30; i++) world.Run(Frame);
        while (true) FramePlayer.Tell(Measure.Milliseconds(() => world.Run(Frame)) - servers);
    }

    static double At(IEnumerable<double> values, double share) => values.Order().ElementAt((int)(values.Count() * share));
}

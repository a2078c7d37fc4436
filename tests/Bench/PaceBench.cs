using System.Diagnostics;
using Desktop;

namespace Korvane.Benches;

/// <summary>
/// A running battle of ten bots, each picture drawn and shown as the player gets it, only without a wait between them.
/// AGAINST=FOLDER names another clone of this repository, built: both then play the same battle by turns, so that a busy machine
/// slows them alike, and each picture is compared with its twin.
/// </summary>
static class PaceBench
{
    const string Turns = "BENCH_TURNS";
    const int Width = 1280, Height = 720;
    const int From = 24, Frames = 900, InTurn = 15;      // seconds, frames
    const float Frame = 1 / 30f;

    public static void Run()
    {
        if (Environment.GetEnvironmentVariable(Turns) is { } quality)
        {
            Play(int.Parse(quality));
            return;
        }
        foreach (var (name, level) in ((string, int)[])[("low", Screen.LowQuality), ("high", Screen.BestQuality)])
        {
            string? other = Environment.GetEnvironmentVariable("AGAINST");
            using var ours = Start(AppContext.BaseDirectory, level);
            using var theirs = other == null ? null : Start(Path.Combine(other, "tests/Bench/bin/Release/net10.0"), level);
            var (times, twins) = (new List<double>(), new List<double>());
            while (times.Count < Frames)
            {
                Turn(ours, times);
                if (theirs != null) Turn(theirs, twins);
            }
            Print(name, times);
            if (theirs == null) continue;
            Print($"{name}.other", twins);
            Measure.Print($"pace.{name}.ratio", At([.. times.Zip(twins, (a, b) => a / b)], 0.5), "of the other's time");
        }
    }

    static Process Start(string folder, int quality)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(folder, "Bench.dll"), "pace"]) { RedirectStandardOutput = true, RedirectStandardInput = true };
        start.Environment[Turns] = quality.ToString();
        return Process.Start(start)!;
    }

    static void Turn(Process player, List<double> times)
    {
        player.StandardInput.WriteLine();
        for (int i = 0; i < InTurn; i++) times.Add(double.Parse(player.StandardOutput.ReadLine()!));
    }

    static void Print(string name, List<double> times)
    {
        Measure.Print($"pace.{name}", At(times, 0.5), "ms");
        Measure.Print($"pace.{name}.slow", At(times, 0.95), "ms, one in twenty takes longer");
        Measure.Print($"pace.{name}.longest", times.Max(), "ms");
    }

    /// <summary>Prints how long each picture took.</summary>
    static void Play(int quality)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = 1, BattleMode = Modes.Kill };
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
        for (int i = 0; i < 2 * InTurn; i++) world.Run(Frame);
        for (int i = 0; i < Frames; i++)
        {
            if (i % InTurn == 0) Console.ReadLine();
            Console.WriteLine(Measure.Milliseconds(() => world.Run(Frame)) - servers);
        }
        Startup.End(world);
    }

    static double At(List<double> values, double share) => values.Order().ElementAt((int)(values.Count * share));
}

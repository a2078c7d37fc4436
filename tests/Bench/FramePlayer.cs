using System.Diagnostics;
using System.Globalization;

namespace Korvane.Benches;

/// <summary>
/// A process of its own that runs a bench's frames when it is asked to, a few at a time, and tells what it measured. Two that take
/// turns are slowed alike by a busy machine, so each frame can be compared with its twin.
/// </summary>
sealed class FramePlayer : IDisposable
{
    const string Variable = "BENCH_ROLE";
    const int InTurn = 15;

    static int _told;
    readonly Process _process;

    /// <param name="folder">Of the built bench.</param>
    /// <param name="role">What the bench finds as <see cref="Role"/> there.</param>
    public FramePlayer(string folder, string bench, string role)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(folder, "Bench.dll"), bench]) { RedirectStandardOutput = true, RedirectStandardInput = true };
        start.Environment[Variable] = role;
        _process = Process.Start(start)!;
    }

    /// <summary>What this process is to play; null in the one that compares.</summary>
    public static string? Role => Environment.GetEnvironmentVariable(Variable);

    /// <summary>The figures of each frame so far.</summary>
    public List<double[]> Frames { get; } = [];

    /// <summary>In the player's process, after each frame.</summary>
    public static void Tell(params double[] figures)
    {
        if (_told == 0) Console.ReadLine();
        Console.WriteLine(string.Join(' ', figures.Select(figure => figure.ToString(CultureInfo.InvariantCulture))));
        if (++_told % InTurn == 0) Console.ReadLine();
    }

    public void Turn()
    {
        _process.StandardInput.WriteLine();
        for (int i = 0; i < InTurn; i++)
            Frames.Add([.. _process.StandardOutput.ReadLine()!.Split(' ').Select(figure => double.Parse(figure, CultureInfo.InvariantCulture))]);
    }

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }
}

using System.Diagnostics;

namespace Korvane.Benches;

/// <summary>Managers exist once, so a bench of many battles plays each processor's share in a process of its own.</summary>
static class Shares
{
    const string Share = "BENCH_SHARE";

    static readonly int _processes = Math.Max(1, Environment.ProcessorCount / 2);

    /// <param name="play">Plays a battle by its number, from 1 on, and prints what came out.</param>
    /// <param name="compare">Gets the words of every line that was printed.</param>
    public static void Run(string bench, int battles, Action<int> play, Action<IEnumerable<string[]>> compare)
    {
        if (int.TryParse(Environment.GetEnvironmentVariable(Share), out int share))
            for (int battle = share + 1; battle <= battles; battle += _processes) play(battle);
        else
            compare([.. Enumerable.Range(0, _processes).Select(i => Start(bench, i)).ToArray().SelectMany(Lines)]);
    }

    static Process Start(string bench, int share)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [typeof(Shares).Assembly.Location, bench]) { RedirectStandardOutput = true };
        start.Environment[Share] = share.ToString();
        return Process.Start(start)!;
    }

    static IEnumerable<string[]> Lines(Process player)
    {
        while (player.StandardOutput.ReadLine() is { } line) yield return line.Split(' ');
    }
}

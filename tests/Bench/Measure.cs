using System.Diagnostics;
using System.Globalization;

namespace Korvane.Benches;

static class Measure
{
    const int Rounds = 15;

    public static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.##} {unit}"));

    public static double Milliseconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The middle of several rounds, so that neither the first nor a disturbed one counts.</summary>
    public static double Median(Action work) => Enumerable.Range(0, Rounds).Select(_ => Milliseconds(work)).Order().ElementAt(Rounds / 2);

    /// <summary>Nanoseconds for one of so many.</summary>
    public static double Each(int count, Action<int> work) => Median(() =>
    {
        for (int i = 0; i < count; i++) work(i);
    }) * 1e6 / count;
}

namespace Korvane.Tests;

/// <summary>How many random cases a test tries: some thousands, or as many as SOAK says (a million for a proof).</summary>
static class Trials
{
    public static int Count { get; } = Wanted(10_000);

    /// <summary>For cases that write files.</summary>
    public static int Slow { get; } = Wanted(1_000);

    static int Wanted(int usual) => int.TryParse(Environment.GetEnvironmentVariable("SOAK"), out int count) ? count : usual;
}

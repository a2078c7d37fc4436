namespace Korvane.Tests;

/// <summary>How many random cases a test tries: some thousands, or as many as SOAK says.</summary>
static class Trials
{
    public static int Count { get; } = int.TryParse(Environment.GetEnvironmentVariable("SOAK"), out int count) ? count : 10_000;
}

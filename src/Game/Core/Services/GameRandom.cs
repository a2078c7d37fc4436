namespace Korvane;

/// <summary>Chance in the client. One source for all, so that a seed repeats a run.</summary>
public static class GameRandom
{
    /// <summary>Tests put their own here.</summary>
    public static Random Source { get; set; } = new();

    public static void Seed(int seed) => Source = new Random(seed);

    /// <summary>From the first number up to, but without, the second.</summary>
    public static int Range(int from, int below) => Source.Next(from, below);

    /// <summary>Between the two, both possible.</summary>
    public static float Range(float from, float to) => from + (to - from) * (float)Source.NextDouble();

    /// <summary>True in so many cases of one.</summary>
    public static bool Chance(float share) => Source.NextDouble() < share;

    public static T Of<T>(IReadOnlyList<T> choices) => choices[Source.Next(choices.Count)];

    /// <summary>Anywhere in a circle around the origin, evenly.</summary>
    public static Vector2 InCircle(float radius)
    {
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        return new Vector2(sin, cos) * radius * MathF.Sqrt(Range(0f, 1f));
    }
}

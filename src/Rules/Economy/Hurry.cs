namespace Korvane;

public static class Hurry
{
    const int SecondsForOneGem = 600;

    /// <summary>What a video takes off a chest's time.</summary>
    public const int VideoMinutes = 30;

    /// <summary>What it costs not to wait any longer.</summary>
    public static int Gems(int seconds) => (Math.Max(seconds, 0) + SecondsForOneGem - 1) / SecondsForOneGem;
}

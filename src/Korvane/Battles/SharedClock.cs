namespace Korvane;

/// <summary>Date and time that pass only when a frame runs: what client and servers share in a fast run.</summary>
sealed class SharedClock : TimeProvider
{
    // Always the same start: the time enters the sums, and a seed shall give the same battle again.
    DateTimeOffset _now = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => _now;

    public void Advance(double seconds) => _now += TimeSpan.FromSeconds(seconds);
}

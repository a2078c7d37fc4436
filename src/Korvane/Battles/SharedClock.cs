namespace Korvane;

/// <summary>Date and time that pass only when a frame runs: what client and servers share in a fast run.</summary>
/// <param name="start">Without one always the same: the time enters the sums, and a seed shall give the same battle again.</param>
sealed class SharedClock(DateTimeOffset? start = null) : TimeProvider
{
    DateTimeOffset _now = start ?? new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => _now;

    public void Advance(double seconds) => _now += TimeSpan.FromSeconds(seconds);
}

namespace Korvane.Tests;

/// <summary>Date and time as a test wants them.</summary>
sealed class TestClock : TimeProvider
{
    DateTimeOffset _now = new(2026, 5, 6, 10, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => Zone;

    /// <summary>Where the players live.</summary>
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => _now;

    public void Advance(TimeSpan time) => _now += time;
}

namespace Korvane;

/// <summary>Date and time that pass only when a frame runs: what client and servers share in a fast run.</summary>
sealed class SharedClock : TimeProvider
{
    DateTimeOffset _now = DateTimeOffset.UtcNow;

    public override DateTimeOffset GetUtcNow() => _now;

    public void Advance(double seconds) => _now += TimeSpan.FromSeconds(seconds);
}

namespace Korvane.Tests;

/// <summary>A fresh session on a clock that stands still.</summary>
public abstract class SessionFixture
{
    protected static readonly DateTimeOffset Noon = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    protected SessionFixture()
    {
        PlayerPrefs.Clear();
        GameData.Start(new Clock { Wall = new Stopped() });
        GameData.MyPlayerInfo = new MyPlayer { Id = 7 };
    }

    protected sealed class Stopped(string zone = "UTC") : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.FindSystemTimeZoneById(zone);
        public override DateTimeOffset GetUtcNow() => Noon;
    }
}

using System.Globalization;

namespace Korvane.Tests;

public class CalendarTests
{
    /// <summary>In March a day lacks an hour in Paris, in October one has an hour more. In Havana that one has two midnights.</summary>
    [Theory]
    [InlineData("Europe/Paris", "2027-03-27T11:00:00Z", "2027-03-28T22:00:00Z")]
    [InlineData("Europe/Paris", "2027-10-30T10:00:00Z", "2027-10-31T23:00:00Z")]
    [InlineData("America/Havana", "2027-11-05T12:00:00Z", "2027-11-07T04:00:00Z")]
    public void Days_begin_at_midnight_also_when_the_clocks_change(string zone, string now, string begins)
    {
        var calendar = new Calendar(new Place(DateTimeOffset.Parse(now), zone));
        Assert.Equal(DateTimeOffset.Parse(begins).UtcDateTime, calendar.Begins(calendar.Day + 2));
    }

    /// <summary>A Thai machine counts the year 2027 as 2570.</summary>
    [Fact]
    public void Players_read_the_same_days_whatever_calendar_their_host_has()
    {
        var own = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = new("th-TH");
            Assert.StartsWith("2027.", new Calendar(new Place(DateTimeOffset.Parse("2027-07-01T12:00:00Z", CultureInfo.InvariantCulture))).Period(0, 1));
        }
        finally
        {
            CultureInfo.CurrentCulture = own;
        }
    }

    sealed class Place(DateTimeOffset now, string zone = "Europe/Paris") : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.FindSystemTimeZoneById(zone);

        public override DateTimeOffset GetUtcNow() => now;
    }
}

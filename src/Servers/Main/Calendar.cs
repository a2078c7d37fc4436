using System.Globalization;

namespace Korvane;

/// <summary>The servers' days, weeks and seasons. Messages carry times as seconds from now.</summary>
sealed class Calendar(TimeProvider wall)
{
    public const int SeasonDays = 30;

    /// <summary>Each season opens with a festival.</summary>
    public const int FestivalDays = 9;

    static readonly DateTime _firstMonday = new(2024, 1, 1);

    public DateTime Now => wall.GetUtcNow().UtcDateTime;

    /// <summary>Counts the days; each begins at the player's midnight.</summary>
    public int Day => (Here - _firstMonday).Days;

    public int Week => Day / 7;
    public int Season => Day / SeasonDays + 1;

    public int DayEnds => Until(Day + 1);
    public int WeekEnds => Until((Week + 1) * 7);
    public int SeasonEnds => Until(Season * SeasonDays);

    /// <summary>0 when there is none.</summary>
    public int FestivalEnds => Day % SeasonDays < FestivalDays ? Until(Day - Day % SeasonDays + FestivalDays) : 0;

    /// <summary>Some days of this season, or of one before, as players read them.</summary>
    /// <param name="from">Counted from the season's first, 0. Those before it are negative.</param>
    /// <param name="to">The first day after them.</param>
    public string Period(int from, int to)
    {
        var first = _firstMonday.AddDays(Day - Day % SeasonDays);
        return string.Create(CultureInfo.InvariantCulture, $"{first.AddDays(from):yyyy.M.d}~{first.AddDays(to - 1):yyyy.M.d}");
    }

    /// <summary>When a day begins, also where the clocks change before it. Where they then show midnight twice, it begins with the first.</summary>
    public DateTime Begins(int day)
    {
        var midnight = _firstMonday.AddDays(day);
        var zone = wall.LocalTimeZone;
        var offset = zone.IsAmbiguousTime(midnight) ? zone.GetAmbiguousTimeOffsets(midnight).Max() : zone.GetUtcOffset(midnight);
        return DateTime.SpecifyKind(midnight - offset, DateTimeKind.Utc);
    }

    /// <summary>Whole seconds until a day begins.</summary>
    public int Until(int day) => (int)Math.Ceiling((Begins(day) - Now).TotalSeconds);

    /// <summary>Whole seconds until then, 0 when it has passed.</summary>
    public int Until(DateTime then) => (int)Math.Clamp(Math.Ceiling((then - Now).TotalSeconds), 0, int.MaxValue);

    /// <summary>Whole seconds since then.</summary>
    public int Since(DateTime then) => (int)Math.Clamp((Now - then).TotalSeconds, 0, int.MaxValue);

    DateTime Here => wall.GetLocalNow().DateTime;
}

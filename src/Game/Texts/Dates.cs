using System.Globalization;

namespace Korvane;

/// <summary>Days as the player's language writes them.</summary>
public static class Dates
{
    const string Told = "yyyy.M.d";
    const char Until = '~';

    public static string Date(DateTimeOffset day) => Write(day.DateTime);

    /// <summary>Of this year.</summary>
    public static string Day(DateTimeOffset day)
    {
        string pattern = LanguagesTool.Culture.DateTimeFormat.MonthDayPattern.Replace("MMMM", "MMM");
        return day.ToString(pattern, LanguagesTool.Culture);
    }

    /// <summary>From day to day, as servers tell it: "2026.12.23~2026.12.30". What can't be read is shown as it stands.</summary>
    public static string Period(string told) =>
        told.Split(Until) is [var first, var last] && Read(first) is { } from && Read(last) is { } to ? $"{Write(from)}\u00A0– {Write(to)}" : told;

    /// <summary>The day on which a period begins.</summary>
    public static DateTime? FirstOf(string told) => Read(told.Split(Until)[0]);

    static DateTime? Read(string told) => DateTime.TryParseExact(told, Told, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;

    /// <summary>Without the marks by which some languages turn a date round within a sentence, but not where it stands alone.</summary>
    static string Write(DateTime day) => day.ToString("d", LanguagesTool.Culture).Replace("\u200F", "");
}

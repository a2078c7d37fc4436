using System.Globalization;

namespace Korvane;

/// <summary>What a language needs beside its texts.</summary>
static class Languages
{
    /// <summary>Half of its readers would take 12/10 for October, and half for December.</summary>
    static readonly CultureInfo _english = new("en-US") { DateTimeFormat = { ShortDatePattern = "MMM d, yyyy" } };

    static readonly string[] _names =
        ["Arabic", "ChineseTraditional", "English", "French", "German", "Italian", "Japanese", "Korean", "Portuguese", "Russian", "Spanish", "Thai", "Turkish"];

    /// <summary>The face of a script whose letters the game's own face lacks, or that its readers expect to look otherwise.</summary>
    public static Font? OwnFontOf(string language) => language switch
    {
        "Japanese" => App.Ins?.RFont,
        "Korean" => App.Ins?.HFont,
        "Russian" => App.Ins?.EFont,
        "Spanish" or "Portuguese" or "French" or "Turkish" => App.Ins?.XFont,
        "Thai" => App.Ins?.TFont,
        "ChineseTraditional" or "ChineseSimplified" => App.Ins?.CTFont,
        _ => null,
    };

    /// <summary>The face in which a language is written, whatever is spoken now.</summary>
    public static Font FontOf(string language) => OwnFontOf(language) ?? App.Ins?.GameFont ?? Font.Default;

    /// <summary>The language that is called so, or that has this culture, such as "de".</summary>
    public static string Named(string nameOrCulture) =>
        Array.Find(_names, name => name == nameOrCulture || CultureOf(name).Name.Equals(nameOrCulture, StringComparison.OrdinalIgnoreCase)) ?? "English";

    public static CultureInfo CultureOf(string language) => language switch
    {
        "Arabic" => CultureInfo.GetCultureInfo("ar"),
        "ChineseTraditional" => CultureInfo.GetCultureInfo("zh-Hant"),
        "French" => CultureInfo.GetCultureInfo("fr"),
        "German" => CultureInfo.GetCultureInfo("de"),
        "Italian" => CultureInfo.GetCultureInfo("it"),
        "Japanese" => CultureInfo.GetCultureInfo("ja"),
        "Korean" => CultureInfo.GetCultureInfo("ko"),
        "Portuguese" => CultureInfo.GetCultureInfo("pt"),
        "Russian" => CultureInfo.GetCultureInfo("ru"),
        "Spanish" => CultureInfo.GetCultureInfo("es"),
        "Thai" => CultureInfo.GetCultureInfo("th"),
        "Turkish" => CultureInfo.GetCultureInfo("tr"),
        _ => _english,
    };
}

using System.Globalization;

namespace Korvane;

/// <summary>What a language needs beside its texts.</summary>
static class Languages
{
    public static CultureInfo CultureOf(string language) => CultureInfo.GetCultureInfo(language switch
    {
        "Arabic" => "ar",
        "ChineseTraditional" => "zh-Hant",
        "French" => "fr",
        "German" => "de",
        "Italian" => "it",
        "Japanese" => "ja",
        "Korean" => "ko",
        "Portuguese" => "pt",
        "Russian" => "ru",
        "Spanish" => "es",
        "Thai" => "th",
        "Turkish" => "tr",
        _ => "en-US",
    });
}

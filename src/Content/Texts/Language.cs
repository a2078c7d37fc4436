namespace Content;

/// <summary>A language of the game: the name of its table, and its code in file names and locale data.</summary>
sealed record Language(string Name, string Code)
{
    public static readonly Language English = new("English", "en");

    public static readonly Language[] All =
    [
        new("Arabic", "ar"), new("ChineseTraditional", "zh-hant"), English, new("French", "fr"), new("German", "de"), new("Italian", "it"),
        new("Japanese", "ja"), new("Korean", "ko"), new("Portuguese", "pt"), new("Russian", "ru"), new("Spanish", "es"), new("Thai", "th"), new("Turkish", "tr"),
    ];
}

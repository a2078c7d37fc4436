using System.Globalization;

namespace Korvane;

/// <summary>The language that is spoken now, and its texts. Languages go by their English name in one word.</summary>
public static class LanguagesTool
{
    const string Prefix = "languages_";

    static string _table = Prefix + "English";

    public static Font GameFont { get; private set; } = Font.Default;

    /// <summary>Accents and marks of this language need the full height of a line.</summary>
    public static bool NeedChangeLineSpacing { get; private set; }

    /// <summary>Upper and lower case as this language has them, and its numbers.</summary>
    public static CultureInfo Culture { get; private set; } = Languages.CultureOf("English");

    /// <summary>Every language that has texts, with the name that it gives itself.</summary>
    public static List<(string Name, string OwnName)> All =>
    [
        .. CfgMgr.TableNames.Where(table => table.StartsWith(Prefix, StringComparison.Ordinal))
            .Select(table => (table[Prefix.Length..], CfgMgr.GetTexts(table)!.GetText("language_name")!)),
    ];

    /// <summary>After every switch, when everything that shows a text writes it anew.</summary>
    public static event Action? OnLanguageChange;

    public static void ResetLanguage(string languageName)
    {
        _table = Prefix + languageName;
        GameData.IsRTLLanguage = languageName == "Arabic";
        var own = Languages.OwnFontOf(languageName);
        GameFont = own ?? App.Ins?.GameFont ?? Font.Default;
        NeedChangeLineSpacing = own != null;
        Culture = Languages.CultureOf(languageName);
        OnLanguageChange?.Invoke();
    }

    public static string GetString(ReadOnlySpan<char> key) => CfgMgr.GetTexts(_table)?.GetText(key) ?? CfgMgr.NoSuchKey;

    /// <summary>The text with the values in its places #{0}, #{1} …; a value that is null leaves nothing there.</summary>
    public static string ConvertKey(ReadOnlySpan<char> key, params string?[]? values) => TextPlaces.Fill(GetString(key), values);

    /// <summary>
    /// Puts its text in place of the first key that stands between [[ and ]]; what follows a second pair is dropped.
    /// A text without a key comes back as the same object.
    /// </summary>
    public static string Resolve(string text, params string?[]? values)
    {
        int open = text.IndexOf("[[", StringComparison.Ordinal);
        if (open < 0) return text;
        var key = UpTo("[[", text.AsSpan(open + 2));
        int close = key.IndexOf("]]");
        if (close < 0) return text;
        var after = UpTo("]]", key[(close + 2)..]);

        string found = ConvertKey(key[..close], values);
        // Some texts end in a space for the figure that may follow.
        if (after.IsEmpty) found = found.TrimEnd();
        return open == 0 && after.IsEmpty ? found : string.Concat(text.AsSpan(0, open), found, after);
    }

    /// <summary>What the row of a table that has a column for each language says in this one.</summary>
    public static string Column(object row) => (string)row.GetType().GetProperty(GameData.Language)!.GetValue(row)!;

    /// <summary>Gives a text the face of the language.</summary>
    public static void Dress(Text text)
    {
        text.Font = GameFont;
        if (NeedChangeLineSpacing) text.LineSpacing = 1;
    }

    /// <summary>With its digits in groups, as the language has them.</summary>
    public static string Number(long value) => value.ToString("N0", Culture);

    /// <summary>With as many digits as one cares for.</summary>
    public static string Number(float value) => value.ToString(Math.Abs(value) switch { >= 1000 => "N0", >= 10 => "0.#", _ => "0.##" }, Culture);

    /// <summary>A share such as 0.3 as the language writes it in per cent.</summary>
    public static string Percent(float share) => share.ToString("P0", Culture);

    static ReadOnlySpan<char> UpTo(string mark, ReadOnlySpan<char> text) => text.IndexOf(mark) is >= 0 and var end ? text[..end] : text;
}

using System.Text.RegularExpressions;

namespace Content;

/// <summary>Each text has the places, marks and lines of the English one.</summary>
sealed partial class TextChecks(TextFile[] texts, TextNeeds needs)
{
    readonly TextFile _english = texts.Single(text => text.Language == Language.English);

    public void Run()
    {
        foreach (var (key, places, line) in needs.All)
        {
            if (!_english.Texts.TryGetValue(key, out string? text)) needs.Fault(line, $"the text {key} is missing");
            else if (In(text, Places()).Find(place => !places.Contains(place)) is { } unfilled) _english.Fault(key, $"nobody fills {unfilled} in");
        }
        foreach (var language in texts)
            foreach (var (key, text) in language.Texts) Compare(language, key, text);
        foreach (var name in texts.GroupBy(language => language.Texts.GetValueOrDefault("language_name")).Where(name => name.Count() > 1))
            name.Last().Fault("language_name", "another language has the same name");
    }

    void Compare(TextFile language, string key, string text)
    {
        if (!_english.Texts.TryGetValue(key, out string? english)) language.Fault(key, "is no key of the English texts");
        else if (text == "") language.Fault(key, "is empty");
        else if (!In(text, Places()).ToHashSet().SetEquals(In(english, Places()))) language.Fault(key, "has other #{…} than the English text");
        else if (!In(text, Marks()).SequenceEqual(In(english, Marks()))) language.Fault(key, "has other <…> than the English text");
    }

    static List<string> In(string text, Regex parts) => [.. parts.Matches(text).Select(part => part.Value)];

    [GeneratedRegex(@"#\{\d+\}")]
    private static partial Regex Places();

    [GeneratedRegex("<[^>]+>")]
    private static partial Regex Marks();
}

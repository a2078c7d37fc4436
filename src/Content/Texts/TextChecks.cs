using System.Text.RegularExpressions;

namespace Content;

/// <summary>Each language has every text, with the places, marks and lines of the English one.</summary>
sealed partial class TextChecks(TextFile[] texts, TextNeeds needs)
{
    readonly TextFile _english = texts.Single(text => text.Language == Language.English);

    public void Run()
    {
        foreach (var (key, places, line) in needs.All)
        {
            if (!_english.Texts.TryGetValue(key, out string? text)) needs.Fault(line, $"the text {key} is missing");
            else if (Places().Matches(text).Select(place => place.Value).FirstOrDefault(place => !places.Contains(place)) is { } unfilled) _english.Fault(key, $"nobody fills {unfilled} in");
        }
        foreach (var language in texts)
        {
            foreach (var (key, text) in language.Texts) Compare(language, key, text);
            foreach (string key in _english.Texts.Keys.Except(language.Texts.Keys)) language.Fault(key, "is missing");
        }
        foreach (var name in texts.GroupBy(language => language.Texts.GetValueOrDefault("language_name")).Where(name => name.Count() > 1))
            name.Last().Fault("language_name", "another language has the same name");
    }

    void Compare(TextFile language, string key, string text)
    {
        if (!_english.Texts.TryGetValue(key, out string? english)) language.Fault(key, "is no key of the English texts");
        else if (text == "") language.Fault(key, "is empty");
        else if (!Places().Matches(text).Select(place => place.Value).ToHashSet().SetEquals(Places().Matches(english).Select(place => place.Value))) language.Fault(key, "has other #{…} than the English text");
        else if (!Marks().Matches(text).Select(mark => mark.Value).SequenceEqual(Marks().Matches(english).Select(mark => mark.Value))) language.Fault(key, "has other <…> than the English text");
    }

    [GeneratedRegex(@"#\{\d+\}")]
    private static partial Regex Places();

    [GeneratedRegex("<[^>]+>")]
    private static partial Regex Marks();
}

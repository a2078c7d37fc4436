using System.Text.RegularExpressions;

namespace Korvane;

/// <summary>Writes texts in the letter case of a label, by the rules of the language. Colour marks stay as they are.</summary>
static partial class Casing
{
    public static string Apply(this CharCase letterCase, string text) => text.Contains('<')
        ? string.Concat(Marks().Split(text).Select(part => part.StartsWith('<') && Marks().IsMatch(part) ? part : letterCase.Write(part)))
        : letterCase.Write(text);

    static string Write(this CharCase letterCase, string text)
    {
        var rules = LanguagesTool.Culture.TextInfo;
        return letterCase switch
        {
            CharCase.UPPER => rules.ToUpper(text),
            CharCase.lower => rules.ToLower(text),
            CharCase.Title => rules.ToTitleCase(text),
            CharCase.FirstUp when text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var first, .. var others] =>
                string.Join(' ', [rules.ToTitleCase(first), .. others]),
            CharCase.FirstUp => "",
            _ => text,
        };
    }

    [GeneratedRegex("(</?(?:color|size)[^>]*>)")]
    private static partial Regex Marks();
}

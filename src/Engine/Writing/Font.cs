namespace Engine;

/// <summary>
/// How the readers of a language know their letters: the same Chinese character looks different to a Japanese.
/// Each font writes every script; the style decides between heavy letters and those for sentences.
/// </summary>
public sealed class Font
{
    public static readonly Font
        Default = new("en"), Latin = new("fr"), Russian = new("ru"), Thai = new("th"),
        Japanese = new("ja"), Korean = new("ko"), Chinese = new("zh-Hant");

    /// <summary>Stands for what cannot be written, such as a small picture or half a character in a player's name.</summary>
    internal const char Broken = '\u25A1';

    readonly bool _isEastern;

    Font(string language)
    {
        Language = new(language);
        _isEastern = language is "ja" or "ko" or "zh-Hant";
    }

    internal HarfBuzzSharp.Language Language { get; }

    /// <summary>The file that writes a letter; East, which has the sign for it, if none does.</summary>
    internal FontFile FileFor(char letter, FontFile first)
    {
        // Dashes, quotes and dots are wide between wide letters.
        if (_isEastern && letter is >= '\u2010' and < '\u2030') return FontFile.East;
        if (first.Has(letter)) return first;
        if (letter is >= '\u0600' and < '\u0780' or >= '\uFB50' and < '\uFF00') return FontFile.Arabic;
        if (letter is >= '\u0E00' and < '\u0E80') return FontFile.Thai;
        return FontFile.Latin.Has(letter) ? FontFile.Latin : FontFile.East;
    }
}

namespace Korvane;

/// <summary>What players write is shown letter for letter, whatever it says.</summary>
public static class PlayerText
{
    const char Joiner = '\u2060';
    const string Clockwork = "[[clockwork_";

    /// <summary>Breaks keys and colour marks apart with a letter that nobody sees.</summary>
    public static string Plain(this string written) => written.Replace("[[", $"[{Joiner}[").Replace("<", $"<{Joiner}");

    /// <summary>The servers' clockwork crews speak in keys, so everybody hears them in his own language.</summary>
    public static string Heard(this string said) => said.StartsWith(Clockwork, StringComparison.Ordinal) ? LanguagesTool.Resolve(said) : said;
}

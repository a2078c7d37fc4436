namespace Korvane;

/// <summary>What players write is shown letter for letter, whatever it says.</summary>
public static class PlayerText
{
    const char Joiner = '\u2060';

    /// <summary>Breaks keys and colour marks apart with a letter that nobody sees.</summary>
    public static string Plain(this string written) => written.Replace("[[", $"[{Joiner}[").Replace("<", $"<{Joiner}");
}

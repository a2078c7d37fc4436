using System.Globalization;

namespace Engine;

/// <summary>
/// A text's tags, taken out of it: &lt;color=#RRGGBB&gt; or with AA, and &lt;size=n&gt;, each until its end tag, also in capitals.
/// Anything else in brackets is text, also a tag with an invisible joiner (U+2060) in it.
/// </summary>
static class Markup
{
    /// <summary>How the letters from a place on look, until the next mark.</summary>
    public readonly record struct Mark(int From, Color? Color, float? Size);

    /// <summary>Writes the bare text and its marks.</summary>
    public static void Read(string text, List<char> letters, List<Mark> marks)
    {
        Color? color = null;
        float? size = null;
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] == '<' && text.IndexOf('>', i) is > 0 and var end && Read(text.AsSpan(i + 1, end - i - 1), ref color, ref size))
            {
                marks.Add(new(letters.Count, color, size));
                i = end;
            }
            else letters.Add(text[i]);
        }
    }

    static bool Read(ReadOnlySpan<char> tag, ref Color? color, ref float? size)
    {
        const StringComparison anyCase = StringComparison.OrdinalIgnoreCase;
        if (tag.Equals("/color", anyCase)) color = null;
        else if (tag.Equals("/size", anyCase)) size = null;
        else if (tag.StartsWith("size=", anyCase) && float.TryParse(tag[5..], CultureInfo.InvariantCulture, out float number) && number is > 0 and < 1000) size = number;
        else if (tag.StartsWith("color=", anyCase) && Color.TryParse(tag[6..], out var read)) color = read;
        else return false;
        return true;
    }
}

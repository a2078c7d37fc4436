namespace Engine;

/// <summary>
/// Which way each letter of a line runs when scripts are mixed: even levels to the right, odd ones to the left, higher ones
/// inside lower ones. Follows the Unicode rules for text without control characters, which a player's name could misuse.
/// </summary>
static class Directions
{
    enum Kind : byte { Left, Right, Digit, ArabicDigit, Sign, Unit, Separator, Mark, Neutral }

    /// <summary>Whether the text begins with letters that run to the left.</summary>
    public static bool BeginsLeftwards(ReadOnlySpan<char> text)
    {
        foreach (char letter in text)
            switch (Of(letter))
            {
                case Kind.Left: return false;
                case Kind.Right: return true;
            }
        return false;
    }

    public static bool HasLeftwards(ReadOnlySpan<char> text)
    {
        foreach (char letter in text)
            if (letter >= 0x590 && Of(letter) is Kind.Right or Kind.ArabicDigit) return true;
        return false;
    }

    public static void Find(ReadOnlySpan<char> text, bool leftwards, Span<byte> levels)
    {
        Span<Kind> kinds = text.Length <= 512 ? stackalloc Kind[text.Length] : new Kind[text.Length];
        for (int i = 0; i < text.Length; i++)
        {
            kinds[i] = Of(text[i]);
            if (kinds[i] == Kind.Mark) kinds[i] = i > 0 ? kinds[i - 1] : Kind.Neutral;
        }
        JoinNumbers(kinds, leftwards);
        JoinNeutrals(kinds, leftwards);
        for (int i = 0; i < text.Length; i++)
            levels[i] = kinds[i] switch { Kind.Left => (byte)(leftwards ? 2 : 0), Kind.Right => 1, _ => 2 };
    }

    /// <summary>Signs, units and separators belong to the number they touch; a number after Latin letters runs with them.</summary>
    static void JoinNumbers(Span<Kind> kinds, bool leftwards)
    {
        for (int i = 0; i < kinds.Length; i++)
        {
            Kind before = i > 0 ? kinds[i - 1] : Kind.Neutral, after = i + 1 < kinds.Length ? kinds[i + 1] : Kind.Neutral;
            bool isBetween = kinds[i] is Kind.Sign or Kind.Separator && before is Kind.Digit or Kind.ArabicDigit && after is Kind.Digit or Kind.ArabicDigit;
            if (isBetween) kinds[i] = before;
            else if (kinds[i] == Kind.Unit && (before == Kind.Digit || NextIsDigit(kinds, i))) kinds[i] = Kind.Digit;
            else if (kinds[i] is Kind.Sign or Kind.Separator or Kind.Unit) kinds[i] = Kind.Neutral;
        }
        var strong = leftwards ? Kind.Right : Kind.Left;
        for (int i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] is Kind.Left or Kind.Right) strong = kinds[i];
            if (kinds[i] == Kind.Digit && strong == Kind.Left) kinds[i] = Kind.Left;
        }
    }

    static bool NextIsDigit(Span<Kind> kinds, int i)
    {
        while (i < kinds.Length && kinds[i] == Kind.Unit) i++;
        return i < kinds.Length && kinds[i] == Kind.Digit;
    }

    /// <summary>Spaces and the like run with their neighbours if these agree, else with the line.</summary>
    static void JoinNeutrals(Span<Kind> kinds, bool leftwards)
    {
        var line = leftwards ? Kind.Right : Kind.Left;
        for (int i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != Kind.Neutral) continue;
            int end = i;
            while (end < kinds.Length && kinds[end] == Kind.Neutral) end++;
            Kind before = i > 0 ? Way(kinds[i - 1]) : line, after = end < kinds.Length ? Way(kinds[end]) : line;
            kinds[i..end].Fill(before == after ? before : line);
            i = end - 1;
        }
    }

    static Kind Way(Kind kind) => kind == Kind.Left ? Kind.Left : Kind.Right;

    static Kind Of(char letter) => letter switch
    {
        >= '0' and <= '9' or >= '\u06F0' and <= '\u06F9' => Kind.Digit,
        '+' or '-' or '\u2212' => Kind.Sign,
        '#' or '$' or '%' or '°' or '£' or '¥' or '\u20AC' or '\u2030' => Kind.Unit,
        ',' or '.' or '/' or ':' or '\u00A0' => Kind.Separator,
        < '\u0300' => char.IsLetter(letter) ? Kind.Left : Kind.Neutral,
        >= '\u064B' and <= '\u065F' or '\u0670' or >= '\u0300' and < '\u0370' => Kind.Mark,
        >= '\u0660' and <= '\u0669' or '\u066B' or '\u066C' => Kind.ArabicDigit,
        >= '\u0590' and < '\u0900' or >= '\uFB1D' and < '\uFE00' or >= '\uFE70' and < '\uFEFF' => Kind.Right,
        _ => char.IsLetterOrDigit(letter) || char.IsSurrogate(letter) || char.GetUnicodeCategory(letter) is System.Globalization.UnicodeCategory.NonSpacingMark ? Kind.Left : Kind.Neutral,
    };
}

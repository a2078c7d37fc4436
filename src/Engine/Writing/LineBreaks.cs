namespace Engine;

/// <summary>
/// Where a line may end: after a space, a hyphen or a zero-width space, which Thai texts have between words, and between
/// Japanese or Chinese characters, but not before a sign that closes nor after one that opens. Japanese words stay whole if they can.
/// </summary>
static class LineBreaks
{
    const string Closing = "、。，．・：；？！」』）】〉》〕］｝”’…‥ーゝゞ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%％℃,.:;?!)]}»";
    const string Opening = "「『（【〈《〔［｛“‘([{«¿¡#＃￥$";

    /// <summary>A single one of these between other characters ends a phrase; others join two parts of a word, as in 受け取る.</summary>
    const string Particles = "のにはがでともへやかるな";

    /// <summary>They belong to what follows.</summary>
    const string Prefixes = "おご";

    /// <param name="at">The letter that would begin the next line, from 1.</param>
    public static LineEnd Before(ReadOnlySpan<char> text, int at, bool isJapanese)
    {
        char before = text[at - 1], after = text[at];
        if (after is ' ' or '\u200B') return LineEnd.Never;
        if (before is ' ' or '\u200B') return at > 1 && text[at - 2] is '.' or '!' or '?' or '؟' ? LineEnd.Best : LineEnd.Good;
        if (before is '-' or '\u2013' or '\u2014') return char.IsLetter(after) ? LineEnd.Good : LineEnd.Never;
        if (!IsWide(before) && !IsWide(after) || Closing.Contains(after) || Opening.Contains(before)) return LineEnd.Never;
        if (before is '。' or '！' or '？' or '，' or '；') return LineEnd.Best;      // Chinese commas part whole sentences
        if (Closing.Contains(before) && before is not ('ー' or '々') && !IsKana(before) || Opening.Contains(after)) return LineEnd.Good;
        if (!isJapanese) return IsWide(before) ? LineEnd.Good : LineEnd.Possible;      // a number and what it counts
        bool endsPhrase = before == 'を' || IsHiragana(before) && !IsHiragana(after) && !Prefixes.Contains(before) && (Particles.Contains(before) || at > 1 && IsHiragana(text[at - 2]));
        return endsPhrase ? LineEnd.Good : LineEnd.Possible;
    }

    /// <summary>Written without spaces. Korean has them.</summary>
    static bool IsWide(char letter) => letter is >= '\u3000' and < '\u3130' or >= '\u3200' and < '\uA000' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFA0';

    static bool IsHiragana(char letter) => letter is >= '\u3041' and < '\u30A0';

    static bool IsKana(char letter) => letter is >= '\u3041' and < '\u3100' and not '・';
}

namespace Engine;

/// <summary>
/// Where a line may end: after a space, a hyphen or a zero-width space, which Thai texts have between words, and between
/// Japanese or Chinese characters, but not before a sign that closes nor after one that opens.
/// </summary>
static class LineBreaks
{
    const string Closing = "、。，．・：；？！」』）】〉》〕］｝”’…‥ーゝゞ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%％℃,.:;?!)]}»";
    const string Opening = "「『（【〈《〔［｛“‘([{«¿¡#＃￥$";

    public static bool IsBetween(char before, char after)
    {
        if (after is ' ' or '\u200B') return false;
        if (before is ' ' or '\u200B') return true;
        if (before is '-' or '\u2013' or '\u2014') return char.IsLetter(after);
        if (!IsWide(before) && !IsWide(after)) return false;
        return !Closing.Contains(after) && !Opening.Contains(before);
    }

    /// <summary>Written without spaces. Korean has them.</summary>
    static bool IsWide(char letter) => letter is >= '\u3000' and < '\u3130' or >= '\u3200' and < '\uA000' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFA0';
}

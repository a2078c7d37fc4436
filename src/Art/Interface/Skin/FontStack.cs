using System.Text;

namespace Art;

/// <summary>
/// Which face writes which letter. Debian's packages: fonts-cantarell (Latin, Cyrillic), fonts-noto-core (Arabic, Thai and
/// what is rare), fonts-noto-cjk (Japanese, Korean, Chinese). Cantarell is heavy and friendly at once, and open at small sizes.
/// </summary>
public sealed class FontStack
{
    static readonly FontStack _display = new("Cantarell-ExtraBold.otf"), _text = new("Cantarell-Bold.otf");

    public static FontStack Of(Typeface face) => face == Typeface.Text ? _text : _display;

    static readonly Lazy<FontFace?[]> _others = new(() =>
        [FontFace.Find("NotoSansArabic-Bold.ttf"), FontFace.Find("NotoSansThai-Bold.ttf"), FontFace.Find("NotoSans-Bold.ttf")]);

    /// <summary>One file draws the same Chinese character as Japanese, Korean or Chinese readers know it.</summary>
    static readonly Lazy<FontFace?[]> _eastAsian = new(() => [.. Enumerable.Range(0, 3).Select(i => FontFace.Find("NotoSansCJK-Bold.ttc", i))]);

    readonly Lazy<FontFace> _first;

    FontStack(string file) => _first = new(() => FontFace.Find(file) ?? throw new FileNotFoundException($"{file} comes with the package fonts-cantarell."));

    /// <summary>The faces for a text, the favourite first.</summary>
    public FontFace[] For(string text)
    {
        if (text.All(c => c < 0x590)) return [_first.Value, .. _others.Value.OfType<FontFace>()];
        int reader = text.Any(c => c is >= '\u3040' and < '\u3100') ? 0 : text.Any(c => c is >= '\uAC00' and < '\uD7B0') ? 1 : 2;
        return [_first.Value, .. _others.Value.Append(_eastAsian.Value[reader]).OfType<FontFace>()];
    }
}

using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Art;

/// <summary>A line of text as one figure of height 1, the baseline at y = 0: Arabic is joined and runs to the left, Thai marks sit where they belong.</summary>
public sealed class TextLine
{
    TextLine(SKPath figure, float width) => (Figure, Width) = (figure, width);

    public SKPath Figure { get; }
    public float Width { get; }

    public static TextLine Of(string text, Typeface face) => Of(text, FontStack.Of(face));

    static TextLine Of(string text, FontStack fonts)
    {
        bool leftwards = IsLeftwards(text.FirstOrDefault(char.IsLetter));
        var runs = Runs(text, fonts.For(text), leftwards);
        if (leftwards) runs.Reverse();
        using var builder = new SKPathBuilder();
        float x = 0;
        foreach (var run in runs) x = Draw(run.Text, run.Face, run.Leftwards, builder, x);
        return new(builder.Detach(), x);
    }

    /// <summary>Parts of one face and one direction. Spaces and signs go with their neighbours if these agree, else with the whole text.</summary>
    static List<(string Text, FontFace Face, bool Leftwards)> Runs(string text, FontFace[] faces, bool whole)
    {
        var runs = new List<(string Text, FontFace Face, bool Leftwards)>();
        for (int i = 0; i < text.Length; i += char.IsSurrogatePair(text, i) ? 2 : 1)
        {
            int letter = char.ConvertToUtf32(text, i);
            var last = runs.Count > 0 ? runs[^1] : default;
            bool neutral = !char.IsLetterOrDigit(text, i) && !char.IsSurrogate(text[i]), after = IsLeftwards(text.Skip(i).FirstOrDefault(char.IsLetterOrDigit));
            bool leftwards = !neutral ? IsLeftwards(text[i]) : last.Leftwards == after ? after : whole;
            var face = neutral && last.Face?.Has(letter) == true ? last.Face : faces.FirstOrDefault(f => f.Has(letter)) ?? faces[0];
            if (face == last.Face && leftwards == last.Leftwards) runs[^1] = last with { Text = last.Text + char.ConvertFromUtf32(letter) };
            else runs.Add((char.ConvertFromUtf32(letter), face, leftwards));
        }
        return runs;
    }

    static float Draw(string text, FontFace face, bool leftwards, SKPathBuilder builder, float x)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        buffer.Direction = leftwards ? Direction.RightToLeft : Direction.LeftToRight;
        face.Shaped.Shape(buffer);
        const float unit = FontFace.Unit;
        foreach (var (glyph, place) in buffer.GlyphInfos.Zip(buffer.GlyphPositions))
        {
            if (face.Drawn.GetGlyphPath((ushort)glyph.Codepoint) is { } figure)
                builder.AddPath(figure, x + place.XOffset / unit, -place.YOffset / unit, SKPathAddMode.Append);
            x += place.XAdvance / unit;
        }
        return x;
    }

    /// <summary>Hebrew and Arabic letters, but not Arabic digits.</summary>
    static bool IsLeftwards(char letter) => letter is >= '\u0590' and < '\u0660' or > '\u0669' and < '\u0900' or >= '\uFB1D' and <= '\uFEFC';
}

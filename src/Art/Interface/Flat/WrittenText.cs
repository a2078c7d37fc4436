using System.Collections.Concurrent;
using SkiaSharp;

namespace Art;

/// <summary>The letters of a text, ready to be drawn several times. Skia keeps each letter that it has drawn once.</summary>
sealed class WrittenText : IDisposable
{
    static readonly ConcurrentDictionary<FontFile, SKTypeface> _files = [];

    readonly List<(SKTextBlob Letters, float Size, Color? Color)> _parts = [];

    public WrittenText(TextLayout text, float scale)
    {
        var letters = text.Letters.AsSpan();
        for (int from = 0, to; from < letters.Length; from = to)
        {
            var first = letters[from];
            for (to = from + 1; to < letters.Length && letters[to].File == first.File && letters[to].Size == first.Size && letters[to].Color == first.Color; to++) { }
            _parts.Add((Part(letters[from..to], scale), first.Size * scale, first.Color));
        }
    }

    /// <param name="grown">Makes the letters heavier and their corners round, as a part of their size.</param>
    /// <param name="drop">Moves them down, as a part of their size.</param>
    public void Draw(SKCanvas canvas, Color color, float grown, float drop = 0, bool ownColors = false)
    {
        foreach (var (letters, size, own) in _parts)
        {
            using var paint = new SKPaint
            {
                IsAntialias = true, Color = (ownColors ? own ?? color : color).ToSkia(), StrokeWidth = grown * size, StrokeJoin = SKStrokeJoin.Round,
                Style = grown > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            };
            canvas.DrawText(letters, 0, drop * size, paint);
        }
    }

    public void Dispose()
    {
        foreach (var (letters, _, _) in _parts) letters.Dispose();
    }

    /// <summary>The outline of a letter, its origin on the base line; a space has none.</summary>
    public static SKPath? Figure(in Glyph letter)
    {
        using var font = new SKFont(Open(letter.File), letter.Size) { Hinting = SKFontHinting.None };
        return font.GetGlyphPath(letter.Figure);
    }

    /// <summary>Opens the largest font, which takes a tenth of a second, before somebody appears whose name needs it.</summary>
    public static void OpenFonts()
    {
        var name = new Text(Lettering.Title) { Content = "海あ한" };
        _ = new Node("Name") { name };
        using var letters = new WrittenText(name.Layout, 1);
        using var sheet = new SKBitmap(64, 64);
        using var canvas = new SKCanvas(sheet);
        letters.Draw(canvas, Color.White, 0.1f);
    }

    static SKTypeface Open(FontFile file) =>
        _files.GetOrAdd(file, file => SKTypeface.FromFile(file.Path) ?? throw new FileNotFoundException($"The font {file.Path} cannot be read."));

    static SKTextBlob Part(ReadOnlySpan<Glyph> letters, float scale)
    {
        using var font = new SKFont(Open(letters[0].File), letters[0].Size * scale) { Hinting = SKFontHinting.None, Subpixel = true, Edging = SKFontEdging.Antialias };
        using var builder = new SKTextBlobBuilder();
        var part = builder.AllocatePositionedRun(font, letters.Length);
        for (int i = 0; i < letters.Length; i++)
        {
            part.Glyphs[i] = letters[i].Figure;
            part.Positions[i] = new(letters[i].At.X * scale, letters[i].At.Y * scale);
        }
        return builder.Build()!;
    }
}

using SkiaSharp;

namespace Art;

/// <summary>A line of text as one figure of height 1, the baseline at y = 0, to be cut, bent or gilded.</summary>
public sealed class TextLine
{
    TextLine(SKPath figure, float width) => (Figure, Width) = (figure, width);

    public SKPath Figure { get; }
    public float Width { get; }

    public static TextLine Of(string text, Typeface face)
    {
        const float size = 100;
        var line = new Text(new Lettering(size) { Face = face }) { Content = text, HasMarkup = false };
        _ = new Node("Line") { line };
        using var builder = new SKPathBuilder();
        foreach (var letter in line.Layout.Letters)
            if (WrittenText.Figure(letter) is { } figure) builder.AddPath(figure, letter.At.X, letter.At.Y - BaseLine * size, SKPathAddMode.Append);
        using var whole = builder.Detach();
        var shrunk = new SKPath();
        whole.Transform(SKMatrix.CreateScale(1 / size, 1 / size), shrunk);
        return new(shrunk, line.Layout.Size.X / size);
    }

    /// <summary>Where the letters stand on their line, from its top.</summary>
    const float BaseLine = TextLayout.BaseLine;
}

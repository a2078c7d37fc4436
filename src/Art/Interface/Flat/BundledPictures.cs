using SkiaSharp;

namespace Art;

/// <summary>Pictures that were painted elsewhere, in the size that they have.</summary>
static class BundledPictures
{
    static readonly SKSamplingOptions _smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Nothing for what is no picture.</summary>
    public static FlatThing? Find(string path)
    {
        if (Bundle.Read(path) is not { } data || SKImage.FromEncodedData(data) is not { } picture) return null;
        return new("came with the season", (canvas, area) => canvas.DrawImage(picture, area, _smooth)) { Size = new(picture.Width, picture.Height), Margin = 0 };
    }
}

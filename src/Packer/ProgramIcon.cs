using SkiaSharp;

namespace Packer;

/// <summary>The picture that Windows shows for the program's file: the one that its window has, in all sizes that are asked for.</summary>
static class ProgramIcon
{
    static readonly int[] _sizes = [16, 24, 32, 48, 64, 256];

    public static void Save()
    {
        using var writer = new BinaryWriter(Pack.Create("Korvane.ico"));
        writer.Write([0, 0, 1, 0, (byte)_sizes.Length, 0]);
        var pictures = _sizes.Select(Draw).ToArray();
        int at = 6 + 16 * _sizes.Length;
        foreach (var (size, picture) in _sizes.Zip(pictures))
        {
            byte side = (byte)size;     // 256 is written as 0
            writer.Write([side, side, 0, 0, 1, 0, 32, 0]);
            writer.Write(picture.Length);
            writer.Write(at);
            at += picture.Length;
        }
        foreach (byte[] picture in pictures) writer.Write(picture);
    }

    static byte[] Draw(int size)
    {
        using var bitmap = new SKBitmap(size, size);
        using var canvas = new SKCanvas(bitmap);
        var thing = FlatThings.Find("app_icon")!;
        canvas.Scale(size / thing.Size.Width);
        thing.Draw(canvas, SKRect.Create(thing.Size));
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}

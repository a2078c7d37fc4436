using System.Numerics;
using SkiaSharp;

namespace Desktop;

/// <summary>Takes still pictures of a scene: twice as wide and high as asked, four times with a slightly moved camera, then averaged.</summary>
public sealed class Photo(Scene scene, int width, int height, Quality quality)
{
    static readonly Vector2[] _shifts = [new(-0.375f, -0.125f), new(0.125f, -0.375f), new(0.375f, 0.125f), new(-0.125f, 0.375f)];

    readonly Target _large = new(width * 2, height * 2);
    SceneRenderer? _renderer;

    public SKBitmap Take()
    {
        _renderer ??= new(scene, quality, _large);
        var sums = new int[width * height * 3];
        foreach (var shift in _shifts)
        {
            _renderer.Draw(shift / new Vector2(width, height));
            Add(_large.Read(), sums);
        }

        var photo = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        var result = photo.GetPixelSpan();
        for (int i = 0; i < width * height; i++)
        {
            for (int part = 0; part < 3; part++) result[i * 4 + part] = (byte)((sums[i * 3 + part] + 8) / 16);
            result[i * 4 + 3] = 255;
        }
        if (scene.Overlay is not null) Overlay.Paint(photo, scene.Overlay);
        return photo;
    }

    public static void Save(SKBitmap photo, string file)
    {
        using var stream = File.Create(file);
        photo.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    void Add(byte[] pixels, int[] sums) => Parallel.For(0, height, y =>
    {
        for (int x = 0; x < width; x++)
            for (int part = 0; part < 3; part++)
            {
                int at = (y * 2 * width * 2 + x * 2) * 4 + part;
                sums[(y * width + x) * 3 + part] += pixels[at] + pixels[at + 4] + pixels[at + width * 8] + pixels[at + width * 8 + 4];
            }
    });
}

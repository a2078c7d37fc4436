using System.Collections.Concurrent;
using SkiaSharp;

namespace Art;

/// <summary>The packed pictures of models. Read ones stay until memory is cleared: what is drawn with them is kept on the graphics card.</summary>
static class Photos
{
    static readonly SKSamplingOptions _smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    static readonly ConcurrentDictionary<string, WeakReference<SKImage>> _read = [];

    /// <summary>As large as the place allows, standing on its lower edge, with a soft shadow. Without the packed art its place stays empty.</summary>
    public static void Draw(SKCanvas canvas, string name, SKRect place)
    {
        if (Find(name) is not { } photo) return;
        float size = Math.Min(place.Width / photo.Width, place.Height / photo.Height), width = photo.Width * size;
        using var shadow = SKImageFilter.CreateDropShadow(0, 4, 4, 4, Palette.DeepInk.ToSkia(0.5f));
        using var paint = new SKPaint { ImageFilter = shadow };
        canvas.DrawImage(photo, SKRect.Create(place.MidX - width / 2, place.Bottom - photo.Height * size, width, photo.Height * size), _smooth, paint);
        GC.KeepAlive(photo);
    }

    /// <summary>Over the whole place; what stands out on two sides is cut off.</summary>
    public static void Cover(SKCanvas canvas, string name, SKRect place)
    {
        if (Find(name) is not { } photo) return;
        float size = Math.Max(place.Width / photo.Width, place.Height / photo.Height), width = photo.Width * size, height = photo.Height * size;
        canvas.DrawImage(photo, SKRect.Create(place.MidX - width / 2, place.MidY - height / 2, width, height), _smooth);
        GC.KeepAlive(photo);
    }

    static SKImage? Find(string name)
    {
        if (_read.TryGetValue(name, out var known) && known.TryGetTarget(out var photo)) return photo;
        photo = Read(name);
        if (photo != null) _read[name] = new(photo);
        return photo;
    }

    static SKImage? Read(string name)
    {
        using var file = Pack.Open($"Photos/{name}.webp");
        if (file == null) return null;
        using var packed = SKImage.FromEncodedData(file);
        return packed.ToRasterImage(ensurePixelData: true);
    }
}

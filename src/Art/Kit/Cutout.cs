using SkiaSharp;

namespace Art;

/// <summary>A toy by itself and without a background, to be laid on flat parts of a picture: a ship on its card, a captain beside his name.</summary>
/// <param name="heading">0 looks at its stern, 180 at its bow.</param>
/// <param name="upper">How much of it is shown, from the top: half of a captain is his bust.</param>
public sealed class Cutout(Actor actor, float heading = 215, float pitch = 8, float upper = 1)
{
    SKBitmap? _photo;
    SKRectI _toy;

    public Cutout(Toy toy, float heading = 215, float pitch = 8, float upper = 1) : this(new Actor(toy.Make()) { Floats = false }, heading, pitch, upper) { }

    /// <summary>Set by the program that can draw models. Without it the toy's place stays empty.</summary>
    public static Func<Scene, int, int, SKBitmap>? Photographer { get; set; }

    /// <summary>As large as the place allows, standing on its lower edge, with a soft shadow.</summary>
    public void Draw(SKCanvas canvas, SKRect place)
    {
        if (Photographer is null) return;
        if (_photo is null) Take((int)Math.Clamp(Math.Max(place.Width, place.Height) / upper * 2.7f * canvas.TotalMatrix.ScaleX, 128, 1600));
        var shown = new SKRect(_toy.Left, _toy.Top, _toy.Right, _toy.Top + _toy.Height * upper);
        float size = Math.Min(place.Width / shown.Width, place.Height / shown.Height), width = shown.Width * size;
        using var shadow = SKImageFilter.CreateDropShadow(0, 5, 5, 5, Palette.DeepInk.ToSkia(0.5f));
        using var paint = new SKPaint { ImageFilter = shadow };
        canvas.DrawBitmap(_photo, shown, SKRect.Create(place.MidX - width / 2, place.Bottom - shown.Height * size, width, shown.Height * size),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }

    /// <summary>Before black and before white: what differs between the two is where one looks past the toy.</summary>
    void Take(int size)
    {
        using SKBitmap white = Before(new(1, 1, 1), size), black = Before(new(0, 0, 0), size);
        _photo = new(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        ReadOnlySpan<byte> light = white.GetPixelSpan(), dark = black.GetPixelSpan();
        var result = _photo.GetPixelSpan();
        _toy = new(size, size, 0, 0);
        for (int i = 0; i < result.Length; i += 4)
        {
            result[i + 3] = (byte)Math.Clamp(255 - (light[i + 1] - dark[i + 1]), 0, 255);
            for (int part = 0; part < 3; part++) result[i + part] = Math.Min(dark[i + part], result[i + 3]);
            if (result[i + 3] < 8) continue;
            int x = i / 4 % size, y = i / 4 / size;
            _toy = new(Math.Min(_toy.Left, x), Math.Min(_toy.Top, y), Math.Max(_toy.Right, x + 1), Math.Max(_toy.Bottom, y + 1));
        }
    }

    SKBitmap Before(Color wall, int size)
    {
        var (low, high) = actor.Model.Whole().Bounds();
        var view = View.Around((low + high) / 2 + actor.At, heading, pitch, (high - low).Length() * 2.8f, 24);
        return Photographer!(new() { View = view, Weather = Weather.Behind(view), Actors = [actor], Studio = wall }, size, size);
    }
}

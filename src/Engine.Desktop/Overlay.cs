using Raylib_cs;
using SkiaSharp;

namespace Desktop;

/// <summary>A scene's flat drawing as a texture over the living picture.</summary>
public sealed class Overlay
{
    readonly Texture2D _texture;

    public unsafe Overlay(Action<SKCanvas> draw, int width, int height)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        Paint(bitmap, draw);
        fixed (byte* pixels = bitmap.GetPixelSpan())
            _texture = Raylib.LoadTextureFromImage(new Raylib_cs.Image { Data = pixels, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }

    /// <summary>Every overlay is drawn for 1920×1080 and scaled to the size at hand.</summary>
    public static void Paint(SKBitmap bitmap, Action<SKCanvas> draw)
    {
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(bitmap.Width / 1920f, bitmap.Height / 1080f);
        draw(canvas);
    }

    public void Draw()
    {
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        Raylib.DrawTexture(_texture, 0, 0, Raylib_cs.Color.White);
        Raylib.EndBlendMode();
    }
}

using SkiaSharp;

namespace Art;

/// <summary>What stands at the top of every screen outside the fight.</summary>
public static class ScreenHead
{
    /// <summary>At the upper right: what one can spend.</summary>
    public static void Purses(SKCanvas canvas, float right = 1884, string gold = "12,480", string gems = "345")
    {
        canvas.Purse(Areas.At(right - 264, 42, 264, 60), "gems", gems);
        canvas.Purse(Areas.At(right - 564, 42, 276, 60), "gold", gold);
    }

    /// <summary>At the upper left: where one is, and the way back.</summary>
    public static void Title(SKCanvas canvas, string text)
    {
        canvas.RoundButton(new(78, 74), 42, ButtonLook.Plain, "back");
        canvas.Write(text, Areas.At(144, 36, 700, 76), Lettering.Heading);
    }

    /// <summary>Light that turns behind what was won. The glow below it is clear blue, or gold light would turn the sea green.</summary>
    public static void Rays(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Glow(middle, radius, Palette.Own.Mix(Palette.OwnSail, 0.4f), 0.95f);
        canvas.Glow(middle, radius * 0.5f, Palette.Parchment, 0.95f);
        using var fade = SKShader.CreateRadialGradient(middle, radius, [Palette.Parchment.ToSkia(0.55f), Palette.Foam.ToSkia(0)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade };
        for (int i = 0; i < 12; i++) canvas.DrawPath(Contour.Slice(middle, radius, i * 30 + 4, 14), paint);
    }

    /// <summary>Lets a scene recede behind the plates that lie on it: into blue, not into grey.</summary>
    public static void Dim(SKCanvas canvas, float top = 0.45f, float bottom = 0.45f) =>
        canvas.Fade(Contour.Box(Areas.Screen), Palette.SeaDeep.Mix(Palette.OwnSail, 0.35f), Palette.DeepInk, top, bottom);
}

using SkiaSharp;

namespace Art;

/// <summary>On the way home one meets another ship: she is shown with her name and her story.</summary>
public sealed class ScreenToMenu : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(-26, 10, -78), new(-26, 19, 20), Angle: 40);
        return new()
        {
            View = view,
            Weather = Weather.Behind(view) with { Clouds = 6, Top = Palette.Sky.Mix(Palette.Quality[2], 0.2f), Horizon = Palette.Horizon.Mix(Palette.Action, 0.35f), Mood = new(1.08f, 0.98f, 0.92f) },
            Actors =
            [
                Cast.Ship(new Basilisk(), 4, 14, 232, speed: 12, turning: -4), Cast.At(new Lighthouse(), 210, 0, 460, 20), .. Gull.Flock(new(-44, 38, 40), new(-52, 42, 52)),
            ],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 720, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.8f);
        var sign = Areas.At(84, 348, 684, 264);
        canvas.Plate(sign, 18);
        canvas.Write("Basilisk", Areas.At(sign.Left + 48, sign.Top + 36, 590, 96), Lettering.Heading.At(84));
        canvas.WriteLines("The dragon on her bow is carved. The breath is real.", new(sign.Left + 50, sign.Top + 150, sign.Right - 48, sign.Bottom), Lettering.Body.At(34).In(Palette.Parchment));
        canvas.Voyage(Areas.At(84, 966, 1752, 36), 0.78f);
        canvas.Write("Back to the harbour", Areas.At(84, 1016, 1752, 40), Lettering.Title.At(30), 0.5f);
    }
}

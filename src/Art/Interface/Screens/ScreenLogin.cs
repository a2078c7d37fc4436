using SkiaSharp;

namespace Art;

/// <summary>The first thing that anybody sees: the name over the sea, the fleet on its way, and how far the charts are.</summary>
public sealed class ScreenLogin : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(0, 9, -90), new(0, 26, 20), Angle: 40);
        return new()
        {
            View = view,
            Weather = Weather.Behind(view) with { Clouds = 3 },
            Time = 14,
            ShadowReach = 130,
            Actors =
            [
                Cast.Ship(new Falcon(), -10, 44, 142, speed: 13, turning: 5), Cast.Ship(new Kestrel(), 72, 92, 212), Cast.Ship(new Otter(), -92, 96, 148),
                Cast.At(new Lighthouse(), 150, 0, 470, 20),
                .. Gull.Flock(new(-46, 36, 50), new(-38, 40, 64), new(44, 42, 70)),
            ],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Glow(new(960, 200), 760, Palette.Foam, 0.4f);
        Logo.Draw(canvas, new(960, 200), 960);
        canvas.Fade(Contour.Box(new(0, 780, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.75f);
        canvas.Voyage(Areas.At(480, 948, 960, 36), 0.62f);
        canvas.Write("Updating the charts: 62%", Areas.At(480, 1000, 960, 44), Lettering.Title.At(32), 0.5f);
        canvas.Write("Version 1.0.0", Areas.At(1584, 1008, 300, 36), Lettering.Small, 1);
    }
}

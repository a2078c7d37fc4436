using SkiaSharp;

namespace Art;

/// <summary>The ship is on her way, the enemy is not found yet: a look through the glass, the seconds, and a way back.</summary>
public sealed class ScreenWaiting : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(0, 22, -120), new(0, 13, 40), Angle: 40);
        return new()
        {
            View = view, Weather = Weather.Behind(view) with { Clouds = 5 },
            Actors = [Cast.Ship(new Falcon(), -34, 2, 18, speed: 14, turning: 2), Cast.At(new Lighthouse(), 190, 0, 420, 20), .. Gull.Flock(new(-4, 40, 10), new(6, 44, 26))],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 700, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.5f);
        Glass(canvas, new(1350, 420), 252);
        var bar = Areas.At(-30, 852, 1980, 168);
        canvas.Plate(bar);
        canvas.Write("Looking for a battle", Areas.At(84, 874, 900, 66), Lettering.Heading.At(54));
        canvas.Write("Stronghold · 5 against 5", Areas.At(86, 944, 900, 40), Lettering.Body.In(Palette.ParchmentShade));
        canvas.Write("12 s", Areas.At(1020, 870, 400, 132), Lettering.Heading.At(96), 0.5f);
        canvas.Button(Areas.At(1500, 882, 336, 108), ButtonLook.Plain, "Cancel", size: 44);
    }

    /// <summary>The sea around, swept by a beam; whoever is found begins to shine.</summary>
    static void Glass(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Shadow(Contour.Disc(middle, radius), 10, 16);
        canvas.Fill(Contour.Disc(middle, radius + 10), Palette.DeepInk, grown: 10);
        canvas.Fade(Contour.Disc(middle, radius + 10), Palette.Brass.Lighter(0.4f), Palette.Brass.Mix(Palette.ActionLip, 0.6f));
        canvas.Fill(Contour.Disc(middle, radius - 10), Palette.DeepInk, grown: 8);
        canvas.Fade(Contour.Disc(middle, radius - 10), Palette.SeaBright, Palette.SeaDeep);
        canvas.Within(Contour.Disc(middle, radius - 12), () =>
        {
            for (int ring = 1; ring < 4; ring++) canvas.Line(Contour.Disc(middle, radius * ring / 3.6f), Palette.Foam, 2.5f, 0.35f);
            canvas.Sweep(middle, radius, 100, 80, Palette.Foam);
        });
        (float X, float Y, float Light)[] ships = [(-96, -110, 0.35f), (128, -62, 1), (84, 116, 0.8f), (-140, 58, 0.2f)];
        foreach (var (x, y, light) in ships)
        {
            SKPoint at = new(middle.X + x, middle.Y + y);
            canvas.Glow(at, 54, Palette.Warn, light * 0.7f);
            canvas.Fill(Contour.Disc(at, 11), Palette.Enemy.Lighter(0.2f), 0.25f + 0.75f * light);
        }
        Icons.Draw(canvas, "garage", Areas.Around(middle, 46));
    }
}

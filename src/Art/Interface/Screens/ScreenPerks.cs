using SkiaSharp;

namespace Art;

/// <summary>A stage is won, and a perk is hoisted for the rest of the run: three flags are ready on the yard.</summary>
public sealed partial class ScreenPerks : IPicture
{
    public Scene Compose()
    {
        var map = new KettleBay();
        return new()
        {
            View = new(new(0, 26, -118), new(0, 14, 40), Angle: 46), Weather = map.Weather, ShadowReach = 110,
            Actors =
            [
                Cast.Ship(new Falcon(), -78, -4, 28, speed: 8), Cast.At(new SinkingWreck { Phase = 0.3f, Team = Team.Enemy }, 0, 0, 40, 60),
                Cast.Ship(new Marlin { Team = Team.Enemy }, 92, 22, 200, speed: 0), Cast.At(new BurningShip { Phase = 0.4f }, 92, 0, 22, 200), .. map.Land,
            ],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(Areas.Screen), Palette.DeepInk, Palette.DeepInk, 0.62f, 0.4f);
        canvas.Write("Choose a perk", Areas.At(480, 24, 960, 96), Lettering.Heading.At(76), 0.5f);
        canvas.Glow(new(960, 540), 620, Palette.Gold, 0.9f);
        DrawYard(canvas, Areas.At(228, 150, 1464, 42));
        var flags = Areas.At(288, 210, 1344, 630).Columns(3, 48);
        for (int i = 0; i < 3; i++) DrawFlag(canvas, flags[i].Move(0, i == 1 ? 0 : 18), _offers[i], i == 1);
        DrawRun(canvas, Areas.At(288, 924, 1344, 120));
    }
}

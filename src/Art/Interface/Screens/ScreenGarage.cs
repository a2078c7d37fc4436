using SkiaSharp;

namespace Art;

/// <summary>The chosen ship turns on her stage; left of her the fleet, right of her what she can do and what it costs to do it better.</summary>
public sealed partial class ScreenGarage : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(2, 27, -134), new(2, 20.5f, 0), Angle: 36);
        return new()
        {
            View = view,
            Weather = Weather.Behind(view) with { Clouds = 5, Swell = 0.3f },
            Actors =
            [
                Cast.At(new Turntable(), 0, 0, 0, 20), Cast.At(new Falcon(), 0, Turntable.Berth, 0, 128),
                Cast.At(new Lighthouse(), 120, 0, 420, 20),
            ],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Garage");
        ScreenHead.Purses(canvas);
        canvas.Glow(new(1644, 968), 300, Palette.Action, 0.5f);
        DrawFleet(canvas, Areas.At(36, 144, 420, 900));
        DrawModules(canvas, Areas.At(516, 888, 828, 156));
        DrawShip(canvas, Areas.At(1404, 144, 480, 732));
        canvas.Button(Areas.At(1404, 900, 480, 144), ButtonLook.Action);
        canvas.Write("Upgrade", Areas.At(1428, 912, 432, 66), Lettering.Button.At(52), 0.5f);
        Icons.Draw(canvas, "gold", Areas.At(1554, 976, 48, 48));
        canvas.Write("2,400", Areas.At(1612, 978, 200, 44), Lettering.Number.At(36));
    }
}

using SkiaSharp;

namespace Art;

/// <summary>Last page after a battle: the ship unloads what it brought, and has learned something herself.</summary>
public sealed partial class ScreenResult : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(0, 24, -112), new(0, 17, 40), Angle: 42);
        return new()
        {
            View = view,
            Weather = Weather.Behind(view) with { Clouds = 6 },
            Actors = [Cast.Ship(new Falcon(), -43, 6, 146, speed: 0)],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 600, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.65f);
        DrawCargo(canvas, 816);
        DrawShip(canvas, Areas.At(36, 840, 852, 204));
        DrawGems(canvas, Areas.At(924, 912, 384, 132));
        ResultFoot.Draw(canvas, share: false);
    }
}

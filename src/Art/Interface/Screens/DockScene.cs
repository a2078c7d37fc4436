using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>The three pages about one ship share a place: the work dock in the home bay.</summary>
static class DockScene
{
    /// <summary>Far before the town.</summary>
    const float Bay = -260;

    /// <summary>A little towards the eye, so that one sees the emblem on her sails.</summary>
    const float Heading = 112;

    public static Scene With(Actor ship, View view, Action<SKCanvas> draw)
    {
        // Who lies on her side lies lower.
        ship.At = new(0, WorkDock.Berth - MathF.Abs(ship.Heel) * 0.07f, Bay);
        ship.Heading = Heading;
        ship.Floats = false;
        return new()
        {
            View = view, Weather = HarbourLight.Day with { Sight = 800 }, ShadowReach = 70,
            Actors = [Cast.At(new WorkDock { Blocked = ship.Heel == 0 }, 0, 0, Bay, 0), ship, Cast.At(new Harbour(), 0, 0, 0, 0)], Overlay = draw,
        };
    }

    /// <param name="aside">How far the ship stands left of the middle of the picture, in metres.</param>
    /// <param name="height">What lies in the middle of the picture's height.</param>
    public static View Seen(float aside, float height = 24.5f, float distance = 150) => new(new(aside, 34, Bay - distance), new(aside, height, Bay), Angle: 34);

    /// <summary>Where a place on the ship appears on the screen.</summary>
    public static SKPoint On(View view, float x, float y, float z) =>
        view.OnScreen(Vector3.Transform(new(x, y, z), Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Heading))) + new Vector3(0, WorkDock.Berth, Bay));

    public static void Head(SKCanvas canvas, string ship, int page, params int[] waiting)
    {
        canvas.Fade(Contour.Box(new(0, 0, 1920, 180)), Palette.SeaDeep, Palette.SeaDeep, 0.35f, 0);
        ScreenHead.Title(canvas, ship);
        ScreenHead.Purses(canvas);
        canvas.Choice(Areas.At(444, 42, 780, 66), ["Parts", "Skins", "Coatings"], page, waiting);
    }
}

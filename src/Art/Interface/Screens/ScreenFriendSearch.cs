using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Through the glass one sees who else sails these waters.</summary>
public sealed partial class ScreenFriendSearch : IPicture
{
    static readonly SKPoint _lens = new(516, 618);
    const float Radius = 396;

    static readonly View _view = new(new(0, 21, -150), new(0, 20, 0), Angle: 36);

    public Scene Compose() => new()
    {
        View = _view, Weather = Weather.Behind(_view) with { Clouds = 4 }, ShadowReach = 110,
        Actors =
        [
            Seen(new Crown(), 615, 702, 132), Seen(new Pike(), 345, 756, 152), Seen(new Salamander(), 798, 612, 236), Seen(new Heron(), 228, 600, 120),
            .. Gull.Flock(_view.Under(new(486, 690)) + new Vector3(0, 44, 0), _view.Under(new(300, 690)) + new Vector3(0, 38, 0)),
        ],
        Overlay = Draw,
    };

    /// <param name="x">Where she floats on the screen.</param>
    static Actor Seen(Toy ship, float x, float y, float heading)
    {
        var at = _view.Under(new(x, y));
        return Cast.Ship(ship, at.X, at.Z, heading);
    }

    static void Draw(SKCanvas canvas)
    {
        DrawGlass(canvas);
        ScreenHead.Title(canvas, "Friends");
        canvas.Choice(Areas.At(684, 42, 552, 66), ["Friends", "Find players"], 1);
        ScreenHead.Purses(canvas);
        canvas.TextField(Areas.At(984, 150, 606, 84), "mar", typing: true);
        canvas.Button(Areas.At(1614, 144, 270, 96), ButtonLook.Action, "Search", "search", size: 40);
        DrawFound(canvas, Areas.At(984, 264, 900, 780));
    }
}

using SkiaSharp;

namespace Art;

/// <summary>Where screens without a place of their own are shown.</summary>
static class Backdrops
{
    /// <summary>Another picture's scene without what is written on it.</summary>
    public static Scene Over(IPicture picture, Action<SKCanvas> draw)
    {
        var scene = picture.Compose();
        return new() { View = scene.View, Weather = scene.Weather, Actors = scene.Actors, ShadowReach = scene.ShadowReach, Time = scene.Time, Overlay = draw };
    }

    /// <summary>The home bay, receding: for windows that open there.</summary>
    public static Scene Home(Action<SKCanvas> draw, float top = 0.6f, float bottom = 0.7f) => Over(new ScreenHome(), canvas =>
    {
        ScreenHead.Dim(canvas, top, bottom);
        draw(canvas);
    });

    /// <summary>Open water.</summary>
    /// <param name="clouds">Another number, another sky.</param>
    public static Scene Sea(int clouds, Action<SKCanvas> draw, float top = 0.3f, float bottom = 0.6f)
    {
        var view = new View(new(0, 18, -100), new(0, 20, 60), Angle: 42);
        return new()
        {
            View = view, Weather = Weather.Behind(view) with { Clouds = clouds },
            Overlay = canvas =>
            {
                ScreenHead.Dim(canvas, top, bottom);
                draw(canvas);
            },
        };
    }
}

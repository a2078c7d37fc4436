using System.Numerics;

namespace Art;

/// <summary>The two times of day of the home bay.</summary>
public static class HarbourLight
{
    public static readonly Weather Day = new()
    {
        Sun = Vector3.Normalize(new(-0.62f, 0.52f, -0.78f)),
        Top = Palette.Sky, Horizon = Palette.Horizon, Sight = 1500, Swell = 0.22f, Clouds = 3,
    };

    /// <summary>A bright moon from the upper left, so that shapes stay readable and lamps are the warmest thing.</summary>
    public static readonly Weather Night = new()
    {
        Sun = Vector3.Normalize(new(-0.6f, 0.62f, -0.62f)),
        SunLight = new(0.2f, 0.34f, 0.66f), SkyLight = new(0.14f, 0.2f, 0.46f), Bounce = new(0.04f, 0.08f, 0.14f),
        Top = Palette.Ink.Mix(Palette.OwnSail, 0.12f), Horizon = Palette.SeaMiddle.Mix(Palette.Quality[2], 0.16f),
        Mood = new(0.1f, 0.18f, 0.34f), Sight = 1500, Swell = 0.2f, Clouds = 3,
    };
}

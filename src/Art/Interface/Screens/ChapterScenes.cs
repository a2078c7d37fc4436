namespace Art;

/// <summary>What waits in each chapter of the expedition, as small pictures for the chart.</summary>
static class ChapterScenes
{
    public static Scene HerringRoad() => Seen(14, 96, HarbourLight.Day with { Clouds = 5, Swell = 0.7f }, Cast.Ship(new Heron { Team = Team.Enemy }, -12, 20, 214), Cast.Ship(new Otter { Team = Team.Enemy }, 24, 66, 220),
        Cast.At(new Gull(), -9, 30, -18, 80), Cast.At(new Gull(), 12, 34, -10, 140));

    public static Scene GullRocks() => Seen(21, 118, HarbourLight.Day with { Clouds = 7, Swell = 0.9f }, Rocks(30, 8, 20), Rocks(20, -38, 60), Cast.Ship(new Pike { Team = Team.Enemy }, 40, 22, 232),
        Cast.At(new Gull(), -14, 36, -22, 70), Cast.At(new Gull(), 16, 44, -16, 150), Cast.At(new Gull(), -30, 22, -30, 110));

    /// <summary>One sees them late, and so do they.</summary>
    public static Scene FogBank()
    {
        var fog = Palette.Quality[0].Mix(Palette.Foam, 0.28f);
        return Seen(17, 84, new() { Sight = 150, Top = fog.Darker(0.1f), Horizon = fog, Mood = new(0.72f, 0.8f, 0.84f), SunLight = new(1.1f, 1, 0.9f), Clouds = 8, Swell = 0.4f },
            Cast.Ship(new Marlin { Team = Team.Enemy }, -4, 10, 205), Cast.Ship(new Falcon { Team = Team.Enemy }, 34, 74, 214), Cast.Ship(new Crown { Team = Team.Enemy }, -40, 96, 170));
    }

    public static Scene SmugglersGap() => new BrokenTeethView().Compose();

    public static Scene HotSprings() => new KettleBayView().Compose();

    static Actor Rocks(float height, float x, float z) => new(new Island(Soil.Meadow, seed: (int)height).Beach(height * 1.5f, height).Stack(height, lean: 8).Stack(height * 0.6f, x: height * 0.45f, z: -4).Grow(Bush.Low, 5).Make()) { At = new(x, 0, z), Floats = false };

    static Scene Seen(float height, float distance, Weather weather, params Actor[] actors) =>
        new() { View = View.Around(new(0, height, 0), heading: 0, pitch: 9, distance, angle: 40), Weather = weather, Actors = [.. actors] };
}

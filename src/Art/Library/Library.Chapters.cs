using System.Numerics;

namespace Art;

partial class Library
{
    static Weather Fog => new()
    {
        Sight = 150, Top = Mist.Darker(0.1f), Horizon = Mist, Mood = new(0.72f, 0.8f, 0.84f), SunLight = new(1.1f, 1, 0.9f), Clouds = 8, Swell = 0.4f,
    };

    static Color Mist => Palette.Quality[0].Mix(Palette.Foam, 0.28f);

    static Weather OpenNight => HarbourLight.Night with { Swell = 0.5f, Clouds = 7, SunLight = new(0.62f, 0.72f, 1.1f), SkyLight = new(0.24f, 0.32f, 0.62f) };

    static Weather Fine => HarbourLight.Day with { Clouds = 5, Swell = 0.7f };

    /// <summary>What waits in each chapter of the expedition, for its chart. The last one lies beyond it.</summary>
    static Dictionary<string, Func<Diorama>> Chapters() => new()
    {
        ["chapter-1"] = () => Chapter(1, 15, 92, Fine, Foe(new Pike(), -8, 14, 210), Fixed(Rocks(18), 34, 48), Fixed(new Gull(), 10, 32, -12, 120)),
        ["chapter-2"] = () => Chapter(2, 14, 96, Fine, Foe(new Heron(), -12, 20, 214), Foe(new Otter(), 24, 66, 220), Fixed(new Gull(), -9, 30, -18, 80), Fixed(new Gull(), 12, 34, -10, 140)),
        ["chapter-3"] = () => Chapter(3, 21, 118, Fine, Fixed(Rocks(30), 8, 20), Fixed(Rocks(20), -38, 60), Foe(new Pike(), 40, 22, 232), Fixed(new Gull(), -14, 36, -22, 70), Fixed(new Gull(), 16, 44, -16, 150)),
        ["chapter-4"] = () => Chapter(4, 17, 84, Fog, Foe(new Marlin(), -4, 10, 205), Foe(new Falcon(), 34, 74, 214), Foe(new Crown(), -40, 96, 170)),
        ["chapter-5"] = () => On(5, new BrokenTeeth(), new(-14, 24, -170), new(26, 30, 60), Foe(new Basilisk(), -20, -36, 168)),
        ["chapter-6"] = () => On(6, new KettleBay(), new(2, 26, -196), new(30, 34, 100), Foe(new Ember(), -8, -84, 200)),
        ["chapter-7"] = () => Chapter(7, 17, 90, BrokenTeeth.Day, Fixed(new SinkingWreck { Phase = 0.35f }, -20, 0, 22, 60), Foe(new Lynx(), 22, 40, 205), Fixed(Rocks(34), 48, 84)),
        ["chapter-8"] = () => On(8, new WhiteMarket(), new(-30, 24, -150), new(20, 22, 60), Foe(new Rampart(), -12, -40, 200)),
        ["chapter-9"] = () => Chapter(9, 20, 100, BrokenTeeth.Day with { Mood = new(0.2f, 0.3f, 0.44f) }, Foe(new Thunderhead(), 0, 14, 206), Foe(new Kestrel(), 42, 80, 220)),
        ["chapter-10"] = () => Chapter(10, 20, 100, OpenNight, Foe(new Crown(), -2, 12, 204), Foe(new Salamander(), 40, 70, 220), Foe(new Bastion(), -44, 84, 190)),
        ["chapter-11"] = () => Chapter(11, 22, 112, OpenNight, Fixed(new SeaMonster(), 6, 0, 40, 180), Afloat(new Falcon(), -20, -34, 20)),
    };

    static Diorama Chapter(int number, float high, float distance, Weather weather, params Actor[] actors) =>
        new($"chapter-{number}", 400, 400, View.Around(new(0, high, 0), heading: 0, pitch: 9, distance, angle: 40), weather, actors);

    static Diorama On(int number, BattleMap map, Vector3 eye, Vector3 target, Actor foe) => new($"chapter-{number}", 400, 400, new(eye, target, Angle: 40), map.Weather, [.. map.Land, foe]);

    static Actor Fixed(Model thing, float x, float z) => new(thing) { At = new(x, 0, z), Floats = false };

    static Model Rocks(float height) => new Island(Soil.Meadow, seed: (int)height).Beach(height * 1.5f, height).Stack(height, lean: 8).Stack(height * 0.6f, x: height * 0.45f, z: -4).Grow(Bush.Low, 5).Make();
}

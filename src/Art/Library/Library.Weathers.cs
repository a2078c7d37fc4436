using System.Numerics;

namespace Art;

partial class Library
{
    /// <summary>When its lanterns rise.</summary>
    static Weather Evening => new()
    {
        Sun = Vector3.Normalize(new(-0.85f, 0.3f, -0.5f)), SunLight = new(1.5f, 0.72f, 0.52f), SkyLight = new(0.3f, 0.3f, 0.66f), Bounce = new(0.08f, 0.14f, 0.2f),
        Top = Palette.Ink.Mix(Palette.OwnSail, 0.3f), Horizon = Palette.Action.Mix(Palette.Quality[2], 0.4f), Mood = new(0.5f, 0.38f, 0.56f), Sight = 1400, Swell = 0.3f, Clouds = 6,
    };

    /// <summary>The day over each place, each with a sky of its own.</summary>
    public static IReadOnlyDictionary<string, Weather> Weathers { get; } = new Dictionary<string, Weather>
    {
        ["LanternReach"] = LanternReach.Day, ["KettleBay"] = KettleBay.Day, ["BrokenTeeth"] = BrokenTeeth.Day, ["WhiteMarket"] = WhiteMarket.Day,
        ["HarbourDay"] = HarbourLight.Day, ["HarbourNight"] = HarbourLight.Night, ["WishingRock"] = Evening,
    }.ToDictionary(place => place.Key, place => place.Value with { Sky = "Skies/" + place.Key });
}

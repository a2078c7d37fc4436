namespace Art;

partial class Library
{
    /// <summary>The day over each place, each with a sky of its own.</summary>
    public static IReadOnlyDictionary<string, Weather> Weathers { get; } = new Dictionary<string, Weather>
    {
        ["LanternReach"] = LanternReach.Day, ["KettleBay"] = KettleBay.Day, ["BrokenTeeth"] = BrokenTeeth.Day, ["WhiteMarket"] = WhiteMarket.Day,
        ["HarbourDay"] = HarbourLight.Day, ["HarbourNight"] = HarbourLight.Night,
    }.ToDictionary(place => place.Key, place => place.Value with { Sky = "Skies/" + place.Key });
}

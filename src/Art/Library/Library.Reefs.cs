namespace Art;

partial class Library
{
    /// <summary>What may lie anywhere on a map, three kinds of each: an expedition's stages differ by it.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Reefs() =>
    [
        .. Reefs("LanternReach", Soil.Meadow), .. Reefs("KettleBay", Soil.Jungle), .. Reefs("BrokenTeeth", Soil.Crag),
        Entry("Reefs/WhiteMarket1", () => new Island(Soil.Ice, seed: 31).Floe(34, 28).Berg(22, 18).Make()),
        Entry("Reefs/WhiteMarket2", () => new Island(Soil.Ice, seed: 32).Floe(30, 24).Berg(15, 14, x: -4).Grow(Pine.Snowy, 3).Make()),
        Entry("Reefs/WhiteMarket3", () => new Island(Soil.Ice, seed: 33).Floe(38, 26).Berg(13, 12, x: -9).Berg(16, 14, x: 8).Make()),
    ];

    static IEnumerable<KeyValuePair<string, Recipe>> Reefs(string map, Soil soil) =>
    [
        Entry($"Reefs/{map}1", () => new Island(soil, seed: 31).Beach(36, 28).Stack(24, lean: 6).Stack(13, x: 10, z: 4).Grow(Bush.Low, 4).Make()),
        Entry($"Reefs/{map}2", () => new Island(soil, seed: 32).Beach(40, 30).Cliff(24, 18, height: 13).Stack(16, x: -11, z: -3).Grow(Bush.Low, 5).Make()),
        Entry($"Reefs/{map}3", () => new Island(soil, seed: 33).Beach(42, 32).Cliff(26, 16, height: 6, z: 6).Moor(Wreck.Build(Palette.EnemySail).Turn(x: -9, z: 17).Move(0, 1.5f, 0).Scale(0.8f), x: -2, z: -3).Make()),
    ];
}

namespace Art;

partial class Library
{
    static readonly string[] _isles =
    [
        "LanternReach", "Ropewalk", "BarrelPoint", "KettleBay", "WindmillSpit", "WishingRock", "SnoringTurtle", "WhiteMarket", "BrokenTeeth", "GrumbleFort",
    ];

    /// <summary>The adventure's chart. Its points "Island1" and on say where the islands lie; "Isles/Course2" is the way that leads to the second.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Adventure() =>
    [
        Entry("Isles/Chart", () =>
        {
            var chart = new Model("chart");
            for (int i = 0; i < Archipelago.Islands.Length; i++) chart.Add(new Model($"Island{i + 1}") { At = new(Archipelago.Islands[i].X, 0, Archipelago.Islands[i].Z) });
            return chart;
        }),
        .. _isles.Select((name, i) => Entry("Isles/" + name, Archipelago.Islands[i].Make)),
        .. _isles.Select((_, i) => Entry($"Isles/Course{i + 1}", () => new Course { Sailed = i }.Make())),
        Entry("Isles/Plume", () => new Plume { Height = 46 }.Make()),
        Entry("Isles/Wish", () => new Model("wish", Lamp.Hanging(3.2f, Palette.Action.Lighter(0.12f)).Scale(1, 1.3f, 1))),
        Entry("Isles/Minnow", () => new Minnow().Make()),
    ];
}

namespace Art;

partial class Library
{
    /// <summary>What makes several models at once, by the path of the first.</summary>
    public static IReadOnlyDictionary<string, Func<IEnumerable<KeyValuePair<string, Recipe>>>> Sets { get; } = new Dictionary<string, Func<IEnumerable<KeyValuePair<string, Recipe>>>>
    {
        ["Maps/LanternReach"] = () => Land(new LanternReach()), ["Maps/KettleBay"] = () => Land(new KettleBay()),
        ["Maps/BrokenTeeth"] = () => Land(new BrokenTeeth()), ["Maps/WhiteMarket"] = () => Land(new WhiteMarket()),
    };

    /// <summary>
    /// A map's land. Its own model is nothing but places, each named after the model that stands there: so a far island is drawn
    /// more simply than a near one, and equal ones are made once.
    /// </summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Land(BattleMap map)
    {
        string path = "Maps/" + map.GetType().Name;
        var models = map.Land.Select(thing => thing.Model).Distinct().ToList();
        yield return Entry(path, () =>
        {
            var places = new Model(map.GetType().Name);
            foreach (var thing in map.Land) places.Add(new Model($"{path}/{models.IndexOf(thing.Model)}").Placed(thing.At, thing.Heading));
            return places;
        });
        for (int i = 0; i < models.Count; i++)
        {
            var model = models[i];
            bool floats = map.Land.First(thing => thing.Model == model).Floats;
            yield return Entry($"{path}/{i}", () => floats ? new Model(model.Name) { new Model("Hull", model.Whole()) { IsAfloat = true } } : model);
        }
    }
}

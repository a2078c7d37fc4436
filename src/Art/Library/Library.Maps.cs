namespace Art;

partial class Library
{
    static readonly Func<BattleMap>[] _maps = [() => new LanternReach(), () => new KettleBay(), () => new BrokenTeeth(), () => new WhiteMarket()];

    /// <summary>
    /// A map's land. Its own model is nothing but places, each named after the model that stands there: so a far island is drawn
    /// more simply than a near one, and equal ones are made once.
    /// </summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Maps()
    {
        foreach (var map in _maps.AsParallel().AsOrdered().Select(make => make()))
        {
            string path = "Maps/" + map.GetType().Name;
            var models = map.Land.Select(thing => thing.Model).Distinct().ToList();
            yield return Entry(path, () =>
            {
                var places = new Model(map.GetType().Name);
                foreach (var thing in map.Land)
                    places.Add(new Model($"{path}/{models.IndexOf(thing.Model)}").Placed(thing.At, thing.Heading));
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
}

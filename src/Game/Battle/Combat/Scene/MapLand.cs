namespace Korvane;

/// <summary>What a map shows: its own model names the place and the model of each thing on it.</summary>
static class MapLand
{
    /// <param name="weather">Where it isn't the map's own.</param>
    public static Node Build(string art, Weather? weather = null)
    {
        var places = new Body("Maps/" + art);
        foreach (var place in places.Parts) place.Add(new Body(place.Name));
        return new Node("Land") { new Surroundings { Weather = weather ?? Weather.Of(art) }, places };
    }
}

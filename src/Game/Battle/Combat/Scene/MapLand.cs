namespace Korvane;

/// <summary>What a map shows: its own model names the place and the model of each thing on it.</summary>
static class MapLand
{
    public static Node Build(string art)
    {
        var places = new Body("Maps/" + art);
        foreach (var place in places.Parts) place.Add(new Body(place.Name));
        return new Node("Land") { new Surroundings { Weather = Weather.Of(art) }, places };
    }
}

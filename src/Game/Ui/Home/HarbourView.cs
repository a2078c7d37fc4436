namespace Korvane;

/// <summary>The home town as one looks at it from the quay, behind many screens.</summary>
static class HarbourView
{
    /// <summary>A ship at her place.</summary>
    public static Node Moored(this Node ship, Vector3 at, float heading)
    {
        (ship.Position, ship.Heading) = (at, heading);
        return ship;
    }

    /// <summary>A model at its place.</summary>
    public static Node Thing(string model, Vector3 at, float heading) => new Node(model[(model.IndexOf('/') + 1)..]) { new Body(model) }.Moored(at, heading);

    /// <summary>The town from out in the bay.</summary>
    public static Node Bay(bool isNight) => new("Bay") { Vista.Eye(new(new(0, 25, -196), new(0, 15, 0), 34)), Town(isNight) };

    /// <summary>The town with its weather.</summary>
    public static Node Town(bool isNight)
    {
        string town = isNight ? "HarbourNight" : "Harbour";
        return new(town) { new Surroundings { Weather = Weather.Of(isNight ? "HarbourNight" : "HarbourDay") }, new Body("Scenery/" + town) };
    }
}

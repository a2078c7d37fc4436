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

    /// <summary>The town with its weather.</summary>
    public static Node Town(bool isNight)
    {
        string town = isNight ? "HarbourNight" : "Harbour";
        return new(town) { new Surroundings { Weather = Weather.Of(isNight ? "HarbourNight" : "HarbourDay") }, new Body("Scenery/" + town) };
    }
}

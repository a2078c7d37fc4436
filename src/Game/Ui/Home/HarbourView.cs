namespace Korvane;

/// <summary>The bay as one looks at it from the sea.</summary>
static class HarbourView
{
    static readonly Vector3 _eye = new(0, 25, -196), _middle = new(0, 15, 0);

    public static Node Build()
    {
        var harbour = new Harbour
        {
            Camera = new Camera { FieldOfView = 34, KeepsWidth = true },
            Day = Town(isNight: false),
            Night = Town(isNight: true),
            Ships = new Node("Ships"),
            SupplyShip = new Node("SupplyShip") { Model("SupplyShip"), new TouchSupplyShip() }.Moored(new(47, 0, -34), 236),
        };
        var eye = new Node("Camera") { harbour.Camera };
        eye.Position = _eye;
        eye.LookAt(_middle);
        return new Node("MainCamPanel")
        {
            harbour, eye, harbour.Day, harbour.Night, harbour.Ships, harbour.SupplyShip,
            Gull(new(-27, 44, -70), 16, 0), Gull(new(-46, 36, -50), 22, 130), Gull(new(21, 47, -40), 26, 250),
        };
    }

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
        return new(town) { new Surroundings { Weather = Weather.Of(isNight ? "HarbourNight" : "HarbourDay") }, Model(town) };
    }

    static Node Gull(Vector3 around, float radius, float from) => new("Gull") { new Gliding { Around = around, Radius = radius, From = from }, Model("Gull") };

    static Body Model(string name) => new("Scenery/" + name);
}

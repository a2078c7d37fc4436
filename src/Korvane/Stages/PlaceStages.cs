/*
 * Shows places with no battle going on: the harbour in two weathers and four battle maps. The
 * templates only choose names; Harbour sets three ships before a town, and Map sets one ship and a
 * camera into a map's land.
 */
namespace Korvane;

/// <summary>The harbour by day and by night, and the battle maps as their first ship sees them.</summary>
static class PlaceStages
{
    /// <summary>
    /// Berths, headings and ships belong together by index. The loop counts _ships, so a ship more
    /// needs an entry in the other two as well.
    /// </summary>
    static readonly Vector3[] _berths = [new(0, 0, -66), new(-66, 0, -36), new(62, 0, -32)];
    static readonly float[] _headings = [205, 134, 228];
    static readonly int[] _ships = [5, 3, 12];

    [Template("Stages/Harbour")]
    static Node Day() => Harbour("Scenery/Harbour", "HarbourDay");

    [Template("Stages/HarbourNight")]
    static Node Night() => Harbour("Scenery/HarbourNight", "HarbourNight");

    [Template("Stages/LanternReach")]
    static Node LanternReach() => Map("LanternReach");

    [Template("Stages/KettleBay")]
    static Node KettleBay() => Map("KettleBay");

    [Template("Stages/BrokenTeeth")]
    static Node BrokenTeeth() => Map("BrokenTeeth");

    [Template("Stages/WhiteMarket")]
    static Node WhiteMarket() => Map("WhiteMarket");

    /// <summary>
    /// Town and weather are chosen apart, so night needs both its own body and its own weather.
    /// </summary>
    static Node Harbour(string town, string weather)
    {
        var bay = new Node("Harbour") { new Surroundings { Weather = Weather.Of(weather) }, new Node("Camera") { new Camera { FieldOfView = 34 } }, new Node("Town") { new Body(town) } };
        bay.Get("Camera").Position = new(0, 25, -196);
        bay.Get("Camera").LookAt(new(0, 28, 0));
        for (int i = 0; i < _ships.Length; i++)
        {
            var ship = new Node($"Ship{i}") { new Body($"Ships/uShip_{_ships[i]}") };
            (ship.Position, ship.Heading) = (_berths[i], _headings[i]);
            bay.Add(ship);
        }
        return bay;
    }

    /// <summary>
    /// Ship and camera stand alike on every map, which lets the maps be compared: the camera is 78
    /// behind the ship, 43 up and 14 to the side, and looks 20 ahead of her.
    /// </summary>
    static Node Map(string art)
    {
        var map = new Node("Map") { MapLand.Build(art), new Node("Camera") { new Camera { FieldOfView = 45 } }, new Node("Ship") { new Body("Ships/uShip_5") } };
        map.Get("Ship").Position = new(0, 0, -450);
        map.Get("Camera").Position = new(-14, 43, -528);
        map.Get("Camera").LookAt(new(0, 16, -430));
        return map;
    }
}

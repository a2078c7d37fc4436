namespace Korvane;

/// <summary>Through the glass one sees who else sails these waters.</summary>
static class SpyGlass
{
    static readonly (int Ship, float X, float Z, float Heading)[] _seen = [(10, -24, 24, 132), (2, -52, 2, 152), (8, 14, 112, 236), (6, -126, 128, 120)];

    public static Node Build() => new("SpyGlass")
    {
        new Surroundings { Weather = Weather.Fair with { Clouds = 4 } }, Vista.Eye(new(new(0, 21, -150), new(0, 20, 0), Angle: 36)), _seen.Select(Ship).ToArray(),
    };

    static Node Ship((int Ship, float X, float Z, float Heading) seen)
    {
        var ship = new Node("Ship") { new Body(ShipResources.ShipPath(seen.Ship)) };
        (ship.Position, ship.Heading) = (new(seen.X, 0, seen.Z), seen.Heading);
        return ship;
    }
}

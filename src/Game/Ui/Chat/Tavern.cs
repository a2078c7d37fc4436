namespace Korvane;

/// <summary>The tavern's terrace by night, with some captains on it.</summary>
static class Tavern
{
    static readonly (int Captain, float X, float Z, float Heading)[] _guests = [(7, -50.1f, 30.4f, 160), (1, -43.7f, 28.3f, 210), (2, -35.4f, 28, 206)];

    /// <summary>The town has its lamps baked into it. For who stands there a low, warm sun shines in under the awning.</summary>
    static readonly Weather _light = Weather.Of("HarbourNight") with { Sun = Vector3.Normalize(new(-0.35f, 0.1f, -1)), SunLight = new(1.1f, 0.76f, 0.44f), SkyLight = new(0.2f, 0.26f, 0.5f) };

    public static Node Build() => new("Tavern")
    {
        HarbourView.Town(isNight: true), new Node("Lamps") { new Surroundings { Weather = _light } },
        Vista.Eye(new(new(-24, 13, -46), new(-13, 19, 46), Angle: 34)), _guests.Select(Guest).ToArray(),
    };

    static Node Guest((int Captain, float X, float Z, float Heading) guest)
    {
        var captain = new Node("Guest") { new Body(ShipResources.CaptainPath(guest.Captain)), new Puppet() };
        (captain.Position, captain.Heading, captain.Scale) = (new(guest.X, 6.2f, guest.Z), guest.Heading, 3.45f);
        return captain;
    }
}

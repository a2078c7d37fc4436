namespace Korvane;

/// <summary>The tavern's terrace by night, with some captains on it.</summary>
static class Tavern
{
    static readonly (int Captain, float X, float Z, float Heading)[] _guests = [(7, -50.1f, 30.4f, 160), (1, -43.7f, 28.3f, 210), (2, -35.4f, 28, 206)];

    public static Node Build() => new("Tavern")
    {
        HarbourView.Town(isNight: true), Vista.Eye(new(new(-24, 13, -46), new(-13, 19, 46), Angle: 34)), _guests.Select(Guest).ToArray(),
    };

    static Node Guest((int Captain, float X, float Z, float Heading) guest)
    {
        var captain = new Node("Guest") { new Body(ShipResources.CaptainPath(guest.Captain)), new Puppet() };
        (captain.Position, captain.Heading, captain.Scale) = (new(guest.X, 6.2f, guest.Z), guest.Heading, 3.45f);
        return captain;
    }
}

using System.Numerics;

namespace Art;

/// <summary>Ships 9 to 15 in the roads before the home bay: every one must be known by her shape alone.</summary>
public sealed class FleetTwo : IPicture
{
    public Scene Compose()
    {
        (Toy Ship, float X, float Z, float Heading)[] fleet =
        [
            (new Salamander(), -92, -16, 152), (new Lynx(), -31, -26, 146), (new Rampart(), 28, -22, 210), (new Basilisk(), 90, -12, 218),
            (new Thunderhead(), -84, 44, 142), (new Kestrel(), -2, 52, 168), (new Crown(), 76, 40, 214),
        ];
        var view = new View(new(0, 32, -238), new(0, 26, 0), Angle: 30);
        return new()
        {
            View = view, Time = 31, ShadowReach = 130, Weather = Weather.Behind(view) with { Clouds = 3, Swell = 0.7f },
            Actors =
            [
                .. fleet.Select(f => new Actor(f.Ship.Make()) { At = new(f.X, 0, f.Z), Heading = f.Heading, Speed = 3 }),
                new Actor(new Model("boat", Rowboat.Build(Palette.Warn))) { At = new(4, 0, -110), Heading = 250, Speed = 1 },
                new Actor(new Harbour().Make()) { At = new(14, 0, 500), Floats = false },
            ],
        };
    }
}

using System.Numerics;

namespace Art;

/// <summary>Ships 1 to 8 without the Falcon, seen from the quay, humble and proud by turns: each must be told from the others at a glance.</summary>
public sealed class FleetOne : IPicture
{
    public Scene Compose()
    {
        (Toy Ship, float X, float Z, float Heading)[] fleet =
        [
            (new Pike(), -76, -8, 140), (new Marlin(), -67, 40, 144), (new Heron(), -29, -6, 144), (new Bastion(), 0, 40, 148),
            (new Otter(), 29, -12, 206), (new Ember(), 68, 40, 230), (new Bittern(), 77, -10, 226),
        ];
        var view = new View(new(0, 26, -200), new(0, 19, 0), Angle: 29.5f);
        return new()
        {
            View = view, Time = 31, ShadowReach = 130, Weather = Weather.Behind(view) with { Clouds = 5, Swell = 0.7f },
            Actors =
            [
                .. fleet.Select(f => new Actor(f.Ship.Make()) { At = new(f.X, 0, f.Z), Heading = f.Heading, Speed = 3 }),
                new Actor(new Model("quay", Quay()).Shaded()) { Floats = false },
                new Actor(new Model("boat", Rowboat.Build(Palette.Warn))) { At = new(-20, 0, -106), Heading = 70 },
                .. Gull.Flock(new(-38, 47, -40), new(-30, 51, -30), new(44, 46, -40), new(52, 42, -50)),
                new Actor(new Lighthouse().Make()) { At = new(118, 0, 420), Heading = 20, Floats = false },
            ],
        };
    }

    static Shape Quay()
    {
        var pier = Pier.Build(100, 7, lamp: false).Turn(y: 90).Move(50, 0, -114);
        Shape[] load = [Cargo.Heap().Move(-36, 0, 0), Cargo.Heap(1).Move(31, 0, 0), Cargo.Barrel().Move(-30, 0, 0.5f), Cargo.Crate(2.2f).Turn(y: 25).Move(25, 0, 0), Lamp.Post(7).Move(-12, 0, 1.5f), Lamp.Post(7).Move(12, 0, 1.5f)];
        return pier + Shape.Join(load).Move(0, Pier.Height, -114);
    }
}

using System.Numerics;

namespace Art;

/// <summary>Ten ships as a player sees them from behind his own: the measure for speed.</summary>
public sealed class Battle : IPicture
{
    public Scene Compose()
    {
        Model own = new Falcon().Make(), enemy = new Falcon { Team = Team.Enemy }.Make();
        (float X, float Z, float Heading)[] ours = [(0, 0, 12), (-75, 40, 30), (70, 55, -15), (-150, 130, 70), (140, 150, -50)];
        (float X, float Z, float Heading)[] theirs = [(-40, 190, 160), (35, 240, 205), (-120, 280, 120), (120, 300, 230), (5, 340, 180)];
        return new()
        {
            View = View.Around(new(0, 16, 12), heading: 8, pitch: 17, distance: 92, angle: 45),
            Actors =
            [
                .. ours.Select(s => new Actor(own) { At = new(s.X, 0, s.Z), Heading = s.Heading, Speed = 11, Turning = 4 }),
                .. theirs.Select(s => new Actor(enemy) { At = new(s.X, 0, s.Z), Heading = s.Heading, Speed = 11, Turning = -3 }),
                new Actor(new Lighthouse().Make()) { At = new(190, 0, 420), Floats = false },
            ],
        };
    }
}

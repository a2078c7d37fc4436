using System.Numerics;

namespace Art;

/// <summary>The cover: the Falcon leans into her turn, and the enemy before the lighthouse has just missed her.</summary>
public sealed class First : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(0, 9, -2), new(0, 21.5f, 100), Angle: 40);
        Actor hero = new(new Falcon().Make()) { At = new(-27, -0.6f, 86), Heading = 133, Heel = 10, Speed = 13, Turning = 7 };
        hero.Pose("fore.gun", -28, -12).Pose("aft.gun", -62, -8).Pose("fore.course", 16).Pose("main.course", 14).Pose("main.top", 12);
        Actor enemy = new(new Falcon { Team = Team.Enemy }.Make()) { At = new(86, 0, 205), Heading = 238, Speed = 9 };
        return new()
        {
            View = view,
            Time = 14,
            Weather = Weather.Behind(view) with { Clouds = 3 },
            Actors =
            [
                hero, Wave(hero), enemy, Wave(enemy),
                new Actor(new Lighthouse().Make()) { At = new(62, 0, 330), Heading = 20, Floats = false },
                new Actor(new Smoke { Team = Team.Enemy }.Make()) { At = new(66, 11.5f, 191), Heading = 228, Floats = false },
                new Actor(new Splash { Team = Team.Enemy }.Make()) { At = new(6, 0, 92) },
                .. Gull.Flock(new(-2, 33, 70), new(6, 37, 84), new(13, 31, 96), new(21, 40, 120)),
            ],
        };
    }

    static Actor Wave(Actor ship) => new(BowWave.Make(8.2f, 22).Placed(new(0, 0, 17))) { At = ship.At, Heading = ship.Heading };
}

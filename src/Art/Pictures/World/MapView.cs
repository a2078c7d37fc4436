using System.Numerics;

namespace Art;

/// <summary>A map as its player sees it from behind the own ship, with the landmark beside it.</summary>
public abstract class MapView(BattleMap map) : IPicture
{
    protected abstract Actor Own { get; }

    /// <summary>Where he looks, in degrees.</summary>
    protected abstract float Heading { get; }

    /// <summary>How far to the right of the ship he looks, in metres: it leaves the middle to the landmark.</summary>
    protected abstract float Aside { get; }

    /// <summary>Whom else he meets.</summary>
    protected abstract Actor Other { get; }

    public Scene Compose()
    {
        var ship = Own;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Heading));
        var view = View.Around(ship.At + new Vector3(cos * Aside, 19, -sin * Aside), Heading, pitch: 8, distance: 92, angle: 45);
        return new() { View = view, Weather = map.Weather, ShadowReach = 110, Actors = [ship, Other, .. map.Land] };
    }

    protected static Actor Sailing(Toy ship, float x, float z, float heading, float turning = 4) =>
        new(ship.Make()) { At = new(x, 0, z), Heading = heading, Speed = 11, Turning = turning, Heel = turning };

    protected static Actor Hunting(Toy ship, float x, float z, float heading)
    {
        ship.Team = Team.Enemy;
        return Sailing(ship, x, z, heading, turning: 2);
    }
}

using System.Numerics;

namespace Art;

/// <summary>A small scene for each kind of battle, for cards and doors.</summary>
static class ModeScenes
{
    /// <summary>Whatever the sea has in store: ships of both sides, and a lot of smoke.</summary>
    public static Scene Battle() => Seen(19, 128, Cast.Ship(new Falcon(), -24, -24, 52), Cast.Ship(new Kestrel(), -46, 66, 70), Foe(new Salamander(), 30, -8, 238), Foe(new Marlin(), 8, 64, 214), Foe(new Basilisk(), 66, 84, 222),
        Cast.At(new Splash { Team = Team.Enemy }, 2, 0, -46, 0), Cast.At(new Explosion { Phase = 0.3f }, 16, 12, 44, 0));

    /// <summary>Friends side by side.</summary>
    public static Scene Together() => Seen(19, 98, Cast.Ship(new Otter(), -12, -10, 200), Cast.Ship(new Heron(), 14, 8, 196), Cast.Ship(new Falcon(), -4, 56, 196));

    public static Scene Training() => Seen(14, 84, Cast.Ship(new Pike(), -7, 24, 74), Cast.At(new RaftGun { Team = Team.Enemy }, 11, 0, -30, 250));

    public static Scene Expedition()
    {
        var bay = new KettleBay();
        return new() { View = new(new(2, 26, -196), new(22, 30, 100), Angle: 38), Weather = bay.Weather, Actors = [.. bay.Land, Cast.Ship(new Ember(), 2, -84, 22)] };
    }

    public static Scene Regatta() => Seen(18, 104, Cast.Ship(new Falcon(), -40, 14, 74, speed: 16), Cast.Ship(new Falcon(), 16, 40, 74, speed: 16), Cast.At(new CaptureFlag(), 56, 0, -6, 200));

    /// <param name="height">Of what matters, in metres.</param>
    static Scene Seen(float height, float distance, params Actor[] actors)
    {
        var view = View.Around(new(0, height, 0), heading: 0, pitch: 9, distance, angle: 36);
        return new() { View = view, Weather = Weather.Behind(view) with { Clouds = 2 }, Actors = [.. actors] };
    }

    static Actor Foe(Toy ship, float x, float z, float heading)
    {
        ship.Team = Team.Enemy;
        return Cast.Ship(ship, x, z, heading);
    }
}

using System.Numerics;

namespace Art;

/// <summary>
/// The home harbour as an island that one sails around. Its middle is the origin, and the way lies <see cref="Way"/> metres from it.
/// Places on the way are told in degrees: 0 before the town, 90 before the fishers' beach, and so on in the direction in which the fleet sails.
/// </summary>
public sealed class HomeIsland : Toy
{
    /// <summary>The radius of the fleet's circle.</summary>
    public const float Way = 270;

    /// <summary>The way has so many parts. For each there is an island of its own, with no more than one sees from there: only that one is shown.</summary>
    public const int Parts = 8;

    /// <summary>The town stands so far from the middle of the island.</summary>
    const float Town = 217;

    /// <summary>From the camera to the own ship.</summary>
    const float Far = 172, Height = 25;

    /// <summary>The part of the way from which it is seen; 0 has the town in its middle.</summary>
    public int Part { get; init; }

    public bool IsNight { get; init; }

    /// <summary>Everything, from all sides: by day, and with its lamps lit. All parts are cut from the same, so that no change of part is seen.</summary>
    static readonly Lazy<Model> _day = new(() => StageSet.Coarse(Whole(), [.. Enumerable.Range(0, 16).Select(i => Eye(i * 22.5f))])), _night = new(() => Lamplight.Lit(_day.Value));

    static Model Whole() => new("home-island")
    {
        Facing(0, new Model("town", Shape.Join([.. Harbour.Waterfront(), .. Harbour.Ropes()])).Shaded(), Harbour.Hill(grain: 4.2f).Make("hill")),
        Facing(45, Headlands.Hermit()), Facing(315, Headlands.Guard()),
        Facing(90, FishersBeach.Build()), Facing(135, BirdCliffs.Build()), Facing(180, MillFields.Build()),
        Facing(225, Lagoon.Build()), Facing(270, Shipyard.Build()),
        Heights().Make("heights"), Reefs.Build(),
    };

    public override Model Make()
    {
        const float length = 360f / Parts;
        // Where the camera may stand: on its own circle, and a little within it when it swings around the ships.
        var eyes = Enumerable.Range(-3, 7).Select(i => Part * length + i * length / 6).SelectMany(at => new[] { Eye(at), On(at, Way + Far * 0.8f) with { Y = Height } });
        var island = StageSet.Seen((IsNight ? _night : _day).Value, new(0, 20, 0), [.. eyes]);
        if (IsNight) island.Add(Glimmer.Of(Lamplight.Lamps(island).Where(lamp => lamp.Y < 13 && (lamp with { Y = 0 }).Length() > 165), Before, reach: 48));
        return island;

        static Vector3 Before(Vector3 lamp) => (Vector3.Normalize(lamp with { Y = 0 }) * (Way + Far)) with { Y = Height };
    }

    /// <summary>Where the camera stands when the own ship is at that place.</summary>
    public static Vector3 Eye(float at) => On(at, Way + Far) with { Y = Height };

    /// <summary>A point at that place of the way, so far from the middle.</summary>
    public static Vector3 On(float at, float radius = Way)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(at));
        return new(radius * sin, 0, -radius * cos);
    }

    /// <summary>Quarters are built like the town: the sea lies to -z, the quay at z = 40.</summary>
    static Model Facing(float at, params Model[] quarter)
    {
        var turned = new Model("quarter") { At = On(at, Town), Turn = Shape.Turned(0, -at, 0) };
        foreach (var part in quarter) turned.Add(part);
        return turned;
    }

    /// <summary>The land in the middle, on which all quarters lean.</summary>
    static Island Heights() => new Island(Soil.Meadow, seed: 9) { Grain = 5 }
        .Cliff(150, 140, height: 22).Cliff(96, 80, height: 34, x: 8, z: 6, turn: 20)
        .Grow(Pine.Tree, 18, size: 1.4f).Grow(Bush.Tree, 10, size: 1.3f);
}

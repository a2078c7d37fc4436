using System.Numerics;
using System.Reflection;
using System.Text.Json;

namespace Korvane;

/// <summary>What a battle needs of a place and its picture doesn't say: content/maps/README.md tells each part.</summary>
public sealed record BattleMap(
    int Id, string Art, Vector2 Middle, float Size, BattleMap.Starts Start, BattleMap.Circle Ring, Vector2[] Items,
    BattleMap.Rounds Patrol, BattleMap.StarField Stars, BattleMap.Ground[] Land, BattleMap.Route? Escort = null)
{
    /// <summary>A ship's place by slot, counted from 0: x, z and heading.</summary>
    public sealed record Starts(Vector3[] Team1, Vector3[] Team2, Vector3[] Alone, Vector3[]? EscortTeam1 = null, Vector3[]? EscortTeam2 = null);

    public sealed record Circle(Vector2 At, float Radius);

    public sealed record Rounds(Vector2[] Team1, Vector2[] Team2);

    public sealed record StarField(Vector2 Source, Vector2[] Points);

    public sealed record Route(float Length, RoutePoint[] Path);

    /// <summary>A key point of a curve: In and Out are the Bézier points before and after it, T its share of the way.</summary>
    public sealed record RoutePoint(Vector2 At, Vector2 In, Vector2 Out, float T);

    /// <summary>A convex piece of land; Top is the height up to which it stops shells.</summary>
    public sealed record Ground(float Top, Vector2[] Outline);

    /// <summary>Every map, in the order of its id.</summary>
    public static IReadOnlyList<BattleMap> All { get; } = Load();

    public static BattleMap? Get(int id) => All.FirstOrDefault(map => map.Id == id);

    /// <summary>Whether a place lies on the map and off all land.</summary>
    public bool IsWater(Vector2 at) =>
        Math.Max(Math.Abs(at.X - Middle.X), Math.Abs(at.Y - Middle.Y)) < Size / 2 && !Land.Any(ground => Holds(ground.Outline, at));

    /// <summary>Outlines are convex and run anticlockwise, so what they hold lies to the left of every side.</summary>
    static bool Holds(Vector2[] outline, Vector2 at)
    {
        for (int i = 0; i < outline.Length; i++)
        {
            var side = outline[(i + 1) % outline.Length] - outline[i];
            var way = at - outline[i];
            if (side.X * way.Y - side.Y * way.X < 0) return false;
        }
        return true;
    }

    static BattleMap[] Load()
    {
        var home = Assembly.GetExecutingAssembly();
        return [.. home.GetManifestResourceNames().Where(name => name.StartsWith("Maps/", StringComparison.Ordinal)).Select(name =>
        {
            using var file = home.GetManifestResourceStream(name)!;
            return JsonSerializer.Deserialize<BattleMap>(file, Handwriting.Form)!;
        }).OrderBy(map => map.Id)];
    }
}

using System.Numerics;
using System.Reflection;
using System.Text.Json;

namespace Korvane;

/// <summary>
/// A ship's body as battles need it: the capsule along her keel that shells, torpedoes and rams meet, its axis
/// 5 m above the water, and her guns.
/// </summary>
public sealed record ShipHull(int Id, string Model, float Length, float Width, ShipHull.Gun[] Guns)
{
    /// <summary>
    /// Part is the gun's name in the model, At its pivot. Rest is where it looks, 0 ahead and 90 to starboard, and Arc
    /// how far it turns to either side; one for both sides does the same in the opposite direction.
    /// </summary>
    public sealed record Gun(string Part, Vector3 At, float Rest, float Arc, bool BothSides = false);

    /// <summary>In the order of their ids, from 1.</summary>
    public static IReadOnlyList<ShipHull> All { get; } = Load();

    public static ShipHull? Get(int id) => id > 0 && id <= All.Count ? All[id - 1] : null;

    static ShipHull[] Load()
    {
        using var file = Assembly.GetExecutingAssembly().GetManifestResourceStream("ships.json")!;
        return JsonSerializer.Deserialize<Fleet>(file, Handwriting.Form)!.Ships;
    }

    internal sealed record Fleet(string Note, ShipHull[] Ships);
}

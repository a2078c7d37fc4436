using System.Numerics;

namespace Art;

/// <summary>
/// A ship as the game wants her: "Bodys" is all that is seen, and in it "Hull" rides the waves and carries guns, sails and the named points.
/// </summary>
public static class Fitted
{
    /// <summary>Captains are two metres tall: too small to be seen on a ship of forty.</summary>
    const float CaptainScale = 3;

    /// <summary>Marks where a ship's national flag flies whose masts would hide it from whoever follows her.</summary>
    public const string Ensign = "ensign";

    /// <param name="captain">Where he stands, to be seen by whoever follows her.</param>
    public static Model Out(Model ship, string name, Vector3 captain)
    {
        const float foot = 6.5f;
        var whole = ship.Whole();
        var (low, high) = whole.Bounds();
        float bow = Bow(whole), middle = (low.Z + high.Z) / 2;
        var hull = new Model("Hull", ship.Shape) { IsAfloat = true };
        var staff = ship.Parts.FirstOrDefault(p => p.Name == Ensign);
        foreach (var part in ship.Parts.Where(p => p != staff))
        {
            Zoned(part, ZoneOf(part.Name));
            if (part.Parts.FirstOrDefault(p => p.Name == part.Name + ".barrel") is { } barrel) barrel.Add(Muzzle(part.Name, barrel));
            else if (part.Zone == Zone.Cannons) part.Add(Muzzle(part.Name, part));
            hull.Add(part);
        }
        var flag = ship.Parts.Where(p => p.Name.EndsWith(".flag")).OrderByDescending(p => p.At.Y).FirstOrDefault();
        if (staff == null && flag != null) flag.GivesWay = true;        // the national flag flies on its mast
        hull.Add(new Model("pulpit", Pulpit.Build(foot)) { new Model("CaptainPos") { At = new(0, 0.1f, 0), Scale = CaptainScale } }.Shaded().Placed(captain));
        hull.Add(new Model("FireFx") { At = new(0, 7, 2) });
        hull.Add(new Model("Flag") { At = staff?.At ?? flag?.At - new Vector3(0, 4, 0) ?? new(0, high.Y * 0.8f, middle) });
        hull.Add(new Model("WavePos") { At = new(0, 0, bow) });
        hull.Add(new Model("HornsPoint") { At = new(0, 1.6f, bow) });
        hull.Add(new Model("HornsPoint2") { At = new(0, 5, bow + 1) });
        return new Model(name)
        {
            new Model("Bodys") { hull },
            new Model("ShipTopPoint") { At = new(0, high.Y + 2, middle) },
            new Model("shadow"),
        };
    }

    static Model Muzzle(string weapon, Model barrel) => new(weapon + ".muzzle")
    {
        At = new(0, 0, barrel.Shape.Vertices.Select(v => v.Position.Z).Concat(barrel.Parts.SelectMany(p => p.Shape.Vertices.Select(v => v.Position.Z + p.At.Z))).DefaultIfEmpty().Max()),
    };

    static void Zoned(Model part, Zone zone)
    {
        part.Zone = zone;
        foreach (var child in part.Parts) Zoned(child, zone);
    }

    static Zone ZoneOf(string part) => part.Split('.')[^1] switch
    {
        "gun" or "torpedo" or "crossbow" or "mortar" or "flame" => Zone.Cannons,
        "course" or "top" or "flag" or "fin" => Zone.Sails,
        _ => Zone.Hull,
    };

    /// <summary>Where the stem cuts the water.</summary>
    static float Bow(Shape whole) => whole.Vertices.Where(v => MathF.Abs(v.Position.Y) < 2.5f).Select(v => v.Position.Z).DefaultIfEmpty().Max();
}

using System.Numerics;

namespace Art;

/// <summary>The harbour with three ships at their berths, as behind the menu.</summary>
public class HomeBay : IPicture
{
    protected virtual Weather Weather => HarbourLight.Day;

    protected virtual IEnumerable<Actor> Set(Model town, IEnumerable<Model> ships) => [new Actor(town) { Floats = false }, .. Berthed(ships), .. Gulls()];

    public Scene Compose() => new()
    {
        View = Harbour.View,
        Weather = Weather,
        ShadowReach = 150,
        Actors = [.. Set(new Harbour().Make(), new Toy[] { new Falcon(), new Otter(), new Basilisk() }.Select(ship => ship.Make()))],
    };

    protected static IEnumerable<Actor> Berthed(IEnumerable<Model> ships)
    {
        float[] headings = [205, 134, 228];
        return ships.Select((ship, i) => new Actor(ship) { At = Harbour.Berths[i], Heading = headings[i] });
    }

    static IEnumerable<Actor> Gulls()
    {
        var gull = new Gull().Make();
        (float X, float Y, float Z)[] places = [(-27, 50, -70), (-33, 54, -50), (-20, 58, -40), (34, 56, -60), (40, 61, -40), (-44, 36, -60)];
        return places.Select((at, i) => new Actor(gull) { At = new(at.X, at.Y, at.Z), Heading = 70 + i * 31, Heel = 14 - i * 7, Floats = false });
    }
}

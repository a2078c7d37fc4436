using System.Numerics;

namespace Art;

partial class Library
{
    /// <summary>With the floor of the captain's pulpit: over the ornaments of her stern, before her sails.</summary>
    static readonly (Func<Toy> Make, Vector3 Captain)[] _ships =
    [
        (() => new Pike(), new(0, 13.5f, -13)), (() => new Heron(), new(0, 13.5f, -15)), (() => new Otter(), new(0, 12.5f, -11.2f)), (() => new Marlin(), new(0, 15.5f, -19.6f)),
        (() => new Falcon(), new(0, 17.5f, -16.5f)), (() => new Ember(), new(0, 15, -18)), (() => new Bittern(), new(0, 15, -16)), (() => new Bastion(), new(0, 38, -9.8f)),
        (() => new Lynx(), new(3.6f, 13.5f, -19)), (() => new Rampart(), new(0, 14, -19.2f)), (() => new Kestrel(), new(0, 13.5f, -12)), (() => new Basilisk(), new(3.8f, 14.5f, -19)),
        (() => new Thunderhead(), new(0, 18.5f, -20)), (() => new Salamander(), new(3.8f, 14, -14)), (() => new Crown(), new(0, 24, -21)),
    ];

    static IEnumerable<KeyValuePair<string, Recipe>> Ships()
    {
        for (int id = 1; id <= _ships.Length; id++)
        {
            var (make, captain) = _ships[id - 1];
            foreach (var ship in Sailing($"Ships/uShip_{id}", make, captain)) yield return ship;
        }
        yield return Entry("Ships/Dahe", () => Fitted.Out(new BossShip { Team = Team.Enemy }.Make(), "Dahe", new(0, 34, -30)));
    }

    /// <summary>In the colours of both sides, with all that the game asks of a ship.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Sailing<T>(string path, Func<T> make, Vector3 captain) where T : Toy =>
        Sided(path, make).Select(ship => Fit(ship.Key, ship.Value.Make, path.Split('/')[^1], captain));

    /// <summary>What its recipe remembers must lie open: the packer sees by it whether anything has changed.</summary>
    static KeyValuePair<string, Recipe> Fit(string path, Func<Model> make, string name, Vector3 captain) => Entry(path, () => Fitted.Out(make(), name, captain));
}

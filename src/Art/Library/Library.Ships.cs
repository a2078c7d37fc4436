namespace Art;

partial class Library
{
    /// <summary>What an enemy wears stands beside the own, under the same name with this behind it.</summary>
    const string Enemies = "@enemy";

    static readonly Func<Toy>[] _ships =
    [
        () => new Pike(), () => new Heron(), () => new Otter(), () => new Marlin(), () => new Falcon(), () => new Ember(), () => new Bittern(), () => new Bastion(),
        () => new Lynx(), () => new Rampart(), () => new Kestrel(), () => new Basilisk(), () => new Thunderhead(), () => new Salamander(), () => new Crown(),
    ];

    /// <summary>A ship by her id, from 1 on.</summary>
    public static Toy Ship(int id, Team team = Team.Own)
    {
        var ship = _ships[id - 1]();
        ship.Team = team;
        return ship;
    }

    static IEnumerable<KeyValuePair<string, Func<Model>>> Ships()
    {
        for (int id = 1; id <= _ships.Length; id++)
        {
            int ship = id;
            string name = $"uShip_{id}";
            yield return Entry("Ships/" + name, () => Fitted.Out(Ship(ship).Make(), name));
            yield return Entry("Ships/" + name + Enemies, () => Fitted.Out(Ship(ship, Team.Enemy).Make(), name));
        }
        yield return Entry("Ships/Dahe", () => Fitted.Out(new BossShip { Team = Team.Enemy }.Make(), "Dahe"));
    }
}

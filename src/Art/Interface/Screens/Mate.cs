namespace Art;

/// <summary>A player on the sample screens; the same people everywhere, so that the screens tell one story.</summary>
/// <param name="League">1 to 10.</param>
sealed record Mate(string Name, string Country, int League, int Score, Func<Toy> Ship)
{
    public static readonly Mate Own = new("Juniper", "GB", 4, 486, () => new Falcon());

    public static readonly Mate[] Team =
    [
        Own, new("Mira", "IN", 5, 902, () => new Kestrel()), new("Old Tom", "IE", 4, 548, () => new Otter()),
        new("Wren", "NL", 4, 471, () => new Lynx()), new("Barnaby", "CA", 3, 402, () => new Heron()),
    ];

    public static readonly Mate[] Foes =
    [
        new("Saltbeard", "NO", 5, 1014, () => new Thunderhead { Team = Engine.Team.Enemy }), new("Captain Ko", "KR", 5, 866, () => new Ember { Team = Engine.Team.Enemy }),
        new("Brine", "PL", 4, 640, () => new Marlin { Team = Engine.Team.Enemy }), new("Pearl", "JP", 4, 595, () => new Bittern { Team = Engine.Team.Enemy }),
        new("Hobbs", "US", 4, 452, () => new Pike { Team = Engine.Team.Enemy }),
    ];

    /// <summary>Whom one meets in lists.</summary>
    public static readonly Mate[] Others =
    [
        new("Marisol", "ES", 10, 4630, () => new Crown()), new("Grey Gull", "SE", 10, 4418, () => new Thunderhead()), new("Taro", "JP", 9, 3975, () => new Basilisk()),
        new("Nightjar", "FR", 9, 3820, () => new Kestrel()), new("Dolores", "AR", 8, 3104, () => new Bastion()), new("Finn", "FI", 8, 2877, () => new Rampart()),
        new("Lulu", "BE", 7, 2215, () => new Lynx()), new("Aykut", "TR", 7, 1960, () => new Marlin()), new("Somchai", "TH", 6, 1502, () => new Ember()),
        new("Petra", "CZ", 6, 1288, () => new Salamander()),
    ];

    public static Mate Named(string name) => Team.Concat(Foes).Concat(Others).First(mate => mate.Name == name);
}

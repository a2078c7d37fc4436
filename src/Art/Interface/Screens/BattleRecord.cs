namespace Art;

/// <summary>What a player did in the battle that the sample screens tell of.</summary>
/// <param name="Lost">How often he was sunk himself.</param>
/// <param name="Friend">Is one already, so nobody need ask him.</param>
sealed record BattleRecord(Mate Mate, Func<Figurine> Captain, int Sunk, int Lost, int Dealt, int Taken, float Score, bool Friend = false)
{
    public static readonly BattleRecord[] Team =
    [
        new(Mate.Team[0], () => new Stoker(), 2, 1, 4836, 3914, 9.4f), new(Mate.Team[1], () => new Engineer(), 1, 0, 3920, 2210, 7.8f, Friend: true),
        new(Mate.Team[2], () => new PowderMonkey(), 0, 0, 3105, 2870, 5.1f), new(Mate.Team[3], () => new Smuggler(), 0, 1, 2244, 3406, 3.6f),
        new(Mate.Team[4], () => new Doctor(), 0, 0, 1870, 1013, 3.2f),
    ];

    public static readonly BattleRecord[] Foes =
    [
        new(Mate.Foes[0], () => new Whaler(), 1, 0, 4012, 2731, 7.5f), new(Mate.Foes[1], () => new Berserker(), 1, 0, 3390, 2948, 6.9f),
        new(Mate.Foes[2], () => new Jailer(), 0, 1, 2871, 3920, 4.4f), new(Mate.Foes[3], () => new Duchess(), 0, 1, 1936, 3215, 2.8f),
        new(Mate.Foes[4], () => new Fisher(), 0, 1, 1204, 3161, 1.9f),
    ];

    public static string Thousands(int damage) => $"{damage / 1000}k";
}

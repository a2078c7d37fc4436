namespace Art;

/// <summary>A clan on the sample screens; the same ones everywhere.</summary>
/// <param name="Score">What one needs to join.</param>
/// <param name="Open">Anyone may join at once; else one applies.</param>
sealed record KnownClan(string Name, int Emblem, string Country, int Members, int Score, bool Open = true)
{
    public static readonly KnownClan Own = new("Lantern Watch", 12, "GB", 28, 450, false);

    public static readonly KnownClan[] All =
    [
        new("Nine Lives", 5, "FR", 39, 250), new("Stormy Petrels", 86, "IE", 36, 450), new("Late Tide", 82, "JP", 33, 100), new("Lucky Anchor", 22, "DE", 31, 250, false), Own,
        new("Copper Kettle", 18, "NL", 27, 0), new("Pinch and Co.", 13, "US", 24, 100), new("Polite Sharks", 9, "NO", 22, 450), new("Bare Bones", 24, "PL", 16, 0, false), new("Slow and Steady", 41, "IT", 9, 0),
    ];

    public static KnownClan Named(string name) => All.First(clan => clan.Name == name);
}

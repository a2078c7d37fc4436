namespace Korvane;

/// <summary>What a member gives for his clan, by the rows of their table. Those after them cost gems.</summary>
public static class Contributions
{
    public const int Film = 1, Gold = 2;
}

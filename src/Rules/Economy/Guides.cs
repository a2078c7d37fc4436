namespace Korvane;

/// <summary>Guides that client and server both know by their numbers.</summary>
public static class Guides
{
    /// <summary>A new player gives himself a name.</summary>
    public const int Naming = 2;
}

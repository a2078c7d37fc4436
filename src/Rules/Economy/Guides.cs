namespace Korvane;

/// <summary>Guides that client and server both know by their numbers.</summary>
public static class Guides
{
    /// <summary>A new player gives himself a name.</summary>
    public const int Naming = 2;

    /// <summary>He is led to his first training battle.</summary>
    public const int Training = 9;
}

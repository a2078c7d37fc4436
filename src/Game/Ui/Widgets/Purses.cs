namespace Korvane;

/// <summary>The purses of a screen or dialog: while it is in front, gold and gems fly there.</summary>
public sealed class Purses : Component
{
    public required Node Gold { get; init; }
    public required Node Gems { get; init; }
}

namespace Korvane;

/// <summary>What bots know of the map: where to roam, and the waters between.</summary>
public sealed class AIMgr : Component, ISingle<AIMgr>
{
    public static AIMgr Ins => ISingle<AIMgr>.Ins!;

    /// <summary>Way points of team 1 and of team 2.</summary>
    public required Vector3[][] Points { get; init; }

    public Vector3[] AllPoints => [.. Points.SelectMany(points => points)];

    public required Waters Waters { get; init; }
}

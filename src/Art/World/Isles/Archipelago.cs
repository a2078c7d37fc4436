namespace Art;

/// <summary>Where the adventure's islands lie. One sails from the first to the last.</summary>
public static class Archipelago
{
    /// <summary>Element i is island i + 1.</summary>
    public static readonly (Func<Model> Make, float X, float Z)[] Islands =
    [
        (Isles.LanternReach, -62, 266), (Isles.Ropewalk, -124, 126), (Isles.BarrelPoint, 0, 0), (Isles.KettleBay, 104, 142), (Isles.WindmillSpit, 156, 304),
        (Isles.WishingRock, 262, 400), (Isles.SnoringTurtle, 40, 530), (Isles.WhiteMarket, -190, 500), (Isles.BrokenTeeth, -170, 700), (Isles.GrumbleFort, 90, 730),
    ];
}

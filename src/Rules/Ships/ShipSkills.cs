namespace Korvane;

/// <summary>What ships can always do, by the number in their table; the effects belong to the numbers.</summary>
public static class ShipSkills
{
    public const int
        StrongWhenWeak = 1,
        HastyWhenWeak = 2,
        ExplodingWreck = 3,
        FarGuns = 4,
        ReloadBySinking = 5,
        TorpedoHunter = 6,
        RecoveryWhenWeak = 7,
        HealingBySinking = 8,
        HasteBySinking = 9,
        SteadyRecovery = 10,
        SoonerCaptain = 11,
        HealingByHits = 12,
        HealingByDamage = 13,
        FarArmour = 14;
}

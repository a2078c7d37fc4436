namespace Korvane;

/// <summary>What ships can always do, by the number in their table; the effects belong to the numbers.</summary>
static class ShipSkills
{
    public const int
        StrongWhenWeak = 1,
        ExplodingWreck = 3,
        FarGuns = 4,
        TorpedoHunter = 6,
        RecoveryWhenWeak = 7,
        HealingBySinking = 8,
        SteadyRecovery = 10,
        HealingByHits = 12,
        HealingByDamage = 13,
        FarArmour = 14;
}

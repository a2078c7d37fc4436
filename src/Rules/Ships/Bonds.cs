namespace Korvane;

/// <summary>What ships of one fleet give each other, by the number in their table.</summary>
public static class Bonds
{
    public const int
        CriticalHealing = 1,
        LuckySubWeapon = 2,
        HastyWhenWeak = 3,
        LuckyArmour = 4,
        ArmourWhileCooling = 5,
        HealingByRam = 6,
        HealingByHits = 7,
        StrongSubWeapon = 8,
        SalvoAfterSinking = 9,
        ArmourAfterHit = 10,
        Underdog = 11,
        SpeedingFighter = 12,
        HealingByDamage = 13,
        Fury = 14,
        FastLaunchers = 15;
}

namespace Korvane;

/// <summary>The captains by the number in their table, named after what they do in a battle.</summary>
public static class Captains
{
    public const int
        FireRing = 1,
        Shield = 2,
        Wall = 3,
        Ice = 4,
        Healing = 5,
        Slowness = 6,
        Mines = 7,
        ShockWave = 8,
        Invisibility = 9,
        Frenzy = 10,
        Turret = 11,
        Nova = 12,
        Shark = 13,
        Seal = 14,
        CounterShield = 15,
        Blessing = 16;

    public const int Count = Blessing;
}

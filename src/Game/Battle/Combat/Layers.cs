namespace Korvane;

/// <summary>What a collider is, and who feels whom.</summary>
public static class Layers
{
    public const uint
        Ship = 1 << 0, Shield = 1 << 1, Torpedo = 1 << 2, Mine = 1 << 3, Boss = 1 << 4, CaptainBullet = 1 << 5,
        ZhangYu = 1 << 6, Obstacle = 1 << 7, Edge = 1 << 8,
        Ram = 1 << 9, Blast = 1 << 10, PickUp = 1 << 11, LocalShell = 1 << 12, Convoy = 1 << 13;

    /// <summary>Models in the menu that answer a tap.</summary>
    public const uint Finger = 1 << 14;

    /// <summary>What stops ships.</summary>
    public const uint Land = Obstacle | Edge;

    public static void SetUp(Collisions collisions)
    {
        collisions.Meet(Ship, Ship | Mine | Ram | Blast | PickUp | Convoy);
        collisions.Meet(Torpedo, Ship | Shield | Torpedo | Mine | Obstacle | Edge | Blast);
        collisions.Meet(Mine, Shield | Blast);
        collisions.Meet(Boss, Ship | Ram | Blast);
        collisions.Meet(CaptainBullet, Ship | Obstacle | Edge);
        collisions.Meet(LocalShell, Ship | Shield | Boss | Mine | Torpedo | Obstacle | Edge);
    }
}

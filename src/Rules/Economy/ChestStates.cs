namespace Korvane;

/// <summary>Where a chest that a battle has brought stands. One that is unlocking is ready when its time is up.</summary>
public static class ChestStates
{
    public const int Locked = 0, Unlocking = 1, Queued = 2;
}

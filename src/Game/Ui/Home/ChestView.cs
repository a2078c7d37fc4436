namespace Korvane;

/// <summary>How a chest slot looks.</summary>
public enum ChestView
{
    Empty,
    Locked,
    Unlocking,
    Finished,
    Queued,

    /// <summary>Locked while another one unlocks, and the player may queue it.</summary>
    MayQueue,
}

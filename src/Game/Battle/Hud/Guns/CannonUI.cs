namespace Korvane;

/// <summary>One of the main guns.</summary>
public sealed class CannonUI : LoadingCell
{
    /// <summary>Shown while the gun cannot fire.</summary>
    public required Image UnlockedIcon { get; init; }

    public void SetLocked(bool locked)
    {
        bool isIdle = !locked || CurCD > 0;
        if (UnlockedIcon.Node.Active != isIdle) UnlockedIcon.Node.Active = isIdle;
    }
}

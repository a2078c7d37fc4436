namespace Art;

/// <summary>What may lie over a control and keep it from being used.</summary>
public enum Cover
{
    None,

    /// <summary>The ship lies in ice; this passes for all controls at once.</summary>
    Frozen,

    /// <summary>Comes later in the lessons.</summary>
    Locked,

    /// <summary>Closed by an enemy jailer; only captains' skills can be.</summary>
    Sealed,
}

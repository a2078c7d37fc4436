namespace Korvane;

public sealed partial class ShipControl
{
    /// <summary>Seconds left in the ice.</summary>
    public float FrozenDur { get; set; }

    /// <summary>Frozen and not thawed yet: the controls refuse.</summary>
    public bool IsFreezing { get; private set; }

    /// <summary>Seconds for which the captain's skill is sealed.</summary>
    public float BeSealDur { get; set; }

    /// <summary>How long that seal was at first.</summary>
    public float MaxBeSealDur { get; set; }

    public float BeBlessingDur { get; set; }

    /// <summary>Seconds of protection after a rebirth.</summary>
    public float InvincibleDur { get; set; }

    /// <summary>Seconds of invisibility left. Firing ends it.</summary>
    public float InvisibleDur { get; set; }

    public bool IsInvisible { get; set; }

    /// <summary>Stopped by a tutorial.</summary>
    public bool ToPause { get; set; }

    public bool CanMove => !BattleInfo.Ins.GameOver && !Die && FrozenDur <= 0;

    public bool CanBeFire => !BattleInfo.Ins.GameOver && !Die && !IsInvisible;
}

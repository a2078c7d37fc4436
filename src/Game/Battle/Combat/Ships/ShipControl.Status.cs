namespace Korvane;

/// <summary>What lies on the ship for a while. Times are seconds left.</summary>
public sealed partial class ShipControl
{
    readonly ItemEffects _items = new();
    float _frozen;

    /// <summary>In the ice it neither moves nor shudders.</summary>
    public float FrozenDur
    {
        get => _frozen;
        set
        {
            _frozen = Math.Max(0, value);
            if (_frozen > 0) IsFreezing = true;
        }
    }

    /// <summary>Frozen and not thawed yet: the controls refuse.</summary>
    public bool IsFreezing { get; private set; }

    /// <summary>The captain's skill is sealed.</summary>
    public float BeSealDur { get; set; }

    /// <summary>How long that seal was at first.</summary>
    public float MaxBeSealDur { get; set; }

    public float BeBlessingDur { get; set; }

    /// <summary>Protection after a rebirth.</summary>
    public float InvincibleDur { get; set; }

    /// <summary>Firing and speeding up end it.</summary>
    public float InvisibleDur { get; set; }

    /// <summary>Hidden just now: an invisible ship shows itself for a moment when it is hurt.</summary>
    public bool IsInvisible { get; set; }

    /// <summary>How long that moment is.</summary>
    public float MShowDelta { get; set; }

    /// <summary>What is left of it.</summary>
    public float HideShowDur { get; set; }

    /// <summary>Frenzy: all shells are of another kind.</summary>
    public float KuangBaoDur { get; set; }

    /// <summary>Seconds since it last fought or was hurt.</summary>
    public int QuietDur { get; set; }

    /// <summary>Stopped by a tutorial.</summary>
    public bool ToPause { get; set; }

    public bool CanMove => !BattleInfo.Ins.GameOver && !Die && FrozenDur <= 0;

    public bool CanBeFire => !BattleInfo.Ins.GameOver && !Die && !IsInvisible;

    /// <summary>An item from the sea takes effect.</summary>
    /// <param name="seconds">What is left of it, when the ship has had it for a while.</param>
    public void PickItem(int id, float? seconds = null) => _items.Add(id, seconds);

    /// <summary>Seconds that an item's effect still lasts.</summary>
    public float GetItemCd(int id) => _items[id];

    void CountDown(float dt)
    {
        _shipSoundPause -= dt;
        BeSealDur = Math.Max(0, BeSealDur - dt);
        BeBlessingDur = Math.Max(0, BeBlessingDur - dt);
        InvincibleDur = Math.Max(0, InvincibleDur - dt);
        KuangBaoDur = Math.Max(0, KuangBaoDur - dt);
        _items.Pass(dt);
        Veil(dt);

        if (FrozenDur > 0) FrozenDur -= dt;
        else if (IsFreezing) Thaw();
    }

    void Thaw()
    {
        IsFreezing = false;
        if (IsMine) BattleUI.Ins?.HideUnFreez();
        BattleFx.Play("Icebreak", Node.Position);
    }

    void Protect()
    {
        InvincibleDur = Rules.RebirthInvincibleDur;
        ShowStatus("Skills/InvincibleFx", InvincibleDur);
    }

    void ClearStatus()
    {
        (_frozen, IsFreezing) = (0, false);
        (BeSealDur, BeBlessingDur, InvisibleDur, KuangBaoDur) = (0, 0, 0, 0);
        (QuietDur, _slow) = (0, 0);
        _items.Clear();
    }
}

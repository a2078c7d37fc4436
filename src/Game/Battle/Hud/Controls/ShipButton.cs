namespace Korvane;

/// <summary>
/// A round control of the own ship: pressed, held, and used when the finger lifts, unless it lifts over the cancel control.
/// The ship acts when the battle server says so; until then a lockout keeps the button from asking twice. It lasts a second, and as long as
/// the server is silent.
/// </summary>
public abstract class ShipButton : Component, IPress
{
    const float Lockout = 1;

    Pointer? _finger;
    bool _isHeld;

    /// <summary>What it has like all the others.</summary>
    public required RoundControl.Parts Parts { get; init; }

    public required CancelBtn Cancel { get; init; }

    protected static ShipControl Ship => PVPMgr.Ins.MyShipControl;
    protected static Config.game_config.Types.Record Rules => Config.game_config.Row;

    /// <summary>On an expedition or against the clan's boss: shots carry their damage, and captains stay below.</summary>
    protected static bool IsAlone => GameData.BattleMode != BattleMode.Normal;

    public abstract BattleControl Kind { get; }

    protected float IntervalCd { get; set; }

    /// <summary>Ready to be used, as last worked out.</summary>
    protected bool IsReady { get; private set; }

    /// <summary>Trainings passed from which on it works.</summary>
    protected virtual int NewUnlock => 0;

    /// <summary>A lock lies on it for the whole battle.</summary>
    protected virtual bool IsLocked => GameData.IsTraning && GameData.MyPlayerInfo!.TranningProgress < NewUnlock;

    /// <summary>Feels no finger, though it looks as if it did.</summary>
    protected virtual bool IsDeaf => Ship.IsFreezing || IntervalCd > 0 || Time.Scale == 0 || BattleGuide.Ins?.Allows(Kind) == false;

    /// <summary>Null when it can be used, else the key that says why not.</summary>
    protected abstract string? WhyNot { get; }

    /// <summary>The finger has lifted, and nothing speaks against it.</summary>
    protected abstract void Use();

    /// <summary>Whether a finger takes hold of it now.</summary>
    protected virtual bool CanHold => !IsDeaf && !IsLocked;

    /// <summary>Whether the finger that holds it can still leave it at that.</summary>
    protected virtual bool CanCancel => IsReady && !Ship.IsFreezing && !GameData.IsGuide;

    /// <summary>That finger is over the cross.</summary>
    protected bool IsCancelled => Cancel.IsUnder(_finger);

    /// <summary>What shows while it is held.</summary>
    protected virtual void OnHeld(Pointer pointer) { }

    protected virtual void OnLetGo() { }

    public void OnPress(Pointer pointer)
    {
        BattleGuide.Ins?.OnPressed(Kind);
        _finger = pointer;
        Hold();
    }

    public void OnRelease(Pointer pointer)
    {
        if (_isHeld && !IsDeaf && IsReady && !IsCancelled)
        {
            IntervalCd = Lockout;
            Use();
            BattleGuide.Ins?.OnUsed(Kind);
            BattleUI.Ins?.OnUsed(Kind);
        }
        LetGo();
        BattleGuide.Ins?.OnReleased(Kind);
    }

    /// <summary>Leaves it at that: nothing happens any more when the finger lifts. False if none is on it.</summary>
    public bool TakeBack()
    {
        if (_finger == null) return false;
        LetGo();
        return true;
    }

    protected override void OnStarted()
    {
        Parts.Lock.Active = IsLocked;
        Parts.Img.Active = !IsLocked;
    }

    protected override void OnLateFrame()
    {
        if (PVPClient.Ins is not { IsLate: true }) IntervalCd = Math.Max(0, IntervalCd - Time.Delta);
        string? reason = IsLocked ? "[[can_not_use]]" : WhyNot;
        IsReady = reason == null;
        Parts.Touch.SetInteractable(IsReady, reason ?? "");
        Parts.Touch.CanScale = !Ship.IsFreezing;
        Hold();
        Cancel.OfferTo(this, _finger != null && CanCancel);
    }

    /// <summary>Sunk with a finger on it: that finger fires nothing any more.</summary>
    protected override void OnHidden() => LetGo();

    /// <summary>How far the finger pulls, in units of the canvas. One that only trembles does not.</summary>
    protected bool Pulls(Pointer pointer, out Vector2 pull)
    {
        pull = CanvasUI.Ins!.Screen2UIPoint(pointer.Position - pointer.PressPosition);
        return pull.Length() >= Node.Width / 8;
    }

    /// <summary>A finger that came too early takes hold as soon as it can.</summary>
    void Hold()
    {
        if (_finger is not { } finger || _isHeld || !CanHold) return;
        _isHeld = true;
        OnHeld(finger);
    }

    void LetGo()
    {
        (_finger, _isHeld) = (null, false);
        Cancel.OfferTo(this, isHeld: false);
        OnLetGo();
    }
}

namespace Korvane;

/// <summary>Stops the ship, or gets it under way. Who doesn't know how is told after a while.</summary>
public sealed class AnchorBtn : Component, IClick
{
    const string MovingSpr = "Icon/anchor", StopSpr = "Icon/speed";
    const float Patience = 2;

    bool? _moving;
    bool _hasDropped;
    float _still;

    /// <summary>What a press does next. A lesson may show another picture until the ship moves or stops.</summary>
    public required Image Icon { get; init; }

    public required ButtonTouch BtnUI { get; init; }

    /// <summary>Says what the button is good for.</summary>
    public required Node Advice { get; init; }

    /// <summary>The next press drops the anchor.</summary>
    public static bool IsUnderWay => Ship.Moving || BattleGuide.Ins is { ShowsUnderWay: true };

    /// <summary>Not before the battle begins, nor while she is sunk or the player is asked something.</summary>
    public bool IsOffered => Node.IsShown && !Ship.ToPause;

    static ShipControl Ship => PVPMgr.Ins.MyShipControl;

    public void OnClick(Pointer pointer) => Toggle();

    public void Toggle()
    {
        if (Ship.IsFreezing || Ship.ToPause || BattleGuide.Ins?.Allows(BattleControl.Anchor) == false) return;
        bool wasMoving = IsUnderWay;
        BattleGuide.Ins?.OnUsed(BattleControl.Anchor);
        if (wasMoving) SoundMgr.Play("Anchorage");
        _hasDropped = wasMoving;
        Ship.Moving = !wasMoving;
    }

    protected override void OnFrame()
    {
        BtnUI.CanScale = !Ship.IsFreezing;
        bool moving = IsUnderWay;
        Advise(moving);
        if (moving == _moving) return;
        _moving = moving;
        Icon.Sprite = moving ? MovingSpr : StopSpr;
    }

    /// <summary>A new ship lies at anchor. Who dropped it himself knows how it is weighed.</summary>
    void Advise(bool moving)
    {
        if (moving) _hasDropped = false;
        _still = moving || _hasDropped || Ship.IsFreezing || BattleGuide.Ins.Exists() ? 0 : _still + Time.Delta;
        bool isDue = _still > Patience;
        if (Advice.Active != isDue) Advice.Active = isDue;
    }
}

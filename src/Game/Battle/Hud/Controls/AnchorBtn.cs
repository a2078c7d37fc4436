namespace Korvane;

/// <summary>Stops the ship, or gets it under way.</summary>
public sealed class AnchorBtn : Component, IClick
{
    public const string MovingSpr = "Icon/anchor", StopSpr = "Icon/speed";

    bool? _moving;

    /// <summary>What a press does next. A lesson may show another picture until the ship moves or stops.</summary>
    public required Image Icon { get; init; }

    public required ButtonTouch BtnUI { get; init; }

    static ShipControl Ship => PVPMgr.Ins.MyShipControl;

    public void OnClick(Pointer pointer) => Toggle();

    public void Toggle()
    {
        if (Ship.IsFreezing || Ship.ToPause) return;
        bool wasMoving = _moving == true;
        BattleGuide.Ins?.OnUsed(BattleControl.Anchor);
        if (wasMoving) SoundMgr.Play("Anchorage");
        Ship.Moving = !wasMoving;
    }

    protected override void OnFrame()
    {
        BtnUI.CanScale = !Ship.IsFreezing;
        bool moving = Ship.Moving || BattleGuide.Ins is { ShowsUnderWay: true };
        if (moving == _moving) return;
        _moving = moving;
        Icon.Sprite = moving ? MovingSpr : StopSpr;
    }
}

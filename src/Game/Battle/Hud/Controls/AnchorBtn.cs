namespace Korvane;

/// <summary>Stops the ship, or gets it under way.</summary>
public sealed class AnchorBtn : Component, IClick
{
    public required Image Icon { get; init; }
    public required ButtonTouch BtnUI { get; init; }

    static ShipControl Ship => PVPMgr.Ins.MyShipControl;

    public void OnClick(Pointer pointer)
    {
        if (Ship.IsFreezing || Ship.ToPause) return;
        if (Ship.Moving) SoundMgr.Play("Anchorage");
        Ship.Moving = !Ship.Moving;
    }

    protected override void OnFrame()
    {
        BtnUI.CanScale = !Ship.IsFreezing;
        Icon.Sprite = Ship.Moving ? "Icon/anchor" : "Icon/speed";
    }
}

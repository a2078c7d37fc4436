namespace Korvane;

/// <summary>One of the torpedo launchers.</summary>
public sealed class TorpedoUI : LoadingCell
{
    public required int Batch { get; init; }

    protected override void OnLateFrame()
    {
        var ship = PVPMgr.Ins.MyShipControl;
        if (Batch < ship.CurTorpedoCDs.Length) SetCurCD(ship.CurTorpedoCDs[Batch], ship.SubGunCD);
        else Node.Active = false;
    }
}

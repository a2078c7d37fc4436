namespace Korvane;

/// <summary>The own ship's bar, at the foot of the screen.</summary>
public sealed class MyHPUI : Component
{
    protected override void OnStarted() => Get<HPSlider>().Begin(PVPMgr.Ins.MyShipControl);

    protected override void OnLateFrame()
    {
        if (PVPMgr.Ins.MyShipControl.Exists()) Get<HPSlider>().Show(PVPMgr.Ins.MyShipControl);
    }
}

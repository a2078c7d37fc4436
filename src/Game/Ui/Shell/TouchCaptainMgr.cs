namespace Korvane;

/// <summary>A tap on the captain makes him act and speak.</summary>
public sealed class TouchCaptainMgr : TouchModel
{
    protected override void Answer(MenuMgr menu)
    {
        if (menu.CapainCanTouch) menu.RandomPlayCaptainAnim(withSound: true);
    }
}

namespace Korvane;

/// <summary>A tap on the supply ship unloads what she has brought.</summary>
public sealed class TouchSupplyShip : TouchModel
{
    protected override void Answer(MenuMgr menu)
    {
        if (MainSceneMgr.Ins is { OnHookTips.IsShown: true }) menu.ShowOnHookReward(isSimple: true);
    }
}

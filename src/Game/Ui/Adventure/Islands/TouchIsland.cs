namespace Korvane;

sealed class TouchIsland(int id) : TouchModel
{
    protected override void Answer(MenuMgr menu) => menu.Opened<AdventureMapMgr>()?.OnclickIsLand(id);
}

namespace Korvane.Tests;

/// <summary>What a player can do alone, without leaving the harbour.</summary>
static class HarbourErrands
{
    public static Errand[] All =>
    [
        new("RenameA", sailor =>
        {
            Menu.Show<ModifyInfoMgr>().Name.Focus();
            sailor.World.Input.Type("Grace");
            sailor.Press("[[settings_done]]");
        }, me => me.Info.RenameTimes = 2),
        new("BuyChestA", sailor =>
        {
            Menu.Open<ShopBoxDialog>(chest => chest.Init(GameData.ShopChestList[0].ChestCfgId));
            sailor.Press<ShopBoxDialog>(chest => chest.Btn);
        }),
        new("ExchangeA", sailor =>
        {
            ShopSceneMgr.Open(ShopSection.Gold);
            sailor.Press<GoldPanelUI>(gold => gold.Shelf[1].Buy);
        }),
    ];

    static MenuMgr Menu => MenuMgr.Ins!;
}

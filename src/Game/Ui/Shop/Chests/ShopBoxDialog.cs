namespace Korvane;

/// <summary>A chest that the shop sells for gems, with a look inside.</summary>
public sealed class ShopBoxDialog : ChestContentsDialog
{
    public required BuyButton Btn { get; init; }

    public void Init(int chestId)
    {
        Present(chestId, GameData.MyArenaLv(), ChestPanelUI.NameOf(ChestContents.Of(chestId, GameData.MyArenaLv())));
        Btn.Show(ChestPanelUI.PriceOf(chestId));
    }

    public void BtnOnclick()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOn");
        if (Btn.Cost.IsCovered) Run(IBuy());
    }

    async Routine IBuy()
    {
        CardResourceMgr.Ins!.ClearCards();
        if (await Menu.Busy(MainClient.Ins!.BuyChest(ChestId)) != Msg.BuyChestA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[buy_failed]]");
            return;
        }
        ChestOpening.Show(ChestId, TOpenBoxType.Shop);
        CloseWithoutSound();
    }

    [Template("Scenes/ShopBoxPanel")]
    static Node Build()
    {
        ShopBoxDialog dialog = null!;
        var button = Widgets.Buy("Btn", ChestDialogs.WholeRow, out var buy, () => dialog.BtnOnclick(), "Action", 60);
        dialog = new ShopBoxDialog { Portrait = ChestDialogs.Portrait(), Btn = buy };
        return ChestDialogs.Inside("ShopBoxPanel", dialog, button);
    }
}

namespace Korvane;

/// <summary>A chest that the shop sells for gems, with a look inside.</summary>
public sealed class ShopBoxDialog : ChestContentsDialog, IDraws
{
    public required BuyButton Btn { get; init; }

    public void Init(int chestId)
    {
        Present(chestId, GameData.MyArenaLv(), ChestPanelUI.NameOf(ChestContents.Of(chestId, GameData.MyArenaLv())));
        Draw();
    }

    /// <summary>Its button sleeps while he has too few gems.</summary>
    public void Draw()
    {
        var price = ChestPanelUI.PriceOf(ChestId);
        Btn.Show(price, GameData.MyPlayerInfo!.Gem >= price.Gems);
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
        ChestOpening.Show(ChestId);
        CloseWithoutSound();
    }

    [Template("Scenes/ShopBoxPanel")]
    static Node Build()
    {
        ShopBoxDialog dialog = null!;
        var button = Widgets.Buy("Btn", ChestDialogs.WholeRow, out var buy, () => dialog.BtnOnclick(), "Action", 60);
        dialog = new ShopBoxDialog { Portrait = ChestDialogs.Portrait(), Btn = buy };
        return Widgets.WithPurses(ChestDialogs.Inside("ShopBoxPanel", dialog, button));
    }
}

namespace Korvane;

/// <summary>A chest that the shop sells for gems, with a look inside.</summary>
public sealed class ShopBoxDialog : ChestContentsDialog, IDraws
{
    bool _isBuying;

    /// <summary>How many could be had when it opened.</summary>
    int _left;

    public required BuyButton Btn { get; init; }

    int Left => GameData.ShopChestList.Find(offer => offer.ChestCfgId == ChestId)?.LeftNum ?? 0;

    public void Init(int chestId)
    {
        Present(chestId, GameData.MyArenaLv(), ChestPanelUI.NameOf(ChestContents.Of(chestId, GameData.MyArenaLv())));
        _left = Left;
        Draw();
    }

    /// <summary>Its button sleeps while he has too few gems. If the line was cut before the answer, the new listing tells that he has the chest.</summary>
    public void Draw()
    {
        if (Left < _left && !_isBuying && !Animationing)
        {
            Menu.ShowTips("[[buy_success]]");
            CloseWithoutSound();
        }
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
        _isBuying = true;
        try
        {
            if (await Menu.Busy(MainClient.Ins!.BuyChest(ChestId)) != Msg.BuyChestA.Types.Rlt.Success)
            {
                Menu.ShowTips("[[buy_failed]]");
                return;
            }
            ChestOpening.Show(ChestId);
            CloseWithoutSound();
        }
        finally
        {
            _isBuying = false;
        }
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

namespace Korvane;

/// <summary>The shop's pieces of ships for gold, and before them the day's free chest.</summary>
sealed class PartsPanelUI : Component, IDraws
{
    int _giftIn = -1;

    public required ShopShelf Shelf { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        Shelf.Fit(GameData.ShopPiceList.Count + 1);
        DrawGift(Shelf[0]);
        for (int i = 0; i < GameData.ShopPiceList.Count; i++) Draw(Shelf[i + 1], GameData.ShopPiceList[i]);
    }

    protected override void OnFrame()
    {
        if (_giftIn != GameData.GetNowTimeSpanSec(GameData.GiftTime)) DrawGift(Shelf[0]);
    }

    void DrawGift(ShelfCard card)
    {
        int step = GameData.GiftStep, shown = Math.Min(step, GameData.Gifts);
        bool isDue = GameData.IsGiftDue;
        _giftIn = GameData.GetNowTimeSpanSec(GameData.GiftTime);
        card.Show(4, "Icon/gift", $"[[free_chest{shown}]]", new(), isDue);
        card.Mark(note: isDue ? "" : GameData.GetRemainingTime(_giftIn), hasDot: isDue, isTaken: step > GameData.Gifts);
        card.Clicked = () =>
        {
            SoundMgr.Play("ButtonOn");
            if (isDue) Menu.Open<GiftBoxDialog>(gift => gift.Init(shown));
            else Menu.Open<GiftsSceneMgr>();
        };
    }

    void Draw(ShelfCard card, Msg.ShopPice offer)
    {
        var plan = new ShipPlan(GameData.AllShips[offer.ShipCfgId]);
        bool isOn = offer.LeftNum > 0;
        card.Show(plan.Row.Quality, ShipResources.GetShopShipSprById(plan.Row.Id), $"{plan.Row.Name} {(isOn ? $"×{offer.LeftNum}" : "<color=#FF6A4DFF>×0</color>")}", new(Gold: offer.Price), isOn);
        card.Mark(plan.Icon(offer.PiceType), $"{plan.Name(offer.PiceType)} {Progress(plan, offer.PiceType)}");
        card.Clicked = () => Buy(offer);
    }

    /// <summary>How many he has and needs for the next grade; a part that is done only tells the first.</summary>
    static string Progress(ShipPlan plan, Msg.ModuleType module)
    {
        var need = plan.Need(module);
        return plan.Ship.Builded && !plan.IsTopGrade && !plan.Ship.Modules[(int)module - 1].IsActived ? $"{need}" : $"{need.Held}";
    }

    void Buy(Msg.ShopPice offer)
    {
        if (offer.LeftNum == 0) return;
        SoundMgr.Play("ButtonOn");
        if (Menu.CheckGoldEnough(offer.Price)) Play(IBuy(offer));
    }

    static async Routine IBuy(Msg.ShopPice offer)
    {
        if (await Menu.Busy(MainClient.Ins!.BuyPice(offer.Id)) != Msg.BuyModuleA.Types.Rlt.Success) Menu.ShowTips("[[buy_failed]]");
    }
}

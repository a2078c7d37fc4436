namespace Korvane;

/// <summary>The shop's gold for gems. On some days some of it is free.</summary>
sealed class GoldPanelUI : Component, IDraws
{
    public required ShopShelf Shelf { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        var packs = Config.exchange_shop.All;
        int free = FreeItem.IsOffered(PrizeKind.Gold) ? 1 : 0;
        Shelf.Fit(packs.Count + free);
        if (free > 0) FreeItem.Draw(Shelf[0], PrizeKind.Gold, this);
        for (int i = 0; i < packs.Count; i++)
        {
            var pack = packs[i];
            var card = Shelf[i + free];
            card.Show(Math.Min(i + 1, 3), $"Icon/gold-pile-{pack.Id}", LanguagesTool.Number(pack.Gold), new(Gems: pack.Gem));
            card.Mark(note: $"[[shop_gold{pack.Id}]]");
            card.Clicked = () =>
            {
                SoundMgr.Play("ButtonOn");
                if (Menu.CheckDiamondEnough(pack.Gem)) Play(Buy(pack.Id, pack.Gem, card));
            };
        }
    }

    static async Routine Buy(int pack, int gems, ShelfCard card)
    {
        if (await Menu.Busy(MainClient.Ins!.Exchange(pack)) != Msg.ExchangeA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[buy_failed]]");
            return;
        }
        Menu.AnimationGetGold(card.Icon.Node, toC: false);
        AnalyticsMediator.ExchangeEvent(gems, $"Gem{pack}");
    }
}

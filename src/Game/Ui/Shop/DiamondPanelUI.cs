namespace Korvane;

/// <summary>The shop's gems for money. The first time each pack gives them twice. On some days a few are free.</summary>
sealed class DiamondPanelUI : Component, IDraws
{
    public required ShopShelf Shelf { get; init; }

    public static IEnumerable<Config.iaps_shop.Types.Record> Packs => Config.iaps_shop.All.Where(pack => pack.IapType == Goods.Gems);

    public void Draw()
    {
        int free = FreeItem.IsOffered(PrizeKind.Gem) ? 1 : 0, i = free;
        Shelf.Fit(Packs.Count() + free);
        if (free > 0) FreeItem.Draw(Shelf[0], PrizeKind.Gem, this);
        foreach (var pack in Packs)
        {
            var card = Shelf[i++];
            card.Show(pack.Id switch { < 3 => 1, < 5 => 2, _ => 3 }, $"Icon/gems-pile-{pack.Id}", LanguagesTool.Number(pack.DiamondNum), new(Product: pack.ProductId));
            card.Mark(note: $"[[shop_diamond{pack.Id}]]", extra: GameData.HasDoubleToken.Contains(pack.Id) ? $"{LanguagesTool.GetString("first_give")} × 2" : null);
            card.Clicked = () => Play(Buy(pack.ProductId, card));
        }
    }

    static async Routine Buy(string product, ShelfCard card)
    {
        if (await IapMediater.Ins!.BuyProductID(product)) MenuMgr.Ins!.AnimationGetDiamond(card.Icon.Node, 0, toC: false);
    }
}

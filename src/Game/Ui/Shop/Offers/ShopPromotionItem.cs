using Msg;

namespace Korvane;

/// <summary>An offer of the shop's own.</summary>
abstract class ShopPromotionItem(ShopPromotion offer) : PromotionItem
{
    protected ShopPromotion Offer => offer;

    /// <summary>What it holds, where it is sold for money.</summary>
    protected Config.rmb_promotion.Types.Record Deal { get; } = Config.rmb_promotion.Find(offer.Param) ?? new();

    public override object Key => offer.Index;

    public override bool IsOffered => GameData.ShopPromotionList.ContainsKey(offer.Index);

    public override DateTimeOffset? End => GameData.ShopPromotionRefreshTimes.TryGetValue(offer.Index, out var end) ? end : null;

    public override Cost? Cost => new(Product: Product);

    public override void Drop() => GameData.ShopPromotionList.Remove(offer.Index);

    string Product => Config.iaps_shop.All.FirstOrDefault(row => row.PromotionId == offer.Param)?.ProductId ?? "";

    public override async Routine<bool> Buy(OfferLine? line) => await IapMediater.Ins!.BuyProductID(Product);
}

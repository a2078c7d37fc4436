using Msg;

namespace Korvane;

/// <summary>An offer of the shop's own.</summary>
abstract class ShopPromotionItem(ShopPromotion offer) : PromotionItem
{
    /// <summary>The shop's list may have come anew since, with this offer or with another one in its place.</summary>
    protected ShopPromotion Offer => Listed ?? offer;

    ShopPromotion? Listed => GameData.ShopPromotionList.GetValueOrDefault(offer.Index) is { } now && now.PromotionType == offer.PromotionType && now.Param == offer.Param ? now : null;

    /// <summary>What it holds, where it is sold for money.</summary>
    protected Config.rmb_promotion.Types.Record Deal { get; } = Config.rmb_promotion.Find(offer.Param) ?? new();

    public override object Key => offer.Index;

    public override bool IsOffered => Listed != null;

    public override DateTimeOffset? End => GameData.ShopPromotionRefreshTimes.TryGetValue(offer.Index, out var end) ? end : null;

    public override Cost? Cost => new(Product: Product);

    public override void Drop() => GameData.ShopPromotionList.Remove(offer.Index);

    string Product => Config.iaps_shop.All.FirstOrDefault(row => row.PromotionId == offer.Param)?.ProductId ?? "";

    public override async Routine<bool> Buy(OfferLine? line) => await IapMediater.Ins!.BuyProductID(Product);
}

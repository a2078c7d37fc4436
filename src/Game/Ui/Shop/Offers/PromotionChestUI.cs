using Msg;

namespace Korvane;

/// <summary>A chest for gems or gold.</summary>
sealed class PromotionChestUI(ShopPromotion offer) : ShopPromotionItem(offer)
{
    const int FirstName = 12;

    readonly ChestContents _chest = ChestContents.Of(offer.Param, GameData.MyArenaLv());

    public override string Title => $"[[promotion_chest{Offer.Param - FirstName}]]";
    public override string Picture => ShipResources.GetChestSpr(_chest.Grade, _chest.IsCaptains);
    public override (int, int)? ChestInside => (Offer.Param, GameData.MyArenaLv());
    public override IReadOnlyList<OfferLine> Lines => [.. OfferLine.Inside(_chest), OfferLine.Gold(_chest.Gold)];

    public override Cost? Cost => Config.chest_promotion.Find(Offer.Param) is not { } price ? null
        : price.IsForGold ? new(Gold: price.Cost) : new(Gems: price.Cost);

    public override void Place(Node stage) => OfferStage.Raft(stage, _chest.Grade, _chest.IsCaptains);

    public override async Routine<bool> Buy(OfferLine? line)
    {
        SoundMgr.Play("ButtonOn");
        if (!Cost!.Value.IsCovered) return false;
        CardResourceMgr.Ins!.ClearCards();
        if ((await Menu.Busy(MainClient.Ins!.BuyPrmotion(Offer.Index, ModuleType.MtErr))).Rlt != BuyPromotionA.Types.Rlt.Success) return Refuse();
        ChestOpening.Show(Offer.Param);
        return true;
    }
}

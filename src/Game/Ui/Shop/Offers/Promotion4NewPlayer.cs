using Msg;

namespace Korvane;

/// <summary>All that a new ship needs, and gold to fit her out.</summary>
sealed class Promotion4NewPlayer(ShopPromotion offer) : ShopPromotionItem(offer)
{
    Config.ships.Types.Record Ship => Config.ships.Of(Deal.ShipId);

    public override string Title => "[[promotion_chest_tag5]]";
    public override string Picture => ShipResources.GetBigShipSprById(Deal.ShipId);

    public override IReadOnlyList<OfferLine> Lines =>
    [
        new(Ship.Quality, ShipResources.GetShopShipSprById(Deal.ShipId), LanguagesTool.Resolve(Ship.Name, null), "[[offer_ship]]"), OfferLine.Gold(Deal.GoldNum),
    ];

    public override void Place(Node stage) => OfferStage.Ship(stage, Deal.ShipId);
}

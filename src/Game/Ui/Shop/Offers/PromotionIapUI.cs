using Msg;

namespace Korvane;

/// <summary>A chest of a league, with gold and gems beside it.</summary>
sealed class PromotionIapUI(ShopPromotion offer) : ShopPromotionItem(offer)
{
    ChestContents Chest => ChestContents.Of(ChestRows.Offered, Deal.Arena);

    public override string Title => "[[promotion_chest_tag1]]";
    public override string Picture => ShipResources.GetChestSpr(Chest.Grade, Chest.IsCaptains);
    public override (int, int)? ChestInside => (ChestRows.Offered, Deal.Arena);

    public override IReadOnlyList<OfferLine> Lines =>
    [
        new(4, Picture, LanguagesTool.GetString($"league_lv{Deal.Arena}"), "[[offer_ship_pieces]]", $"{Chest.Pieces}"),
        OfferLine.Gold(Deal.GoldNum), OfferLine.OfGems(Deal.DiamondNum),
    ];

    public override void Place(Node stage) => OfferStage.Raft(stage, Chest.Grade, isForCaptains: false, isOpen: true);

    public override async Routine<bool> Buy(OfferLine? line)
    {
        if (!await base.Buy(line)) return false;
        ChestOpening.Show(ChestRows.Offered, Deal.Arena);
        return true;
    }
}

using Msg;

namespace Korvane;

/// <summary>Where the shop has pieces of a module now.</summary>
static class PieceOffers
{
    public static ShopSection? Find(int ship, ModuleType module)
    {
        if (GameData.GetArenaLvByScore(GameData.MyPlayerInfo!.BestScore) < Config.unlock_sys.Row.Shop) return null;
        if (GameData.ShopPiceList.Exists(offer => offer.ShipCfgId == ship && offer.PiceType == module && offer.LeftNum > 0)) return ShopSection.Pieces;
        return GameData.ShopPromotionList.Values.Any(promotion => Has(promotion, ship, module)) ? ShopSection.Offers : null;
    }

    static bool Has(ShopPromotion promotion, int ship, ModuleType module) => promotion.PromotionType switch
    {
        PromotionType.PtParts => promotion.Param == ship && promotion.State.Split(',').ElementAtOrDefault((int)module - 1) == "0",
        PromotionType.PtIapParts or PromotionType.PtNewIapParts =>
            promotion.State == "0" && Config.rmb_promotion.Find(promotion.Param)?.ShipId == ship,
        _ => false,
    };
}

namespace Korvane;

/// <summary>The shop and its promotions.</summary>
public static partial class GameData
{
    public static List<Msg.ShopChest> ShopChestList { get; private set; } = [];
    public static List<Msg.ShopPice> ShopPiceList { get; private set; } = [];

    /// <summary>By ship.</summary>
    public static OrderedDictionary<int, Msg.DailyPice> DailyShopPiceList { get; private set; } = [];

    public static OrderedDictionary<int, Msg.ShopPromotion> ShopPromotionList { get; private set; } = [];
    public static Dictionary<int, DateTimeOffset> ShopPromotionRefreshTimes { get; private set; } = [];
    public static OrderedDictionary<int, Msg.HolidayPromotion> HolidayPromotionList { get; private set; } = [];
    public static Dictionary<int, DateTimeOffset> HolidayPromotionRefreshTimes { get; private set; } = [];

    public static Msg.ShopFreeAwards? ShopFree { get; set; }
    public static DateTimeOffset ShopRefreshTime { get; set; }

    /// <summary>The gem packs, 1 to 6, whose first purchase still gives twice as much.</summary>
    public static List<int> HasDoubleToken { get; private set; } = [];

    public static DateTimeOffset VipEndTime { get; set; }

    /// <summary>What is being bought for money: a promotion's index, -1 VIP, -2 the battle pass, -3 a clan gift, -4 a customized pack.</summary>
    public static int CurIapPromotionIndex { get; set; }

    public static int CurHolidayPromotionId { get; set; }

    /// <summary>Which of the two videos the home screen offers.</summary>
    public static int AdPromotionType { get; set; }

    /// <summary>The state of a ship's offered pieces when there are none left.</summary>
    public const string AllBought = "1,1,1,1";

    public static bool IsForMoney(Msg.ShopPromotion offer) =>
        offer.PromotionType is Msg.PromotionType.PtIap or Msg.PromotionType.PtIapParts or Msg.PromotionType.PtNewIapParts or Msg.PromotionType.PtIapCaptain;

    /// <summary>Offers without an end stay.</summary>
    public static void Offer(Msg.ShopPromotion offer)
    {
        ShopPromotionList[offer.Index] = offer;
        if (offer.RefreshSeconds >= 0) ShopPromotionRefreshTimes[offer.Index] = TimeIn(offer.RefreshSeconds);
    }

    /// <inheritdoc cref="Offer(Msg.ShopPromotion)"/>
    public static void Offer(Msg.HolidayPromotion offer)
    {
        HolidayPromotionList[offer.Id] = offer;
        if (offer.RefreshSeconds >= 0) HolidayPromotionRefreshTimes[offer.Id] = TimeIn(offer.RefreshSeconds);
    }

    /// <summary>It was bought, and the server may have another one in its place.</summary>
    public static void ReplacePromotion(int bought, Msg.ShopPromotion? next)
    {
        ShopPromotionList.Remove(bought);
        if (next != null) Offer(next);
    }

    /// <summary>Nobody is to pay for what it takes to build a ship that he has.</summary>
    public static void WithdrawNewShip(int ship)
    {
        foreach (var offer in ShopPromotionList.Values.ToArray())
            if (offer.PromotionType == Msg.PromotionType.PtNewIapParts && Config.rmb_promotion.Find(offer.Param)?.ShipId == ship) ShopPromotionList.Remove(offer.Index);
    }

    static void ResetShop()
    {
        ShopChestList = [];
        ShopPiceList = [];
        DailyShopPiceList = [];
        ShopPromotionList = [];
        ShopPromotionRefreshTimes = [];
        HolidayPromotionList = [];
        HolidayPromotionRefreshTimes = [];
        HasDoubleToken = [];
        CurIapPromotionIndex = 0;
        CurHolidayPromotionId = 0;
    }
}

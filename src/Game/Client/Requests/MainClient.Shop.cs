using Msg;

namespace Korvane;

/// <summary>The shop for gold and gems.</summary>
public sealed partial class MainClient
{
    const int GemPacks = 6;

    /// <summary>All that is on offer. Without a chest in it the answer tells only when to ask again.</summary>
    public async Routine RefreshShop()
    {
        var a = await DoRequest<RefreshShopA>(new RefreshShopR());
        if (a.Chests.Count > 0) FillShop(a);
        Me.GiftProcess = a.FreeProcess;
        GameData.ShopRefreshTime = GameData.TimeIn(a.NextRefreshSeconds);
    }

    /// <param name="index">The offer's id.</param>
    public async Routine<BuyModuleA.Types.Rlt> BuyPice(long index)
    {
        var a = await DoRequest<BuyModuleA>(new BuyModuleR { Idx = index });
        if (a.Rlt == BuyModuleA.Types.Rlt.Success)
        {
            Me.Gold = a.Gold;
            if (a.Pice != null) Rewards.Credit(a.Pice);
            if (GameData.ShopPiceList.Find(offer => offer.Id == index) is { } offer) offer.LeftNum = 0;
        }
        return a.Rlt;
    }

    public async Routine<BuyDailyPiceA.Types.Rlt> BuyDailyPice(int shipId, ModuleType type)
    {
        var a = await DoRequest<BuyDailyPiceA>(new BuyDailyPiceR { ShipId = shipId, ModuleType = type });
        if (a.Rlt == BuyDailyPiceA.Types.Rlt.Success)
        {
            Me.Gem = a.Gem;
            if (a.Pice != null) Rewards.Credit(a.Pice);
        }
        return a.Rlt;
    }

    /// <param name="idx">The chest's id.</param>
    public async Routine<BuyChestA.Types.Rlt> BuyChest(int idx) => (await DoRequest<BuyChestA>(new BuyChestR { Idx = idx }, a =>
    {
        if (a.Rlt != BuyChestA.Types.Rlt.Success) return;
        Rewards.Reveal(a.Pices, a.Gold);
        Me.Gem = a.Gem;
        Me.Gold += a.Gold;
        if (GameData.ShopChestList.Find(offer => offer.ChestCfgId == idx) is { } offer) offer.LeftNum--;
    })).Rlt;

    /// <summary>Gold for gems.</summary>
    /// <param name="idx">The offer's row in the table.</param>
    public async Routine<ExchangeA.Types.Rlt> Exchange(int idx) => (await DoRequest<ExchangeA>(new ExchangeR { Idx = idx }, a =>
    {
        if (a.Rlt == ExchangeA.Types.Rlt.Success) (Me.Gold, Me.Gem) = (a.Gold, a.Gem);
    })).Rlt;

    /// <param name="isBox">The day's award is a chest, whose contents are to be shown.</param>
    public async Routine<ReceiveShopFreeAwardsA.Types.Rlt> ReceiveShopFreeAwards(bool isBox)
    {
        var a = await DoRequest<ReceiveShopFreeAwardsA>(new ReceiveShopFreeAwardsR());
        if (a.Rlt == ReceiveShopFreeAwardsA.Types.Rlt.Success)
        {
            if (isBox) Rewards.Reveal(a.Pices, a.Gold - Me.Gold, a.Gem - Me.Gem);
            (Me.Gold, Me.Gem) = (a.Gold, a.Gem);
            if (GameData.ShopFree is { } award) award.IsReceived = true;
        }
        return a.Rlt;
    }

    public async Routine ReceiveVipAward() => await DoRequest<ReceiveVipAwardA>(new ReceiveVipAwardR());

    /// <param name="index">The promotion's.</param>
    /// <param name="type">The module chosen; none for a chest.</param>
    public async Routine<BuyPromotionA> BuyPrmotion(int index, ModuleType type)
    {
        bool isChest = GameData.ShopPromotionList.TryGetValue(index, out var promotion) && promotion.PromotionType == PromotionType.PtChest;
        var a = await DoRequest<BuyPromotionA>(new BuyPromotionR { Index = index, ModuleType = type });
        if (a.Rlt == BuyPromotionA.Types.Rlt.Success)
        {
            if (isChest) Rewards.Reveal(a.Pices, a.Gold - Me.Gold);
            (Me.Gold, Me.Gem) = (a.Gold, a.Gem);
        }
        return a;
    }

    public async Routine<BuyHolidayPromotionA> BuyHolidayPrmotion(int id, bool isChest)
    {
        var a = await DoRequest<BuyHolidayPromotionA>(new BuyHolidayPromotionR { Id = id });
        if (a.Rlt == BuyHolidayPromotionA.Types.Rlt.Success) TakeHolidayGoods(isChest, a.Pices, a.ChestGold, a.Gold, a.Gem);
        return a;
    }

    static void TakeHolidayGoods(bool isChest, IEnumerable<Pice> pices, long chestGold, long gold, int gem)
    {
        if (isChest) Rewards.Reveal(pices, chestGold);
        else Rewards.Credit(pices);
        (Me.Gold, Me.Gem) = (gold, gem);
    }

    static void FillShop(RefreshShopA a)
    {
        GameData.ShopChestList.Clear();
        GameData.ShopChestList.AddRange(a.Chests);
        GameData.ShopPiceList.Clear();
        GameData.ShopPiceList.AddRange(a.Pices);

        GameData.ShopPromotionList.Clear();
        foreach (var promotion in a.Promotion)
        {
            GameData.ShopPromotionList[promotion.Index] = promotion;
            if (promotion.RefreshSeconds >= 0)
                GameData.ShopPromotionRefreshTimes[promotion.Index] = GameData.TimeIn(promotion.RefreshSeconds);
        }
        foreach (var promotion in a.HolidayPromotion)
        {
            GameData.HolidayPromotionList[promotion.Id] = promotion;
            if (promotion.RefreshSeconds >= 0)
                GameData.HolidayPromotionRefreshTimes[promotion.Id] = GameData.TimeIn(promotion.RefreshSeconds);
        }
        foreach (var pice in a.DailyPices) GameData.DailyShopPiceList[pice.ShipId] = pice;

        GameData.ShopFree = a.FreeAwards;
        GameData.HasDoubleToken.Clear();
        GameData.HasDoubleToken.AddRange(Enumerable.Range(1, GemPacks).Where(pack => !a.HasBuyToken.Contains(pack.ToString())));
        GameData.VipEndTime = GameData.TimeIn(a.VipRemainingTime);
    }
}

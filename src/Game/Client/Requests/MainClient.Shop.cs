using Msg;

namespace Korvane;

/// <summary>The shop for gold and gems.</summary>
public sealed partial class MainClient
{
    const int GemPacks = 6;

    /// <summary>All that is on offer. Without a chest in it the answer tells only when to ask again.</summary>
    public async Routine RefreshShop() => await DoRequest<RefreshShopA>(new RefreshShopR(), a =>
    {
        if (a.Chests.Count > 0) FillShop(a);
        Me.GiftProcess = a.FreeProcess;
        GameData.ShopRefreshTime = GameData.TimeIn(a.NextRefreshSeconds);
    });

    /// <param name="index">The offer's id.</param>
    public async Routine<BuyModuleA.Types.Rlt> BuyPice(long index) => (await DoRequest<BuyModuleA>(new BuyModuleR { Idx = index }, a =>
    {
        if (a.Rlt != BuyModuleA.Types.Rlt.Success) return;
        Me.Gold = a.Gold;
        if (a.Pice != null) Rewards.Credit(a.Pice);
        if (GameData.ShopPiceList.Find(offer => offer.Id == index) is { } offer) offer.LeftNum = 0;
        GameData.UpdateTaskProgress(DailyTasks.BuyPieces);
    })).Rlt;

    public async Routine<BuyDailyPiceA.Types.Rlt> BuyDailyPice(int shipId, ModuleType type) =>
        (await DoRequest<BuyDailyPiceA>(new BuyDailyPiceR { ShipId = shipId, ModuleType = type }, a =>
        {
            if (a.Rlt != BuyDailyPiceA.Types.Rlt.Success) return;
            Me.Gem = a.Gem;
            if (a.Pice != null) Rewards.Credit(a.Pice);
            if (GameData.DailyShopPiceList.TryGetValue(shipId, out var offer)) offer.State = WithSold(offer.State, type);
            GameData.UpdateTaskProgress(DailyTasks.BuyPieces);
        })).Rlt;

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
    public async Routine<ReceiveShopFreeAwardsA.Types.Rlt> ReceiveShopFreeAwards(bool isBox) =>
        (await DoRequest<ReceiveShopFreeAwardsA>(new ReceiveShopFreeAwardsR(), a =>
        {
            if (a.Rlt != ReceiveShopFreeAwardsA.Types.Rlt.Success) return;
            if (isBox) Rewards.Reveal(a.Pices, a.Gold - Me.Gold, a.Gem - Me.Gem);
            (Me.Gold, Me.Gem) = (a.Gold, a.Gem);
            if (GameData.ShopFree is { } award) award.IsReceived = true;
        })).Rlt;

    /// <summary>The day's award was shown; the purse has had it since the sign-in.</summary>
    public async Routine ReceiveVipAward() => await DoRequest<ReceiveVipAwardA>(new ReceiveVipAwardR(), _ => Me.VipRewardNum = 0);

    /// <param name="index">The promotion's.</param>
    /// <param name="type">The module chosen; none for a chest.</param>
    public async Routine<BuyPromotionA> BuyPrmotion(int index, ModuleType type)
    {
        var promotion = GameData.ShopPromotionList.GetValueOrDefault(index);
        bool isChest = promotion?.PromotionType == PromotionType.PtChest;
        return await DoRequest<BuyPromotionA>(new BuyPromotionR { Index = index, ModuleType = type }, a =>
        {
            if (a.Rlt != BuyPromotionA.Types.Rlt.Success) return;
            if (isChest) Rewards.Reveal(a.Pices, a.Gold - Me.Gold);
            else if (promotion != null) TakePromotedPieces(promotion, type);
            (Me.Gold, Me.Gem) = (a.Gold, a.Gem);
            if (isChest || promotion?.State == GameData.AllBought) GameData.ReplacePromotion(index, a.NewPromoion);
            GameData.UpdateTaskProgress(DailyTasks.BuyPieces);
        });
    }

    public async Routine<BuyHolidayPromotionA> BuyHolidayPrmotion(int id, bool isChest) =>
        await DoRequest<BuyHolidayPromotionA>(new BuyHolidayPromotionR { Id = id }, a =>
        {
            if (a.Rlt == BuyHolidayPromotionA.Types.Rlt.Success) TakeHolidayGoods(id, isChest, a.Pices, a.ChestGold, a.Gold, a.Gem, a.NewPromoion);
            else if (a.Rlt == BuyHolidayPromotionA.Types.Rlt.ErrHasBuy) GameData.HolidayPromotionList.Remove(id);      // he has it since before the servers were started anew
        });

    /// <summary>The answer does not name them: the table does.</summary>
    static void TakePromotedPieces(ShopPromotion promotion, ModuleType type)
    {
        int quality = Config.ships.Of(promotion.Param).Quality;
        Rewards.Credit(new Pice { ShipCfgId = promotion.Param, PiceType = type, PiceCnt = Config.parts_promotion.Of(quality).Num });
        promotion.State = WithSold(promotion.State, type);
    }

    static string WithSold(string state, ModuleType module)
    {
        var flags = state.Split(',');
        flags[(int)module - 1] = "1";
        return string.Join(',', flags);
    }

    static void TakeHolidayGoods(int id, bool isChest, IEnumerable<Pice> pices, long chestGold, long gold, int gem, HolidayPromotion? next)
    {
        if (isChest) Rewards.Reveal(pices, chestGold);
        else Rewards.Credit(pices);
        (Me.Gold, Me.Gem) = (gold, gem);
        GameData.HolidayPromotionList.Remove(id);
        if (next != null) GameData.Offer(next);
    }

    static void FillShop(RefreshShopA a)
    {
        GameData.ShopChestList.Clear();
        GameData.ShopChestList.AddRange(a.Chests);
        GameData.ShopPiceList.Clear();
        GameData.ShopPiceList.AddRange(a.Pices);

        GameData.ShopPromotionList.Clear();
        foreach (var promotion in a.Promotion) GameData.Offer(promotion);
        foreach (var promotion in a.HolidayPromotion) GameData.Offer(promotion);
        foreach (var pice in a.DailyPices) GameData.DailyShopPiceList[pice.ShipId] = pice;

        GameData.ShopFree = a.FreeAwards;
        GameData.HasDoubleToken.Clear();
        GameData.HasDoubleToken.AddRange(Enumerable.Range(1, GemPacks).Where(pack => !a.HasBuyToken.Contains(pack.ToString())));
        GameData.VipEndTime = GameData.TimeIn(a.VipRemainingTime);
    }
}

using Msg;

namespace Korvane;

/// <summary>What was paid for in the platform's store. The server checks the receipt, which goes there as it came.</summary>
public sealed partial class MainClient
{
    const int Vip = -1;

    public async Routine<BoughtGoodsA.Types.Rlt> BuyGem(int payChannel, string orderCode, string sign)
    {
        var a = await DoRequest<BoughtGoodsA>(new BoughtGoodsR { OrderCode = orderCode, Signature = sign, PayChanId = payChannel });
        if (a.Rlt == BoughtGoodsA.Types.Rlt.Ok)
        {
            Me.Gem = a.Gem;
            GameData.TopUpHasChargeToken = a.HasChargeToken;
            if (GameData.SkinTokenActiveInfo is { } gift) gift.RewardSkinToken = a.GiveSkinTokenNum;
        }
        return a.Rlt;
    }

    /// <summary>Buys what <see cref="GameData.CurIapPromotionIndex"/> says.</summary>
    public async Routine<BuyIapPromotionA> BuyIapPrmotion(int payChannel, string orderCode, string sign)
    {
        var a = await DoRequest<BuyIapPromotionA>(new BuyIapPromotionR
        {
            ReceiptData = orderCode,
            Signature = sign,
            ChannelType = payChannel,
            Index = GameData.CurIapPromotionIndex,
        });
        if (a.Rlt != BuyIapPromotionA.Types.Rlt.Success) return a;

        int bought = GameData.CurIapPromotionIndex;
        if (bought == Vip) GameData.VipEndTime = GameData.TimeIn(a.VipRemainingTime);
        bool isShown = bought == Vip ||
            GameData.ShopPromotionList.TryGetValue(bought, out var promotion) && promotion.PromotionType == PromotionType.PtIap;
        if (isShown) Rewards.Reveal(a.Pices, a.ChestGold);
        else Rewards.Credit(a.Pices);

        if (GameData.BPInfo is { } pass)
            (pass.CurScore, pass.SeasonUnlockIndex, pass.VipState) = (a.CurScore, a.SeasonUnlockIndex, a.VipState);
        (Me.Gold, Me.Gem, Me.SkinToken, Me.CrewToken) = (a.Gold, a.Gem, a.SkinToken, a.CrewToken);
        return a;
    }

    /// <summary>Buys what <see cref="GameData.CurHolidayPromotionId"/> says.</summary>
    public async Routine<BuyIapHolidayPromotionA> BuyIapHolidayPrmotion(int payChannel, string orderCode, string sign, bool isChest)
    {
        var a = await DoRequest<BuyIapHolidayPromotionA>(new BuyIapHolidayPromotionR
        {
            ReceiptData = orderCode,
            Signature = sign,
            ChannelType = payChannel,
            Id = GameData.CurHolidayPromotionId,
        });
        if (a.Rlt == BuyIapHolidayPromotionA.Types.Rlt.Success) TakeHolidayGoods(isChest, a.Pices, a.ChestGold, a.Gold, a.Gem);
        return a;
    }
}

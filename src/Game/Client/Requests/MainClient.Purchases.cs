using Msg;

namespace Korvane;

/// <summary>
/// What was paid for in the platform's store. The server checks the receipt, which goes there as it came. Screens buy by
/// <see cref="IapMediater.BuyProductID"/>.
/// </summary>
public sealed partial class MainClient
{
    const int Vip = -1;

    public async Routine<BoughtGoodsA.Types.Rlt> BuyGem(int payChannel, string orderCode, string sign) =>
        (await DoRequest<BoughtGoodsA>(new BoughtGoodsR { OrderCode = orderCode, Signature = sign, PayChanId = payChannel }, a =>
        {
            if (a.Rlt != BoughtGoodsA.Types.Rlt.Ok) return;
            Me.Gem = a.Gem;
            GameData.TopUpHasChargeToken = a.HasChargeToken;
            if (GameData.SkinTokenActiveInfo is not { } gift) return;
            if (gift.HasReceived) Me.SkinToken += Math.Max(0, a.GiveSkinTokenNum - gift.RewardSkinToken);      // no further ones wait there
            gift.RewardSkinToken = a.GiveSkinTokenNum;
        })).Rlt;

    /// <summary>Buys what <see cref="GameData.CurIapPromotionIndex"/> says.</summary>
    public async Routine<BuyIapPromotionA> BuyIapPrmotion(int payChannel, string orderCode, string sign)
    {
        int bought = GameData.CurIapPromotionIndex;
        return await DoRequest<BuyIapPromotionA>(new BuyIapPromotionR { ReceiptData = orderCode, Signature = sign, ChannelType = payChannel, Index = bought }, a =>
        {
            if (a.Rlt != BuyIapPromotionA.Types.Rlt.Success) return;
            if (bought == Vip) (GameData.VipEndTime, Me.VipRewardNum) = (GameData.TimeIn(a.VipRemainingTime), 1);
            // The offer of a chest may have ended while it was paid for.
            bool isShown = bought == Vip || a.ChestGold > 0 || GameData.ShopPromotionList.TryGetValue(bought, out var promotion) && promotion.PromotionType == PromotionType.PtIap;
            if (isShown) Rewards.Reveal(a.Pices, a.ChestGold);
            else Rewards.Credit(a.Pices);

            if (GameData.BPInfo is { } pass)
                (pass.CurScore, pass.SeasonUnlockIndex, pass.VipState) = (a.CurScore, a.SeasonUnlockIndex, a.VipState);
            (Me.Gold, Me.Gem, Me.SkinToken, Me.CrewToken) = (a.Gold, a.Gem, a.SkinToken, a.CrewToken);
            if (a.CustomizePackInfo is { } pack) GameData.CustomizePackInfo = MyCustomizePackInfo.MergeMsg(pack);
            GameData.ReplacePromotion(bought, a.NewPromoion);
        });
    }

    /// <summary>Buys what <see cref="GameData.CurHolidayPromotionId"/> says.</summary>
    public async Routine<BuyIapHolidayPromotionA> BuyIapHolidayPrmotion(int payChannel, string orderCode, string sign, bool isChest)
    {
        int bought = GameData.CurHolidayPromotionId;
        return await DoRequest<BuyIapHolidayPromotionA>(new BuyIapHolidayPromotionR { ReceiptData = orderCode, Signature = sign, ChannelType = payChannel, Id = bought }, a =>
        {
            if (a.Rlt == BuyIapHolidayPromotionA.Types.Rlt.Success) TakeHolidayGoods(bought, isChest, a.Pices, a.ChestGold, a.Gold, a.Gem, a.NewPromoion);
            else if (a.Rlt == BuyIapHolidayPromotionA.Types.Rlt.ErrRepeatOrderErr) GameData.HolidayPromotionList.Remove(bought);      // he has it since before the servers were started anew
        });
    }
}

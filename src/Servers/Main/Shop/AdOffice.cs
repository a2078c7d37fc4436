using Msg;

namespace Korvane;

/// <summary>What films pay, and purchases with money: there are no films and no store here, so nothing is given and nothing taken.</summary>
sealed class AdOffice : Office
{
    public AdOffice(MainServer server) : base(server)
    {
        On<GetChestAdChannelR>((_, _) => new GetChestAdChannelA());
        On<ReceiveAdGemR>((_, _) => new ReceiveAdGemA { Rlt = ReceiveAdGemA.Types.Rlt.IndexErr });
        On<ReceiveAdExtraRewardR>((_, ask) => new ReceiveAdExtraRewardA { CurRewardGold = ask.RewardGold });
        // Clients take the totals of these answers in any case.
        On<ReceiveAdPromotionR>((me, _) => new ReceiveAdPromotionA { CurGem = me.Info.Gem });
        On<ReceiveFBRewardR>(RewardBinding);
        On<BoughtGoodsR>((me, ask) => new BoughtGoodsA { Rlt = BoughtGoodsA.Types.Rlt.Err, Gem = me.Info.Gem, OrderCode = ask.OrderCode });
        On<BuyIapPromotionR>((_, _) => new BuyIapPromotionA { Rlt = BuyIapPromotionA.Types.Rlt.ErrNotExist });
        On<BuyHolidayPromotionR>((_, _) => new BuyHolidayPromotionA { Rlt = BuyHolidayPromotionA.Types.Rlt.ErrNotExist });
        On<BuyIapHolidayPromotionR>((_, _) => new BuyIapHolidayPromotionA { Rlt = BuyIapHolidayPromotionA.Types.Rlt.ErrNotExist });
    }

    /// <summary>Gems for whoever binds an account, once.</summary>
    static ReceiveFBRewardA RewardBinding(Account me, ReceiveFBRewardR ask)
    {
        var rlt = me.Info.IsGotFacebookAward ? ReceiveFBRewardA.Types.Rlt.ErrHasGot : me.Bound == "" ? ReceiveFBRewardA.Types.Rlt.Other : ReceiveFBRewardA.Types.Rlt.Success;
        if (rlt == ReceiveFBRewardA.Types.Rlt.Success)
        {
            me.Info.IsGotFacebookAward = true;
            me.Info.Gem += CfgMgr.GetTable<Config.game_config>().Row.BindFbReward;
        }
        return new ReceiveFBRewardA { Rlt = rlt, CurGem = me.Info.Gem };
    }
}

using Msg;

namespace Korvane;

/// <summary>What videos pay: a row of rewards each day, more gold after a battle, and gems for a look at another game.</summary>
sealed class AdOffice : Office
{
    /// <summary>Any number that names no absent network: the client then asks the one that it has.</summary>
    const int Network = 3;

    public AdOffice(MainServer server) : base(server)
    {
        On<GetChestAdChannelR>((_, ask) => new GetChestAdChannelA { Channels = { new AdChannel { AppId = "korvane", ChannelId = Network, UnitId = $"{ask.Pos}" } } });
        On<ReceiveAdGemR>(Take);
        On<ReceiveAdExtraRewardR>(RaiseGold);
        On<ReceiveAdPromotionR>((me, _) =>
        {
            if (HasOtherGames && !me.Info.HasReceivedAdPromotion) me.Info.Gem += Rules.AdPromitionReward;
            me.Info.HasReceivedAdPromotion = true;
            return new ReceiveAdPromotionA { CurGem = me.Info.Gem };
        });
        On<ClickAdPromotion>((_, _) => null);
        On<ReceiveFBRewardR>(RewardBinding);
        server.OnSnapshot += (me, player) =>
        {
            BeginDay(me);
            player.AdGemRemainingTimes = Rules.AdGemTimes - me.VideoRewards;
            player.ShowAdPromotion = HasOtherGames;
        };
    }

    static Config.other.Types.Record Rules => Config.other.Row;

    bool HasOtherGames => Server.Settings.PromotedGames != "";

    /// <summary>Whether a video may raise the gold of this battle.</summary>
    public bool Offer(Account me, int gold)
    {
        BeginDay(me);
        bool isOffered = gold > 0 && me.VideoBattles < ServerRules.Of.Videos.Battles;
        me.VideoGold = isOffered ? gold : 0;
        return isOffered;
    }

    void BeginDay(Account me)
    {
        if (me.VideoDay != Calendar.Day) (me.VideoDay, me.VideoRewards, me.VideoBattles) = (Calendar.Day, 0, 0);
    }

    /// <summary>In their order, each once a day.</summary>
    ReceiveAdGemA Take(Account me, ReceiveAdGemR ask)
    {
        BeginDay(me);
        var answer = new ReceiveAdGemA { Rlt = ReceiveAdGemA.Types.Rlt.IndexErr };
        if (ask.Index == me.VideoRewards + 1 && ask.Index <= Rules.AdGemTimes)
        {
            var loot = Gifts.Give(me, Prize.OfVideo(Rules, me.VideoRewards++), Dice);
            (answer.Rlt, answer.ChestGold) = (ReceiveAdGemA.Types.Rlt.Success, loot.Gold);
            answer.Pices.AddRange(loot.Pices);
        }
        answer.AdGemRemainingTimes = Rules.AdGemTimes - me.VideoRewards;
        return answer;
    }

    ReceiveAdExtraRewardA RaiseGold(Account me, ReceiveAdExtraRewardR ask)
    {
        if (me.VideoGold == 0) return new ReceiveAdExtraRewardA { CurRewardGold = ask.RewardGold };
        int raised = (int)(me.VideoGold * Rules.BattleAdGoldRate);
        me.Info.Gold += raised - me.VideoGold;
        me.VideoGold = 0;
        me.VideoBattles++;
        return new ReceiveAdExtraRewardA { CurRewardGold = raised };
    }

    /// <summary>Gems for whoever signs in to his social network, once.</summary>
    static ReceiveFBRewardA RewardBinding(Account me, ReceiveFBRewardR ask)
    {
        var rlt = me.Info.IsGotFacebookAward ? ReceiveFBRewardA.Types.Rlt.ErrHasGot : ask.FbMail == "" ? ReceiveFBRewardA.Types.Rlt.Other : ReceiveFBRewardA.Types.Rlt.Success;
        if (rlt == ReceiveFBRewardA.Types.Rlt.Success)
        {
            me.Info.IsGotFacebookAward = true;
            me.Info.Gem += Config.game_config.Row.BindFbReward;
        }
        return new ReceiveFBRewardA { Rlt = rlt, CurGem = me.Info.Gem };
    }
}

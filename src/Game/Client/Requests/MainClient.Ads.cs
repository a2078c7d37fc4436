using Msg;

namespace Korvane;

/// <summary>What watching advertisements brings.</summary>
public sealed partial class MainClient
{
    /// <summary>Who may show one there, the first choice first.</summary>
    public async Routine<GetChestAdChannelA> GetChestAdChannel(GetChestAdChannelR.Types.AdPos pos) =>
        await DoRequest<GetChestAdChannelA>(new GetChestAdChannelR { Pos = pos });

    /// <param name="index">Which of the day's rewards, from 1. The table says what it is; cards of a chest lie ready.</param>
    public async Routine<ReceiveAdGemA> ReceiveAdGem(int index) => await DoRequest<ReceiveAdGemA>(new ReceiveAdGemR { Index = index }, a =>
    {
        Me.AdGemRemainingTimes = a.AdGemRemainingTimes;
        if (a.Rlt == ReceiveAdGemA.Types.Rlt.Success) Rewards.Credit(Prize.OfVideo(Config.other.Row, index - 1), a.Pices, a.ChestGold);
    });

    /// <summary>Raises a battle's gold; the result is what it comes to.</summary>
    public async Routine<int> ReceiveAdExtraReward(int gold) =>
        (await DoRequest<ReceiveAdExtraRewardA>(new ReceiveAdExtraRewardR { RewardGold = gold })).CurRewardGold;

    public async Routine ReceiveAdPromotion() =>
        await DoRequest<ReceiveAdPromotionA>(new ReceiveAdPromotionR(), a => (Me.Gem, Me.HasReceivedAdPromotion) = (a.CurGem, true));

    /// <summary>The player follows the advertised offer. Nobody waits for it.</summary>
    public void ClickAdPromotion() => Send(new ClickAdPromotion { AdType = GameData.AdPromotionType + 1 });
}

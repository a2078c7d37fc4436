using Msg;

namespace Korvane;

/// <summary>What watching advertisements brings.</summary>
public sealed partial class MainClient
{
    /// <summary>Who may show one there, the first choice first.</summary>
    public async Routine<GetChestAdChannelA> GetChestAdChannel(GetChestAdChannelR.Types.AdPos pos) =>
        await DoRequest<GetChestAdChannelA>(new GetChestAdChannelR { Pos = pos });

    /// <param name="index">Which of the day's rewards, from 1. Who asks credits it.</param>
    public async Routine<ReceiveAdGemA> ReceiveAdGem(int index)
    {
        var a = await DoRequest<ReceiveAdGemA>(new ReceiveAdGemR { Index = index });
        Me.AdGemRemainingTimes = a.AdGemRemainingTimes;
        return a;
    }

    /// <summary>Raises a battle's gold; the result is what it comes to.</summary>
    public async Routine<int> ReceiveAdExtraReward(int gold) =>
        (await DoRequest<ReceiveAdExtraRewardA>(new ReceiveAdExtraRewardR { RewardGold = gold })).CurRewardGold;

    public async Routine ReceiveAdPromotion() => Me.Gem = (await DoRequest<ReceiveAdPromotionA>(new ReceiveAdPromotionR())).CurGem;

    /// <summary>The player follows the advertised offer. Nobody waits for it.</summary>
    public void ClickAdPromotion() => Send(new ClickAdPromotion { AdType = GameData.AdPromotionType + 1 });
}

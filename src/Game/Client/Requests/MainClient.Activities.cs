using Msg;

namespace Korvane;

/// <summary>Sign-in calendars, events and gift codes.</summary>
public sealed partial class MainClient
{
    /// <summary>All that is on. An event that the answer lacks is over.</summary>
    public async Routine GetActiveInfo()
    {
        var a = await DoRequest<GetActiveInfoA>(new GetActiveInfoR());
        GameData.NewSignIndex = a.NewSignIndex;
        GameData.NewSignNextTime = GameData.TimeIn(a.NewSignNextTime);

        GameData.TimeLimitSignIndex = a.TimeLimitsign?.TimeLimitSignIndex ?? -1;
        if (a.TimeLimitsign is { } sign)
        {
            GameData.TimeLimitSignNextTime = GameData.TimeIn(sign.TimeLimitSignNextTime);
            GameData.TimeLimitSignTimeStr = sign.TimeLimitSignTime;
        }

        GameData.TopUpHasReceivedState = [];
        if (a.TopUpAcive is { } topUp)
        {
            GameData.TopUpHasChargeToken = topUp.HasChargeToken;
            if (topUp.States != "") GameData.TopUpHasReceivedState = [.. topUp.States.Split(',').Select(state => state == "1")];
            GameData.TopUpTimeStr = topUp.TopUpActiveTime;
        }

        GameData.AnniversaryInfo = a.AnniversaryActive;
        GameData.AnniversaryHasExchangeNum = CommaList.Ints(a.AnniversaryActive?.HasExchangeNum ?? "");

        GameData.NewPlayerScoreReceiveIndex = a.NewPlayerActive?.ReceiveIndex ?? -1;
        if (a.NewPlayerActive is { } score) GameData.NewPlayerScoreEndTime = GameData.TimeIn(score.EndTime);

        GameData.SkinTokenActiveInfo = a.GiveSkinTokenActive;
        GameData.CustomizePackInfo = a.CustomizePackActive is { } pack ? MyCustomizePackInfo.MergeMsg(pack) : null;
    }

    /// <summary>The day's gift of the calendar.</summary>
    /// <param name="isChest">It is a chest, whose contents are to be shown.</param>
    public async Routine<bool> ReceiveSign(bool isChest)
    {
        var a = await DoRequest<ReceiveSignA>(new ReceiveSignR());
        if (a.Success)
        {
            if (isChest) Rewards.Reveal(a.Pices);
            else Rewards.Credit(a.Pices);
            Me.Gold += a.RewardGold;
            Me.Gem = a.Gem;
            Me.CrewToken += a.RewardToken;
        }
        (Me.SignIndex, Me.SignRemainingTimes) = (a.SignIndex, a.SignRemainingTimes);
        Me.NextFreeSignTime = GameData.TimeIn(a.NextFreeSignTime);
        return a.Success;
    }

    public async Routine<bool> ReceiveNewSign(int index)
    {
        var a = await DoRequest<ReceiveNewSignA>(new ReceiveNewSignR { Index = index });
        GameData.NewSignIndex = a.NewSignIndex;
        GameData.NewSignNextTime = GameData.TimeIn(a.NewSignNextTime);
        return a.Success;
    }

    public async Routine<bool> ReceiveTimeLimitSign(int index)
    {
        var a = await DoRequest<ReceiveTimeLimitSignA>(new ReceiveTimeLimitSignR { Index = index });
        GameData.TimeLimitSignIndex = a.SignIndex;
        GameData.TimeLimitSignNextTime = GameData.TimeIn(a.SignNextTime);
        return a.Success;
    }

    public async Routine<bool> ReceiveTopUpReward(int index) =>
        (await DoRequest<ReceiveTopUpRewardA>(new ReceiveTopUpRewardR { Index = index })).Success;

    public async Routine<ExchangeAnniversaryItemA> ExchangeAnniversaryItem(int id) =>
        await DoRequest<ExchangeAnniversaryItemA>(new ExchangeAnniversaryItemR { CfgId = id });

    public async Routine<ReceiveNewPlayerScoreRewardA> ReceiveNewPlayerScoreReward(int index)
    {
        var a = await DoRequest<ReceiveNewPlayerScoreRewardA>(new ReceiveNewPlayerScoreRewardR { Index = index });
        GameData.NewPlayerScoreReceiveIndex = a.ReceiveIndex;
        return a;
    }

    public async Routine<ExchangeCdkeyA.Types.Rlt> ExchangeCdkey(string cdkey) =>
        (await DoRequest<ExchangeCdkeyA>(new ExchangeCdkeyR { Cdkey = cdkey })).Rlt;

    public async Routine ReceiveGiveSkinToken() =>
        Me.SkinToken = (await DoRequest<ReceiveGiveSkinTokenA>(new ReceiveGiveSkinTokenR())).CurToken;

    /// <param name="lvIndexList">What is chosen on each of the pack's three levels.</param>
    public async Routine<bool> SelectedCustomizePack(List<int> lvIndexList) =>
        (await DoRequest<SelectedCustomizePackA>(new SelectedCustomizePackR
        {
            Lv1Index = lvIndexList[0],
            Lv2Index = lvIndexList[1],
            Lv3Index = lvIndexList[2],
        })).Ok;
}

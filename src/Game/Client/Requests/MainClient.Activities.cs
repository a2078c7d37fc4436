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

    /// <param name="index">The day, from 1. The table says what it brings; what a whole ship needs is shown as cards.</param>
    public async Routine<bool> ReceiveNewSign(int index) => (await DoRequest<ReceiveNewSignA>(new ReceiveNewSignR { Index = index }, a =>
    {
        if (a.Success && Config.new_sign.Find(index) is { } row) TakeGift(Prize.Of(row));
        GameData.NewSignIndex = a.NewSignIndex;
        GameData.NewSignNextTime = GameData.TimeIn(a.NewSignNextTime);
    })).Success;

    /// <inheritdoc cref="ReceiveNewSign"/>
    public async Routine<bool> ReceiveTimeLimitSign(int index) => (await DoRequest<ReceiveTimeLimitSignA>(new ReceiveTimeLimitSignR { Index = index }, a =>
    {
        if (a.Success && Config.time_limit_sign.Find(index) is { } row) TakeGift(Prize.Of(row));
        GameData.TimeLimitSignIndex = a.SignIndex;
        GameData.TimeLimitSignNextTime = GameData.TimeIn(a.SignNextTime);
    })).Success;

    /// <param name="index">The row of the table, from 1.</param>
    public async Routine<bool> ReceiveTopUpReward(int index) => (await DoRequest<ReceiveTopUpRewardA>(new ReceiveTopUpRewardR { Index = index }, a =>
    {
        if (!a.Success || Config.top_up.Find(index) is not { } row) return;
        if (index <= GameData.TopUpHasReceivedState.Count) GameData.TopUpHasReceivedState[index - 1] = true;
        Rewards.Credit(Prize.Of(row));
        Me.Gem += row.RewardGem;
    })).Success;

    /// <param name="id">The row of the table, from 1. Cards lie ready.</param>
    public async Routine<ExchangeAnniversaryItemA.Types.Rlt> ExchangeAnniversaryItem(int id) =>
        (await DoRequest<ExchangeAnniversaryItemA>(new ExchangeAnniversaryItemR { CfgId = id }, a =>
        {
            if (a.Rlt != ExchangeAnniversaryItemA.Types.Rlt.Success || Config.sp_active.Find(id) is not { } row) return;
            Rewards.Credit(Prize.Of(row), a.Pices);
            if (GameData.AnniversaryInfo is { } anniversary) anniversary.Token -= row.Cost;
            if (id <= GameData.AnniversaryHasExchangeNum.Count) GameData.AnniversaryHasExchangeNum[id - 1]++;
        })).Rlt;

    /// <inheritdoc cref="ExchangeAnniversaryItem"/>
    public async Routine<ReceiveNewPlayerScoreRewardA.Types.Rlt> ReceiveNewPlayerScoreReward(int id) =>
        (await DoRequest<ReceiveNewPlayerScoreRewardA>(new ReceiveNewPlayerScoreRewardR { Index = id }, a =>
        {
            GameData.NewPlayerScoreReceiveIndex = a.ReceiveIndex;
            if (a.Rlt != ReceiveNewPlayerScoreRewardA.Types.Rlt.Success || Config.new_player_score.Find(id) is not { } row) return;
            Rewards.Credit(Prize.Of(row), a.Pices);
        })).Rlt;

    public async Routine<ExchangeCdkeyA.Types.Rlt> ExchangeCdkey(string cdkey) =>
        (await DoRequest<ExchangeCdkeyA>(new ExchangeCdkeyR { Cdkey = cdkey })).Rlt;

    /// <summary>They can be collected once, whatever comes of it.</summary>
    public async Routine ReceiveGiveSkinToken() => await DoRequest<ReceiveGiveSkinTokenA>(new ReceiveGiveSkinTokenR(), a =>
    {
        Me.SkinToken = a.CurToken;
        if (GameData.SkinTokenActiveInfo is { } gift) gift.HasReceived = true;
    });

    /// <param name="lvIndexList">What is chosen on each of the pack's three levels.</param>
    public async Routine<bool> SelectedCustomizePack(List<int> lvIndexList) =>
        (await DoRequest<SelectedCustomizePackA>(new SelectedCustomizePackR
        {
            Lv1Index = lvIndexList[0],
            Lv2Index = lvIndexList[1],
            Lv3Index = lvIndexList[2],
        })).Ok;

    /// <summary>The pieces of a whole ship come as from a chest.</summary>
    static void TakeGift(Prize prize)
    {
        if (prize is not { Kind: PrizeKind.ShipPieces, Module: ModuleType.MtErr }) Rewards.Credit(prize);
        else Rewards.Reveal(ShipPlan.Modules.Select(module => new Pice { ShipCfgId = prize.Id, PiceType = module, PiceCnt = (int)prize.Num }));
    }
}

using Msg;

namespace Korvane;

/// <summary>The campaign. It is played here, but the server keeps how far the player is and what he may choose.</summary>
public sealed partial class MainClient
{
    public async Routine GetPveInfo()
    {
        var a = await DoRequest<GetPveInfoA>(new GetPveInfoR());
        GameData.PveInfo = a;
        GameData.PveNextCanPlayFinalTime = GameData.TimeIn(a.NextCanPlayFinalTime);
        GameData.PveRewardReceiveIndex = CommaList.Ints(a.PveRewardProcess, new int[Campaign.EndlessChapter]);
    }

    public async Routine<StartPveBattleA> StartPveBattle(int shipId, int shipCurHp)
    {
        var a = await DoRequest<StartPveBattleA>(new StartPveBattleR { ShipCfgId = shipId, CurHp = shipCurHp });
        GameData.PveNextCanPlayFinalTime = GameData.TimeIn(a.NextCanPlayFinalTime);
        return a;
    }

    /// <summary>The run that the player left.</summary>
    public async Routine<BackToPveBattleA> ContinuePveBattle() => await DoRequest<BackToPveBattleA>(new BackToPveBattleR());

    /// <summary>Reports a stage. The same one may be reported again after a lost connection.</summary>
    public async Routine<FinishPveBattleA> FinishPveBattle(bool win, int curHp, int shipCfgId, int curIndex, int remainingTime) =>
        await DoRequest<FinishPveBattleA>(new FinishPveBattleR
        {
            IsWin = win,
            CurHp = curHp,
            ShipCfgId = shipCfgId,
            CurIndex = curIndex,
            RemainingTime = remainingTime,
        });

    /// <param name="buffId">0 is the full repair.</param>
    /// <param name="except">It brings its attribute to the limit.</param>
    /// <param name="maxHp">The ship's.</param>
    public async Routine<bool> ChoosePveBuff(int buffId, bool except, int maxHp) =>
        (await DoRequest<ChoosePveBuffA>(new ChoosePveBuffR { BuffId = buffId, Except = except, MaxHp = maxHp })).IsSuccess;

    /// <param name="type">0 gives up, 1 pays in gems, 2 has watched an advertisement.</param>
    public async Routine<PveRebornA.Types.Rlt> PveReborn(int type)
    {
        var a = await DoRequest<PveRebornA>(new PveRebornR { RebornType = type });
        Me.Gem = a.CurGem;
        return a.Rlt;
    }

    /// <summary>Takes the next reward of a chapter.</summary>
    /// <param name="subIndex">The stage that it is for.</param>
    public async Routine<ReceivePveRewardA.Types.Rlt> ReceivePveReward(int index, int subIndex) =>
        (await DoRequest<ReceivePveRewardA>(new ReceivePveRewardR { Idx = index, SubIdx = subIndex }, a =>
        {
            if (a.Rlt != ReceivePveRewardA.Types.Rlt.Success) return;
            Me.Gem += PveReward.Next(index)!.Value.Gems;
            GameData.PveRewardReceiveIndex[index - 1]++;
        })).Rlt;

    /// <param name="shipId">0 leaves the choice to the server.</param>
    public async Routine<GetPveFMRankA> GetPveFMRank(int shipId) =>
        await DoRequest<GetPveFMRankA>(new GetPveFMRankR { ShipId = shipId }, a =>
        {
            // The place that the campaign shows is the one on the server's choice, not on whichever ranking one looks at.
            if (shipId == 0) GameData.PveInfo?.PveSelfRank = a.SelfInfo.Rank;
        });

    /// <summary>How it stands with the rewards of the last chapter's best.</summary>
    public async Routine<GetPveFMRewardInfoA> GetPveFMRewardInfo() =>
        await DoRequest<GetPveFMRewardInfoA>(new GetPveFMRewardInfoR(), a => GameData.PveInfo?.FmRewardSelfRank = a.FinalModeSelfRank);

    /// <param name="type">One of <see cref="EndlessFeats"/>.</param>
    public async Routine<ReceivePveFMRewardA.Types.Rlt> ReceivePveFMReward(int type) =>
        (await DoRequest<ReceivePveFMRewardA>(new ReceivePveFMRewardR { RewardType = type }, a =>
        {
            if (a.Rlt != ReceivePveFMRewardA.Types.Rlt.Success || GameData.PveInfo is not { } pve) return;
            Me.Gem += type == EndlessFeats.Place ? PveReward.ForRank(pve.FmRewardSelfRank) : Config.pve_config.Row.FModeBesterReward;
            if (type == EndlessFeats.Place) pve.HasFmRankReward = false;
            else pve.HasFmBesterReward = false;
        })).Rlt;
}

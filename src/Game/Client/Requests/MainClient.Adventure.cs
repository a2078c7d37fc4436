using Msg;

namespace Korvane;

/// <summary>Rewards from outside battles.</summary>
public sealed partial class MainClient
{
    /// <param name="isChest">The contents are to be shown.</param>
    public async Routine<ReceiveAdventureRewardA.Types.Rlt> ReceiveAdventureReward(int id, bool isChest) =>
        (await DoRequest<ReceiveAdventureRewardA>(new ReceiveAdventureRewardR { Id = id }, a =>
        {
            if (a.Rlt != ReceiveAdventureRewardA.Types.Rlt.Success) return;
            if (isChest) Rewards.Reveal(a.Pices);
            else Rewards.Credit(a.Pices);
            Me.Gold += a.RewardGold;
            Me.Gem += a.RewardGem;
            Me.CrewToken += a.RewardToken;
        })).Rlt;

    /// <summary>What has piled up while the player was away.</summary>
    public async Routine<GetOnHookRewardsA> GetOnHookReward()
    {
        var a = await DoRequest<GetOnHookRewardsA>(new GetOnHookRewardsR());
        foreach (var reward in a.Rewards) Rewards.Credit(reward);
        if (a.Rewards.Count > 0) GameData.UpdateTaskProgress(DailyTasks.IdleReward);
        return a;
    }

    public async Routine<GetKillSeaMonsterRewardsA> GetKillSeaMonsterRewards()
    {
        var a = await DoRequest<GetKillSeaMonsterRewardsA>(new GetKillSeaMonsterRewardsR());
        if (a.Reward == null) return a;
        Rewards.Credit(a.Reward);
        GameData.UpdateTaskProgress(DailyTasks.SeaMonster);
        return a;
    }
}

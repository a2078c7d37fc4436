using Msg;

namespace Korvane;

/// <summary>Achievements, tasks, the battle pass and the change of seasons.</summary>
public sealed partial class MainClient
{
    const int PassLevels = 35;

    public async Routine GetAchievement() => await DoRequest<AchievementA>(new AchievementR(), a =>
    {
        foreach (var achievement in a.Ach) GameData.Achs[achievement.AchId] = achievement;
    });

    public async Routine<AchievementFinishA.Types.Rlt> AchievementFinish(int id) =>
        (await DoRequest<AchievementFinishA>(new AchievementFinishR { AchId = (AchType)id },
            a =>
            {
                (Me.Gem, Me.Lv, Me.Exp) = (a.Gem, a.PlayerLv, a.PlayerExp);
                if (a.Rlt == AchievementFinishA.Types.Rlt.Success && GameData.Achs.TryGetValue((AchType)id, out var achievement)) achievement.Star++;
            })).Rlt;

    /// <summary>The daily tasks.</summary>
    public async Routine RefreshTask()
    {
        var a = await DoRequest<RefreshDailyTaskA>(new RefreshDailyTaskR());
        GameData.MyTaskList.Clear();
        foreach (var task in a.TaskList) GameData.MyTaskList[task.Id] = task;
        GameData.TaskRewardStates = CommaList.Flags(a.RewardRecievedState, TaskRewards.Count);
        GameData.TaskRefreshTime = GameData.TimeIn(a.NextRefreshTime);
        (GameData.CurTaskScore, GameData.CurWeeklyTaskScore) = (a.CurSocre, a.CurWeeklySocre);
        GameData.TaskRewardAmount = a.Rewards;
    }

    /// <summary>Another task in place of one. The new one is in the answer.</summary>
    public async Routine<RefreshOneTaskA> RefreshOneTask(int taskId)
    {
        var a = await DoRequest<RefreshOneTaskA>(new RefreshOneTaskR { Id = taskId });
        if (a.Rlt != RefreshOneTaskA.Types.Rlt.Success || a.Task is not { } task) return a;
        GameData.MyTaskList.Remove(taskId);
        GameData.MyTaskList[task.Id] = new DailyTask { Id = task.Id, Condition = task.Condition, Param = task.Param, Process = task.Process, RewardGold = task.RewardGold, IsReceived = task.IsReceived };
        return a;
    }

    public async Routine<ReceiveDailyTaskA.Types.Rlt> ReceiveDailyTask(int taskId)
    {
        var a = await DoRequest<ReceiveDailyTaskA>(new ReceiveDailyTaskR { Id = taskId });
        if (a.Rlt == ReceiveDailyTaskA.Types.Rlt.Success) MarkTask(taskId);
        (GameData.CurTaskScore, GameData.CurWeeklyTaskScore) = (a.CurSocre, a.CurWeeklySocre);
        return a.Rlt;
    }

    public async Routine<ReceiveTaskA.Types.Rlt> ReceiveTask(int taskId)
    {
        var a = await DoRequest<ReceiveTaskA>(new ReceiveTaskR { Id = taskId });
        if (a.Rlt == ReceiveTaskA.Types.Rlt.Success) MarkTask(taskId);
        Me.Gold = a.Gold;
        return a.Rlt;
    }

    /// <param name="rewardId">One of the seven for the score, from 1.</param>
    public async Routine<ReceiveDailyTaskRewardA.Types.Rlt> ReceiveTaskReward(int rewardId)
    {
        var a = await DoRequest<ReceiveDailyTaskRewardA>(new ReceiveDailyTaskRewardR { RewardId = rewardId });
        if (a.Rlt == ReceiveDailyTaskRewardA.Types.Rlt.Success) MarkTaskReward(rewardId);
        (Me.Gold, Me.Gem) = (a.CurGold, a.CurGem);
        (GameData.CurTaskScore, GameData.CurWeeklyTaskScore) = (a.CurSocre, a.CurWeeklySocre);
        return a.Rlt;
    }

    public async Routine GetBattlePassInfo()
    {
        var a = await DoRequest<GetBattlePassInfoA>(new GetBattlePassInfoR());
        GameData.BPInfo = a;
        GameData.BPEndTime = GameData.TimeIn(a.SeasonEndTime);
        GameData.BPNextBTime = GameData.TimeIn(a.NextSeasonBeginTime);
        GameData.BPItemStates = CommaList.Ints(a.ReceiveProgress, new int[PassLevels]);
    }

    /// <param name="index">The level, from 1. The table says what it brings; cards of a chest lie ready.</param>
    public async Routine<ReceiveBattlePassRewardA.Types.Rlt> ReceiveBattlePassReward(int index, bool isVip) =>
        (await DoRequest<ReceiveBattlePassRewardA>(new ReceiveBattlePassRewardR { Index = index, IsVipReward = isVip }, a =>
        {
            if (a.Rlt != ReceiveBattlePassRewardA.Types.Rlt.Success || PassLevel.Ladder.ElementAtOrDefault(index - 1) is not { } level) return;
            var prize = isVip ? level.Paid ?? default : level.Free;
            Rewards.Credit(prize, a.Pices, a.ChestGold);
            GameData.BPItemStates[index - 1] = isVip ? 2 : 1;
        })).Rlt;

    /// <summary>Reaches a level for gems.</summary>
    /// <param name="index">Its place on the ladder, from 0.</param>
    public async Routine<BattlePassQuickLvUpA.Types.Rlt> BattlePassQuickLvUp(int index)
    {
        var a = await DoRequest<BattlePassQuickLvUpA>(new BattlePassQuickLvUpR { Index = index });
        if (GameData.BPInfo is { } pass) pass.CurScore = a.CurScore;
        Me.Gem = a.CurGem;
        return a.Rlt;
    }

    /// <summary>What the end of the last season brought.</summary>
    public async Routine GetSeasonChangeInfo()
    {
        GameData.BeforeSeason = (Me.Score, Me.SeasonToken);
        await DoRequest<SeasonChangeInfoA>(new SeasonChangeInfoR(), a =>
        {
            if (a.AddSeasconToken > 0)
            {
                GameData.SeasonChangeInfo = a;
                Me.SeasonToken += a.AddSeasconToken;
                Me.Score = a.CurScore;
            }
            Me.SeasonEndTime = GameData.TimeIn(a.SeasonEndTime);
            GameData.BeforeSeason = null;
        });
    }

    /// <param name="idx">The row of the table, from 1. Cards of a chest lie ready.</param>
    public async Routine<BuySeasonShopItemA.Types.Rlt> BuySeasonShopItem(int idx) => (await DoRequest<BuySeasonShopItemA>(new BuySeasonShopItemR { Idx = idx }, a =>
    {
        Me.SeasonToken = a.SeasonToken;
        if (a.Rlt != BuySeasonShopItemA.Types.Rlt.Success || Config.season_shop.Find(idx) is not { } row) return;
        if (idx <= GameData.SeasonShopState.Count) GameData.SeasonShopState[idx - 1]--;
        Rewards.Credit(Prize.Of(row), a.Pices, a.Gold);
    })).Rlt;

    static void MarkTask(int taskId)
    {
        if (GameData.MyTaskList.TryGetValue(taskId, out var task)) task.IsReceived = true;
    }
}

using Msg;

namespace Korvane;

/// <summary>The chests won in battle, and those that come as gifts and rewards.</summary>
public sealed partial class MainClient
{
    const int DailyTaskChest = 5;

    public async Routine GetBattleChests() => await DoRequest<BattleChestsA>(new BattleChestsR(), a =>
    {
        GameData.BattleChests.Clear();
        TakeSlots(a.Chests);
    });

    /// <summary>Begins to unlock a slot's chest.</summary>
    public async Routine<OpenChestA.Types.Rlt> OpenChest(int idx) => (await DoRequest<OpenChestA>(new OpenChestR { Idx = idx }, a =>
    {
        if (a.Rlt == OpenChestA.Types.Rlt.Success && GameData.BattleChests.TryGetValue(idx, out var chest)) chest.Unlock();
    })).Rlt;

    /// <summary>Unlocks a slot's chest after the one under way.</summary>
    public async Routine<ChestLineUpA.Types.Rlt> ChestLineUp(int index)
    {
        var a = await DoRequest<ChestLineUpA>(new ChestLineUpR { Idx = index });
        TakeSlots(a.LeftChests.Where(chest => GameData.BattleChests.ContainsKey(chest.Idx)));
        return a.Rlt;
    }

    /// <summary>An advertisement was watched for a slot's chest.</summary>
    public async Routine<ReduceChestTimeByAdA> ReduceChestTimeByAd(int index)
    {
        var a = await DoRequest<ReduceChestTimeByAdA>(new ReduceChestTimeByAdR { ChestIndex = index });
        if (GameData.BattleChests.TryGetValue(index, out var chest))
        {
            chest.CorrectOpenTime(a.RemainTime);
            chest.AdOpenTimes--;
        }
        return a;
    }

    /// <summary>Takes what is in a slot's chest.</summary>
    /// <param name="openType">1 at once, for gems; 2 because it is unlocked.</param>
    public async Routine<PickChestA.Types.Rlt> PickChest(int idx, int openType) =>
        (await DoRequest<PickChestA>(new PickChestR { Idx = idx, IsPickByDiamond = openType }, a =>
        {
            if (a.Rlt == PickChestA.Types.Rlt.Success)
            {
                Rewards.Reveal(a.Pices, a.Gold);
                Me.Gold += a.Gold;
                Me.Gem = a.Diamond;
                GameData.BattleChests.Remove(idx);
                TakeSlots(a.LeftChests);
                GameData.UpdateTaskProgress(DailyTasks.OpenChest);
            }
            else if (a.Rlt == PickChestA.Types.Rlt.ErrNotFinished && GameData.BattleChests.TryGetValue(idx, out var chest))
                chest.CorrectOpenTime(a.RemainTime);
        })).Rlt;

    /// <param name="pick">False to do without it.</param>
    public async Routine<PickExtraChestA.Types.Rlt> PickExtraChest(bool pick) =>
        (await DoRequest<PickExtraChestA>(new PickExtraChestR { IsPick = pick }, a =>
        {
            bool isThere = a.Rlt is PickExtraChestA.Types.Rlt.Other or PickExtraChestA.Types.Rlt.ErrNotFinished or PickExtraChestA.Types.Rlt.ErrGemNotEnough;
            if (!isThere) GameData.ExtraChest = null;
            if (a.Rlt != PickExtraChestA.Types.Rlt.Success) return;
            Rewards.Reveal(a.Pices, a.Gold);
            Me.Gold += a.Gold;
            Me.Gem = a.Diamond;
            TakeSlots(a.LeftChests);
            GameData.UpdateTaskProgress(DailyTasks.OpenChest);
        })).Rlt;

    public async Routine<PickFreeChestA.Types.Rlt> PickFreeChest() => (await DoRequest<PickFreeChestA>(new PickFreeChestR(), a =>
    {
        if (a.Rlt != PickFreeChestA.Types.Rlt.Success) return;
        TakeContents(a.Pices, a.Gold, a.RewardGem);
        Me.LastDaily = GameData.TimeAgo(a.LastDaily);
        Me.GiftProcess = a.FreeProcess;
        Me.GiftRefreshTime = GameData.TimeIn(a.GiftRefreshTime);
    })).Rlt;

    /// <param name="isTraining">The new player's chest instead of the daily tasks'.</param>
    public async Routine<PickTaskChestA.Types.Rlt> PickTaskChest(bool isTraining) =>
        (await DoRequest<PickTaskChestA>(new PickTaskChestR { IsNewFight = isTraining }, a =>
        {
            if (a.Rlt != PickTaskChestA.Types.Rlt.Success) return;
            TakeContents(a.Pices, a.Gold, a.RewardGem);
            if (isTraining) Me.TranningProgress = Trainings.Done;
            else
            {
                Me.LastTask = GameData.TimeAgo(a.LastTask);
                MarkTaskReward(DailyTaskChest);
            }
        })).Rlt;

    public async Routine<PickTaskWeeklyChestA.Types.Rlt> PickTaskWeeklyChest(int rewardId) =>
        (await DoRequest<PickTaskWeeklyChestA>(new PickTaskWeeklyChestR { RewardId = rewardId }, a =>
        {
            if (a.Rlt != PickTaskWeeklyChestA.Types.Rlt.Success) return;
            TakeContents(a.Pices, a.Gold, a.RewardGem);
            GameData.CurWeeklyTaskScore = a.CurWeeklySocre;
            MarkTaskReward(rewardId);
        })).Rlt;

    public async Routine<PickLeagueChestA.Types.Rlt> PickLeagueChest()
    {
        var a = await DoRequest<PickLeagueChestA>(new PickLeagueChestR());
        if (a.Rlt == PickLeagueChestA.Types.Rlt.Success)
        {
            TakeContents(a.Pices, a.Gold, a.RewardGem);
            Me.LeagueEnd = GameData.TimeIn(a.SeasonEnd);
            Me.LeagueState = LeagueStates.Chart;
        }
        else if (a.Rlt == PickLeagueChestA.Types.Rlt.ErrNotExist) Me.LeagueState = LeagueStates.Members;
        return a.Rlt;
    }

    static void TakeContents(IEnumerable<Pice> pices, long gold, int gem)
    {
        Rewards.Reveal(pices, gold, gem);
        Me.Gold += gold;
        Me.Gem += gem;
    }

    static void TakeSlots(IEnumerable<BattleChest> chests)
    {
        foreach (var chest in chests) GameData.BattleChests[chest.Idx] = MyChest.ParseMsg(chest);
    }

    /// <summary>Notes that one of the seven rewards for tasks is taken.</summary>
    static void MarkTaskReward(int rewardId)
    {
        if (rewardId >= 1 && rewardId <= GameData.TaskRewardStates.Count) GameData.TaskRewardStates[rewardId - 1] = true;
    }
}

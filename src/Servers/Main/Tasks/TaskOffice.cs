using Msg;

namespace Korvane;

/// <summary>The day's tasks and what their points buy.</summary>
sealed class TaskOffice : Office
{
    const int Always = 1, ForMembers = 2, WhenPossible = 3, BattleTask = 4;

    public TaskOffice(MainServer server) : base(server)
    {
        On<RefreshDailyTaskR>(Show);
        On<ReceiveDailyTaskR>(Claim);
        On<ReceiveDailyTaskRewardR>(TakeReward);
        On<PickTaskChestR>(PickDaily);
        On<PickTaskWeeklyChestR>(PickWeekly);
        // The older list of tasks is empty. Clients take the gold of the answer.
        On<ReceiveTaskR>((me, _) => new ReceiveTaskA { Rlt = ReceiveTaskA.Types.Rlt.ErrNoExist, Gold = me.Info.Gold });
        On<RefreshOneTaskR>((_, _) => new RefreshOneTaskA { Rlt = RefreshOneTaskA.Types.Rlt.ErrNoExist });
    }

    /// <summary>Counts what a player has done.</summary>
    public void Count(Account me, int task, int times)
    {
        Renew(me);
        if (me.Tasks.Find(entry => entry.Id == task) is { } found) found.Process += times;
    }

    /// <summary>Counts a battle for the tasks that ask for certain ships and captains.</summary>
    public void CountBattle(Account me, PVPPlayer sailed, BattleRecord record, bool won)
    {
        Renew(me);
        foreach (var task in me.Tasks.Where(task => task.BattleTaskId != 0)) task.Process += TasksInBattle.Progress(task, sailed, record, won);
    }

    RefreshDailyTaskA Show(Account me, RefreshDailyTaskR ask)
    {
        Renew(me);
        int league = Growth.League(me);
        return new RefreshDailyTaskA
        {
            TaskList = { me.Tasks }, NextRefreshTime = Calendar.DayEnds,
            RewardRecievedState = string.Join(',', me.TaskRewards.Select(taken => taken ? 1 : 0)),
            CurSocre = me.TaskScore, CurWeeklySocre = me.WeeklyTaskScore,
            Rewards = string.Join(',', Awards.Take(TaskRewards.DailyChest - 1).Select(award => award.AwardType == TaskRewards.OfGems ? award.AwardGem[league] : 0)),
        };
    }

    static IReadOnlyList<Config.quest_award.Types.Record> Awards => Config.quest_award.All;

    void Renew(Account me)
    {
        if (me.TaskDay == Calendar.Day) return;
        (me.TaskDay, me.TaskScore) = (Calendar.Day, 0);
        Array.Clear(me.TaskRewards, 0, TaskRewards.DailyChest);
        if (me.TaskWeek != Calendar.Week)
        {
            (me.TaskWeek, me.WeeklyTaskScore) = (Calendar.Week, 0);
            Array.Clear(me.TaskRewards);
        }
        me.Tasks = [.. Config.new_quest.All.Where(row => row.Type is Always or WhenPossible or BattleTask || row.Type == ForMembers && Server.Clans.Of(me.Id) != null).Select(row =>
        {
            var task = new DailyTask { Id = row.Id, Condition = row.Count };
            if (row.Type == BattleTask) TasksInBattle.Choose(task, me, Dice);
            return task;
        })];
    }

    ReceiveDailyTaskA Claim(Account me, ReceiveDailyTaskR ask)
    {
        Renew(me);
        var task = me.Tasks.Find(task => task.Id == ask.Id);
        var rlt = task == null ? ReceiveDailyTaskA.Types.Rlt.ErrNoExist
            : task.IsReceived ? ReceiveDailyTaskA.Types.Rlt.ErrReceived
            : task.Process < task.Condition ? ReceiveDailyTaskA.Types.Rlt.ErrProccessErr
            : ReceiveDailyTaskA.Types.Rlt.Success;
        if (rlt == ReceiveDailyTaskA.Types.Rlt.Success)
        {
            int score = Config.new_quest.Of(ask.Id).Score;
            task!.IsReceived = true;
            me.TaskScore += score;
            me.WeeklyTaskScore += score;
        }
        return new ReceiveDailyTaskA { Rlt = rlt, CurSocre = me.TaskScore, CurWeeklySocre = me.WeeklyTaskScore };
    }

    ReceiveDailyTaskRewardA TakeReward(Account me, ReceiveDailyTaskRewardR ask)
    {
        Renew(me);
        var rlt = ReceiveDailyTaskRewardA.Types.Rlt.Other;
        if (ask.RewardId is >= 1 and < TaskRewards.DailyChest)
        {
            var award = Awards[ask.RewardId - 1];
            rlt = me.TaskRewards[ask.RewardId - 1] ? ReceiveDailyTaskRewardA.Types.Rlt.ErrReceived
                : me.TaskScore < award.NeedScore ? ReceiveDailyTaskRewardA.Types.Rlt.ErrProccessErr
                : ReceiveDailyTaskRewardA.Types.Rlt.Success;
            if (rlt == ReceiveDailyTaskRewardA.Types.Rlt.Success)
            {
                me.TaskRewards[ask.RewardId - 1] = true;
                if (award.AwardType == TaskRewards.OfGems) me.Info.Gem += award.AwardGem[Growth.League(me)];
                else me.Info.Gold += award.AwardGold[Growth.League(me)];
            }
        }
        return new ReceiveDailyTaskRewardA
        {
            Rlt = rlt, CurSocre = me.TaskScore, CurWeeklySocre = me.WeeklyTaskScore, CurGold = me.Info.Gold, CurGem = me.Info.Gem,
        };
    }

    PickTaskChestA PickDaily(Account me, PickTaskChestR ask)
    {
        Renew(me);
        if (ask.IsNewFight) return PickTraining(me);
        if (me.TaskRewards[TaskRewards.DailyChest - 1]) return new PickTaskChestA { Rlt = PickTaskChestA.Types.Rlt.ErrTimeErr };
        var award = Awards[TaskRewards.DailyChest - 1];
        if (me.TaskScore < award.NeedScore) return new PickTaskChestA { Rlt = PickTaskChestA.Types.Rlt.ErrProccessErr };
        me.TaskRewards[TaskRewards.DailyChest - 1] = true;
        var loot = Loot.Open(me, award.AwardChestId, Growth.League(me), Dice);
        return new PickTaskChestA { Rlt = PickTaskChestA.Types.Rlt.Success, Gold = loot.Gold, Pices = { loot.Pices } };
    }

    /// <summary>For a new player's three training battles, once.</summary>
    PickTaskChestA PickTraining(Account me)
    {
        if (me.Info.NewFightCnt != Trainings.Fights)
            return new PickTaskChestA { Rlt = me.Info.NewFightCnt < Trainings.Fights ? PickTaskChestA.Types.Rlt.ErrProccessErr : PickTaskChestA.Types.Rlt.ErrTimeErr };
        me.Info.NewFightCnt++;
        var loot = Loot.Open(me, TaskRewards.TrainingChest, Growth.League(me), Dice);
        return new PickTaskChestA { Rlt = PickTaskChestA.Types.Rlt.Success, Gold = loot.Gold, Pices = { loot.Pices } };
    }

    PickTaskWeeklyChestA PickWeekly(Account me, PickTaskWeeklyChestR ask)
    {
        Renew(me);
        if (ask.RewardId < TaskRewards.FirstWeekly || ask.RewardId > me.TaskRewards.Length) return new PickTaskWeeklyChestA();
        var award = Awards[ask.RewardId - 1];
        if (me.TaskRewards[ask.RewardId - 1]) return new PickTaskWeeklyChestA { Rlt = PickTaskWeeklyChestA.Types.Rlt.ErrReceived };
        if (me.WeeklyTaskScore < award.NeedScore) return new PickTaskWeeklyChestA { Rlt = PickTaskWeeklyChestA.Types.Rlt.ErrProccessErr };
        me.TaskRewards[ask.RewardId - 1] = true;
        var loot = Loot.Open(me, award.AwardChestId, Growth.League(me), Dice);
        return new PickTaskWeeklyChestA
        {
            Rlt = PickTaskWeeklyChestA.Types.Rlt.Success, CurWeeklySocre = me.WeeklyTaskScore, Gold = loot.Gold, Pices = { loot.Pices },
        };
    }
}

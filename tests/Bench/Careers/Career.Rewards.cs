using Msg;

namespace Korvane;

/// <summary>What comes to a player who looks into every corner.</summary>
sealed partial class Career
{
    const int Unlocking = 1, BecauseItIsReady = 2, DailyChest = 5;

    int _signedOn, _monsterOn;

    static Config.unlock_sys.Types.Record Opens => Config.unlock_sys.Row;

    int Today => _wall.GetUtcNow().DayOfYear;

    void TakeGifts()
    {
        Ask<PlayerInfoA>(new PlayerInfoR());
        if (Me.Info.FightTimes >= Opens.Adventure)
        {
            Count("supply ship", () => Ask<GetOnHookRewardsA>(new GetOnHookRewardsR()).Rewards.Count > 0);
            if (_monsterOn != Today) Count("events", () => Ask<GetKillSeaMonsterRewardsA>(new GetKillSeaMonsterRewardsR()).Reward != null);
            _monsterOn = Today;
        }
        while (Count("chests", () => Ask<PickFreeChestA>(new PickFreeChestR()).Rlt == PickFreeChestA.Types.Rlt.Success)) { }
        if (Me.Info.FightTimes >= Opens.Sign && _signedOn != Today)
        {
            Count("events", () => Ask<ReceiveSignA>(new ReceiveSignR()).Success);
            _signedOn = Today;
        }
        Count("events", () => Ask<ReceiveNewSignA>(new ReceiveNewSignR()).Success);
        Count("events", () => Ask<ReceiveTimeLimitSignA>(new ReceiveTimeLimitSignR()).Success);
        if (Me.Info.Lv >= Opens.Crew) Ask<RecruitCrewA>(new RecruitCrewR { RecruitType = (int)RecruitKind.GoldFree });
        OpenChests();
    }

    /// <summary>Opens what is ready, and lets the chest unlock that will be done when he comes again.</summary>
    void OpenChests()
    {
        var chests = Ask<BattleChestsA>(new BattleChestsR()).Chests;
        foreach (var chest in chests.Where(chest => chest is { State: Unlocking, RemainTime: <= 0 }))
            Count("chests", () => Ask<PickChestA>(new PickChestR { Idx = chest.Idx, IsPickByDiamond = BecauseItIsReady }).Rlt == PickChestA.Types.Rlt.Success);
        if (chests.Any(chest => chest is { State: Unlocking, RemainTime: > 0 })) return;
        int hour = _wall.GetUtcNow().Hour, away = (_habit.Hours.FirstOrDefault(next => next > hour, _habit.Hours[0] + 24) - hour) * 3600;
        var next = chests.Where(chest => chest.State == 0).OrderBy(chest => chest.RemainTime > away).ThenBy(chest => chest.RemainTime > away ? chest.RemainTime : -chest.RemainTime).FirstOrDefault();
        if (next != null) Ask<OpenChestA>(new OpenChestR { Idx = next.Idx });
    }

    void TakeRewards()
    {
        if (Me.Info.NewFightCnt == Trainings.Fights) Count("chests", () => Ask<PickTaskChestA>(new PickTaskChestR { IsNewFight = true }).Rlt == PickTaskChestA.Types.Rlt.Success);
        if (League >= Opens.Quest) TakeTasks();
        if (League >= Opens.League) Count("chests", () => Ask<PickLeagueChestA>(new PickLeagueChestR()).Rlt == PickLeagueChestA.Types.Rlt.Success);
        if (League >= Opens.BattlePass)
        {
            var pass = Ask<GetBattlePassInfoA>(new GetBattlePassInfoR());
            var taken = pass.ReceiveProgress.Split(',');
            for (int level = 1; level <= pass.SeasonUnlockIndex; level++)
                if (taken[level - 1] == "0" && !Count("pass", () => Ask<ReceiveBattlePassRewardA>(new ReceiveBattlePassRewardR { Index = level }).Rlt == ReceiveBattlePassRewardA.Types.Rlt.Success)) break;
        }
        if (Me.Info.FightTimes >= Opens.Adventure)
            while (Count("islands", () => Ask<ReceiveAdventureRewardA>(new ReceiveAdventureRewardR { Id = Ask<PlayerInfoA>(new PlayerInfoR()).Player.CurAdventure.Id }).Rlt == ReceiveAdventureRewardA.Types.Rlt.Success)) { }
        foreach (var row in Config.achievement.All)
            while (Count("achievements", () => Ask<AchievementFinishA>(new AchievementFinishR { AchId = (AchType)row.Id }).Rlt == AchievementFinishA.Types.Rlt.Success)) { }
        while (Count("events", () => Ask<ReceiveNewPlayerScoreRewardA>(new ReceiveNewPlayerScoreRewardR { Index = Me.ScoreRewards + 1 }).Rlt == ReceiveNewPlayerScoreRewardA.Types.Rlt.Success)) { }
    }

    void TakeTasks()
    {
        foreach (var task in Ask<RefreshDailyTaskA>(new RefreshDailyTaskR()).TaskList.Where(task => !task.IsReceived && task.Process >= task.Condition))
            Ask<ReceiveDailyTaskA>(new ReceiveDailyTaskR { Id = task.Id });
        for (int reward = 1; reward < DailyChest; reward++)
            Count("tasks", () => Ask<ReceiveDailyTaskRewardA>(new ReceiveDailyTaskRewardR { RewardId = reward }).Rlt == ReceiveDailyTaskRewardA.Types.Rlt.Success);
        Count("tasks", () => Ask<PickTaskChestA>(new PickTaskChestR()).Rlt == PickTaskChestA.Types.Rlt.Success);
        for (int reward = DailyChest + 1; reward <= Me.TaskRewards.Length; reward++)
            Count("tasks", () => Ask<PickTaskWeeklyChestA>(new PickTaskWeeklyChestR { RewardId = reward }).Rlt == PickTaskWeeklyChestA.Types.Rlt.Success);
    }
}

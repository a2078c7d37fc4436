using Msg;

namespace Korvane.Tests;

public class TaskTests : MenuFixture
{
    static DailyTask Task(int id, int have = 0, bool taken = false, int kind = 0, int param = 0) =>
        new() { Id = id, Condition = 2, Process = have, IsReceived = taken, BattleTaskId = kind, Param = param };

    [Fact]
    public void What_can_be_taken_comes_first_and_what_was_taken_last() =>
        Assert.Equal([2, 5, 1, 3], DailyTaskSceneMgr.Sorted([Task(3, 2, taken: true), Task(5, 2), Task(1), Task(2, 3)]).Select(task => task.Id));

    [Theory]
    [InlineData(11, 0, 0, "[[daily_quest_content11]]", "2")]
    [InlineData(13, 7, 0, "[[quest_content7]]", "2")]
    [InlineData(13, 7, 3, "[[quest_content7_3]]", "2")]
    [InlineData(12, 2, 5, "[[quest_content2]]", "2 Falcon")]
    [InlineData(14, 4, 2, "[[quest_content4]]", "2 Sir Bodo")]
    public void A_task_says_what_it_asks_for(int id, int kind, int param, string key, string values)
    {
        var (text, filled) = TaskText.Content(Task(id, kind: kind, param: param));
        Assert.Equal((key, values), (text, string.Join(' ', filled)));
    }

    /// <summary>Points count when they arrive; without room for an icon they count at once.</summary>
    [Fact]
    public void The_bar_and_the_rewards_follow_the_points()
    {
        GameData.TaskRewardStates = [true, .. new bool[6]];
        (GameData.CurTaskScore, GameData.CurWeeklyTaskScore, GameData.TaskRewardAmount) = (45, 300, "0,9");
        var tasks = Menu.Show<DailyTaskSceneMgr>();
        World.Run(FrameTime);
        Assert.Equal((0.45f, "45"), (tasks.Progress.Fill, tasks.Score.Content));
        Assert.Equal([false, true, false], tasks.Rewards.Take(3).Select(reward => reward.Light.Active));
        Assert.Equal((true, "9"), (tasks.Rewards[0].Prize.IsTaken, tasks.Rewards[1].Prize.Num.Content));
        Assert.Equal([true, false], tasks.Chests.Select(chest => chest.Light.Active));
        GameData.CurTaskScore = 60;
        GameData.HasChanged();
        World.Run(FrameTime);
        Assert.True(tasks.Rewards[2].Light.Active);
    }

    [Fact]
    public void An_achievement_shows_its_next_star_and_reached_ones_come_first()
    {
        GameData.MyPlayerInfo!.KillCount = 30;
        GameData.MyPlayerInfo.WinTimes = 40;
        Achievement sunk = new() { AchId = AchType.AtKillCnt, Star = 1 }, won = new() { AchId = AchType.AtWinTimes, Star = 1 }, clans = new() { AchId = AchType.AtTeam, Star = 5 };
        foreach (var achievement in (Achievement[])[sunk, won, clans]) GameData.Achs[achievement.AchId] = achievement;
        Assert.Equal([won, sunk, clans], AchievementSceneMgr.Sorted(GameData.Achs.Values));
        Menu.Show<AchievementSceneMgr>();
        World.Run(FrameTime);
        var cells = AchievementSceneMgr.Ins!.Content.All<AchievementItemUI>().ToList();
        Assert.Equal((true, false, "10"), (cells[0].ReceiveBtn.Active, cells[0].ProgressBg.Active, cells[0].RewardText.Content));
        Assert.Equal((false, 0.3f, "30 / 100"), (cells[1].ReceiveBtn.Active, cells[1].ProgressImage.Fill, cells[1].ProgressText.Content));
        Assert.Equal((false, true), (cells[2].ReceiveBtn.Active, cells[2].CompletedText.Active));
    }

    /// <summary>Neither the first practice battle nor the chest can be passed by.</summary>
    [Theory]
    [InlineData(0, false, "[[fight]]")]
    [InlineData(2, true, "[[fight]]")]
    [InlineData(3, false, "[[open]]")]
    public void The_training_s_chest_opens_after_three_battles(int fights, bool canClose, string button)
    {
        GameData.MyPlayerInfo!.TranningProgress = fights;
        var chest = Menu.Show<TaskBoxDialog>();
        chest.Init((false, 0, false));
        Assert.Equal((canClose, button), (chest.CanClose, chest.BtnText.Value));
    }
}

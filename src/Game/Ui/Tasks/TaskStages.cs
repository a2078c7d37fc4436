using Msg;

namespace Korvane;

static class TaskStages
{
    [Template("Stages/Tasks")]
    static Node Tasks() => Stage.Menu(SetOut, _ => DailyTaskSceneMgr.Open());

    [Template("Stages/Achievements")]
    static Node Achievements() => Stage.Menu(() =>
    {
        SetOut();
        GameData.MyPlayerInfo!.KillCount = 2010;
        GameData.MyPlayerInfo.DonateCnt = 131;
        int[] stars = [2, 2, 2, 3, 3, 2, 5];
        for (int i = 0; i < stars.Length; i++) GameData.Achs[(AchType)(i + 1)] = new Achievement { AchId = (AchType)(i + 1), Star = stars[i] };
    }, menu => menu.Open<AchievementSceneMgr>());

    [Template("Stages/TasksForGold")]
    static Node TasksForGold() => Stage.Menu(() =>
    {
        SamplePlayer.SetOut();
        GameData.MyTaskList[1] = new DailyTask { Id = 1, Condition = 3, Process = 3, RewardGold = 200 };
        GameData.MyTaskList[2] = new DailyTask { Id = 2, Param = 5, Condition = 3, Process = 1, RewardGold = 300 };
        GameData.MyTaskList[4] = new DailyTask { Id = 4, Param = 2, Condition = 2, Process = 2, RewardGold = 150, IsReceived = true };
    }, menu => menu.Open<TaskSceneMgr>());

    [Template("Stages/TaskChest")]
    static Node TaskChest() => Stage.Menu(SetOut, menu => menu.Show<TaskBoxDialog>().Init((true, 6, true)));

    [Template("Stages/TrainingChest")]
    static Node TrainingChest() => Stage.Menu(SamplePlayer.BeginAnew, menu => menu.Show<TaskBoxDialog>().Init((false, 0, false)));

    /// <summary>Half a day's work.</summary>
    static void SetOut()
    {
        SamplePlayer.SetOut();
        (int Id, int Have, bool IsTaken)[] tasks = [(1, 3, false), (2, 2, false), (6, 2, true), (8, 0, false), (9, 1, true), (11, 7, false)];
        foreach (var (id, have, isTaken) in tasks)
            GameData.MyTaskList[id] = new DailyTask { Id = id, Condition = Config.new_quest.Of(id).Count, Process = have, IsReceived = isTaken };
        GameData.MyTaskList[12] = new DailyTask { Id = 12, BattleTaskId = BattleTasks.WithShip, Param = 5, Condition = 2, Process = 1 };
        GameData.MyTaskList[13] = new DailyTask { Id = 13, BattleTaskId = BattleTasks.WithClass, Param = (int)Weapon.Torpedo, Condition = 3, Process = 1 };
        GameData.TaskRewardStates = [true, true, false, false, false, false, false];
        (GameData.CurTaskScore, GameData.CurWeeklyTaskScore) = (65, 330);
    }
}

using Msg;

namespace Korvane;

/// <summary>What to do today. Each task brings points, points open the day's rewards, and all days together the week's.</summary>
public sealed partial class DailyTaskSceneMgr : BaseDialog, IDraws, ISingle<DailyTaskSceneMgr>
{
    const int PointsOfIcon = 5;

    /// <summary>Points that are still on their way to the bar.</summary>
    int _flying;

    public static DailyTaskSceneMgr? Ins => ISingle<DailyTaskSceneMgr>.Ins;

    public required Text Score { get; init; }
    public required Image Progress { get; init; }

    /// <summary>Where points fly to.</summary>
    public required Node ScoreIcon { get; init; }

    /// <summary>The day's five rewards, and the week's two.</summary>
    public required TaskReward[] Rewards { get; init; }
    public required WeeklyChest[] Chests { get; init; }

    public required LanguageLabel WeeklyScoreLabel { get; init; }
    public required Countdown RefreshTime { get; init; }

    /// <summary>Lines the tasks up.</summary>
    public required Node Content { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>What can be taken comes first, what was taken last.</summary>
    internal static IEnumerable<DailyTask> Sorted(IEnumerable<DailyTask> tasks) =>
        tasks.OrderBy(task => task.IsReceived).ThenBy(task => !task.IsReceived && task.Process < task.Condition).ThenBy(task => task.Id);

    /// <summary>The tasks of a day that is over are fetched first.</summary>
    public static void Open()
    {
        if (Menu.CanTouch) Menu.Play(Go());

        static async Routine Go()
        {
            if (GameData.TaskRefreshTime <= GameData.Now && MainClient.Ins is { Connected: true } client) await Menu.Busy(client.RefreshTask());
            Menu.ForceOpen<DailyTaskSceneMgr>();
        }
    }

    public void Draw()
    {
        RefreshTime.End = GameData.TaskRefreshTime;
        WeeklyScoreLabel.UpdateParams($"{GameData.CurWeeklyTaskScore}");
        DrawScore();
        for (int i = 0; i < Chests.Length; i++) Chests[i].Show(Config.quest_award.Of(TaskRewards.FirstWeekly + i), IsTaken(TaskRewards.FirstWeekly + i));

        var tasks = Sorted(GameData.MyTaskList.Values).ToList();
        while (Content.Children.Length < tasks.Count) Content.Add(DailyTaskItemUI.Build());
        for (int i = 0; i < Content.Children.Length; i++)
        {
            Content.Children[i].Active = i < tasks.Count;
            if (i < tasks.Count) Content.Children[i].Get<DailyTaskItemUI>().Show(tasks[i]);
        }
    }

    public void ReceiveReward(int id)
    {
        SoundMgr.Play("ButtonOn");
        if (id >= TaskRewards.DailyChest) ShowBoxDialog(id);
        else Run(IReceive(id));
    }

    public void Receive(DailyTask task, Node from)
    {
        SoundMgr.Play("ButtonOn");
        Run(IReceive(task, from));
    }

    public void Close() => CloseAnim("ButtonOff");

    static bool IsTaken(int id) => GameData.TaskRewardStates.ElementAtOrDefault(id - 1);

    /// <summary>The server has rolled how many gems there are; gold follows from the league.</summary>
    static Prize PrizeOf(Config.quest_award.Types.Record row)
    {
        int league = GameData.MyArenaLv();
        if (row.Id == TaskRewards.DailyChest) return new(PrizeKind.Chest, 1, row.AwardChestId);
        if (row.AwardType != TaskRewards.OfGems) return new(PrizeKind.Gold, row.AwardGold[league]);
        return new(PrizeKind.Gem, int.TryParse(GameData.TaskRewardAmount.Split(',').ElementAtOrDefault(row.Id - 1), out int gems) ? gems : row.AwardGem[league]);
    }

    void DrawScore()
    {
        int score = GameData.CurTaskScore - _flying;
        Score.Content = $"{score}";
        float whole = Config.quest_award.Of(TaskRewards.DailyChest).NeedScore;
        Progress.Fill = Math.Min(1, score / whole);
        foreach (var (i, reward) in Rewards.Index())
        {
            var row = Config.quest_award.Of(i + 1);
            reward.Show(PrizeOf(row), row.NeedScore, row.NeedScore / whole, score >= row.NeedScore, IsTaken(row.Id));
        }
    }

    void ShowBoxDialog(int id)
    {
        var row = Config.quest_award.Of(id);
        int score = id == TaskRewards.DailyChest ? GameData.CurTaskScore : GameData.CurWeeklyTaskScore;
        Menu.Show<TaskBoxDialog>().Init((IsTask: true, RewardId: id, CanOpen: !IsTaken(id) && score >= row.NeedScore));
    }

    async Routine IReceive(int id)
    {
        if (await Menu.Busy(MainClient.Ins!.ReceiveTaskReward(id)) == ReceiveDailyTaskRewardA.Types.Rlt.Success) Rewards[id - 1].Prize.Fly();
    }

    async Routine IReceive(DailyTask task, Node from)
    {
        int before = GameData.CurTaskScore;
        var start = from.Position;
        if (await Menu.Busy(MainClient.Ins!.ReceiveDailyTask(task.Id)) != ReceiveDailyTaskA.Types.Rlt.Success) return;
        int icons = (GameData.CurTaskScore - before) / PointsOfIcon;
        _flying += icons * PointsOfIcon;
        for (int i = 0; i < icons; i++) Play(FlyPoints(start, i * 0.1f));
    }

    /// <summary>Every icon that arrives moves the bar.</summary>
    async Routine FlyPoints(Vector3 from, float delay)
    {
        var icon = new Node("Points", Engine.Place.Box(66, 66)) { new Image("Icon/star") };
        Node.Add(icon);
        icon.Position = from;
        icon.Scale = 0;
        try
        {
            await Wait.Seconds(delay);
            await Wait.All(icon.ScaleTo(1, 0.2f), icon.SlideTo(icon.Anchored + new Vector2(GameRandom.Range(-60f, 60f), GameRandom.Range(-60f, 60f)), 0.2f));
            await Wait.Seconds(0.1f);
            await icon.MoveTo(ScoreIcon.Position, 0.5f);
            SoundMgr.Play("NumChanged");
        }
        finally
        {
            _flying -= PointsOfIcon;
            icon.Destroy();
        }
        DrawScore();
    }
}

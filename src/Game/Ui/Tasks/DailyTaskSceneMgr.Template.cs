using static Engine.Place;

namespace Korvane;

public sealed partial class DailyTaskSceneMgr
{
    const float BarWidth = 1128;

    [Template("Scenes/DailyTaskPanel")]
    static Node Build()
    {
        DailyTaskSceneMgr tasks = null!;
        var rewards = new TaskReward[TaskRewards.DailyChest];
        var chests = new WeeklyChest[2];
        Node[] prizes = [.. rewards.Select((_, i) => TaskReward.Build(Widgets.On(() => tasks.ReceiveReward(i + 1)), out rewards[i]))];
        Node[] weekly = [.. chests.Select((_, i) => WeeklyChest.Build(Spot(48, 132 + i * 378, 312, 345), Widgets.On(() => tasks.ReceiveReward(TaskRewards.FirstWeekly + i)), out chests[i]))];
        tasks = new DailyTaskSceneMgr
        {
            Score = new Text(Lettering.Heading.At(66)), Progress = new Image(), ScoreIcon = Widgets.Icon("ScoreIcon", Spot(30, 42, 120, 120), "tasks"),
            Rewards = rewards, Chests = chests, WeeklyScoreLabel = new LanguageLabel { Value = "[[tasks_points]]" }, RefreshTime = new Countdown(),
            Content = new Node("Content", new(TopLeft, TopRight, Top, default, new(-12, 0))) { new Stack { Lanes = 2, Spacing = 18, Before = 6, After = 6 } },
        };
        return Widgets.Screen(tasks, "[[home_tasks]]", tasks.Close, null,
            Widgets.Timer("RefreshTime", Area(640, 46, 480, 60, Top), tasks.RefreshTime, "[[tasks_new]]"),
            new Node("Whole", Area(0, 0, 1920, 1080, Middle))
            {
                new Node("Day", Spot(36, 144, 1404, 282))
                {
                    new Image("Skin/Plate"), tasks.ScoreIcon, new Node("Score", Spot(36, 168, 108, 72)) { tasks.Score },
                    Widgets.Bar("Bar", Spot(186, 210, BarWidth, 30), tasks.Progress, "Gold"),
                    new Node("Rewards", Spot(186, 0, BarWidth, 282)) { prizes },
                },
                new Node("Week", Spot(1476, 144, 408, 900))
                {
                    new Image("Skin/Plate"),
                    Widgets.Words("Title", Spot(24, 24, 360, 48), "[[this_week]]", Lettering.Title.At(38)),
                    Widgets.Label("Points", Spot(24, 72, 360, 36), tasks.WeeklyScoreLabel, Lettering.Small.At(24)),
                    weekly,
                },
                new Node("Tasks", Spot(30, 444, 1416, 624)) { new ScrollView(), tasks.Content },
            });
    }
}

using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A task of the day: how far it is, and what it brings.</summary>
public sealed class DailyTaskItemUI : Component
{
    DailyTask _task = new();

    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required LanguageLabel Content { get; init; }
    public required Image ProgressBar { get; init; }
    public required Text ProgressText { get; init; }

    /// <summary>Its points, or the button that takes them, or a check.</summary>
    public required Text ScoreText { get; init; }
    public required Node ReceiveBtn { get; init; }
    public required Text BtnText { get; init; }
    public required Node CompletedIcon { get; init; }

    public void Show(DailyTask task)
    {
        _task = task;
        var (key, values) = TaskText.Content(task);
        bool isDone = task.Process >= task.Condition;
        (Icon.Sprite, Name.Value, Content.Value) = (TaskText.Icon(task), TaskText.Name(task), key);
        Content.UpdateParams(values);
        ScoreText.Content = BtnText.Content = $"+{Config.new_quest.Find(task.Id)?.Score}";
        ProgressBar.Sprite = isDone ? "Skin/BarConfirm" : "Skin/BarOwn";
        ProgressBar.Fill = Math.Min(1, task.Process / (float)Math.Max(1, task.Condition));
        ProgressText.Content = $"{Math.Min(task.Process, task.Condition)} / {task.Condition}";
        ReceiveBtn.Active = isDone && !task.IsReceived;
        ScoreText.Node.Active = !isDone && !task.IsReceived;
        CompletedIcon.Active = task.IsReceived;
        Get<Group>().Alpha = task.IsReceived ? 0.55f : 1;
    }

    public static Node Build()
    {
        DailyTaskItemUI item = null!;
        var gain = new Text(Lettering.Button.At(44));
        item = new DailyTaskItemUI
        {
            Icon = new Image(), Name = new LanguageLabel(), Content = new LanguageLabel(),
            ProgressBar = new Image(), ProgressText = new Text(Lettering.Number), ScoreText = new Text(Lettering.Number.At(44).In(Palette.Gold)), BtnText = gain,
            ReceiveBtn = Widgets.Pressed("ReceiveBtn", Spot(507, 24, 162, 84), "Skin/ButtonAction", Widgets.On(() => DailyTaskSceneMgr.Ins!.Receive(item._task, item.ReceiveBtn)),
                new Node("Text", Inset(12, 8, 12, 4)) { gain }),
            CompletedIcon = Widgets.Icon("CompletedIcon", Spot(549, 27, 78, 78), "check"),
        };
        return new Node("Task", Box(693, 132))
        {
            item, new Group(), new Image("Skin/Plate"),
            new Node("RewardIcon", Spot(24, 24, 84, 84)) { item.Icon },
            Widgets.Label("Name", Spot(126, 14, 366, 42), item.Name, Lettering.Title.At(32), Align.Left),
            Widgets.Label("Content", Spot(127, 56, 366, 32), item.Content, Lettering.Small, Align.Left),
            Widgets.Bar("Progress", Spot(128, 92, 354, 24), item.ProgressBar, figure: item.ProgressText),
            new Node("Score", Spot(507, 24, 162, 84)) { item.ScoreText }, item.ReceiveBtn, item.CompletedIcon,
        };
    }
}

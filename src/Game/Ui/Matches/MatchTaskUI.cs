using static Engine.Place;

namespace Korvane;

/// <summary>A task of an event match, and the gold for it.</summary>
public sealed class MatchTaskUI : Component
{
    public const int Slots = 3;

    public required LanguageLabel Text { get; init; }
    public required Text GoldNum { get; init; }
    public required Node CompleteIcon { get; init; }

    /// <param name="tasks">A match may have fewer than there are places.</param>
    public static void Show(IReadOnlyList<MatchTaskUI> slots, IReadOnlyList<Msg.ActiveMatchTask> tasks)
    {
        for (int i = 0; i < slots.Count; i++)
        {
            slots[i].Node.Active = i < tasks.Count;
            if (i < tasks.Count) slots[i].Show(tasks[i]);
        }
    }

    void Show(Msg.ActiveMatchTask task)
    {
        bool isDone = task.Progress >= task.Condition;
        Text.Value = $"[[active_match_quest{task.CfgId}]]";
        Text.UpdateParams(isDone ? $"{task.Condition}/{task.Condition}" : $"<color=#2B9F00>{task.Progress}</color>/{task.Condition}");
        Text.Get<Text>().Color = isDone ? Palette.Wood : Palette.Ink;
        GoldNum.Content = LanguagesTool.Number(task.RewardGold);
        CompleteIcon.Active = isDone;
    }

    public static MatchTaskUI Make(Place place)
    {
        var task = new MatchTaskUI
        {
            Text = new LanguageLabel(), GoldNum = new Text(Lettering.Number.At(38)) { Align = Align.Left },
            CompleteIcon = Widgets.Icon("CompleteIcon", Box(72, 72).On(BottomRight).At(-24, 15), "check"),
        };
        _ = new Node("Task", place)
        {
            task, new Image("Skin/Card"), Widgets.Label("Text", new(TopLeft, TopRight, Top, new(0, -15), new(-48, 51)), task.Text, Lettering.Body.At(34), Align.Left),
            Widgets.Icon("Gold", Box(60, 60).On(BottomLeft).At(21, 18), "gold"), new Node("GoldNum", Box(200, 60).On(BottomLeft).At(93, 18)) { task.GoldNum }, task.CompleteIcon,
        };
        return task;
    }
}

using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A task that pays gold.</summary>
public sealed class TaskItemUI : Component
{
    public int TaskId { get; set; }

    /// <summary>All of it, so that it can slide while its row stands.</summary>
    public required Node Body { get; init; }

    public required Text RewardGold { get; init; }
    public required LanguageLabel Content { get; init; }
    public required Text ProgressText { get; init; }
    public required Node CompletedText { get; init; }
    public required Node RefreshBtn { get; init; }
    public required Node ReceiveBtn { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Refresh()
    {
        if (!GameData.MyTaskList.TryGetValue(TaskId, out var task)) return;
        var (key, values) = TaskText.BattleContent(TaskId, task.Param, task.Condition);
        Content.Value = key;
        Content.UpdateParams(values);
        bool isDone = task.Process >= task.Condition;
        (RewardGold.Content, ProgressText.Content) = (LanguagesTool.Number(task.RewardGold), $"{task.Process} / {task.Condition}");
        (ProgressText.Node.Active, CompletedText.Active) = (!isDone, task.IsReceived);
        (RefreshBtn.Active, ReceiveBtn.Active) = (!isDone, isDone && !task.IsReceived);
    }

    void Receive()
    {
        SoundMgr.Play("ButtonOn");
        Run(IReceive());
    }

    async Routine IReceive()
    {
        if (await Menu.Busy(MainClient.Ins!.ReceiveTask(TaskId)) == ReceiveTaskA.Types.Rlt.Success) Menu.AnimationGetGold(RewardGold.Node, toC: false);
    }

    void RefreshItem()
    {
        SoundMgr.Play("ButtonOn");
        Run(TaskSceneMgr.Ins!.Exchange(this));
    }

    public static Node Build(int id)
    {
        TaskItemUI item = null!;
        var gold = new Text(Lettering.Number);
        item = new TaskItemUI
        {
            TaskId = id, Body = new Node("Body", Fill) { new Image("Skin/Plate") }, RewardGold = gold, Content = new LanguageLabel(),
            ProgressText = new Text(Lettering.Number.At(42)), CompletedText = Widgets.Icon("CompletedText", Box(90, 90).On(Right).At(-105, 0), "check"),
            RefreshBtn = Widgets.RoundButton("RefreshBtn", Box(96, 96).On(Right).At(-30, 0), "refresh", Widgets.On(() => item.RefreshItem())),
            ReceiveBtn = Widgets.TextButton("ReceiveBtn", Box(240, 96).On(Right).At(-30, 0), "[[receive]]", Widgets.On(() => item.Receive()), "Confirm", size: 42),
        };
        item.Body.Add((Node[])
        [
            Widgets.Price("RewardText", Box(216, 90).On(Left).At(24, 0), gold, "gold", 48),
            Widgets.Label("Text", Inset(264, 12, 384, 12), item.Content, Lettering.Body.At(34).In(Palette.Parchment), Align.Left),
            new Node("ProgressText", Box(210, 60).On(Right).At(-150, 0)) { item.ProgressText }, item.CompletedText, item.RefreshBtn, item.ReceiveBtn,
        ]);
        return new Node("Task", Row(156)) { item, item.Body };
    }
}

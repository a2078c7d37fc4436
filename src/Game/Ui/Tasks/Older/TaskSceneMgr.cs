using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Tasks that pay gold, and can be exchanged for others. Nothing in the menu leads here; servers and scripts may.</summary>
public sealed class TaskSceneMgr : BaseDialog, IDraws, ISingle<TaskSceneMgr>
{
    /// <summary>Whose picture and contents the tasks' chest has.</summary>
    const int ChestRow = 2;

    const float RowHeight = 156, SlideTime = 0.3f;

    public static TaskSceneMgr? Ins => ISingle<TaskSceneMgr>.Ins;

    /// <summary>Lines the tasks up.</summary>
    public required Node Content { get; init; }
    public required Countdown RefreshTime { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    IEnumerable<TaskItemUI> Items => Content.Children.Select(row => row.Get<TaskItemUI>());

    public void Draw()
    {
        RefreshTime.End = GameData.TaskRefreshTime;
        // A task that was exchanged has its row already; it keeps its place.
        var shown = Items.Select(item => item.TaskId).ToHashSet();
        foreach (var row in Content.Children.Where(row => !GameData.MyTaskList.ContainsKey(row.Get<TaskItemUI>().TaskId))) row.Destroy();
        foreach (int id in GameData.MyTaskList.Keys.Where(id => !shown.Contains(id))) Content.Add(TaskItemUI.Build(id));
        foreach (var item in Items) item.Refresh();
    }

    public void ShowBoxDialog()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<BpBoxDialogMgr>().Init(ChestRow);
    }

    public void OpenBox()
    {
        SoundMgr.Play("ButtonOn");
        Run(IOpenBox());
    }

    public void Close() => CloseAnim("ButtonOff");

    /// <summary>The new task slides in from below, in place of the old one.</summary>
    internal async Routine Exchange(TaskItemUI item)
    {
        var a = await Menu.Busy(MainClient.Ins!.RefreshOneTask(item.TaskId));
        if (a.Rlt != RefreshOneTaskA.Types.Rlt.Success) return;
        item.TaskId = a.Task.Id;
        item.Refresh();
        item.Body.AnchoredY = -RowHeight;
        await item.Body.SlideYTo(0, SlideTime).Eased(Ease.Linear);
    }

    static async Routine IOpenBox()
    {
        CardResourceMgr.Ins!.ClearCards();
        if (await Menu.Busy(MainClient.Ins!.PickTaskChest(isTraining: false)) == PickTaskChestA.Types.Rlt.Success) ChestOpening.Show(ChestRow, look: 1);
    }

    [Template("Scenes/TaskPanel")]
    static Node Build()
    {
        TaskSceneMgr tasks = null!;
        tasks = new TaskSceneMgr { Content = new Node("Content", Row(0)) { new Stack { Spacing = 15, Before = 6, After = 6 } }, RefreshTime = new Countdown() };
        return Widgets.Window(tasks, Box(1260, 888).At(0, -18), new LanguageLabel { Value = "[[home_tasks]]" }, tasks.Close,
            Widgets.Timer("RefreshTime", Spot(36, 30, 480, 60), tasks.RefreshTime, "[[tasks_new]]"),
            new Node("Tasks", Inset(36, 162, 36, 108)) { new ScrollView(), tasks.Content },
            Widgets.RoundButton("Look", Box(96, 96).On(BottomLeft).At(36, 33), "information", Widgets.On(tasks.ShowBoxDialog)),
            Widgets.TextButton("Open", Box(420, 108).On(BottomRight).At(-36, 30), "[[open]]", Widgets.On(tasks.OpenBox), "Action", "chest", 48));
    }
}

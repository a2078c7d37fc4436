using static Engine.Place;

namespace Korvane;

/// <summary>All that a lesson says and shows over the battle.</summary>
public sealed class LessonPanel : Component
{
    const float WipeLength = 420;

    Tween? _wiping;

    public required Talk Talk { get; init; }
    public required Hint Hint { get; init; }
    public required Sentence Task { get; init; }

    /// <summary>A hand that wipes over the sea.</summary>
    public required Node Hand { get; init; }

    /// <summary>The key that turns the view, for who plays with keys.</summary>
    public required Node Cap { get; init; }

    /// <summary>Takes all touches while somebody speaks.</summary>
    public required Node Catcher { get; init; }

    public required LoadingUI Waiting { get; init; }

    /// <summary>The player has read what was said.</summary>
    public event Action? Tapped;

    public bool IsPointing => Hint.Node.Active;

    /// <summary>Where the view is to be turned: -1 left, 1 right, 0 nowhere.</summary>
    public int Way { get; private set; }

    /// <summary>The sentence under way: a tap counts, not the back key.</summary>
    public bool IsTalking => Talk.Node.Active;

    public static LessonPanel Build()
    {
        LessonPanel panel = null!;
        var wipe = new Node("Wipe", Box(230, 230).At(0, -190)) { new Image("Icon/hand") };
        var cap = KeyCap.Build("Tab", Bottom);
        cap.Scale = 1.6f;
        wipe.Add(cap);
        panel = new LessonPanel
        {
            Talk = Talk.Build(), Hint = Hint.Build(), Task = new Sentence(Lettering.Chapter.At(48)), Hand = wipe, Cap = cap, Waiting = LoadingUI.Build(),
            Catcher = new Node("Catcher", Fill) { Widgets.On(() => panel.Tap()) },
        };
        panel.Hint.IsRound = true;
        var task = Sentence.Build("Task", Area(480, 48, 960, 96, Top), panel.Task, "Skin/Card");
        task.Active = wipe.Active = panel.Catcher.Active = false;
        _ = new Node("Lesson", Fill) { panel, wipe, task, panel.Hint.Node, panel.Catcher, panel.Talk.Node, panel.Waiting.Node };
        return panel;
    }

    public void Show(LessonStep step, int speaker)
    {
        if (step.Talk != "") Talk.Say(step.Talk, speaker, waits: step.Until == null);
        else Talk.Hush();
        Catcher.Active = step.Talk != "";
        // Whoever speaks stands where the controls are.
        var controls = BattleUI.Ins!.ControlUI;
        controls.LeftBottom.Active = controls.RightBottom.Active = controls.BottomCenter.Active = step.Talk == "";
        Task.Say(step.Task);
        // Below what tells how the stronghold stands.
        Task.Node.AnchoredY = BattleUI.Ins!.BaseUI.All<ModePlate>().Any(plate => plate.Node.Active) ? -146 : -48;
    }

    public void Point((Node At, string Words)? at, int speaker)
    {
        if (at is { } thing && !IsTalking) Hint.Point(thing.At, thing.Words, speaker);
        else Hint.Hide();
    }

    /// <param name="way">-1 left, 1 right, 0 not at all.</param>
    public void Wipe(int way)
    {
        if (way == Way) return;
        Way = way;
        _wiping?.Stop();
        Hand.Active = way != 0;
        Hand.AnchoredX = -way * WipeLength / 2;
        if (way != 0) _wiping = Hand.SlideXTo(way * WipeLength / 2, 1).Looping(Loop.Restart);
    }

    /// <summary>Everything waits for the next scene.</summary>
    public void Cover()
    {
        Talk.Hush();
        Hint.Hide();
        Waiting.Node.Active = true;
    }

    protected override void OnFrame()
    {
        Cap.Active = Input.Keys.IsUsed;
        // A question over it takes them first.
        if (!BattleUI.Ins!.Node.All<BaseDialog>().Any() && Talk.TakeAnswer()) Tap();
    }

    void Tap()
    {
        if (Talk.IsHeard) Tapped?.Invoke();
    }
}

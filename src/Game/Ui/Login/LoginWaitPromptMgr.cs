using static Engine.Place;

namespace Korvane;

/// <summary>Counts down the time in the queue. It stays until that is over.</summary>
public sealed class LoginWaitPromptMgr : BaseDialog
{
    Action? _closed;
    Job? _countdown;

    public required Text WaitTime { get; init; }
    public required Button Btn { get; init; }

    /// <param name="closed">Called when the dialog has gone.</param>
    public void Init(int waitTime, Action closed)
    {
        _closed = closed;
        _countdown?.Stop();
        _countdown = Run(IRemaining(waitTime));
    }

    protected override void OnCreated() => CanClose = false;

    protected override void OnDestroyed() => _closed?.Invoke();

    async Routine IRemaining(int seconds)
    {
        Btn.Interactable = false;
        Btn.Get<Image>().Material = "grey";
        WaitTime.Node.Active = true;
        for (; seconds > 0; seconds--)
        {
            WaitTime.Content = $"{seconds}";
            await Wait.RealSeconds(1);
        }
        WaitTime.Node.Active = false;
        Btn.Interactable = true;
        Btn.Get<Image>().Material = null;
    }

    [Template("Scenes/LoginWaitPrompt")]
    static Node Build()
    {
        var dialog = new LoginWaitPromptMgr { WaitTime = new Text(Lettering.Number.At(72)), Btn = new Button() };
        dialog.Btn.Clicked += () => dialog.CloseAnim("ButtonOn");
        return Widgets.Dialog(dialog, Box(828, 456),
            new Node("Paper", Inset(24, 144, 24, 24)) { new Image("Skin/Card") },
            Widgets.Icon("Icon", Box(120, 120).On(TopLeft).At(54, -60), "clock"),
            Widgets.Words("Text", Area(204, 48, 564, 108, TopLeft), "[[queue_tips]]", Lettering.Body.At(30), Align.Left),
            new Node("WaitTime", Box(300, 96).On(Bottom).At(0, 168)) { dialog.WaitTime },
            Widgets.TextButton("Btn", Box(378, 96).On(Bottom).At(0, 24), "[[ok]]", dialog.Btn, "Confirm", size: 38));
    }
}

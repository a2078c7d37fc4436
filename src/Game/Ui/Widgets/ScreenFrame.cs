namespace Korvane;

/// <summary>
/// What a large screen has around it: while it is shown, the panels and smaller dialogs behind it are out of sight, and the stage is
/// its own, or the one that was there, under a veil.
/// </summary>
public sealed class ScreenFrame : Component
{
    static readonly Color _dusk = Palette.SeaDeep.Mix(Palette.DeepInk, 0.4f) with { A = 0.5f };

    public bool HasPurses { get; init; } = true;

    /// <summary>Width of the title. It is smaller where something stands close beside it.</summary>
    public float TitleRoom { get; init; } = 900;

    /// <summary>Makes a part of the world with a camera in it, such as a ship at a pier. Set it again by <see cref="Show"/>.</summary>
    public Func<MenuMgr, Node>? Scenery { get; init; }

    /// <summary>The stage that is shown now, if it is the screen's own.</summary>
    public Node? Stage { get; private set; }

    /// <summary>What the back key does on a full screen. Dialogs hear it by themselves.</summary>
    internal Action? Back { get; set; }

    internal Color Veil => Scenery == null && HasVeil ? _dusk : Color.White with { A = 0 };

    /// <summary>Off where the stage behind is to be seen as it is.</summary>
    public bool HasVeil { get; init; } = true;

    /// <summary>Changes to another stage. The one before is gone. Behind another screen it is seen when that closes.</summary>
    public void Show(Node stage)
    {
        if (MenuMgr.Ins is not { } menu) return;
        stage.Active = false;
        menu.Node.Add(stage);
        if (Stage == null || menu.IsSeen(Stage)) menu.SetView(stage);
        Stage?.Destroy();
        Stage = stage;
    }

    protected override void OnShown()
    {
        if (MenuMgr.Ins is not { } menu) return;
        menu.Frames.Add(this);
        menu.ShowWhatIsInFront();
        if (Back != null) menu.SetBackCallBack(Back);
        if (Stage != null) menu.SetView(Stage);
        else if (Scenery != null) Show(Scenery(menu));
    }

    protected override void OnHidden()
    {
        if (MenuMgr.Ins is not { } menu) return;
        menu.Frames.Remove(this);
        menu.ShowWhatIsInFront(fade: 0);
        if (Back != null && menu.BackCallBack == Back) menu.SetBackCallBack(menu.Frames.LastOrDefault(frame => frame.Back != null)?.Back);
        // Who has opened another screen and closes behind it leaves that one's stage as it is.
        if (Stage != null && menu.IsSeen(Stage)) menu.CameraReset();
    }

    protected override void OnDestroyed() => Stage?.Destroy();
}

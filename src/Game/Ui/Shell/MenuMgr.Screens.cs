namespace Korvane;

/// <summary>How full screens open and close, which of them is seen, and what the back key does.</summary>
public sealed partial class MenuMgr
{
    /// <summary>There is one way back at a time. Each screen sets its own when it is shown, the home panel sets none.</summary>
    public Action? BackCallBack { get; private set; }

    PromptDialogMgr? _exit;

    public void SetBackCallBack(Action? callback) => BackCallBack = callback;

    /// <summary>Opens a full screen over the others.</summary>
    /// <param name="name">The template's, without its folder.</param>
    /// <param name="end">Sets the screen up before it is seen.</param>
    public async Routine IToSecene(string name, Action<Node>? end = null)
    {
        if (!World.Templates.Has("Scenes/" + name))
        {
            ShowTips("[[unlock_soon]]");        // a script may name one that comes with the next update
            return;
        }
        CapainCanTouch = false;
        ShowLoading(true);
        try
        {
            await Wait.Seconds(0.18f);
            QuietCaptain();
            RotateShipPanel.Active = false;
            var screen = Resources.Load("Scenes/" + name)!;
            screen.Name = name;
            OtherLayer.Add(screen);
            MainPanel.Active = false;
            end?.Invoke(screen);
        }
        finally
        {
            ShowLoading(false);
        }
    }

    /// <summary>A screen calls this right after it has destroyed itself. The home panel comes back if no other screen is open.</summary>
    /// <param name="forceBack">It comes back in any case.</param>
    public void ChangeToMain(bool forceBack)
    {
        Resources.UnloadUnusedAssets();
        // Until the frame ends, the screen that closes counts too.
        if (!forceBack && OtherLayer.Children.Length > 1) return;
        MainPanel.Active = true;
        QuietCaptain();
        CameraReset();
        CapainCanTouch = true;
    }

    /// <summary>The full screen of that name, if it is open; it may be hidden by another.</summary>
    Node? OpenScreen(string name) => OtherLayer.Children.FirstOrDefault(screen => screen.Name == name);

    /// <summary>The large screens that are shown, the latest last.</summary>
    internal List<ScreenFrame> Frames { get; } = [];

    /// <summary>
    /// Panels and dialogs behind the latest large screen go on unseen and out of reach. Those behind a dialog fade as its veil comes. All
    /// return softly.
    /// </summary>
    /// <param name="fade">How much of the way they fade now.</param>
    internal void ShowWhatIsInFront(float fade = 1)
    {
        Node? screen = Frames.LastOrDefault()?.Node, dialog = DialogPanel.Children.LastOrDefault(IsAlone);
        bool isBehindScreen = screen != null, isBehindDialog = dialog != null;
        foreach (var layer in (Node[])[MainPanel, OtherLayer, DialogPanel])
        {
            if (layer != DialogPanel) Cover(layer, isBehindScreen && screen!.Parent != layer);
            foreach (var panel in layer.Children)
            {
                if (panel == screen) isBehindScreen = false;
                if (panel == dialog) isBehindDialog = false;
                if (layer != MainPanel) Cover(panel, isBehindScreen);
            }
        }
        bool isCounting = _countUps > 0 && FrontPurses == null;
        isBehindDialog = dialog != null && !isCounting;
        Cover(TopPanel, screen != null && !isCounting);

        void Cover(Node panel, bool isHidden)
        {
            if (panel.Find<Group>() is { } group) group.Cover = isHidden ? 1 : Math.Clamp(group.Cover + (isBehindDialog ? fade : -fade), 0, 1);
        }
    }

    static bool IsAlone(Node dialog) => dialog.Active && dialog.Find<BaseDialog>() is { HasStage: true };

    /// <summary>The panels go on behind what covers them, unseen and out of reach.</summary>
    void SetMenuVisible(bool isVisible) => SetVisible(MainCanvas, isVisible);

    static void SetVisible(Node layer, bool isVisible)
    {
        var group = layer.Get<Group>();
        (group.Alpha, group.TakesTouches) = (isVisible ? 1 : 0, isVisible);
    }

    /// <summary>Sits in a clan's battle room: then nothing may lead away from it.</summary>
    static bool IsInRoom => GameData.ClanMatchRoomId != 0;

    /// <summary>Taken by the topmost dialog, if there is one; else by the left menu or the screen that is open. At home it asks whether to leave the game.</summary>
    void TakeBackKey()
    {
        if (!Input.Back || HasDialog || GameData.IsGuide || Loading.Node.Active || IsInRoom || OpenBoxCanvas.Active) return;
        if (_exit.Exists())
        {
            // It closes by itself, unless it has not popped up yet.
            if (_exit.Animationing) _exit.AnimationEndCallBack = _exit.Close;
        }
        else if (LMM.Node.Active) LMM.Hide();
        else if (BackCallBack != null) BackCallBack();
        else AskToLeave();
    }

    void AskToLeave()
    {
        _exit = PromptDialogMgr.Ask(MainCanvas, "[[exit_prompt]]", 2);
        _exit.SetBtn1Text("[[leave_game]]");
        _exit.SetBtn1ClickedEvent(() =>
        {
            SoundMgr.Play("ButtonOn");
            App.Ins?.Quit();
        });
        _exit.SetBtn2ClickedEvent(() => SoundMgr.Play("ButtonOff"));
    }
}

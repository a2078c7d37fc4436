namespace Korvane;

/// <summary>What the player sees of it.</summary>
public sealed partial class LoginMgr
{
    /// <summary>The bar creeps up to here while servers are looked for; then it follows the stages.</summary>
    const float Creep = 0.6f, CreepSpeed = 0.3f;

    float _stage;
    Func<int>? _percent;
    int _shownPercent;

    /// <summary>Why the server does not let the player in. Once he has read it, he may try again; until then nobody does.</summary>
    public void ShowTxDialog(string content)
    {
        _login = null;
        var prompt = Open<PromptDialogMgr>();
        prompt.Init(content == "" ? "[[sign_in_refused]]" : content, 1);
        prompt.DotCanClose();
        prompt.SetBtn1ClickedEvent(Restart);
    }

    /// <summary>Something to read on the way.</summary>
    public void ShowText(string text)
    {
        var page = Open<PromptDialogMgr>();
        page.Init(text, 1);
        page.SetBtn1ClickedEvent(() => { });
    }

    /// <summary>The server is full: counts down the seconds until there is a place. Who has lost his line has another one now.</summary>
    public void ShowWaitDialog(int waitTime) => (C.All<LoginWaitPromptMgr>().FirstOrDefault() ?? Open<LoginWaitPromptMgr>()).Init(waitTime, Continue);

    protected override void OnFrame()
    {
        Slider.Part = _stage < Creep && Slider.Part < Creep
            ? Math.Min(Slider.Part + CreepSpeed * Time.RealDelta, Creep)
            : Math.Max(Slider.Part, Creep + (1 - Creep) * _stage);

        // What has arrived whole is no longer on its way, but still to be unpacked.
        if (_percent?.Invoke() is not { } percent || percent <= _shownPercent) return;
        _shownPercent = percent;
        TipsText.UpdateParams($"{_shownPercent}");
    }

    /// <summary>Asks for the place again, once he has waited.</summary>
    void Continue()
    {
        if (this.Exists() && Client.Connected) Run(ICheckWait());
    }

    async Routine ICheckWait()
    {
        int seconds = await Client.CheckQueuing(0);
        if (seconds > 0) ShowWaitDialog(seconds);
    }

    /// <param name="isOld">Too old to play on with.</param>
    /// <param name="hasStore">There is a page where the newer one can be had.</param>
    internal Node ShowUpgrade(bool isOld, bool hasStore)
    {
        UpdateTips.Value = isOld ? "[[old_version_tips2]]" : "[[new_version_tips]]";
        (Btn1.Node.Active, Btn2.Node.Active) = (hasStore, !isOld);
        (Btn1.Node.AnchoredX, Btn2.Node.AnchoredX) = hasStore && !isOld ? (201, -201) : (0, 0);
        Show(UpgradePanel);
        return UpgradePanel;
    }

    /// <summary>One panel at most.</summary>
    void Show(Node? panel)
    {
        foreach (var one in new[] { UpgradePanel, MaintainingText, NetWorkTipsPanel }) one.Active = one == panel;
        // The terms would hide it, and come again with the way in.
        if (panel != null) foreach (var terms in C.All<ProtocolMgr>()) terms.Node.Destroy();
    }

    void Tell(string text, Func<int>? percent = null)
    {
        (_percent, _shownPercent) = (percent, 0);
        TipsText.Value = text;
        if (percent != null) TipsText.UpdateParams("0");
    }

    internal T Open<T>() where T : Component
    {
        var dialog = Resources.Load<T>();
        C.Add(dialog.Node);
        return dialog;
    }
}

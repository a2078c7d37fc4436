namespace Korvane;

/// <summary>The settings in the harbour, with what leads on from there.</summary>
public sealed partial class SettingSceneMgr : SettingsDialog, ISingle<SettingSceneMgr>
{
    const int BindTipsStep = 6;

    public static SettingSceneMgr? Ins => ISingle<SettingSceneMgr>.Ins;

    public required LanguageLabel Title { get; init; }
    public required Choice Tabs { get; init; }

    /// <summary>The pages, of which one is shown.</summary>
    public required Node MainPanel { get; init; }
    public required Node ControlModePanel { get; init; }
    public required Node LanguagePanel { get; init; }

    public required Choice ControlMode { get; init; }

    public void Close()
    {
        if (LanguagePanel.Active)
        {
            SoundMgr.Play("ButtonOff");
            ShowPage(MainPanel);
        }
        else CloseAnim("ButtonOff");
    }

    protected override void OnCreated() => ShowPage(MainPanel);

    protected override void OnStarted()
    {
        base.OnStarted();
        ControlMode.Open = GameData.ControlMode == 1 ? 0 : 1;
        ControlMode.Changed += page => Set(() => GameData.ControlMode = page + 1);
        Tabs.Changed += page => Set(() => ShowPage(page == 0 ? MainPanel : ControlModePanel));
        ShowAccount();
        Run(ListLanguages());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (MenuMgr.Ins is { CheckIndex: BindTipsStep } menu) menu.CheckIndex++;
    }

    internal void ShowBattlePage()
    {
        Tabs.Open = 1;
        ShowPage(ControlModePanel);
    }

    void ShowPage(Node page)
    {
        foreach (var one in (Node[])[MainPanel, ControlModePanel, LanguagePanel]) one.Active = one == page;
        Tabs.Node.Active = page != LanguagePanel;
        Title.Value = page == LanguagePanel ? "[[language]]" : page == ControlModePanel ? "[[battle_setting]]" : "[[base_setting]]";
    }
}

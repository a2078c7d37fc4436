namespace Korvane;

/// <summary>The settings. Each takes effect at once, and all are kept when the window closes.</summary>
public sealed partial class SettingSceneMgr : BaseDialog, ISingle<SettingSceneMgr>
{
    const int Quick = Screen.LowQuality, Fine = Screen.BestQuality;
    const int EveryRefresh = 1, EverySecondRefresh = 2;
    const int BindTipsStep = 6;

    public static SettingSceneMgr? Ins => ISingle<SettingSceneMgr>.Ins;

    public required LanguageLabel Title { get; init; }
    public required Choice Tabs { get; init; }

    /// <summary>The pages, of which one is shown.</summary>
    public required Node MainPanel { get; init; }
    public required Node ControlModePanel { get; init; }
    public required Node LanguagePanel { get; init; }

    public required Toggle Music { get; init; }
    public required Toggle Sound { get; init; }
    public required Toggle Quality { get; init; }
    public required Toggle Fps { get; init; }
    public required Button LowPower { get; init; }

    public required Choice ControlMode { get; init; }
    public required Slider ViewRotateScale { get; init; }
    public required Text SliderValue { get; init; }
    public required Toggle BadNetTips { get; init; }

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
        Music.IsOn = SoundMgr.MusicVolume == 1;
        Sound.IsOn = SoundMgr.SoundVolume == 1;
        Music.Changed += isOn => Set(() => SoundMgr.MusicVolume = isOn ? 1 : 0);
        Sound.Changed += isOn => Set(() => SoundMgr.SoundVolume = isOn ? 1 : 0);
        Quality.Changed += isOn => Set(() => GameData.QualityLevel = isOn ? Fine : Quick);
        Fps.Changed += isOn => Set(() => GameData.FpsLevel = isOn ? EveryRefresh : EverySecondRefresh);
        ShowPower();

        ControlMode.Open = GameData.ControlMode == 1 ? 0 : 1;
        ControlMode.Changed += page => Set(() => GameData.ControlMode = page + 1);
        ViewRotateScale.SetRange(1, 200);
        ViewRotateScale.Changed += Scale;
        ViewRotateScale.Value = GameData.ViewRotateScale * 100;
        Scale(ViewRotateScale.Value);
        BadNetTips.IsOn = GameData.BadNetTips;
        BadNetTips.Changed += isOn => Set(() => GameData.BadNetTips = isOn);

        Tabs.Changed += page => Set(() => ShowPage(page == 0 ? MainPanel : ControlModePanel));
        ShowAccount();
        Run(ListLanguages());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        GameData.SaveData();
        if (MenuMgr.Ins is { CheckIndex: BindTipsStep } menu) menu.CheckIndex++;
    }

    internal void ShowBattlePage()
    {
        Tabs.Open = 1;
        ShowPage(ControlModePanel);
    }

    void SaveEnergy() => Set(() => (GameData.QualityLevel, GameData.FpsLevel) = (Quick, EverySecondRefresh));

    void ResetScale() => Set(() => ViewRotateScale.Value = 100);

    void StepScale(int by) => Set(() => ViewRotateScale.Value += by);

    void Scale(float percent)
    {
        GameData.ViewRotateScale = percent / 100;
        SliderValue.Content = $"{percent:0}%";
    }

    /// <summary>A choice of the player, with its sound.</summary>
    void Set(Action change)
    {
        SoundMgr.Play("ButtonOn");
        change();
        ShowPower();
    }

    /// <summary>Energy can be saved while something still spends it.</summary>
    void ShowPower()
    {
        Quality.IsOn = GameData.QualityLevel == Fine;
        Fps.IsOn = GameData.FpsLevel == EveryRefresh;
        LowPower.Node.Active = Quality.IsOn || Fps.IsOn;
    }

    void ShowPage(Node page)
    {
        foreach (var one in (Node[])[MainPanel, ControlModePanel, LanguagePanel]) one.Active = one == page;
        Tabs.Node.Active = page != LanguagePanel;
        Title.Value = page == LanguagePanel ? "[[language]]" : page == ControlModePanel ? "[[battle_setting]]" : "[[base_setting]]";
    }
}

namespace Korvane;

/// <summary>Settings in the middle of a fight, which goes on behind them. They take effect at once and are kept on closing.</summary>
public sealed class BattleSettingSceneMgr : BaseDialog, ISingle<BattleSettingSceneMgr>
{
    const int EveryRefresh = 1, EverySecondRefresh = 2;

    public static BattleSettingSceneMgr? Ins => ISingle<BattleSettingSceneMgr>.Ins;

    public required Toggle MusicSwitch { get; init; }
    public required Toggle SoundSwitch { get; init; }
    public required Toggle QualitySwitch { get; init; }
    public required Toggle FPSSwitch { get; init; }
    public required Toggle BadNetTipsSwitch { get; init; }
    public required Slider RotateScaleSlider { get; init; }
    public required Text SliderValue { get; init; }
    public required Button LowPowerBtn { get; init; }

    public void Close() => CloseAnim("ButtonOff");

    public void ResetViewRotateScale() => RotateScaleSlider.Value = 100;

    /// <summary>By one percent.</summary>
    public void ChangeRotateScaleValue(bool add) => Set(() => RotateScaleSlider.Value += add ? 1 : -1);

    public void LowPowerMode()
    {
        SoundMgr.Play("ButtonOn");
        GameData.FpsLevel = EverySecondRefresh;
        SetQuality(isFine: false);
    }

    protected override void OnCreated() => PlayAnimation = false;

    protected override void OnStarted()
    {
        base.OnStarted();
        MusicSwitch.IsOn = SoundMgr.MusicVolume == 1;
        SoundSwitch.IsOn = SoundMgr.SoundVolume == 1;
        BadNetTipsSwitch.IsOn = GameData.BadNetTips;
        MusicSwitch.Changed += isOn => Set(() => SoundMgr.MusicVolume = isOn ? 1 : 0);
        SoundSwitch.Changed += isOn => Set(() => SoundMgr.SoundVolume = isOn ? 1 : 0);
        QualitySwitch.Changed += isOn => Set(() => ChangeQuality(isOn));
        FPSSwitch.Changed += isOn => Set(() => GameData.FpsLevel = isOn ? EveryRefresh : EverySecondRefresh);
        BadNetTipsSwitch.Changed += isOn => Set(() => GameData.BadNetTips = isOn);

        RotateScaleSlider.SetRange(1, 200);
        RotateScaleSlider.Changed += Scale;
        RotateScaleSlider.Value = GameData.ViewRotateScale * 100;
        Scale(RotateScaleSlider.Value);
        ShowPower();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        GameData.SaveData();
    }

    static PVPMgr? Battle => PVPMgr.Ins.Exists() ? PVPMgr.Ins : null;

    /// <summary>Where the picture has been too slow in this battle, the player is asked first.</summary>
    void ChangeQuality(bool isFine)
    {
        if (!isFine || Battle is not { NeedTips: true, HasChanged: false })
        {
            SetQuality(isFine);
            return;
        }
        var question = PromptDialogMgr.Ask(Node.Parent!, "[[change_hd_tips]]", 2);
        question.DotCanClose();
        question.SetBtn1ClickedEvent(() =>
        {
            Battle.HasChanged = true;
            SetQuality(isFine: true);
        });
    }

    void SetQuality(bool isFine)
    {
        GameData.QualityLevel = isFine ? Screen.BestQuality : Screen.LowQuality;
        Battle?.ResetQuality(GameData.QualityLevel);
        ShowPower();
    }

    void Set(Action change)
    {
        SoundMgr.Play("ButtonOn");
        change();
        ShowPower();
    }

    void Scale(float percent)
    {
        GameData.ViewRotateScale = percent / 100;
        SliderValue.Content = $"{percent:0}%";
    }

    /// <summary>Energy can be saved for as long as the player's choice would spend it, even if this battle is drawn with less.</summary>
    void ShowPower()
    {
        QualitySwitch.IsOn = World.Screen.Quality == Screen.BestQuality;
        FPSSwitch.IsOn = GameData.FpsLevel == EveryRefresh;
        LowPowerBtn.Node.Active = GameData.QualityLevel == Screen.BestQuality || FPSSwitch.IsOn;
    }
}

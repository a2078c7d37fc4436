namespace Korvane;

/// <summary>The settings that are at hand in the harbour and in battle. Each takes effect at once, and all are kept when the window closes.</summary>
public abstract class SettingsDialog : BaseDialog
{
    const int EveryRefresh = 1, EverySecondRefresh = 2;

    protected SettingsDialog() => LowPower = Widgets.On(SaveEnergy);

    public Toggle Music { get; } = new();
    public Toggle Sound { get; } = new();
    public Toggle Quality { get; } = new();
    public Toggle Fps { get; } = new();
    public Button LowPower { get; }

    public Toggle BadNetTips { get; } = new();
    public Slider ViewRotateScale { get; } = new() { Whole = true };
    public required Text SliderValue { get; init; }

    public void ResetScale() => Set(() => ViewRotateScale.Value = 100);

    public void StepScale(int by) => Set(() => ViewRotateScale.Value += by);

    protected override void OnStarted()
    {
        base.OnStarted();
        Music.IsOn = SoundMgr.MusicVolume == 1;
        Sound.IsOn = SoundMgr.SoundVolume == 1;
        BadNetTips.IsOn = GameData.BadNetTips;
        Music.Changed += isOn => Set(() => SoundMgr.MusicVolume = isOn ? 1 : 0);
        Sound.Changed += isOn => Set(() => SoundMgr.SoundVolume = isOn ? 1 : 0);
        Quality.Changed += isOn => Set(() => ChangeQuality(isOn));
        Fps.Changed += isOn => Set(() => GameData.FpsLevel = isOn ? EveryRefresh : EverySecondRefresh);
        BadNetTips.Changed += isOn => Set(() => GameData.BadNetTips = isOn);

        ViewRotateScale.SetRange(1, 200);
        ViewRotateScale.Changed += Scale;
        ViewRotateScale.Value = GameData.ViewRotateScale * 100;
        Scale(ViewRotateScale.Value);
        ShowPower();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        GameData.SaveData();
    }

    /// <summary>A choice of the player, with its sound.</summary>
    protected void Set(Action change)
    {
        SoundMgr.Play("ButtonOn");
        change();
        ShowPower();
    }

    protected virtual void ChangeQuality(bool isFine)
    {
        World.Screen.Quality = GameData.QualityLevel = isFine ? Screen.BestQuality : Screen.LowQuality;
        ShowPower();
    }

    void SaveEnergy() => Set(() =>
    {
        GameData.FpsLevel = EverySecondRefresh;
        ChangeQuality(isFine: false);
    });

    void Scale(float percent)
    {
        GameData.ViewRotateScale = percent / 100;
        SliderValue.Content = $"{percent:0}%";
    }

    /// <summary>Energy can be saved for as long as the player's choice would spend it, even if a battle is drawn with less.</summary>
    protected void ShowPower()
    {
        Quality.IsOn = World.Screen.Quality == Screen.BestQuality;
        Fps.IsOn = GameData.FpsLevel == EveryRefresh;
        LowPower.Node.Active = GameData.QualityLevel == Screen.BestQuality || Fps.IsOn;
    }
}

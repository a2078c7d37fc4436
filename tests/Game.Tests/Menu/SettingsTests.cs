namespace Korvane.Tests;

public class SettingsTests : MenuFixture
{
    readonly SettingSceneMgr _settings;

    public SettingsTests()
    {
        (GameData.QualityLevel, GameData.FpsLevel) = (Screen.BestQuality, 1);
        _settings = Menu.Show<SettingSceneMgr>();
        Wait(0.5f);
    }

    /// <summary>Even if the player leaves the game with the window still open.</summary>
    [Fact]
    public void What_is_set_is_kept_however_the_window_ends()
    {
        Tap(_settings.Music);
        Tap(_settings.Quality);
        _settings.ShowBattlePage();
        _settings.ViewRotateScale.Value = 150;
        Tap(_settings.BadNetTips);
        Startup.End(World);
        Assert.Equal((0, Screen.LowQuality, 1.5f, 0),
            (PlayerPrefs.GetInt("Music", 1), PlayerPrefs.GetInt("QualityLevel"), PlayerPrefs.GetFloat("view_rotate_scale"), PlayerPrefs.GetInt("bad_net_tips", 1)));
    }

    [Fact]
    public void Saving_power_turns_down_all_that_costs_it_and_is_offered_no_longer()
    {
        Tap(_settings.LowPower);
        Assert.Equal((Screen.LowQuality, 2, false, false, false),
            (GameData.QualityLevel, GameData.FpsLevel, _settings.Quality.IsOn, _settings.Fps.IsOn, _settings.LowPower.Node.Active));
    }

    /// <summary>The chain of pop-ups stands at the offer to bind an account, which led here.</summary>
    [Theory]
    [InlineData(6, 7)]
    [InlineData(12, 12)]
    public void Closing_it_moves_the_pop_ups_on_from_their_sixth_step_only(int step, int next)
    {
        Menu.MainPanel.Active = false;
        Menu.CheckIndex = step;
        PressBack();
        Wait(0.5f);
        Assert.Equal((false, next), (_settings.Exists(), Menu.CheckIndex));
    }
}

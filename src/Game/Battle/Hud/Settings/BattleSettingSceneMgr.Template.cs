using static Engine.Place;

namespace Korvane;

/// <summary>On the left what can be switched, on the right which key does what.</summary>
partial class BattleSettingSceneMgr
{
    const float Step = 78;

    /// <summary>Names of keys are the same in every language.</summary>
    static readonly (string Icon, string Keys)[] _keys =
    [
        ("helm", "A  D"), ("speed", "W"), ("anchor", "S"), ("main-gun", "Space"), ("torpedo", "F"),
        ("boost", "Shift"), ("captains", "E"), ("close", "Esc"), ("lock-on", "Tab"), ("chat", "1 – 8"),
    ];

    [Template("Scenes/BattleSettingPanel")]
    static Node Build()
    {
        var settings = new BattleSettingSceneMgr { SliderValue = new Text(Lettering.Chapter.At(32)) };
        return Widgets.Window(settings, Box(1140, 816).At(0, -12), new LanguageLabel { Value = "[[battle_setting]]" }, settings.Close,
            new Node("Switches", Box(560, 680).On(TopLeft).At(42, -48))
            {
                Switch(0, "[[settings_music]]", settings.Music),
                Switch(1, "[[settings_effects]]", settings.Sound),
                Switch(2, "[[settings_quality]]", settings.Quality),
                Switch(3, "[[settings_fps]]", settings.Fps),
                Switch(4, "[[settings_bad_net]]", settings.BadNetTips),
                Widgets.Words("Text", Box(330, 60).On(TopLeft).At(0, -5 * Step), "[[rotate_scale]]", Lettering.Body.At(28), Align.Left),
                new Node("SliderValue", Box(110, 60).On(TopLeft).At(330, -5 * Step)) { settings.SliderValue },
                Widgets.RoundButton("Reset", Box(64, 64).On(TopRight).At(0, -5 * Step), "refresh", Widgets.On(settings.ResetScale)),
                Widgets.RoundButton("Less", Box(64, 64).On(TopLeft).At(0, -6 * Step), "minus", Widgets.On(() => settings.StepScale(-1))),
                Widgets.Slider("Slider", Box(408, 52).On(Top).At(0, -6 * Step - 6), settings.ViewRotateScale),
                Widgets.RoundButton("More", Box(64, 64).On(TopRight).At(0, -6 * Step), "plus", Widgets.On(() => settings.StepScale(1))),
                Widgets.TextButton("LowPower", Box(400, 72).On(TopLeft).At(80, -7 * Step - 12), "[[settings_low_power]]", settings.LowPower, size: 32),
            },
            new Node("Keys", Box(400, 680).On(TopRight).At(-42, -42)) { _keys.Select(Key) });
    }

    static Node[] Switch(int row, string text, Toggle toggle) =>
    [
        Widgets.Words("Text", Box(430, 60).On(TopLeft).At(0, -row * Step), text, Lettering.Body.At(28), Align.Left),
        Widgets.Switch("Switch", Box(108, 50).On(TopRight).At(0, -row * Step - 5), toggle),
    ];

    static Node Key((string Icon, string Keys) key, int i) => new($"Key{i + 1}", Row(62).At(0, -i * 66))
    {
        Widgets.Icon("Icon", Box(58, 58).On(Left), key.Icon),
        new Node("Cap", Box(280, 56).On(Right))
        {
            new Image("Skin/Row"),
            new Node("Text", Inset(12, 4, 12, 4)) { new Text(Lettering.Title.At(30)) { Content = key.Keys } },
        },
    };
}

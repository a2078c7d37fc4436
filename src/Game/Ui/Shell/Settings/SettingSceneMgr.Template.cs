using static Engine.Place;

namespace Korvane;

public sealed partial class SettingSceneMgr
{
    const float Row = 90;

    [Template("Scenes/SettingPanel")]
    static Node Build()
    {
        SettingSceneMgr settings = null!;
        settings = new SettingSceneMgr
        {
            Title = new LanguageLabel(),
            Tabs = new Choice(),
            MainPanel = new Node("MainPanel", Inset(36, 36, 36, 120)),
            ControlModePanel = new Node("ControlModePanel", Inset(36, 36, 36, 120)),
            LanguagePanel = new Node("LanguagePanel", Inset(36, 36, 36, 84)),
            Languages = new Node("Languages", Engine.Place.Row(0)) { new Stack { Lanes = 3, Spacing = 24, Before = 6 } },
            ControlMode = new Choice(),
            SliderValue = new Text(Lettering.Chapter.At(34)),
            Rows = new Stack { Grows = false },
            AccountRow = new Node("AccountRow", Spot(0, 0, 1020, 72)),
            GooglePlay = Widgets.On(() => settings.GooglePlayBtnOnclick()),
            GooglePlayText = new LanguageLabel(),
            IdText = new LanguageLabel(),
            FaceBook = Widgets.On(() => settings.FaceBookBtnOnclick()),
            FBRewardNum = new Text(Lettering.Number.At(34)),
            FBReceivedIcon = Widgets.Icon("Received", Spot(858, 0, 72, 72), "gems"),
            EmailText = new Text(Lettering.Body.At(28)) { Align = Align.Left },
        };
        settings.FBReceivedIcon.Add(Widgets.Icon("Check", Box(48, 48).On(BottomRight).At(18, 0), "check"));
        FillAccount(settings);
        FillMain(settings);
        FillBattle(settings);
        settings.LanguagePanel.Add(settings.Languages);
        return Widgets.Window(settings, Box(1140, 912), settings.Title, settings.Close,
            Widgets.Choice("Tabs", Spot(276, 36, 540, 66), settings.Tabs, "[[settings_general]]", "[[settings_battle]]"),
            settings.MainPanel, settings.ControlModePanel, settings.LanguagePanel);
    }

    static void FillMain(SettingSceneMgr settings) => settings.MainPanel.Add((Node[])
    [
        Heading(0, 0, "sound", "[[settings_sound]]"),
        .. Switch(0, Row, "[[settings_music]]", settings.Music),
        .. Switch(0, 2 * Row, "[[settings_effects]]", settings.Sound),
        Heading(540, 0, "quality", "[[settings_picture]]"),
        .. Switch(540, Row, "[[settings_quality]]", settings.Quality),
        .. Switch(540, 2 * Row, "[[settings_fps]]", settings.Fps),
        Widgets.Picture("Line", Spot(0, 282, 1020, 3), "Skin/Line"),

        new Node("Rows", Spot(0, 306, 1020, 2 * Row + 72))
        {
            settings.Rows,
            new Node("LanguageRow", Spot(0, 0, 1020, 72))
            {
                Heading(0, 6, "language", "[[language]]"),
                Widgets.TextButton("Language", Spot(540, 0, 480, 72), "[[language_name]]", Widgets.On(settings.ChangeLanguage), size: 34),
            },
            settings.AccountRow,
            new Node("MailRow", Spot(0, 0, 1020, 72))
            {
                Heading(0, 6, "mail", ""),
                Widgets.Pressed("Copy", Spot(78, 6, 438, 60), "Skin/Field", Widgets.On(settings.CopyEmail), new Node("Email", Inset(20, 6, 20, 6)) { settings.EmailText }),
                Widgets.TextButton("Write", Spot(540, 0, 480, 72), "[[settings_write]]", Widgets.On(settings.SendMail), size: 34),
            },
        },

        Widgets.TextButton("Staff", Spot(0, 318 + 3 * Row, 324, 78), "[[settings_credits]]", Widgets.On(settings.ShowStaff), size: 34),
        Widgets.TextButton("CDKey", Spot(348, 318 + 3 * Row, 324, 78), "[[settings_gift_code]]", Widgets.On(settings.ShowCDKey), size: 34),
        Widgets.TextButton("LowPower", Spot(696, 318 + 3 * Row, 324, 78), "[[settings_low_power]]", settings.LowPower, size: 34),
    ]);

    static void FillAccount(SettingSceneMgr settings) => settings.AccountRow.Add((Node[])
    [
        Heading(0, 6, "captains", "[[settings_account]]"),
        Widgets.Label("Id", Spot(270, 6, 258, 60), settings.IdText, Lettering.Body.At(24)),
        WithDot(Widgets.TextButton("Login", Spot(540, 0, 300, 72), settings.GooglePlayText, settings.GooglePlay, size: 34)),
        Widgets.Pressed("FaceBook", Spot(858, 0, 162, 72), "Skin/ButtonConfirm", settings.FaceBook,
            Widgets.Price("Reward", Inset(12, 10, 12, 4), settings.FBRewardNum, "gems", 34)),
        settings.FBReceivedIcon,
    ]);

    static void FillBattle(SettingSceneMgr settings) => settings.ControlModePanel.Add((Node[])
    [
        Heading(0, 54, "helm", "[[settings_control]]"),
        Widgets.Choice("ControlMode", Spot(540, 48, 480, 72), settings.ControlMode, "[[settings_lever]]", "[[settings_wheel]]"),
        Widgets.Picture("Line1", Spot(0, 168, 1020, 3), "Skin/Line"),

        Heading(0, 222, "eye", "[[rotate_scale]]"),
        new Node("SliderValue", Spot(540, 222, 180, 60)) { settings.SliderValue },
        Widgets.TextButton("Reset", Spot(738, 216, 282, 72), "[[settings_reset]]", Widgets.On(settings.ResetScale), size: 34),
        Widgets.RoundButton("Less", Spot(0, 330, 72, 72), "minus", Widgets.On(() => settings.StepScale(-1))),
        Widgets.Slider("Slider", Spot(90, 340, 840, 52), settings.ViewRotateScale),
        Widgets.RoundButton("More", Spot(948, 330, 72, 72), "plus", Widgets.On(() => settings.StepScale(1))),
        Widgets.Picture("Line2", Spot(0, 456, 1020, 3), "Skin/Line"),

        Heading(0, 510, "weak-signal", ""),
        Widgets.Words("BadNet", Spot(78, 510, 780, 60), "[[settings_bad_net]]", Lettering.Body.At(30), Align.Left),
        Widgets.Switch("BadNetTips", Spot(912, 515, 108, 50), settings.BadNetTips),
    ]);

    static Node Heading(float x, float y, string icon, string text) => new($"{icon}", Spot(x, y, 480, 60))
    {
        Widgets.Icon("Icon", Spot(0, 0, 60, 60), icon),
        Widgets.Words("Text", Spot(78, 0, 400, 60), text, Lettering.Chapter.At(38), Align.Left),
    };

    static Node[] Switch(float x, float y, string text, Toggle toggle) =>
    [
        Widgets.Words("Text", Spot(x, y, 350, 60), text, Lettering.Body.At(28), Align.Left),
        Widgets.Switch("Switch", Spot(x + 372, y + 5, 108, 50), toggle),
    ];

    static Node WithDot(Node button)
    {
        button.Add(Widgets.Dot());
        return button;
    }
}

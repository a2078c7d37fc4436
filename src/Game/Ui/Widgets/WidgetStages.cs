using static Engine.Place;

namespace Korvane;

/// <summary>All shared pieces, to be looked at and tried.</summary>
static class WidgetStages
{
    [Template("Stages/Widgets")]
    static Node All()
    {
        return Stage.Flat(
            new Node("Buttons", Place.Area(36, 36, 600, 492, TopLeft)) { Buttons() },
            new Node("Readings", Place.Area(672, 36, 576, 492, Top)) { new Image("Skin/Plate"), Readings() },
            new Node("Inputs", Place.Area(1284, 36, 600, 492, TopRight)) { new Image("Skin/Card"), Inputs() },
            new Node("Cards", Place.Area(36, 600, 600, 444, BottomLeft)) { Cards() },
            new Node("Rows", Place.Area(672, 600, 576, 444, Bottom)) { new Image("Skin/Plate"), Rows() },
            new Node("Words", Place.Area(1284, 600, 600, 444, BottomRight)) { new Image("Skin/Plate"), Words() });
    }

    static Node[] Buttons()
    {
        Text price = Figure("2,400"), gems = Figure("40");
        return
        [
            Widgets.TextButton("Battle", Area(0, 0, 336, 120), "[[home_battle]]", new Button(), "Action", "battle", size: 52),
            Widgets.PriceButton("Upgrade", Area(360, 0, 240, 120), Words("[[garage_upgrade]]"), price, new Button()),
            Widgets.TextButton("Ok", Area(0, 156, 184, 84), "[[ok]]", new Button(), "Confirm"),
            Widgets.TextButton("Cancel", Area(208, 156, 184, 84), "[[cancel]]", new Button()),
            Widgets.TextButton("Locked", Area(416, 156, 184, 84), "[[ok]]", new Button { Interactable = false }, "Disabled"),
            Widgets.RoundButton("Settings", Area(0, 280, 88, 88), "settings", new Button()),
            Widgets.RoundButton("Friends", Area(128, 280, 88, 88), "friends", new Button(), "Action"),
            Widgets.RoundButton("More", Area(256, 280, 88, 88), "plus", new Button(), "Confirm"),
            Widgets.RoundButton("Close", Area(384, 280, 88, 88), "close", new Button(), "Warn"),
            Widgets.Badge("Badge", Area(60, 270, 36, 36), Figure("3")),
            Widgets.PriceButton("Gems", Area(430, 408, 170, 60), gems, new Button()),
            Widgets.Choice("Choice", Area(0, 402, 400, 72), new Choice { Open = 1 }, "Friends", "Find players"),
        ];
    }

    static Node[] Readings() =>
    [
        Widgets.Bar("Hull", Area(36, 48, 504, 42), new Image { Fill = 0.62f }, "Own", 6),
        Widgets.Bar("Enemy", Area(36, 120, 504, 30), new Image { Fill = 0.4f }, "Enemy", 5),
        Widgets.Bar("Pieces", Area(36, 186, 504, 36), new Image { Fill = 0.75f }, "Gold", figure: Figure("30 / 40")),
        Widgets.Purse("Gold", Area(36, 264, 270, 60), "gold", Figure("12,480"), new Button()),
        Widgets.Purse("Gems", Area(336, 264, 204, 60), "gems", Figure("345")),
        Widgets.Timer("Timer", Area(36, 366, 240, 48), Figure("14:32:09")),
        Widgets.LevelShield("Level", Area(336, 350, 72, 86), Figure("12")),
        Widgets.Badge("Dot", Area(456, 380, 20, 20)),
    ];

    static Node[] Inputs()
    {
        var slider = new Slider { Value = 0.6f };
        return
        [
            Widgets.Words("Music", Area(36, 36, 150, 52), "[[settings_music]]", Lettering.Body, Align.Left),
            Widgets.Slider("Slider", Area(210, 36, 354, 52), slider),
            Widgets.Switch("On", Area(36, 132, 112, 52), new Toggle { IsOn = true }),
            Widgets.Switch("Off", Area(196, 132, 112, 52), new Toggle()),
            Widgets.Field("Name", Area(36, 228, 528, 72), new TextField { Content = "Juniper" }),
            Widgets.Field("Search", Area(36, 336, 528, 72), new TextField { Limit = 20 }, "Name"),
        ];
    }

    static Node[] Cards() =>
    [
        .. Enumerable.Range(1, 4).Select(quality => Widgets.QualityCard($"Card{quality}", Area(quality * 150 - 138, 156, 126, 192), new Image($"Skin/Quality{quality}"),
            Widgets.Picture("Icon", Inset(14, 48, 14, 20), "Icon/" + new[] { "boost", "torpedo", "crossbow", "main-gun" }[quality - 1]),
            Widgets.LevelShield("Level", Box(48, 58).On(BottomLeft).At(-12, -6), Figure($"{quality * 4}")))),
        Widgets.Ribbon("Ribbon", Area(0, 0, 600, 96), Words("[[win]]")),
    ];

    static Node[] Rows() =>
    [
        .. Enumerable.Range(0, 4).Select(i => Widgets.Row($"Row{i}", Area(24, 24 + i * 100, 528, 88),
            new Node("Name", Inset(24, 6, 160, 6))
            {
                new Text(Lettering.Body.In(Palette.Parchment)) { Content = new[] { "Mira", "Old Tom", "Saltbeard", "محمد" }[i], Align = Align.Left },
            },
            new Node("Score", Inset(300, 6, 24, 6)) { new Text(Lettering.Number) { Content = $"{2140 - i * 310}", Align = Align.Right } })),
    ];

    static Node[] Words() =>
    [
        Widgets.Words("Heading", Area(36, 24, 528, 80), "Flagship", Lettering.Heading),
        Widgets.Words("Title", Area(36, 110, 528, 50), "Stern lantern", Lettering.Title),
        Widgets.Words("Body", Area(36, 170, 528, 110),
            "Two captains wait at the pier. One of them brings his own <color=#FFC93C>cannon</color>.", Lettering.Body.In(Palette.Parchment)),
        Widgets.Words("Small", Area(36, 290, 528, 40), "range 240 m · reload 3.2 s", Lettering.Small),
        Widgets.Words("Damage", Area(36, 336, 528, 90), "−742", Lettering.Damage),
    ];

    static Text Figure(string content) => new(Lettering.Number) { Content = content };

    static LanguageLabel Words(string key) => new() { Value = key };

    static Place Area(float x, float y, float width, float height) => Box(width, height).On(TopLeft).At(x, -y);
}

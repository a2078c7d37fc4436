using static Engine.Place;

namespace Korvane;

static class LvUpPanels
{
    static readonly Place _onward = Box(408, 144).On(BottomRight).Around(Middle).At(-240, 108);

    public static Node Card(int quality, string picture, string name) => new("Item", Box(238, 300))
    {
        new Node("Bg", Fill) { new Image($"Skin/Quality{quality}") },
        new Node("Icon", Inset(14, 56, 14, 18)) { new Image(picture) },
        Widgets.Words("Name", Inset(12, 12, 12, 242), name, Lettering.Title.At(31)),
    };

    [Template("Scenes/PlayerLvUpPanel")]
    static Node PlayerPanel()
    {
        var panel = new PlayerLvUpMgr
        {
            LvText = new Text(Lettering.Number.At(190)),
            Name = new Text(Lettering.Heading.At(72)) { HasMarkup = false },
            Light = Light(),
            DesText = Widgets.Words("DesText", Box(1400, 90).At(0, -210), "[[guide10_1]]", Lettering.Title.At(44)),
            Onward = Widgets.TextButton("Onward", Box(480, 144).On(Bottom).Around(Middle).At(0, 150), "[[result_onward]]", new Button(), "Action", size: 60),
        };
        return Panel(panel, panel.Light, panel.DesText, new Node("Badge", Box(380, 450).At(0, 180))
        {
            new Image("Skin/LevelShield"), new Node("LvText", Inset(40, 110, 40, 60)) { panel.LvText },
            new Node("Name", Box(756, 144).At(0, -196)) { new Image("Skin/RibbonBlue"), new Node("Text", Inset(144, 38, 144, 8)) { panel.Name } },
        });
    }

    [Template("Scenes/LvUpPanel")]
    static Node LeaguePanel()
    {
        var panel = new LvUpMgr
        {
            Icon = new Image(),
            Light = Light(),
            Flash = Widgets.Picture("Flash", Box(900, 900).At(0, 234), "Skin/Halo"),
            Ribbon = new Node("Ribbon", Box(756, 144).At(0, -6)),
            LeagueName = new LanguageLabel(),
            ItemText = Widgets.Words("ItemText", Box(900, 52).At(0, -108), "[[league_up_text]]", Lettering.Title),
            ItemPanel = new Node("ItemPanel", Box(0, 0).At(0, -354)),
            UnlockMode3Tips = Widgets.Words("UnlockMode3Tips", Box(900, 52).At(0, -164), "[[unlock_battle3]]", Lettering.Title.In(Palette.Gold)),
            Onward = Widgets.TextButton("Onward", _onward, "[[result_onward]]", new Button(), "Action", size: 60),
        };
        panel.Ribbon.Add(Widgets.Ribbon("Cloth", Box(756, 144), panel.LeagueName, "RibbonBlue"));
        return Panel(panel, panel.Light, panel.Flash,
            new Node("Icon", Box(492, 492).At(0, 234)) { panel.Icon }, panel.Ribbon, panel.ItemText, panel.UnlockMode3Tips, panel.ItemPanel);
    }

    static Node Light() => Widgets.Picture("Light", Box(2300, 2300).At(0, 234), "Skin/Rays");

    static Node Panel(Celebration panel, params Node[] contents)
    {
        panel.Onward.Get<Button>().Clicked += panel.End;
        return new Node(panel.GetType().Name, Place.Fill)
        {
            panel, new ScreenFrame { Back = panel.End }, new Image { Color = Palette.SeaDeep.Mix(Palette.OwnSail, 0.35f) with { A = 0.8f }, TakesTouches = true },
            Widgets.Picture("Halo", Box(1500, 1500).At(0, 234), "Skin/Halo"), contents, panel.Onward,
        };
    }
}

using static Engine.Place;

namespace Korvane;

/// <summary>The first thing that anybody sees: the name over the sea, the fleet on its way, and how far the charts are.</summary>
static class LoginScene
{
    static readonly View _view = new(new(0, 9, -90), new(0, 26, 20), Angle: 40);

    /// <summary>It hangs below the name.</summary>
    static Place Sign => Box(1080, 234).On(Top).At(0, -366);

    [Template("login")]
    public static Node Build()
    {
        var way = Widgets.Voyage("Slider", Area(480, 948, 960, 36, Bottom), out var slider);
        var login = new LoginMgr
        {
            Slider = slider,
            TipsText = new LanguageLabel { Value = "[[login_tips1]]" },
            UpgradePanel = new Node("UpgradePanel", Sign),
            UpdateTips = new LanguageLabel(),
            Btn1 = new Button(),
            Btn2 = new Button(),
            MaintainingText = new Node("MaintainingText", Sign),
            NetWorkTipsPanel = new Node("NetWorkTipsPanel", Sign),
            C = new Node("Dialogs", Place.Fill),
        };
        login.Btn1.Clicked += login.OnGoToShop;
        login.Btn2.Clicked += login.Cancel;
        Furnish(login.UpgradePanel, "upgrade", login.UpdateTips,
            Widgets.TextButton("Btn1", Box(378, 96).On(Bottom).At(0, -114), "[[get_version]]", login.Btn1, "Action", size: 38),
            Widgets.TextButton("Btn2", Box(378, 96).On(Bottom).At(-201, -114), "[[sail_on]]", login.Btn2, size: 38));
        Furnish(login.MaintainingText, "repair", new LanguageLabel { Value = "[[harbour_repairs]]" });
        Furnish(login.NetWorkTipsPanel, "helm", new LanguageLabel { Value = "[[no_harbour]]" },
            Widgets.TextButton("Retry", Box(378, 96).On(Bottom).At(201, -114), "[[try_again]]", Widgets.On(login.TryAgin), "Action", size: 38),
            Widgets.TextButton("Exit", Box(378, 96).On(Bottom).At(-201, -114), "[[leave_game]]", Widgets.On(login.Exit), size: 38));

        return new Node("login")
        {
            Sea(),
            new Node("Canvas")
            {
                new Canvas(),
                login,
                new Node("Depth", Row(300).On(Bottom)) { new Image("Skin/Depth") },
                login.UpgradePanel, login.MaintainingText, login.NetWorkTipsPanel,
                new Node("Logo", Box(960, 260).On(Top).At(0, -70)) { new Image("Skin/Logo") },
                way,
                Widgets.Label("TipsText", Area(480, 1000, 960, 44, Bottom), login.TipsText, Lettering.Title.At(32)),
                Widgets.Words("Ver", Area(1584, 1008, 300, 36, BottomRight), $"[[ver]]: {App.Version}", Lettering.Small, Align.Right),
                login.C,
            },
        };
    }

    /// <summary>A sign that says what holds the player up.</summary>
    static void Furnish(Node sign, string icon, LanguageLabel text, params Node[] buttons)
    {
        sign.Active = false;
        sign.Add(new Image("Skin/NameBoard"));
        sign.Add(Widgets.Icon("Icon", Box(150, 150).On(Left).At(54, 0), icon));
        sign.Add(Widgets.Label("Text", Inset(228, 36, 60, 36), text, Lettering.Title.At(44), Align.Left));
        foreach (var button in buttons) sign.Add(button);
    }

    public static Node Sea()
    {
        return new Node("Sea")
        {
            new Surroundings { Weather = Weather.Behind(_view) with { Clouds = 3 } },
            Vista.Eye(_view),
            HarbourView.Thing("Ships/uShip_5", new(-10, 0, 44), 142),
            HarbourView.Thing("Ships/uShip_11", new(72, 0, 92), 212),
            HarbourView.Thing("Ships/uShip_3", new(-92, 0, 96), 148),
            HarbourView.Thing("Scenery/Lighthouse", new(150, 0, 470), 20),
            HarbourView.Thing("Scenery/Gull", new(-46, 36, 50), 60), HarbourView.Thing("Scenery/Gull", new(-38, 40, 64), 77), HarbourView.Thing("Scenery/Gull", new(44, 42, 70), 94),
        };
    }
}

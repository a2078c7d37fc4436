using static Engine.Place;

namespace Korvane;

/// <summary>The display of every battle. The controls join it when the ships are there, the score plate with the mode.</summary>
static class BattleHud
{
    [Template("Scenes/BattleUI")]
    static Node Build() => Build([]);

    /// <param name="more">What only this kind of battle has, over all the rest.</param>
    public static Node Build(params ReadOnlySpan<Node> more)
    {
        var number = new Text(Lettering.Heading.At(150));
        var away = new Text(Lettering.Heading.At(240));
        var thaw = new Text(Lettering.Heading.At(120));
        var advice = new LanguageLabel();
        var (leader, other) = (new Image(), new Image());
        var hud = new BattleUI
        {
            BaseUI = new Node("BaseUI", Fill) { new Image("Skin/DepthTop") { Color = Color.White with { A = 0 } } },
            ControlUIPanel = new Node("ControlUIPanel", Fill) { new Group() },
            BeHitUI = BeHitUI.Build(),
            StartUI = new StartUI
            {
                NumText = number, Go = new Node("Go", Box(220, 220).At(0, 120)) { new Image("Icon/battle") },
                Panel1 = Side("Panel1", -230, "Skin/SideOwn", leader), Panel2 = Side("Panel2", 230, "Skin/SideEnemy", other),
                Icon1 = leader, Icon2 = other,
            },
            RebirthUI = new RebirthUI { NumText = away },
            UnfreezUI = new UnfreezUI { NumText = thaw },
            GameOverUI = new GameOverUI(),
            TrainingTips = advice,
            TipsPos = new Node("TipsPos", Box(0, 0).On(Top).At(0, -250)) { Scale = 0.72f },
        };
        return new Node("BattleUI", Fill)
        {
            new Canvas(), new CanvasUI(), hud,
            Widgets.Hidden(hud.BeHitUI),
            hud.ControlUIPanel,
            hud.BaseUI,
            Widgets.Hidden(new Node("TrainingTips", Area(36, 194, 800, 48, TopLeft))
            {
                new Image("Skin/Quiet"), new Node("Text", Inset(20, 4, 20, 4)) { new Text(Lettering.Title.At(28)), advice },
            }),
            Widgets.Hidden(new Node("StartUI", Fill) { hud.StartUI, new Node("Num", Box(600, 220).At(0, 120)) { number }, hud.StartUI.Panel1, hud.StartUI.Panel2, hud.StartUI.Go }),
            Widgets.Hidden(new Node("RebirthUI", Fill) { hud.RebirthUI, new Node("Buoy", Box(540, 540).At(360, -54)) { new Image("Skin/Buoy"), new Node("Num", Box(300, 300)) { away } } }),
            Widgets.Hidden(new Node("UnfreezUI", Fill)
            {
                hud.UnfreezUI,
                new Node("Num", Box(224, 224).At(252, -84)) { new Image("Skin/RoundPlain"), new Node("Ice", Fill) { new Image("Skin/Frost") }, new Node("Text", Fill) { thaw } },
            }),
            GameData.IsGuide ? [] : Corner(),
            hud.TipsPos,
            Widgets.Hidden(new Node("GameOverUI", Fill) { hud.GameOverUI }),
            more.ToArray(),
            GameData.IsGuide || GameData.IsTraning2 ? [TrainingCloseBtn.Build()] : Array.Empty<Node>(),
        };
    }

    /// <summary>Settings and the score board, which only the battle server keeps.</summary>
    static Node[] Corner()
    {
        var (settings, board, ask) = (new Button(), new Button(), new BattleRangeBtn());
        settings.Clicked += () => BattleUI.Ins?.OpenSettings();
        board.Clicked += ask.Ask;
        return GameData.BattleMode switch
        {
            BattleMode.Normal => [Quiet.Button("SettingBtn", 72, "Icon/settings", settings), Quiet.Button("RankBtn", 156, "Icon/ranking", board, ask)],
            BattleMode.Pve => [Quiet.Button("SettingBtn", 240, "Icon/settings", settings)],
            _ => [Quiet.Button("SettingBtn", 72, "Icon/settings", settings)],
        };
    }

    static Node Side(string name, float x, string look, Image icon) => new(name, Box(460, 170).At(x, 120))
    {
        new Image(look),
        new Node(name.Replace("Panel", "Icon"), Box(200, 250).On(Bottom).At(x / 4, 4)) { icon },
    };
}

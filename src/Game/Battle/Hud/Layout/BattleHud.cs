using static Engine.Place;

namespace Korvane;

/// <summary>The display of every battle. The controls join it when the ships are there, the score plate with the mode.</summary>
static class BattleHud
{
    [Template("Scenes/BattleUI")]
    public static Node Build()
    {
        var number = new Text(Lettering.Heading.At(150));
        var away = new Text(Lettering.Heading.At(240));
        var thaw = new Text(Lettering.Heading.At(120));
        var advice = new LanguageLabel { Case = CharCase.None };
        var hud = new BattleUI
        {
            BaseUI = new Node("BaseUI", Fill) { new Image { Color = Palette.DeepInk with { A = 0 }, TakesTouches = false } },
            ControlUIPanel = new Node("ControlUIPanel", Fill),
            BeHitUI = new Node("BeHitUI", Fill) { new Image { Color = Palette.DeepInk with { A = 0 }, TakesTouches = false }, new BeHitUI() },
            StartUI = new StartUI { NumText = number, Go = new Node("Go", Box(640, 200).At(0, 120)) { new Image("Icon/battle") { TakesTouches = false } } },
            RebirthUI = new RebirthUI { NumText = away },
            UnfreezUI = new UnfreezUI { NumText = thaw },
            GameOverUI = new GameOverUI(),
            TrainingTips = advice,
        };
        hud.StartUI.Go.Width = 200;

        return new Node("BattleUI", Fill)
        {
            new Canvas(), new CanvasUI(), hud,
            Hidden(hud.BeHitUI),
            hud.ControlUIPanel,
            hud.BaseUI,
            Hidden(new Node("TrainingTips", Area(560, 132, 800, 48, Top)) { new Image("Skin/Quiet") { TakesTouches = false }, new Node("Text", Inset(20, 4, 20, 4)) { new Text(Lettering.Title.At(28)), advice } }),
            Hidden(new Node("StartUI", Fill) { hud.StartUI, new Node("Num", Box(600, 220).At(0, 120)) { number }, hud.StartUI.Go }),
            Hidden(new Node("RebirthUI", Fill) { hud.RebirthUI, new Node("Buoy", Box(400, 400).At(0, 60)) { new Image("Skin/Buoy") { TakesTouches = false }, new Node("Num", Box(240, 240)) { away } } }),
            Hidden(new Node("UnfreezUI", Fill) { hud.UnfreezUI, new Node("Num", Box(240, 160).At(0, 180)) { new Node("Icon", Box(150, 150)) { new Image("Skin/Frost") { TakesTouches = false } }, new Node("Text", Fill) { thaw } } }),
            Corner(),
            Hidden(new Node("GameOverUI", Fill) { hud.GameOverUI }),
        };
    }

    /// <summary>Settings and the score board.</summary>
    static Node[] Corner()
    {
        var (settings, board, ask) = (new Button(), new Button(), new BattleRangeBtn());
        settings.Clicked += () =>
        {
            SoundMgr.Play("ButtonOn");
            if (BattleUI.Ins is { } hud && Resources.Load("Scenes/BattleSettingPanel") is { } panel) hud.Node.Add(panel);
        };
        board.Clicked += ask.Ask;
        return [Quiet.Button("SettingBtn", 72, "Icon/settings", settings), Quiet.Button("RankBtn", 156, "Icon/ranking", board, ask)];
    }

    static Node Hidden(Node node)
    {
        node.Active = false;
        return node;
    }
}

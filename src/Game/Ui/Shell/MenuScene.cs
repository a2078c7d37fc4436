using static Engine.Place;

namespace Korvane;

static class MenuScene
{
    /// <summary>Where the ship and the captain stand: so far out that nothing of the harbour is to be seen.</summary>
    static readonly Vector3 _offing = new(0, 0, -3000);

    [Template("menu1")]
    static Node Build()
    {
        Node shipPos = new("ShipPos") { LocalPosition = _offing }, chestPos = new("ChestPos");
        var menu = new MenuMgr
        {
            MainCanvas = new Node("MainCanvas") { new Canvas(), new Group() },
            MainPanel = new Node("MainPanel", Fill) { new Group() },
            OtherLayer = new Node("OtherLayer", Fill) { new Group() },
            TopPanel = new Node("TopPanel", Fill) { new Group() },
            LeftMenuPanel = new Node("LeftMenuPanel", Fill),
            DialogPanel = new Node("DialogPanel", Fill),
            Loading = LoadingUI.Build(),
            Bubble = Speech(),
            RotateShipPanel = Widgets.Hidden(RotateShip.Build(shipPos)),
            OpenBoxCanvas = Widgets.Hidden(OpenBoxView.Canvas(chestPos)),
            MainCamPanel = HomeSea.Build(),
            OpenBoxCamPanel = Widgets.Hidden(OpenBoxView.Stage(chestPos)),
            PCam = Widgets.Hidden(new Node("PCam") { new Camera { Order = 1, Backdrop = Backdrop.None, Layers = 2 } }),
            ShipPos = shipPos,
            CaptainPos = ReadyView.Captain(_offing),
        };
        return new Node("menu1")
        {
            menu,
            new Surroundings(), new NewDay(), new Renews(() => GameData.ActiveMatchChange, client => client.ActiveMatchList()),
            new Node("Stage") { menu.ShipPos, menu.CaptainPos },
            menu.MainCamPanel, menu.OpenBoxCamPanel, menu.PCam, menu.RotateShipPanel.Get<RotateShipMgr>().Cam,
            Layers(menu),
            menu.OpenBoxCanvas,
        };
    }

    static Node Layers(MenuMgr menu)
    {
        Node[] layers =
        [
            menu.MainPanel, menu.OtherLayer, menu.Bubble.Node, menu.TopPanel, menu.LeftMenuPanel, menu.RotateShipPanel, menu.DialogPanel, menu.Loading.Node,
            new Node("Touches", Fill) { new TouchEffectMgr() },
        ];
        menu.MainCanvas.Add(layers);
        return menu.MainCanvas;
    }

    static BubbleUI Speech()
    {
        var bubble = new BubbleUI { TipsText = new LanguageLabel() };
        _ = Widgets.Hidden(new Node("Bubble", Box(420, 120).Around(BottomLeft)) { bubble, new Image("Skin/Speech"), Widgets.Label("Text", Inset(24, 12, 24, 12), bubble.TipsText) });
        return bubble;
    }
}

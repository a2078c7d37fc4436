using static Engine.Place;

namespace Korvane;

public sealed partial class ShipsDetailSceneMgr
{
    [Template("Scenes/ShipsDetailPanel")]
    static Node Make()
    {
        ShipsDetailSceneMgr screen = null!;
        var strip = Area(36, 822, 1344, 222, BottomLeft);
        var modules = ShipModules.Build(strip, module => screen.UpgradeModule(module), () => screen.BuildOrRaise(), () => screen.SellParts(), out var cards);
        var pointers = new PartPointer[ShipPlan.Modules.Count];
        foreach (var (i, card) in cards.Cards.Index())
        {
            var line = PartPointer.Build(card.Module, Box(0, 0).On(Top), () => screen.ShowPart(card.Module), out pointers[i]);
            card.Node.Add(line);
            line.ToBack();
        }
        var figures = ShipFigures.Build(Area(1416, 144, 468, 900, TopRight), package => screen.UseExpPackage(package),
            (() => screen.ShowAttrDetail(), () => screen.ShowCannonHelpInfo(), () => screen.ShowYokeDetail()), out var shown);
        var wardrobe = ShipChangeSkinUI.Build((skin, type) => screen.TryOnSkin(skin, type), out var skins);
        var bench = ShipCoatingListUI.Build(_ => screen.TryOnCoating(), out var coatings);
        var title = new LanguageLabel();
        screen = new ShipsDetailSceneMgr
        {
            Name = title, PrValue = new CountUp(), Tabs = new Choice(), SkinDot = Widgets.Dot(),
            Modules = cards, Pointers = pointers, Figures = shown, Wardrobe = skins, Bench = coatings,
            ShopBtn = Widgets.RoundButton("ShopBtn", Area(534, 120, 72, 72, TopLeft), "ship-pieces", Widgets.On(() => screen.BuyParts())), RotateImg = new CameraRotateByDrag(),
            Pre = Widgets.RoundButton("Pre", Area(BesideEdge, 438, 84, 84, Left), "arrow-left", Widgets.On(() => screen.ChangeShip(next: false))),
            Pages = [(new Node("AttrLeftPanel", Fill) { modules }, new Node("AttrRightPanel", Fill) { figures }), wardrobe, bench],
        };
        screen.Pages[0].Left.Add(Widgets.RoundButton("ExchangeBtn", Area(450, 120, 72, 72, TopLeft), "parts-token", Widgets.On(() => screen.ExChangeParts())));
        screen.Pages[0].Left.Add(screen.ShopBtn);
        screen.Tabs.Changed += page => screen.ChangeShowingState(page);
        foreach (var (left, right) in screen.Pages[1..]) left.Active = right.Active = false;
        var power = new Text(Lettering.Number);
        var tabs = Widgets.Choice("Tabs", Area(486, 42, 774, 66, Top), screen.Tabs, "[[garage_parts]]", "[[garage_skins]]", "[[garage_coatings]]");
        tabs.Get("Page2").Add(screen.SkinDot);
        var pr = Widgets.Purse("Pr", Area(144, 135, 186, 54, TopLeft), "battle", power);
        pr.Get("Amount").Add(screen.PrValue);
        var node = Widgets.Screen(screen, title, () => screen.BackMain(), new ScreenFrame { Scenery = _ => ShipStands.Dock() },
        [
            new Node("RotateImg", Fill) { screen.RotateImg },
            new Node("Depth", Row(180)) { new Image("Skin/DepthTop") { Alpha = 0.5f } },
            .. screen.Pages.SelectMany(page => new[] { page.Left, page.Right }),
            pr, tabs,
            screen.Pre,
            Widgets.RoundButton("Next", Area(1284, 438, 84, 84, Right), "arrow-right", Widgets.On(() => screen.ChangeShip(next: true))),
        ]);
        node.Get("Head").Get("Title").Width = 312;      // up to the tabs
        return node;
    }
}

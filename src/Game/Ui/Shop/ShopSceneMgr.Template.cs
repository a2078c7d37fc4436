using static Engine.Place;

namespace Korvane;

partial class ShopSceneMgr
{
    const float Beside = 636, Alone = 336, UnderAwning = 66;

    [Template("Scenes/ShopPanel")]
    static Node Build()
    {
        ShopSceneMgr shop = null!;
        ShopShelf pieces = new() { Lanes = 6 }, chests = new() { Lanes = 4 }, gems = new() { Lanes = 7 }, gold = new() { Lanes = 4 };
        Node[] shelves =
        [
            ShopShelf.Build("Parts", "[[garage_pieces]]", new PartsPanelUI { Shelf = pieces }, pieces, ShopShelf.Renewal()),
            ShopShelf.Build("Chests", "[[shop_chests]]", new ChestPanelUI { Shelf = chests }, chests, ShopShelf.Renewal()),
            ShopShelf.Build("Gems", "[[diamond]]", new DiamondPanelUI { Shelf = gems }, gems),
            ShopShelf.Build("Gold", "[[gold]]", new GoldPanelUI { Shelf = gold }, gold),
            VipPanelUI.Build(),
        ];
        var view = new ScrollView();
        var ways = new Node("Btns", Area(756, 32, 516, 84, TopLeft))
        {
            Way(ShopSection.Pieces, "ship-pieces"), Way(ShopSection.Chests, "chest-2"), Way(ShopSection.Gems, "gems"), Way(ShopSection.Gold, "gold"), Way(ShopSection.Subscription, "calendar"),
        };
        var stall = new Node("Stall", Area(Beside, 168, 1248, 876, TopLeft).High())
        {
            new Image("Skin/Plate"),
            new Node("View", Inset(12, 12, 12, 12))
            {
                view,
                new Node("Content", Box(1224, 876).On(Top)) { new Stack { Before = UnderAwning, After = 96, Spacing = 12 }, shelves },
            },
            new Node("Fade", Box(1224, 110).On(Bottom).At(0, 12)) { new Image("Skin/FadeBottom") },
            Widgets.Picture("Awning", Spot(-24, -30, 1284, 84), "Skin/Awning"),
        };
        shop = new ShopSceneMgr { View = view, Shelves = shelves, Stall = stall, Dot = Widgets.Dot(), Offers = PromotionPanelUI.Build(Area(36, 168, 552, 876, TopLeft)) };
        ways.Get($"{ShopSection.Pieces}").Add(shop.Dot);
        return Widgets.Screen(shop, "[[shop_title]]", () => shop.BackMain(), null,
            new Node("Counter", new(Bottom, Top, Middle, default, new(1920, 0))) { shop.Offers.Node, stall, ways });

        Node Way(ShopSection section, string icon) => Widgets.RoundButton($"{section}", Spot(((int)section - 1) * 108, 0, 84, 84), icon, Widgets.On(() =>
        {
            SoundMgr.Play("ButtonOn");
            shop.ChangeToIndex(section);
        }));
    }
}

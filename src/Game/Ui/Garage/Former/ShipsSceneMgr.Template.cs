using static Engine.Place;

namespace Korvane;

public sealed partial class ShipsSceneMgr
{
    [Template("Scenes/ShipsPanel")]
    static Node Build()
    {
        ShipsSceneMgr garage = null!;
        var strip = ShipModules.Build(Area(540, 822, 1344, 222, BottomRight), module => garage.UpgradeModule(module), () => garage.BuildOrRaise(),
            () => Menu.Show<SellShipPartsMgr>().Init(garage.Chosen), out var modules);
        strip.Add(ModuleTip.Build(modules, () => garage.Chosen));
        var info = new ShipInfoUI
        {
            ShipIcon = new Image(), LockIcon = Widgets.Icon("Lock", Box(132, 132), "lock"), Name = new LanguageLabel(), LVValue = new Text(Lettering.Number),
            PRText = new CountUp(), SkillIcon = new Image(), SkillDescrb = new LanguageLabel(),
            Stars = new StarRow(3), Modules = modules,
            ShopBtn = Widgets.RoundButton("ShopBtn", Box(84, 84).On(BottomRight).At(-24, 24), "ship-pieces", Widgets.On(() => garage.BuyParts())),
        };
        garage = new ShipsSceneMgr { ListView = new ListView { Cell = () => Cell(garage), Spacing = 12 }, InfoUI = info };
        var power = Widgets.Purse("Pr", Spot(876, 132, 210, 60), "battle", new Text(Lettering.Number));
        power.Get("Amount").Add(info.PRText);
        return Widgets.Screen(garage, "[[home_garage]]", () => garage.BackMain(), null,
            new Node("Sounds") { new DockSounds() },
            new Node("Fleet", Area(36, 144, 468, 900, TopLeft)) { new Image("Skin/Plate"), new Node("List", Inset(24, 18, 24, 18)) { garage.ListView } },
            new Node("Info", Area(540, 144, 1344, 642, TopRight))
            {
                info, new Image("Skin/Plate"), Widgets.Picture("Halo", Spot(24, 12, 816, 618), "Skin/Halo"),
                new Node("ShipIcon", Spot(60, 30, 744, 582)) { info.ShipIcon, info.LockIcon },
                Widgets.Label("Name", Spot(876, 30, 438, 84), info.Name, Lettering.Heading.At(60), Align.Left),
                power, Widgets.LevelShield("Lv", Spot(1116, 114, 84, 98), info.LVValue),
                Widgets.Icon("Speed", Spot(876, 228, 60, 60), "speed"), new Node("Stars", Spot(954, 228, 210, 60)) { info.Stars, info.Stars.Row(54, 54) },
                new Node("SkillIcon", Spot(876, 324, 96, 96)) { info.SkillIcon },
                Widgets.Label("SkillDescrb", Spot(990, 312, 324, 168), info.SkillDescrb, Lettering.Body.At(27).In(Palette.Parchment), Align.Left),
                info.ShopBtn,
            },
            strip);
    }

    static Node Cell(ShipsSceneMgr garage)
    {
        ShipItemUI cell = null!;
        cell = new ShipItemUI(garage)
        {
            Bg = new Image("Skin/Quality1"), ShipIcon = new Image(), Name = new LanguageLabel(), LVValue = new Text(Lettering.Number),
            PRText = new Text(Lettering.Number.At(28)) { Align = Align.Left }, StateIcon = new Image(), Selected = Widgets.Picture("Selected", Fill, "Skin/Chosen"),
            NewTag = new Node("NewTag", Box(90, 42).On(TopRight).At(-9, -6))
            {
                new Image("Skin/BadgeNew"), Widgets.Words("Text", Inset(8, 2, 8, 2), "[[home_new]]", Lettering.Title.At(24)),
            },
            Light = new Image("Skin/Halo"),
        };
        return new Node("Ship", Row(168).On(Top))
        {
            cell,
            new Node("Face", Inset(6, 6, 6, 6))
            {
                cell.Selected,
                Widgets.Pressed("Press", Fill, null, Widgets.On(() => cell.OnClick()), new Node("Bg", Fill) { cell.Bg }, new Node("Light", Spot(0, 0, 168, 156)) { cell.Light },
                    new Node("ShipIcon", Spot(15, 9, 150, 138)) { cell.ShipIcon }, Widgets.Label("Name", Spot(174, 18, 228, 54), cell.Name, Lettering.Title.At(36), Align.Left),
                    Widgets.LevelShield("Lv", Spot(174, 78, 56, 66), cell.LVValue),
                    Widgets.Icon("Pr", Spot(240, 90, 42, 42), "battle"), new Node("PrText", Spot(288, 90, 72, 42)) { cell.PRText },
                    new Node("State", Box(54, 54).On(BottomRight).At(-12, 12)) { cell.StateIcon }),
                cell.NewTag,
            },
        };
    }

    [Template("Stages/FormerGarage")]
    static Node Sample() => Stage.Menu(GarageStages.SetOut, menu => menu.Open<ShipsSceneMgr>());
}

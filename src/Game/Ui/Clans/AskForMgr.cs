using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A cupboard with a shelf for each ship and a drawer for each of her modules. The clan is asked for pieces of one of them.</summary>
public sealed class AskForMgr : BaseDialog
{
    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    /// <summary>The strongest first.</summary>
    public IReadOnlyList<ShipPlan> Ships { get; private set; } = [];

    static MenuMgr Menu => MenuMgr.Ins!;

    protected override void OnCreated()
    {
        Ships = [.. GameData.AllShips.Values.Where(ship => ship.Builded).Select(ship => new ShipPlan(ship)).Where(plan => MayAskFor(plan.Row.Quality))
            .OrderByDescending(plan => GameData.GetShipPR(plan.Ship, false)).ThenByDescending(plan => plan.Row.Quality)];
        EmptyText.Active = Ships.Count == 0;
        ListView.Show(Ships.Count);
    }

    /// <summary>How rare she may be depends on the player's league.</summary>
    static bool MayAskFor(int quality)
    {
        var rules = Config.donate.Row;
        var most = quality switch { 1 => rules.RequestOrdinary, 2 => rules.RequestRare, 3 => rules.RequestEpic, 4 => rules.RequestLegend, _ => null };
        return most == null || most[Math.Min(GameData.MyArenaLv(), most.Count - 1)] > 0;
    }

    void Ask(int ship, ModuleType module)
    {
        SoundMgr.Play("ButtonOn");
        Run(IAsk(ship, module));
    }

    async Routine IAsk(int ship, ModuleType module)
    {
        if (await Menu.Busy(MainClient.Ins!.ClanDonateRequest(ship, module)) == ClanDonateRequestA.Types.Rlt.Success) CloseAnim();
        else Menu.ShowTips("[[refused]]");
    }

    [Template("Scenes/RequestDonationsPanel")]
    static Node Build()
    {
        AskForMgr cupboard = null!;
        cupboard = new AskForMgr
        {
            ListView = new ListView { Cell = () => Shelf(cupboard), Spacing = 3 },
            EmptyText = Widgets.Words("EmptyText", Fill, "[[garage_pieces_none]]", Lettering.Body.At(34).In(Palette.ParchmentShade)),
        };
        return Widgets.Board(cupboard, Area(168, 150, 1584, 888, Middle), new Image("Skin/Cupboard"),
            new LanguageLabel { Value = "[[clan_ask]]" }, () => cupboard.CloseAnim("ButtonOff"), contents:
            [new Node("Ships", Inset(36, 36, 36, 63)) { cupboard.ListView }, cupboard.EmptyText]);
    }

    static Node Shelf(AskForMgr cupboard)
    {
        Image icon = new();
        var level = new Text(Lettering.Number);
        var stars = new StarRow(5);
        var name = new LanguageLabel();
        ShipPlan plan = null!;
        var drawers = ShipPlan.Modules.Select((module, i) => Drawer.Make(Spot(342 + i * 291, 12, 279, 222), () => cupboard.Ask(plan.Ship.CfgId, module))).ToArray();
        return new("Shelf", Row(252))
        {
            new Node("Ship", Spot(75, 12, 240, 150)) { icon }, Widgets.LevelShield("Level", Spot(15, 18, 66, 76), level),
            Widgets.Label("Name", Spot(12, 150, 312, 42), name, Lettering.Title.At(34)),
            new Node("Stars", Spot(86, 195, 165, 33)) { stars, stars.Stars.Select((star, i) => new Node($"Star{i + 1}", Spot(i * 33, 0, 32, 32)) { star }).ToArray() },
            drawers.Select(drawer => drawer.Node).ToArray(), Widgets.Picture("Board", new(BottomLeft, BottomRight, Bottom, default, new(0, 12)), "Skin/Shelf"),
            new Cell(index =>
            {
                plan = cupboard.Ships[index];
                (icon.Sprite, level.Content, name.Value, name.Get<Text>().Color) = (ShipResources.GetShopShipSprById(plan.Ship.CfgId), $"{plan.Ship.Lv}", plan.Row.Name, plan.NameColor);
                stars.Show(plan.Ship.Grade);
                for (int i = 0; i < drawers.Length; i++) drawers[i].Show(plan, ShipPlan.Modules[i]);
            }),
        };
    }

    /// <summary>Pieces of a module: how many there are, and how many the next grade takes.</summary>
    sealed class Drawer : Component
    {
        public required Image Front { get; init; }
        public required Image Icon { get; init; }
        public required LanguageLabel Name { get; init; }
        public required Text ProgressText { get; init; }

        /// <summary>There are enough.</summary>
        public required Node UpIcon { get; init; }

        public void Show(ShipPlan plan, ModuleType module)
        {
            var need = plan.Need(module);
            (Front.Sprite, Icon.Sprite, Name.Value, ProgressText.Content) = ($"Skin/Quality{plan.Row.Quality}", plan.Icon(module), plan.Name(module), $"{need}");
            UpIcon.Active = need.IsEnough && !plan.IsTopGrade && !plan.Ship.Modules[(int)module - 1].IsActived;
        }

        public static Drawer Make(Place place, Action open)
        {
            var drawer = new Drawer
            {
                Front = new Image(), Icon = new Image(), Name = new LanguageLabel(),
                ProgressText = new Text(Lettering.Number.At(34)), UpIcon = Widgets.Icon("Up", Spot(9, 9, 48, 48), "upgrade"),
            };
            var node = Widgets.Pressed("Drawer", place, "Skin/Drawer", Widgets.On(open),
                new Node("Label", Inset(15, 66, 15, 15))
                {
                    drawer.Front, new Node("Icon", Box(90, 90).On(Left).At(15, 0)) { drawer.Icon },
                    Widgets.Label("Name", Inset(108, 66, 12, 15), drawer.Name, Lettering.Title.At(28)), new Node("Progress", Inset(108, 18, 12, 66)) { drawer.ProgressText },
                }, drawer.UpIcon);
            node.Add(drawer);
            return drawer;
        }
    }
}

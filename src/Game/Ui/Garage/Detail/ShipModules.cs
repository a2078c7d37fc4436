using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Along the lower edge: the ship's modules, and below them what can be done with the whole ship.</summary>
public sealed class ShipModules : Component
{
    const float Pitch = 340.5f;

    public required ShipModuleCard[] Cards { get; init; }

    /// <summary>Shown while the league is too low.</summary>
    public required Node State1 { get; init; }
    public required LanguageLabel UnlockText { get; init; }

    /// <summary>Builds her, or raises her grade.</summary>
    public required Node State2 { get; init; }
    public required LanguageLabel Action { get; init; }
    public required Text CostValue { get; init; }
    public required Button Btn { get; init; }
    public required LanguageLabel UpLvLimitText { get; init; }
    public required Node UpLvLimit { get; init; }

    /// <summary>Nothing more to reach.</summary>
    public required Node State5 { get; init; }
    public required Button SellBtn { get; init; }

    public void Draw(ShipPlan plan, bool isOther)
    {
        var state = plan.State;
        foreach (var card in Cards) card.Draw(plan, isOther);
        State1.Active = state == ShipState.Locked;
        State2.Active = state is ShipState.NotBuilt or ShipState.GradeUp;
        State5.Active = state == ShipState.Complete;
        UnlockText.UpdateParams(LanguagesTool.GetString($"league_lv{plan.Row.UnlockArena}"));
        if (State2.Active)
        {
            bool isBuilding = state == ShipState.NotBuilt, canPress = !isBuilding || plan.CanBuild;
            Action.Value = isBuilding ? "[[garage_build]]" : "[[garage_grade_up]]";
            CostValue.Content = LanguagesTool.Number(isBuilding ? plan.BuildPrice.Gold : plan.GradePrice!.Value.Gold);
            Btn.Node.Get<ButtonTouch>().SetInteractable(canPress, "[[pieces_not_enough]]");
            Btn.Node.Get<Image>().Sprite = canPress ? "Skin/ButtonAction" : "Skin/ButtonDisabled";
            UpLvLimit.Active = !isBuilding;
            UpLvLimitText.UpdateParams($"{Config.ships_exp.All.Count(level => level.NeedQLv == plan.Ship.Grade + 1)}");
        }
        SellBtn.Interactable = plan.Pieces > 0;
        SellBtn.Node.Get<Image>().Sprite = plan.Pieces > 0 ? "Skin/ButtonPlain" : "Skin/ButtonDisabled";
    }

    /// <summary>From her stern to her bow, whichever of her weapons stands further ahead: so no line to them crosses another.</summary>
    public void Arrange(Node ship)
    {
        bool areGunsAhead = Ahead(ModuleType.MtCannon) > Ahead(ModuleType.MtTorpedo);
        (Card(ModuleType.MtCannon).AnchoredX, Card(ModuleType.MtTorpedo).AnchoredX) = areGunsAhead ? (2 * Pitch, Pitch) : (Pitch, 2 * Pitch);

        float Ahead(ModuleType module) => ship.ToLocal(ShipParts.Place(ship, module)).Z;
        Node Card(ModuleType module) => Cards[(int)module - 1].Node;
    }

    /// <param name="act">Builds her or raises her grade, as it stands.</param>
    public static Node Build(Place place, Action<ModuleType> upgrade, Action act, Action sell, out ShipModules modules)
    {
        var cards = new ShipModuleCard[ShipPlan.Modules.Count];
        var nodes = ShipPlan.Modules.Select((module, i) => ShipModuleCard.Build(module, Spot(i * Pitch, 0, 322.5f, 222), () => upgrade(module), out cards[i])).ToArray();
        var (cost, button) = (new Text(Lettering.Number), Widgets.On(act));
        var action = new LanguageLabel { Value = "[[garage_build]]" };
        modules = new ShipModules
        {
            Cards = cards, UnlockText = new LanguageLabel { Value = "[[unlock_condition]]" }, State1 = Foot("State1"), State2 = Foot("State2"), State5 = Foot("State5"),
            Action = action, CostValue = cost, Btn = button, UpLvLimitText = new LanguageLabel { Value = "[[garage_grade_levels]]" },
            UpLvLimit = new Node("Levels", Column(380)), SellBtn = Widgets.On(sell),
        };
        modules.State1.Add(Hollow(Box(720, 72), "lock", modules.UnlockText));
        modules.State2.Add(Widgets.Pressed("Btn", Box(588, 81), "Skin/ButtonAction", button,
            Widgets.Label("Text", Inset(24, 6, 240, 3), action, Lettering.Button.At(40)),
            Widgets.Price("Price", new Place(new(1, 0), new(1, 1), Right, new(-18, 0), new(216, -12)), cost, "gold", 38)));
        modules.UpLvLimit.Add(new Image("Skin/Quiet"));
        modules.UpLvLimit.Add(Widgets.Label("Text", Inset(18, 6, 18, 6), modules.UpLvLimitText, Lettering.Small.At(26).In(Palette.Parchment)));
        modules.State2.Add(modules.UpLvLimit);
        modules.State5.Add(Hollow(Box(620, 72).On(Left).At(60, 0), "crown", new LanguageLabel { Value = "[[garage_grade_top]]" }));
        modules.State5.Add(Widgets.TextButton("SellBtn", Box(480, 78).On(Right).At(-60, 0), "[[garage_sell]]", modules.SellBtn, "Plain", "parts-token", 36));
        return new Node("Modules", place) { modules, nodes, modules.State1, modules.State2, modules.State5 };
    }

    static Node Foot(string name) => new(name, new(BottomLeft, BottomRight, Bottom, new(0, -6), new(0, 81)));

    static Node Hollow(Place place, string icon, LanguageLabel text) => new("Text", place)
    {
        new Image("Skin/Plate") { TakesTouches = true }, Widgets.Icon("Icon", Box(54, 54).On(Left).At(18, 0), icon),
        Widgets.Label("Words", Inset(84, 6, 24, 6), text, Lettering.Title.At(30)),
    };
}

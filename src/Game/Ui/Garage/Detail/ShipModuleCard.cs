using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>One of a ship's four modules: what it is worth, its pieces, and what the next step costs.</summary>
public sealed class ShipModuleCard(ModuleType module) : Component
{
    const float Open = 222, Closed = 138;

    public ModuleType Module { get; } = module;
    public required Image Frame { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required CountUp Value { get; init; }
    public required Text Gain { get; init; }
    public required Text Num { get; init; }

    public required Text GoldValue { get; init; }
    public required Node Btn { get; init; }
    public required Node CompletedIcon { get; init; }

    /// <summary>Tells from which score the ram works.</summary>
    public required Node Lock { get; init; }

    /// <summary>The shop has the pieces that are missing.</summary>
    public required Node ShopIcon { get; init; }

    /// <summary>Behind the card whose button can be used.</summary>
    public required Node Light { get; init; }

    public void Draw(ShipPlan plan, bool isOther)
    {
        var (state, need) = (plan.State, plan.Need(Module));
        bool isActived = plan.Ship.Modules[(int)Module - 1].IsActived, isUsable = state == ShipState.Modules && !isActived && need.IsEnough;
        (Frame.Sprite, Icon.Sprite, Name.Value) = ($"Skin/Quality{plan.Row.Quality}", plan.Icon(Module), plan.Name(Module));
        Value.Show(plan.Value(Module), isOther);
        int gain = state switch { ShipState.Modules when !isActived => plan.ModuleGain(Module), ShipState.GradeUp => plan.GradeGain(Module), _ => 0 };
        Gain.Content = gain > 0 ? $"+{gain}" : "";
        Num.Content = state switch
        {
            ShipState.Locked or ShipState.NotBuilt => PieceNeed.Of(need.Held, plan.BuildPrice.Pieces),
            ShipState.Modules when !isActived => $"{need}",
            _ => $"×{need.Held}",
        };

        Node.Height = state == ShipState.Modules ? Open : Closed;
        Btn.Active = state == ShipState.Modules && !isActived;
        CompletedIcon.Active = state == ShipState.Modules && isActived;
        Light.Active = isUsable;
        Lock.Active = Module == ModuleType.MtHorns && RamLock.IsClosed;
        if (!Btn.Active) return;
        int price = plan.ModulePrice!.Value.Gold;
        GoldValue.Content = LanguagesTool.Number(price);
        ShopIcon.Active = !isUsable && PieceOffers.Find(plan.Ship.CfgId, Module) != null;
        bool canPay = GameData.MyPlayerInfo!.Gold >= price;
        Btn.Get<Image>().Sprite = "Skin/Button" + (ShopIcon.Active ? "Plain" : !isUsable ? "Disabled" : canPay ? "Action" : "Plain");
    }

    public static Node Build(ModuleType module, Place place, Action upgrade, out ShipModuleCard card)
    {
        var gold = new Text(Lettering.Number);
        card = new ShipModuleCard(module)
        {
            Frame = new Image("Skin/Quality1"), Icon = new Image(), Name = new LanguageLabel(), Value = new CountUp(),
            Gain = new Text(Lettering.Title.At(24).In(Palette.Confirm.Lighter(0.3f))) { Align = Align.Left },
            Num = new Text(Lettering.Number.At(27)) { Align = Align.Left }, GoldValue = gold,
            Btn = Widgets.PriceButton("Button", new(BottomLeft, BottomRight, Bottom, new(0, 18), new(-48, 66)), gold, Widgets.On(upgrade), "Action", "gold"),
            CompletedIcon = new Node("CompletedIcon", new(BottomLeft, BottomRight, Bottom, new(0, 18), new(-48, 66)))
            {
                new Image("Skin/Well"), Widgets.Icon("Check", Box(48, 48), "check"),
            },
            ShopIcon = Widgets.Icon("ShopIcon", Box(54, 54).On(Right).At(-9, 3), "shop"), Light = Widgets.Picture("Light", Box(520, 520), "Skin/Glow"),
            Lock = RamLock.Build(Box(152, 48).On(TopRight).Around(BottomRight).At(-3, 4), new LanguageLabel()),
        };
        card.Btn.Add(card.ShopIcon);
        return new Node($"{module}", place)
        {
            card, card.Light, new Node("Plate", Fill) { new Image("Skin/Plate") { TakesTouches = true } },
            new Node("Bg", Spot(21, 18, 102, 102)) { card.Frame, new Node("Icon", Inset(12, 12, 12, 12)) { card.Icon } },
            Widgets.Label("Name", Spot(138, 12, 174, 36), card.Name, Lettering.Small.At(24), Align.Left),
            new Node("Value", Box(174, 45).On(TopLeft).Around(Left).At(138, -67))
            {
                new Text(Lettering.Number.At(34)) { Align = Align.Left }, card.Value, new SnugText(), new Node("Gain", Box(72, 40).On(Right).Around(Left).At(6, -2)) { card.Gain },
            },
            Widgets.Icon("Pieces", Spot(134, 90, 34, 34), "ship-pieces"), new Node("Num", Spot(174, 88, 130, 38)) { card.Num },
            card.Btn, card.CompletedIcon, card.Lock,
        };
    }
}

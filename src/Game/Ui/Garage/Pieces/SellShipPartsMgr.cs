using static Engine.Place;

namespace Korvane;

/// <summary>A ship that needs no more pieces sells those that she has.</summary>
public sealed class SellShipPartsMgr : PieceSale
{
    public int ShipId { get; private set; }

    protected override bool IsCaptain => false;

    public void Init(MyShip ship)
    {
        ShipId = ship.CfgId;
        var plan = new ShipPlan(ship);
        var held = ShipPlan.Modules.Where(module => plan.Need(module).Held > 0).ToList();
        for (int i = 0; i < held.Count; i++)
            Goods.Add(Card(plan, held[i], Box(144, 120).On(BottomLeft).At(i % 2 * 156, (held.Count - 1 - i) / 2 * 132)));
        Begin(plan.Pieces * plan.Cost.SellGet);
    }

    protected override async Routine<int> Ask() => await MainClient.Ins!.SellShipParts(ShipId);

    static Node Card(ShipPlan plan, Msg.ModuleType module, Place place) => Widgets.QualityCard($"{module}", place, new Image($"Skin/Quality{plan.Row.Quality}"),
        Widgets.Picture("AttrIcon", Spot(9, 6, 66, 66), plan.Icon(module)),
        new Node("Num", Spot(72, 9, 66, 60)) { new Text(Lettering.Number) { Content = $"×{plan.Need(module).Held}" } },
        Widgets.Words("Name", new(BottomLeft, BottomRight, Bottom, new(0, 9), new(-16, 36)), plan.Name(module), Lettering.Title.At(25)));

    [Template("Scenes/SellShipPartsDialog")]
    static Node Build()
    {
        var (goods, tokens) = Pans();
        return Build(new SellShipPartsMgr { Value = new Text(Lettering.Number), Goods = goods, Tokens = tokens }, "[[garage_pieces]]");
    }
}

using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Pieces of one module of a ship for tokens, weighed on a balance.</summary>
public sealed class ExchangeShipPartsDetailMgr : PieceTrade
{
    public required Image Icon { get; init; }
    public required Image Frame { get; init; }
    public required Balance Balance { get; init; }
    public required Pile Tokens { get; init; }
    public required Pile Pieces { get; init; }

    public MyShip Ship { get; private set; } = null!;
    public ModuleType Type { get; private set; }

    public void Init(MyShip ship, ModuleType type)
    {
        (Ship, Type) = (ship, type);
        var plan = new ShipPlan(ship);
        (Icon.Sprite, Frame.Sprite) = (plan.Icon(type), $"Skin/Quality{plan.Row.Quality}");
        Begin(plan.Name(type), plan.Need(type), GameData.MyPlayerInfo!.ShipPartsToken, plan.Cost.NeedToken);
    }

    protected override async Routine<string?> Buy(int num) => await MainClient.Ins!.ExchangeShipParts(Ship.CfgId, Type, num) switch
    {
        ExchangeShipPartsA.Types.Rlt.Success => null,
        ExchangeShipPartsA.Types.Rlt.ErrNotEnoughToken => "[[exchange_parts_token_not_enough]]",
        _ => "[[refused]]",
    };

    protected override void Weigh(int num, int cost)
    {
        base.Weigh(num, cost);
        Tokens.Show("Icon/parts-token", cost);
        Pieces.Show("Icon/ship-pieces", num);
        if (Node.World != null) Balance.Swing(3);
    }

    [Template("Scenes/ExchangeShipPartsDetailDialog")]
    static Node Build()
    {
        Pile tokens = new() { Largest = 87 }, pieces = new() { Largest = 111 };
        var balance = Balance.Build(Box(0, 0).On(Top).At(0, -138), out var scales, new Node("Tokens", Balance.Load) { tokens }, new Node("Pieces", Balance.Load) { pieces });
        var dialog = new ExchangeShipPartsDetailMgr
        {
            Icon = new Image(), Frame = new Image("Skin/Quality1"), Balance = scales, Tokens = tokens, Pieces = pieces,
        };
        return Build(dialog, "parts-token",
            Widgets.Picture("Light", Box(960, 960).On(Top).At(0, 174), "Skin/Halo"), balance,
            new Node("Part", Box(168, 168).On(Top).At(0, -222)) { dialog.Frame, new Node("Icon", Inset(24, 24, 24, 24)) { dialog.Icon } },
            new Node("Progress", Box(186, 66).On(Top).At(0, -402)) { new Image("Skin/Well"), new Node("Text", Inset(12, 0, 12, 0)) { dialog.ProgressText } });
    }
}

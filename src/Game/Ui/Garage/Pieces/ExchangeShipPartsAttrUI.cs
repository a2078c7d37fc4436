using Msg;

namespace Korvane;

/// <summary>One module of the chosen ship: her piece of the picture, or the gap it leaves.</summary>
public sealed class ExchangeShipPartsAttrUI(ModuleType type) : Component
{
    ShipPlan _plan = null!;

    public ModuleType Type { get; } = type;
    public required Image Piece { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Text ProgressText { get; init; }
    public required Text Cost { get; init; }

    public void Init(ShipPlan plan)
    {
        _plan = plan;
        var need = plan.Need(Type);
        bool isThere = need.IsTop || need.IsEnough || plan.Ship.Modules[(int)Type - 1].IsActived;
        Piece.Sprite = isThere ? $"Piece{(int)Type}/{ShipResources.GetBigShipSprById(plan.Row.Id)}" : $"Skin/Gap{(int)Type}";
        Icon.Sprite = plan.Icon(Type);
        Name.Value = plan.Name(Type);
        ProgressText.Content = $"{need}";
        Cost.Content = LanguagesTool.Number(plan.Cost.NeedToken);
    }

    public void OnClick() => PieceTrade.Offer<ExchangeShipPartsDetailMgr>(
        _plan.Need(Type), "[[exchange_ship_parts_max_tips]]", GameData.MyPlayerInfo!.ShipPartsToken, _plan.Cost.NeedToken, trade => trade.Init(_plan.Ship, Type));
}

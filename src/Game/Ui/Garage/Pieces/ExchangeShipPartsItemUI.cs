namespace Korvane;

/// <summary>A ship to choose.</summary>
public sealed class ExchangeShipPartsItemUI : Component, ICell
{
    MyShip _ship = null!;

    public required Image Bg { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Node Selected { get; init; }

    public void ScrollCellIndex(int index)
    {
        if (ExchangeShipPartsMgr.Ins is not { } dialog) return;
        _ship = dialog.Ships[index];
        var plan = new ShipPlan(_ship);
        (Bg.Sprite, Icon.Sprite, Name.Value) = ($"Skin/Quality{plan.Row.Quality}", ShipResources.GetShopShipSprById(_ship.CfgId), plan.Row.Name);
        Selected.Active = _ship == dialog.Chosen;
    }

    public void OnClick()
    {
        SoundMgr.Play("ButtonOn");
        ExchangeShipPartsMgr.Ins?.Choose(_ship);
    }
}

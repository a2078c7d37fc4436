namespace Korvane;

/// <summary>A skin on the line, or the ship's own look.</summary>
public sealed class ShipSkinItemUI(ShipChangeSkinUI mgr) : Component, ICell
{
    int _skin;

    public required Image Bg { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Node Dot { get; init; }
    public required Node Lock { get; init; }
    public required Node Selected { get; init; }
    public required Node Card { get; init; }

    public void ScrollCellIndex(int index)
    {
        _skin = mgr.Skins[index];
        var own = GameData.AllShipSkins.GetValueOrDefault(_skin);
        var row = Config.ship_skin.Find(_skin);
        Bg.Sprite = $"Skin/Quality{row?.Quality ?? 1}";
        Icon.Sprite = ShipChangeSkinUI.Picture(row, mgr.ShipId, mgr.Type);
        Name.Value = row?.Name ?? "[[default]]";
        Lock.Active = row != null && own is not { Own: true };
        Dot.Active = own is { IsNew: true };
        Selected.Active = _skin == mgr.CurSkin;
        // As things hang on a line: none quite straight, and lower towards its middle.
        Card.Roll = (index * 7 % 5 - 2) * 0.9f;
    }

    public void OnClick() => mgr.OnClickItem(_skin);
}

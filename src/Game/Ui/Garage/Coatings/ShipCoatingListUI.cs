namespace Korvane;

/// <summary>What a ship's hull can be coated with stands on a workbench before her.</summary>
public sealed partial class ShipCoatingListUI : Component
{
    public required ShipCoatingItemUI[] Items { get; init; }
    public required ShipCoatingDetailUI Detail { get; init; }

    public int ShipId { get; private set; }

    /// <summary>From 1.</summary>
    public int CurCoating { get; private set; } = 1;

    /// <summary>Told what is tried on.</summary>
    public required Action<int> Chosen { get; init; }

    public void Init(int shipId)
    {
        ShipId = shipId;
        CurCoating = Math.Max(1, GameData.AllShips[shipId].CoatingId);
        Draw();
    }

    public void OnClickItem(int coating)
    {
        SoundMgr.Play("ButtonOn");
        if (coating == CurCoating) return;
        CurCoating = coating;
        Chosen(coating);
        Draw();
    }

    public void Draw()
    {
        if (ShipId == 0) return;
        foreach (var item in Items) item.Draw(GameData.AllShips[ShipId], item.Coating == CurCoating);
        Detail.Draw(ShipId, CurCoating);
    }
}

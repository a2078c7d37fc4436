namespace Korvane;

/// <summary>An item that was picked up and still works, with its seconds.</summary>
public sealed class BattleItemUI : Component
{
    Number _shown;

    public required int Id { get; init; }
    public required Node Sign { get; init; }
    public required Text Seconds { get; init; }

    protected override void OnFrame()
    {
        float left = BattleInfo.Ins.GameOver ? 0 : PVPMgr.Ins.MyShipControl.GetItemCd(Id);
        if (Sign.Active != left > 0) Sign.Active = left > 0;
        if (left > 0) _shown.Write(Seconds, (int)MathF.Ceiling(left));
    }
}

namespace Korvane;

/// <summary>A dialog about one chest. While it is open, the chests' own camera is on.</summary>
public abstract class ChestDialog : BaseDialog
{
    public required ChestPortrait Portrait { get; init; }

    protected static MenuMgr Menu => MenuMgr.Ins!;

    public void Close() => CloseAnim("ButtonOff");

    public void CloseWithoutSound() => CloseAnim();

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is { } menu) menu.PCam.Active = false;
    }
}

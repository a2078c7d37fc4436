namespace Korvane;

/// <summary>A dialog about one chest that was won. While it is open, the chests' own camera is on.</summary>
public abstract class ChestDialog : BaseDialog
{
    public required ChestPortrait Portrait { get; init; }

    /// <summary>What haste costs.</summary>
    public required Text NeedDiamond { get; init; }

    protected static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>Gems that it costs now.</summary>
    protected int Price { get; private set; } = -1;

    public void Close() => CloseAnim("ButtonOff");

    public void CloseWithoutSound() => CloseAnim();

    protected void SetPrice(int seconds)
    {
        int price = ChestSlot.Price(seconds);
        if (price == Price) return;
        Price = price;
        NeedDiamond.Content = $"{price}";
    }

    /// <summary>Its name, with the league's where it has a place for that.</summary>
    protected static void Name(LanguageLabel label, MyChest chest)
    {
        label.Value = $"[[chest{chest.BoxId - 2}]]";
        label.UpdateParams(LanguagesTool.GetString($"league_lv{chest.Arena}"));
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is { } menu) menu.PCam.Active = false;
    }
}

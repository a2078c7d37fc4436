namespace Korvane;

/// <summary>About a chest that was won. Gems open it before its time.</summary>
public abstract class WonChestDialog : ChestDialog
{
    /// <summary>What haste costs.</summary>
    public required Text NeedDiamond { get; init; }

    /// <summary>Gems that it costs now.</summary>
    protected int Price { get; private set; } = -1;

    protected void SetPrice(int seconds)
    {
        int price = Hurry.Gems(seconds);
        if (price == Price) return;
        Price = price;
        NeedDiamond.Content = LanguagesTool.Number(price);
    }

    /// <summary>Its name, with the league's where it has a place for that.</summary>
    protected static void Name(LanguageLabel label, MyChest chest)
    {
        label.Value = $"[[chest{chest.BoxId - 2}]]";
        label.UpdateParams(LanguagesTool.GetString($"league_lv{chest.Arena}"));
    }
}

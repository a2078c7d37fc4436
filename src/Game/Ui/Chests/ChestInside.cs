namespace Korvane;

/// <summary>What a chest holds: gold, pieces, and how many of them are rare, epic and legendary at least. All dialogs about chests have it.</summary>
public sealed class ChestInside : Component
{
    const float Spacing = 163, CellWidth = 147, OpenTime = 0.15f, CloseTime = 0.08f;

    Job? _bubble;

    /// <summary>Gold, all pieces, and those of the three better kinds.</summary>
    public required IReadOnlyList<Node> Cells { get; init; }
    public required IReadOnlyList<Text> Nums { get; init; }

    /// <summary>Pieces of ships, or of captains.</summary>
    public required IReadOnlyList<Image> CardIcons { get; init; }

    /// <summary>Marks on what counts twice.</summary>
    public required IReadOnlyList<Node> X2 { get; init; }

    /// <summary>The chance of each better kind, line by line in the bubble.</summary>
    public required IReadOnlyList<Text> CardDropRates { get; init; }

    public required Node Tips { get; init; }

    /// <summary>Whether the bubble is open, or about to be.</summary>
    public bool IsShow { get; private set; }

    public void Fill(ChestContents chest, bool isMvp)
    {
        int[] amounts = [chest.Gold, chest.Pieces, chest.Rare, chest.Epic, chest.Legend];
        int shown = 0;
        for (int i = 0; i < amounts.Length; i++)
        {
            Cells[i].Active = i < 2 || amounts[i] > 0;
            Nums[i].Content = i == 0 ? LanguagesTool.Number(amounts[i]) : $"× {amounts[i]}";
            if (Cells[i].Active) Cells[i].AnchoredX = shown++ * Spacing;
        }
        Node.Scale = Math.Min(1, Node.Width / (shown * Spacing - Spacing + CellWidth));
        foreach (var icon in CardIcons) icon.Sprite = chest.IsCaptains ? "Icon/captain-pieces" : "Icon/ship-pieces";
        foreach (var mark in X2) mark.Active = isMvp;

        string?[] rates = [chest.RareChance, chest.EpicChance, chest.LegendChance];
        for (int i = 0; i < rates.Length; i++)
        {
            CardDropRates[i].Content = rates[i] ?? "";
            CardDropRates[i].Node.Parent!.Active = rates[i] != null;
        }
    }

    /// <summary>Opens or closes the bubble with the chances, from wherever it is now.</summary>
    public void ShowTips(bool show)
    {
        IsShow = show;
        SoundMgr.Play(show ? "ButtonOn" : "ButtonOff");
        _bubble?.Stop();
        _bubble = Tips.ScaleTo(show ? 1 : 0, show ? OpenTime : CloseTime).Eased(Ease.Linear);
    }
}

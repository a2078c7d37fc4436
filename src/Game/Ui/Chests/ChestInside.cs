namespace Korvane;

/// <summary>What a chest holds: gold, pieces, and how many of them are rare, epic and legendary at least. All dialogs about chests have it.</summary>
public sealed class ChestInside : Component
{
    const int OneRow = 3;
    const float Spacing = 163, CellWidth = 147, CellHeight = 246, RowSpacing = 270, Largest = 1.4f, OpenTime = 0.15f, CloseTime = 0.08f;

    Job? _bubble;

    /// <summary>Holds the cells, in the middle and as large as they find room.</summary>
    public required Node Table { get; init; }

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
        for (int i = 0; i < amounts.Length; i++)
        {
            Cells[i].Active = i < 2 || amounts[i] > 0;
            Nums[i].Content = i == 0 ? LanguagesTool.Number(amounts[i]) : $"× {amounts[i]}";
        }
        Arrange([.. Cells.Where(cell => cell.Active)]);
        foreach (var icon in CardIcons) icon.Sprite = chest.IsCaptains ? "Icon/captain-pieces" : "Icon/ship-pieces";
        foreach (var mark in X2) mark.Active = isMvp;

        string?[] rates = [chest.RareChance, chest.EpicChance, chest.LegendChance];
        for (int i = 0; i < rates.Length; i++)
        {
            CardDropRates[i].Content = rates[i] ?? "";
            CardDropRates[i].Node.Parent!.Active = rates[i] != null;
        }
    }

    /// <summary>In two rows where there is room for them, and more than one can be read in.</summary>
    void Arrange(Node[] cells)
    {
        int rows = cells.Length > OneRow && Node.Height > CellHeight + 0.8f * RowSpacing ? 2 : 1, columns = (cells.Length + rows - 1) / rows;
        foreach (var (i, cell) in cells.Index())
        {
            int row = i / columns, missing = Math.Max(0, (row + 1) * columns - cells.Length);
            cell.Anchored = new((i % columns + missing / 2f) * Spacing, -row * RowSpacing);
        }
        Table.Size = new(columns * Spacing - Spacing + CellWidth, (rows - 1) * RowSpacing + CellHeight);
        Table.Scale = Math.Min(Largest, Math.Min(Node.Width / Table.Width, Node.Height / Table.Height));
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

namespace Korvane;

/// <summary>A look into a chest before it is bought or taken.</summary>
public abstract class ChestContentsDialog : ChestDialog
{
    public ChestInside Contents { get; init; } = ChestDialogs.Contents(ChestDialogs.WholeHeight);
    public LanguageLabel BoxName { get; } = new();
    public LanguageLabel League { get; } = new();

    protected int ChestId { get; private set; }

    /// <param name="league">Whose goods it holds; mostly the player's own.</param>
    /// <param name="name">A key.</param>
    protected void Present(int chestId, int league, string name)
    {
        ChestId = chestId;
        var chest = ChestContents.Of(chestId, league);
        Portrait.Fill(chest.Grade, chest.IsCaptains, isMvp: false);
        Contents.Fill(chest, isMvp: false);
        (BoxName.Value, League.Value) = (name, $"[[league_lv{league}]]");
    }
}

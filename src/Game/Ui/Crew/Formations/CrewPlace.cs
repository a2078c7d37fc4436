namespace Korvane;

/// <summary>Three rows of ten places: the deck, the guns and the special weapon. Each row opens from its first place on.</summary>
public static class CrewPlace
{
    public const int Rows = 3, PerRow = 10, Count = Rows * PerRow;

    /// <param name="place">From 0.</param>
    public static int RowOf(int place) => place / PerRow;

    /// <summary>The row that opens next by the player's level, from 0: the one with the fewest open places.</summary>
    public static int LevelRow(IReadOnlyList<int> open) => Enumerable.Range(0, Rows).MinBy(row => open[row]);

    /// <param name="crewId">Who serves there, 0 for nobody.</param>
    public static CrewPlaceState StateOf(int place, int crewId, IReadOnlyList<int> open)
    {
        int row = RowOf(place), ahead = place % PerRow - open[row];
        return crewId != 0 ? CrewPlaceState.Taken
            : ahead < 0 ? CrewPlaceState.Free
            : ahead > 0 ? CrewPlaceState.Locked
            : row == LevelRow(open) ? CrewPlaceState.Next : CrewPlaceState.ForGems;
    }
}

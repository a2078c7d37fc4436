namespace Korvane;

/// <summary>A cell of a list that is written by its screen.</summary>
public sealed class Cell(Action<int> write) : Component, ICell
{
    public void ScrollCellIndex(int index) => write(index);
}

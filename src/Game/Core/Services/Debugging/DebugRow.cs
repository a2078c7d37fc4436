namespace Korvane;

/// <summary>One message in the list; a click shows where it came from.</summary>
sealed class DebugRow : Component, ICell, IClick
{
    int _index;

    public required DebuggerComponent Debugger { get; init; }
    public required Text Text { get; init; }

    public void ScrollCellIndex(int index)
    {
        _index = index;
        (Text.Content, Text.Color) = Debugger.Describe(index);
    }

    void IClick.OnClick(Pointer pointer) => Debugger.Select(_index);
}

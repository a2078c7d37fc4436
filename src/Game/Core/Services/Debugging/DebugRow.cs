namespace Korvane;

/// <summary>One message in the list; a click shows where it came from.</summary>
sealed class DebugRow(DebuggerComponent debugger, Text text) : Component, ICell, IClick
{
    int _index;

    public void ScrollCellIndex(int index)
    {
        _index = index;
        (text.Content, text.Color) = debugger.Describe(index);
    }

    void IClick.OnClick(Pointer pointer) => debugger.Select(_index);
}

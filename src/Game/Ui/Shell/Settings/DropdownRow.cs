namespace Korvane;

sealed class DropdownRow : Component, ICell, IClick
{
    int _option;

    public required Text Name { get; init; }
    public required Image Plate { get; init; }

    Dropdown Dropdown => Node.FindAbove<Dropdown>()!;

    public void ScrollCellIndex(int index)
    {
        _option = index;
        bool isChosen = index == Dropdown.Value;
        Name.Content = Dropdown.Options[index];
        Plate.Mark(isChosen);
    }

    void IClick.OnClick(Pointer pointer) => Dropdown.Choose(_option);
}

using static Engine.Place;

namespace Korvane;

/// <summary>Each ship has a ranking of her own.</summary>
public sealed class PveFmRankBtnItemUI : Component, ICell
{
    Func<int> _current = null!;
    int _shipId;

    public required Image Card { get; init; }
    public required Image ShipIcon { get; init; }

    public static Node Build(Func<int> current, Action<int> choose)
    {
        var tab = new PveFmRankBtnItemUI { Card = new Image("Skin/Row"), ShipIcon = new Image(), _current = current };
        return new Node("Ship", Column(114).On(Left)) { tab, tab.Card, Widgets.On(() => choose(tab._shipId)), new Node("Icon", Inset(9, 12, 9, 12)) { tab.ShipIcon } };
    }

    public void ScrollCellIndex(int index)
    {
        _shipId = index + 1;
        Card.Mark(_shipId == _current());
        ShipIcon.Sprite = ShipResources.GetShipSprById(_shipId);
    }
}

using static Engine.Place;

namespace Korvane;

/// <summary>Something on a shelf of the trunk.</summary>
public sealed class CustomizePackItem : Component
{
    public required PrizeCard Card { get; init; }

    /// <summary>Around the chosen one.</summary>
    public required Node Chosen { get; init; }

    public required Node Mark { get; init; }

    public void Show(Prize prize, int quality, bool isBought, bool isChosen)
    {
        (Card.Prize, Card.IsTaken, Chosen.Active, Mark.Active) = (prize, isBought, isChosen, isChosen);
        Card.Frame.Sprite = $"Skin/Quality{quality}";      // the lower the shelf, the finer
    }

    public static Node Build(string name, Place place, Action choose, out CustomizePackItem item)
    {
        var card = Widgets.Prize("Card", Spot(0, 0, place.Size.X, place.Size.Y), out var prize);
        card.Add(Widgets.On(choose));
        card.Add(new ButtonTouch { Img = prize.Frame, NormalColor = Color.White, DisabledColor = Color.White });
        item = new CustomizePackItem
        {
            Card = prize, Chosen = Widgets.Picture("Light", Fill, "Skin/Chosen"),
            Mark = Widgets.Icon("ComplatedIcon", Box(66, 66).On(TopRight).Around(Middle).At(-18, -18), "check"),
        };
        return new Node(name, place) { item, item.Chosen, card, item.Mark };
    }
}

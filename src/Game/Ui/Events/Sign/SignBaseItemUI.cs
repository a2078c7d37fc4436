using static Engine.Place;

namespace Korvane;

/// <summary>A card that lies face down until it is turned over.</summary>
public sealed class SignBaseItemUI : Component
{
    /// <summary>Face up.</summary>
    public bool IsOpen { get; private set; }

    public bool IsChosen { get; set; }

    public required PrizeCard Content { get; init; }
    public required Node Back { get; init; }

    public void Init(Prize prize)
    {
        (Content.Prize, Content.Node.Active, Back.Active) = (prize, false, true);
        (IsOpen, IsChosen) = (false, false);
    }

    public void Open() => (IsOpen, Content.Node.Active, Back.Active) = (true, true, false);

    public static Node Build(Place place, Action<SignBaseItemUI> choose, Action<SignBaseItemUI> receive, out SignBaseItemUI card)
    {
        SignBaseItemUI made = null!;
        var content = Widgets.Prize("Content", Spot(0, 0, place.Size.X, place.Size.Y), out var prize);
        var back = Widgets.Pressed("Back", Fill, "Skin/Quality2", Widgets.On(() => (made.IsChosen ? receive : choose)(made)), Widgets.Icon("Icon", Box(216, 216), "gift"));
        card = made = new SignBaseItemUI { Content = prize, Back = back };
        return new Node("Card", place) { made, new Group(), content, back };
    }
}

using static Engine.Place;

namespace Korvane;

/// <summary>Room in the trunk for one thing of a level.</summary>
public sealed class CustomizePackAddItem : Component
{
    public required Image Place { get; init; }
    public required Node Reward { get; init; }
    public required Image Icon { get; init; }
    public required Text Num { get; init; }
    public required Node AddIcon { get; init; }

    public void Show(Prize? prize)
    {
        Place.Sprite = prize == null ? "Skin/TrunkPlace" : "Skin/TrunkPlaceFull";
        (Reward.Active, AddIcon.Active) = (prize != null, prize == null);
        if (prize is { } thing) (Icon.Sprite, Num.Content) = (thing.Sprite, thing.Amount);
    }

    protected override void OnStarted() => _ = AddIcon.Get<Image>().FadeTo(0.5f, 2).Eased(Ease.Linear).Looping(Loop.PingPong);

    public static Node Build(Place place, out CustomizePackAddItem slot)
    {
        slot = new CustomizePackAddItem
        {
            Place = new Image("Skin/TrunkPlace"), Reward = new Node("Reward", Fill), Icon = new Image(), Num = new Text(Lettering.Number.At(60)),
            AddIcon = Widgets.Icon("AddIcon", Box(108, 108), "plus"),
        };
        slot.Reward.Add((Node[])[new Node("Icon", Inset(24, 12, 192, 12)) { slot.Icon }, new Node("Text", Inset(228, 24, 18, 24)) { slot.Num }]);
        return new Node("AddItem", place) { slot, slot.Place, slot.Reward, slot.AddIcon };
    }
}

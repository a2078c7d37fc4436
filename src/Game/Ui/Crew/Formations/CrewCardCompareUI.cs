using static Engine.Place;

namespace Korvane;

/// <summary>Who serves now, and who would come instead. It takes the room of all decks.</summary>
public sealed class CrewCardCompareUI : Component
{
    public required Side Card1 { get; init; }
    public required Side Card2 { get; init; }

    /// <summary>Until somebody is picked.</summary>
    public required Image Free { get; init; }

    /// <param name="picked">0 for nobody yet.</param>
    public void Show(int placed, int picked)
    {
        Card1.Show(placed);
        Card2.Show(picked);
        Free.Node.Active = picked == 0;
        Free.Sprite = $"Skin/CrewPlace{Sailors.Of(placed).Color}";
    }

    /// <param name="place">At least 1002 wide and 540 high.</param>
    public static CrewCardCompareUI Build(Place place)
    {
        var compare = new CrewCardCompareUI
        {
            Card1 = Side.Build("Card1", "[[crew_on_duty]]", Row(258), Palette.Parchment), Card2 = Side.Build("Card2", "[[crew_instead]]", Row(258).At(0, -282), Palette.Confirm.Lighter(0.4f)),
            Free = new Image(),
        };
        _ = new Node("Compare", place)
        {
            compare, compare.Card1.Node, compare.Card2.Node, new Node("Free", Spot(24, 296, 207, 230)) { compare.Free, Widgets.Icon("Plus", Box(96, 96), "plus") },
            Widgets.Icon("Arrow", Spot(99, 242, 57, 57), "arrow-down"),
        };
        return compare;
    }

    public sealed class Side : Component
    {
        /// <summary>All that tells of somebody.</summary>
        public required Node Sailor { get; init; }

        public required CrewCardUI Face { get; init; }
        public required LanguageLabel Name { get; init; }
        public required GiftPlate[] Gifts { get; init; }

        /// <param name="id">0 leaves the place empty.</param>
        public void Show(int id)
        {
            Sailor.Active = id != 0;
            if (id == 0) return;
            var row = Sailors.Of(id);
            Face.Show(row);
            Name.Value = Sailors.Name(id);
            GiftPlate.Show(Gifts, row);
        }

        public static Side Build(string name, string head, Place place, Color value)
        {
            var side = new Side
            {
                Sailor = new Node("Sailor", Fill), Face = CrewCardUI.Make(), Name = new LanguageLabel(),
                Gifts = [GiftPlate.Build("Attr1", Spot(264, 114, 348, 126), onParchment: false), GiftPlate.Build("Attr2", Spot(630, 114, 348, 126), onParchment: false)],
            };
            side.Sailor.Add(new Node("CardPos", Spot(24, 14, 207, 230)) { side.Face.Node });
            side.Sailor.Add(Widgets.Label("Name", Spot(264, 48, 714, 60), side.Name, Lettering.Title.At(44), Align.Left));
            foreach (var gift in side.Gifts)
            {
                gift.Value.Color = value;
                side.Sailor.Add(gift.Node);
            }
            _ = new Node(name, place)
            {
                side, new Image("Skin/CrewRoom"),
                Widgets.Words("Head", Spot(264, 15, 714, 36), head, Lettering.Small.At(26).In(Palette.ParchmentShade), Align.Left), side.Sailor,
            };
            return side;
        }
    }
}

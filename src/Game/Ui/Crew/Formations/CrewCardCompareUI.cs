using static Engine.Place;

namespace Korvane;

/// <summary>Who serves now, and who would come instead.</summary>
public sealed class CrewCardCompareUI : Component
{
    public required Side Card1 { get; init; }
    public required Side Card2 { get; init; }

    /// <summary>Until somebody is picked.</summary>
    public required Node Tips { get; init; }

    /// <param name="picked">0 for nobody yet.</param>
    public void Show(int placed, int picked)
    {
        Card1.Show(placed);
        Card2.Node.Active = picked != 0;
        Tips.Active = picked == 0;
        if (picked != 0) Card2.Show(picked);
    }

    public static CrewCardCompareUI Build()
    {
        var compare = new CrewCardCompareUI
        {
            Card1 = Side.Build("Card1", "[[crew_on_duty]]", new(TopLeft, new(0.5f, 1), Top, default, new(-24, 300)), Palette.ParchmentShade),
            Card2 = Side.Build("Card2", "[[crew_instead]]", new(new(0.5f, 1), TopRight, Top, default, new(-24, 300)), Palette.Confirm.Lighter(0.4f)),
            Tips = Widgets.Words("Tips", new(new(0.5f, 1), TopRight, Top, new(0, -60), new(-48, 150)), "[[crew_waiting]]", Lettering.Body.At(28).In(Palette.Parchment)),
        };
        _ = new Node("Compare", new(TopLeft, TopRight, Top, new(0, -21), new(-48, 309))) { compare, compare.Card1.Node, compare.Card2.Node, compare.Tips, Widgets.Icon("Arrow", Box(54, 54).On(Top).At(0, -72), "arrow-right") };
        return compare;
    }

    public sealed class Side : Component
    {
        public required CrewCardUI Face { get; init; }
        public required LanguageLabel Name { get; init; }
        public required GiftLine[] Gifts { get; init; }

        public void Show(int id)
        {
            var row = Sailors.Of(id);
            Face.Show(row);
            Name.Value = Sailors.Name(id);
            GiftLine.Show(Gifts, row);
        }

        public static Side Build(string name, string head, Place place, Color value)
        {
            var side = new Side { Face = CrewCardUI.Make(), Name = new LanguageLabel { Case = CharCase.None }, Gifts = [GiftLine.Make(21, Palette.ParchmentShade, value), GiftLine.Make(21, Palette.ParchmentShade, value)] };
            _ = new Node(name, place)
            {
                side, Widgets.Words("Head", Row(33), head, Lettering.Small.At(24)),
                new Node("CardPos", Box(108, 120).On(Top).At(0, -36)) { side.Face.Node },
                Widgets.Label("Name", new(TopLeft, TopRight, Top, new(0, -159), new(0, 39)), side.Name, Lettering.Title.At(30)),
                side.Gifts[0].Stack("Attr1", new(TopLeft, TopRight, Top, new(0, -198), new(0, 54))), side.Gifts[1].Stack("Attr2", new(TopLeft, TopRight, Top, new(0, -252), new(0, 54))),
            };
            return side;
        }
    }
}

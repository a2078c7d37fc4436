using static Engine.Place;

namespace Korvane;

public sealed partial class ShipCoatingListUI
{
    /// <summary>The bench below the ship, and the sheet on the right.</summary>
    public static (Node Left, Node Right) Build(Action<int> chosen, out ShipCoatingListUI coatings)
    {
        ShipCoatingListUI bench = null!;
        int count = Config.coating.All.Count;
        var items = new ShipCoatingItemUI[count];
        float width = (1308 - 36 * (count - 1)) / (float)count;
        var pots = items.Select((_, i) => Pot(i + 1, Spot(36 + i * (width + 36), 48, width, 126), () => bench.OnClickItem(i + 1), out items[i])).ToArray();
        var (right, detail) = Detailed();
        bench = coatings = new ShipCoatingListUI { Items = items, Detail = detail, Chosen = chosen };
        return (new Node("CoatingLeftPanel", Fill)
        {
            bench,
            new Node("Bench", Area(0, 870, 1380, 210, BottomLeft))
            {
                new Node("Front", Inset(-40, -40, 0, 12)) { new Image("Skin/Planks") { TakesTouches = true } },
                Widgets.Picture("Board", new(TopLeft, TopRight, Top, new(-12, 12), new(40, 42)), "Skin/Pier"), pots,
            },
        }, right);
    }

    static Node Pot(int coating, Place place, Action chosen, out ShipCoatingItemUI item)
    {
        item = new ShipCoatingItemUI(coating)
        {
            Bg = new Image("Skin/Row"), Light = Widgets.Picture("Light", Box(580, 580).On(Top).At(0, 440), "Skin/Glow"), Name = new Text(Lettering.Chapter.At(40).In(Palette.Parchment)),
            TimeText = new LanguageLabel(),
        };
        return new Node($"Coating{coating}", place)
        {
            item, item.Light,
            Widgets.Pressed("Press", Inset(0, 0, 0, -288), null, Widgets.On(chosen),
                Widgets.Picture("Pot", new(TopLeft, TopRight, Top, new(0, 0), new(-48, 260)), ShipResources.GetShipSkin($"coating_{coating}")),
                new Node("Row", new(BottomLeft, BottomRight, Bottom, default, new(0, 126)))
                {
                    item.Bg, new Node("Name", new(TopLeft, TopRight, Top, new(0, -12), new(-40, 54))) { item.Name, new LanguageLabel { Value = $"[[coating_name{coating}]]" } },
                    Widgets.Label("Time", new(BottomLeft, BottomRight, Bottom, new(0, 12), new(-40, 40)), item.TimeText, Lettering.Body.At(28)),
                }),
        };
    }

    static (Node, ShipCoatingDetailUI) Detailed()
    {
        ShipCoatingDetailUI detail = null!;
        detail = new ShipCoatingDetailUI
        {
            Name = new LanguageLabel(), Strength = new Text(Lettering.Chapter.At(32)) { Align = Align.Left }, Speed = new Text(Lettering.Chapter.At(32)) { Align = Align.Left },
            TimeText = new LanguageLabel { Value = "[[coating_time]]" },
            Cost = new Text(Lettering.Number), UseBtn = Widgets.On(() => detail.Use()),
            ContinueText = new Node("Note", Spot(48, 528, 372, 150))
            {
                Widgets.Picture("Line", Row(3), "Skin/Line"), Widgets.Words("Text", Inset(0, 18, 0, 0), "[[coating_note]]", Lettering.Body.At(27), Align.Left),
            },
        };
        var paper = new Node("Paper", Area(1416, 156, 468, 708, TopRight))
        {
            new Image("Skin/Card") { TakesTouches = true }, Widgets.Picture("Pin", Box(30, 30).On(Top).At(0, -12), "Skin/Badge"),
            Widgets.Label("Name", Spot(36, 54, 396, 66), detail.Name, Lettering.Chapter.At(50)), Widgets.Picture("Line1", Spot(48, 132, 372, 3), "Skin/Line"),
            new Node("Effects", Spot(48, 156, 372, 0))
            {
                new Stack { Spacing = 12 },
                Effect("Strength", "armour", new Node("Text", Inset(108, 0, 0, 0)) { detail.Strength }),
                Effect("Speed", "speed", new Node("Text", Inset(108, 0, 0, 0)) { detail.Speed }),
                Effect("Time", "clock", Widgets.Label("Text", Inset(108, 0, 0, 0), detail.TimeText, Lettering.Chapter.At(44), Align.Left)),
            },
            detail.ContinueText,
        };
        paper.Roll = -1.4f;
        return (new Node("CoatingRightPanel", Fill)
        {
            detail, paper, Widgets.RoundButton("Rules", Area(1818, 126, 78, 78, TopRight), "help", Widgets.On(() => detail.ShowRules())),
            Widgets.PriceButton("Use", Area(1416, 900, 468, 144, BottomRight), detail.Cost, detail.UseBtn, "Action"),
        }, detail);
    }

    static Node Effect(string name, string icon, Node text) => new(name, Row(108)) { Widgets.Icon("Icon", Box(84, 84).On(Left), icon), text };
}

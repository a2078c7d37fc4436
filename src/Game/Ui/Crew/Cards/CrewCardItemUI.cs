using static Engine.Place;

namespace Korvane;

/// <summary>A sailor in a list: his card, what he makes better, and how many of him there are.</summary>
public sealed class CrewCardItemUI : Component
{
    public const float Height = 144;

    public required CrewCardUI Card { get; init; }
    public required LanguageLabel Name { get; init; }
    public required GiftLine[] Gifts { get; init; }
    public required Text Num { get; init; }
    public required Image Bg { get; init; }

    /// <summary>Lies over a sailor whom nobody can send for.</summary>
    public required Node Mask { get; init; }

    public int CrewId { get; private set; }

    public void Init(int id, int own, bool isChosen = false)
    {
        CrewId = id;
        var row = Sailors.Of(id);
        Card.Show(row);
        Name.Value = Sailors.Name(id);
        GiftLine.Show(Gifts, row);
        Num.Content = $"×{own}";
        Num.Color = own > 0 ? Palette.Confirm.Darker(0.2f) : Palette.Wood;
        Mask.Active = own == 0;
        Bg.Color = isChosen ? Palette.Gold.Lighter(0.55f) : Color.White;
    }

    /// <param name="pressed">Told which sailor.</param>
    public static Node Build(string name, Place place, out CrewCardItemUI item, Action<int> pressed)
    {
        var cell = item = new CrewCardItemUI
        {
            Card = CrewCardUI.Make(), Name = new LanguageLabel(), Num = new Text(Lettering.Chapter.At(34)) { Align = Align.Right }, Bg = new Image("Skin/Card"),
            Gifts = [GiftLine.Make(22, Palette.Wood.Darker(0.2f), Palette.Ink), GiftLine.Make(22, Palette.Wood.Darker(0.2f), Palette.Ink)],
            Mask = new Node("Mask", Fill) { new Image("Skin/Card") { Color = Palette.OwnSail.Mix(Palette.SeaDeep, 0.3f) with { A = 0.55f } } },
        };
        return new Node(name, place)
        {
            cell,
            Widgets.Pressed("Press", Fill, null, Widgets.On(() => pressed(cell.CrewId)),
                new Node("Bg", Fill) { cell.Bg },
                new Node("CardPos", Spot(15, 12, 108, 120)) { cell.Card.Node },
                Widgets.Label("Name", new(TopLeft, TopRight, TopLeft, new(138, -12), new(-228, 42)), cell.Name, Lettering.Chapter.At(30), Align.Left),
                new Node("Num", Box(84, 42).On(TopRight).At(-15, -12)) { cell.Num },
                cell.Gifts[0].Place("Attr1", new(TopLeft, TopRight, TopLeft, new(138, -57), new(-153, 36))),
                cell.Gifts[1].Place("Attr2", new(TopLeft, TopRight, TopLeft, new(138, -93), new(-153, 36))),
                cell.Mask),
        };
    }
}

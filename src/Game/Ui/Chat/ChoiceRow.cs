using static Engine.Place;

namespace Korvane;

/// <summary>One of several things to choose from, with a tick before it.</summary>
public sealed class ChoiceRow : Component
{
    public required Image Row { get; init; }
    public required Node Tick { get; init; }
    public required LanguageLabel Words { get; init; }

    public void Show(bool isChosen)
    {
        Row.Mark(isChosen);
        Tick.Active = isChosen;
    }

    public static ChoiceRow Make(string name, Place place, string words, Action pressed)
    {
        var row = new ChoiceRow { Row = new Image("Skin/Row"), Tick = Widgets.Icon("Tick", Box(72, 72).At(4, 4), "check"), Words = new LanguageLabel { Value = words } };
        _ = new Node(name, place)
        {
            row, row.Row, Widgets.On(pressed), new Node("Box", Box(54, 54).On(Left).At(24, 0)) { new Image("Skin/Well"), row.Tick },
            Widgets.Label("Text", Inset(105, 6, 24, 6), row.Words, Lettering.Body.At(34).In(Palette.Parchment), Align.Left),
        };
        return row;
    }
}

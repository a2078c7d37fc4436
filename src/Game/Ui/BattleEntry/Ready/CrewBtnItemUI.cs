using static Engine.Place;

namespace Korvane;

/// <summary>One of the player's crews in a list.</summary>
public sealed class CrewBtnItemUI : Component, ICell
{
    int _index;

    public required Image Bg { get; init; }
    public required LanguageLabel Label { get; init; }
    public required Node Check { get; init; }
    public required Func<int> Chosen { get; init; }

    /// <summary>Writes the name that the player gave a crew, or its number.</summary>
    public static void Name(LanguageLabel label, int index)
    {
        string own = GameData.CrewFormList.ElementAtOrDefault(index)?.Name ?? "";
        label.Value = own == "" ? "[[default_crew_name]]" : own.Plain();
        label.Params = [$"{index + 1}"];
    }

    public void ScrollCellIndex(int index)
    {
        _index = index;
        bool isOwn = index == Chosen();
        Bg.Mark(isOwn);
        Check.Active = isOwn;
        Name(Label, index);
    }

    /// <param name="chosen">Which one counts now, from 0.</param>
    /// <param name="pressed">Told which one the player wants.</param>
    public static Node Build(Func<int> chosen, Action<int> pressed)
    {
        var cell = new CrewBtnItemUI
        {
            Bg = new Image("Skin/Row"), Label = new LanguageLabel(), Check = Widgets.Icon("Check", Box(44, 44).On(Right).At(-20, 0), "check"), Chosen = chosen,
        };
        return new Node("Crew", Row(74))
        {
            cell, cell.Bg, Widgets.On(() => pressed(cell._index)), Widgets.Label("Name", Inset(24, 6, 72, 6), cell.Label, Lettering.Body.At(30).In(Palette.Parchment), Align.Left), cell.Check,
        };
    }
}

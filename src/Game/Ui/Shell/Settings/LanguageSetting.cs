using static Engine.Place;

namespace Korvane;

static class LanguageSetting
{
    const int RowsInView = 6;
    const float RowHeight = 64, Gap = 8, Margin = 22;
    const float DropHeight = RowsInView * (RowHeight + Gap) - Gap + 2 * Margin;

    [Template("Scenes/LanguageSetting")]
    static Node Build() => Build("LanguageSetting", Box(420, 76));

    public static Node Build(string name, Place place)
    {
        var dropdown = new Dropdown
        {
            Chosen = new Text(Lettering.Body.At(30)) { Align = Align.Left },
            List = new ListView { Cell = Row, Spacing = Gap },
            Drop = new Node("Drop", Engine.Place.Row(DropHeight).On(Bottom).Around(Top).At(0, -8)) { new Image("Skin/Plate") },
        };
        dropdown.Drop.Add(new Node("List", Inset(Margin, Margin, Margin, Margin)) { dropdown.List });
        return new Node(name, place)
        {
            new Image("Skin/Field"),
            dropdown,
            new LanguageSettingUI { Dd = dropdown },
            new Node("Chosen", Inset(24, 6, 72, 6)) { dropdown.Chosen },
            Widgets.Icon("Icon", Box(48, 48).On(Right).At(-14, 0), "language"),
            dropdown.Drop,
        };
    }

    [Template("Stages/LanguageSetting")]
    static Node Alone() => Stage.Flat(
        Build("LanguageSetting", Box(420, 76).At(0, 240)),
        Widgets.Words("Text", Box(800, 80).At(0, 380), "[[language]]", Lettering.Heading));

    static Node Row()
    {
        var row = new DropdownRow { Plate = new Image("Skin/Row"), Name = new Text(Lettering.Body.At(28).In(Palette.Parchment)) };
        return new Node("Row", Engine.Place.Row(RowHeight).On(Top)) { row.Plate, row, new Node("Name", Inset(16, 4, 16, 4)) { row.Name } };
    }
}

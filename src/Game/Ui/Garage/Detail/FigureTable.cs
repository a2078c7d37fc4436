using static Engine.Place;

namespace Korvane;

/// <summary>A group of figures under its name, as high as it has rows.</summary>
public sealed class FigureTable : Component
{
    const int Most = 5;
    const float Head = 84, Row = 54;

    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }

    /// <summary>How it feels, in a word.</summary>
    public required LanguageLabel Word { get; init; }

    public required (Node Row, LanguageLabel Name, Text Value)[] Rows { get; init; }

    public void Show(string name, string word, params (string Name, string Value)[] figures)
    {
        (Name.Value, Word.Value) = (name, word);
        Node.Height = Head + 18 + figures.Length * Row;
        for (int i = 0; i < Rows.Length; i++)
        {
            Rows[i].Row.Active = i < figures.Length;
            if (i < figures.Length) (Rows[i].Name.Value, Rows[i].Value.Content) = figures[i];
        }
    }

    public static Node Build(Place place, string icon, out FigureTable table)
    {
        table = new FigureTable
        {
            Icon = new Image("Icon/" + icon), Name = new LanguageLabel(), Word = new LanguageLabel(),
            Rows = [.. Enumerable.Range(0, Most).Select(i => (new Node($"Row{i + 1}", Spot(24, Head + i * Row, 348, Row)), new LanguageLabel(), new Text(Lettering.Number.At(32)) { Align = Align.Right }))],
        };
        foreach (var (row, name, value) in table.Rows)
        {
            row.Add(new Node("Line", Row(2)) { new Image { Color = Palette.Own with { A = 0.35f } } });
            row.Add(Widgets.Label("Name", Inset(0, 3, 132, 3), name, Lettering.Body.In(Palette.Parchment), Align.Left));
            row.Add(new Node("Value", Inset(216, 3, 0, 3)) { value });
        }
        return new Node("Figures", place)
        {
            table, new Image("Skin/Well"), new Node("Icon", Spot(15, 9, 66, 66)) { table.Icon },
            Widgets.Label("Name", Spot(96, 12, 186, 60), table.Name, Lettering.Title.At(36), Align.Left),
            Widgets.Label("Word", Spot(282, 12, 96, 60), table.Word, Lettering.Title.At(27).In(Palette.Own.Lighter(0.5f)), Align.Right),
            table.Rows.Select(row => row.Row).ToArray(),
        };
    }
}

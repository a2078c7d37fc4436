using static Engine.Place;

namespace Korvane;

using Sailor = Config.sailor.Types.Record;

/// <summary>Something that a sailor makes better, and by how much.</summary>
public sealed class GiftLine
{
    public required LanguageLabel Label { get; init; }
    public required Text Value { get; init; }
    public required Lettering Style { get; init; }

    Node _node = null!;

    public static GiftLine Make(float size, Color name, Color value) => new()
    {
        Label = new LanguageLabel(), Value = new Text(Lettering.Body.At(size + 2).In(value)) { Align = Align.Right }, Style = Lettering.Body.At(size).In(name),
    };

    /// <summary>A sailor has one or two; the lines that he does not need are hidden.</summary>
    public static void Show(IReadOnlyList<GiftLine> lines, Sailor sailor)
    {
        var gifts = sailor.Gifts();
        for (int i = 0; i < lines.Count; i++)
        {
            lines[i]._node.Active = i < gifts.Count;
            if (i >= gifts.Count) continue;
            lines[i].Label.Value = Sailors.AttrName(gifts[i].Attr);
            lines[i].Value.Content = Sailors.AttrValue(gifts[i].Attr, gifts[i].Value);
        }
    }

    public Node Place(string name, Place place) => _node = new(name, place)
    {
        Widgets.Label("Label", new(BottomLeft, new(0.68f, 1), Left, default, default), Label, Style, Align.Left),
        new Node("Value", new(new(0.7f, 0), TopRight, Right, default, default)) { Value },
    };
}

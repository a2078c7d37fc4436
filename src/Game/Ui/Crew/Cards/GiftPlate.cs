using static Engine.Place;

namespace Korvane;

using Sailor = Config.sailor.Types.Record;

/// <summary>Something that a sailor makes better, large, with its picture.</summary>
public sealed class GiftPlate : Component
{
    public required Image Icon { get; init; }
    public required LanguageLabel Label { get; init; }
    public required Text Value { get; init; }

    /// <summary>A sailor has one or two; the plate that he does not need is hidden.</summary>
    public static void Show(IReadOnlyList<GiftPlate> plates, Sailor sailor)
    {
        var gifts = sailor.Gifts();
        for (int i = 0; i < plates.Count; i++)
        {
            plates[i].Node.Active = i < gifts.Count;
            if (i >= gifts.Count) continue;
            plates[i].Icon.Sprite = Sailors.AttrIcon(gifts[i].Attr);
            plates[i].Label.Value = Sailors.AttrName(gifts[i].Attr);
            plates[i].Value.Content = Sailors.AttrValue(gifts[i].Attr, gifts[i].Value);
        }
    }

    public static GiftPlate Build(string name, Place place, bool onParchment)
    {
        float height = place.Size.Y;
        var plate = new GiftPlate
        {
            Icon = new Image(), Label = new LanguageLabel(),
            Value = new Text((onParchment ? Lettering.Chapter : Lettering.Number).At(height * 0.36f)) { Align = Align.Left },
        };
        _ = new Node(name, place)
        {
            plate, onParchment ? new Image { Color = Palette.Wood with { A = 0.16f } } : new Image("Skin/Row"),
            new Node("Icon", Box(height * 0.7f, height * 0.7f).On(Left).At(height * 0.14f, 0)) { plate.Icon },
            Widgets.Label("Label", Inset(height, height * 0.52f, 15, height * 0.12f), plate.Label,
                Lettering.Body.At(height * 0.19f).In(onParchment ? Palette.Wood.Darker(0.2f) : Palette.ParchmentShade), Align.Left),
            new Node("Value", Inset(height, height * 0.1f, 15, height * 0.44f)) { plate.Value },
        };
        return plate;
    }
}

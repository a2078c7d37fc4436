using static Engine.Place;

namespace Korvane;

/// <summary>The card of a <see cref="Korvane.Prize"/>, crossed out when it has been taken.</summary>
public sealed class PrizeCard : Component
{
    Prize _prize;
    bool _isTaken;

    public required Image Frame { get; init; }
    public required Image Icon { get; init; }
    public required Image Part { get; init; }
    public required Text Num { get; init; }
    public required Node Check { get; init; }

    public Prize Prize
    {
        get => _prize;
        set
        {
            _prize = value;
            (Frame.Sprite, Icon.Sprite, Num.Content) = ($"Skin/Quality{value.Quality}", value.Sprite, value.Amount);
            // Names are longer than numbers.
            Num.FontSize = Node.Height * (value.Kind is PrizeKind.Skin or PrizeKind.Pass ? 0.11f : 0.2f);
            Part.Node.Active = value.Part != null;
            Part.Sprite = value.Part;
        }
    }

    public bool IsTaken
    {
        get => _isTaken;
        set
        {
            _isTaken = Check.Active = value;
            Frame.Color = Icon.Color = Part.Color = value ? Color.White.Darker(0.5f) : Color.White;
        }
    }

    /// <summary>It flies to where it is kept, and counts up there. The answer of the server has credited it already.</summary>
    public void Fly() => MenuMgr.Ins!.Fly(Prize, Icon.Node);
}

static partial class Widgets
{
    /// <summary>Something to be got, about 126 × 156.</summary>
    public static Node Prize(string name, Place place, out PrizeCard card)
    {
        float width = place.Size.X, height = place.Size.Y, foot = height * 0.3f;
        card = new PrizeCard
        {
            Frame = new Image("Skin/Quality1"),
            Icon = new Image(),
            Part = new Image(),
            Num = new Text(Lettering.Number.At(height * 0.2f)),
            Check = Icon("Check", Box(Math.Min(width, height) * 0.6f, Math.Min(width, height) * 0.6f).At(0, foot * 0.3f), "check"),
        };
        card.Check.Active = false;
        return new Node(name, place)
        {
            card, card.Frame,
            new Node("Icon", Inset(width * 0.12f, foot, width * 0.12f, height * 0.08f)) { card.Icon },
            new Node("Part", Box(width * 0.34f, width * 0.34f).On(TopLeft).At(width * 0.05f, -width * 0.05f)) { card.Part },
            new Node("Num", Inset(6, height * 0.06f, 6, height * 0.7f)) { card.Num },
            card.Check,
        };
    }

    public static Node Prize(string name, Place place, Prize prize)
    {
        var node = Prize(name, place, out var card);
        card.Prize = prize;
        return node;
    }
}

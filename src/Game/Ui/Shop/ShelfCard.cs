using static Engine.Place;

namespace Korvane;

/// <summary>One of the goods on a <see cref="ShopShelf"/>, with its price on the edge of the board.</summary>
sealed class ShelfCard : Component
{
    public required Image Frame { get; init; }
    public required Image Icon { get; init; }

    /// <summary>A part of a ship, in the corner.</summary>
    public required Image Part { get; init; }

    public required LanguageLabel Name { get; init; }

    /// <summary>How many are left, or how far the player is with them.</summary>
    public required LanguageLabel Note { get; init; }

    /// <summary>What one gets besides, on a ribbon of its own.</summary>
    public required Node Extra { get; init; }
    public required LanguageLabel ExtraText { get; init; }

    public required Node Dot { get; init; }
    public required Node Check { get; init; }
    public required BuyButton Buy { get; init; }

    /// <summary>Both the card and its price do this.</summary>
    public Action? Clicked { get; set; }

    static readonly Place _alone = Inset(10, 52, 10, 12), _aboveNote = Inset(10, 76, 10, 12);

    /// <param name="name">A key, or an amount.</param>
    public void Show(int quality, string icon, string name, Cost cost, bool isOn = true)
    {
        Frame.Sprite = $"Skin/Quality{quality}";
        Icon.Sprite = icon;
        Name.Value = name;
        Buy.Show(cost, isOn);
        Icon.Color = Frame.Color = isOn ? Color.White : Color.White.Darker(0.35f);
    }

    public void Mark(string? part = null, string note = "", string? extra = null, bool hasDot = false, bool isTaken = false)
    {
        Part.Node.Active = part != null;
        Part.Sprite = part;
        Note.Value = note;
        Icon.Node.Place = note == "" ? _alone : _aboveNote;
        Extra.Active = extra != null;
        ExtraText.Value = extra ?? "";
        Dot.Active = hasDot;
        Check.Active = isTaken;
    }

    /// <param name="size">Of the card with its price, which reaches 78 below it.</param>
    public static Node Build(Vector2 size)
    {
        const float foot = 78;
        float width = size.X, height = size.Y - foot;
        ShelfCard card = null!;
        Image frame = new("Skin/Quality1"), icon = new(), part = new();
        LanguageLabel name = new(), note = new(), extra = new();
        var price = Widgets.Buy("Buy", Box(Math.Min(180, width - 12), 60).On(Bottom).At(0, 8), out var buy, () => card.Clicked?.Invoke());
        card = new ShelfCard
        {
            Frame = frame, Icon = icon, Part = part, Name = name, Note = note, ExtraText = extra, Buy = buy, Dot = Widgets.Dot(),
            Check = Widgets.Icon("Check", Box(84, 84).At(0, 24), "check"),
            Extra = new Node("Extra", Box(width - 16, 40).On(Top).At(0, 14))
            {
                new Image("Skin/BadgeNew"), Widgets.Label("Text", Inset(10, 2, 10, 2), extra, Lettering.Small.At(22).In(Palette.Foam)),
            },
        };
        return new Node("Goods", Box(width, size.Y).On(TopLeft))
        {
            card,
            new Node("Card", Inset(0, foot, 0, 0))
            {
                frame, Widgets.On(() => card.Clicked?.Invoke()),
                new Node("Icon", _alone) { icon },
                new Node("Part", Box(58, 58).On(TopRight).At(-8, -10)) { part },
                Widgets.Label("Note", Inset(12, 48, 12, height - 76), note, Lettering.Title.At(22)),
                Widgets.Label("Name", Inset(8, 8, 8, height - 54), name, Lettering.Title.At(32)),
                card.Extra, card.Check, card.Dot,
            },
            price,
        };
    }
}

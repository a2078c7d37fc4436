using static Engine.Place;

namespace Korvane;

/// <summary>Shows an <see cref="OfferLine"/>: its card and its words; if it is sold alone, its price.</summary>
sealed class OfferLineUI : Component
{
    /// <summary>How wide words may be on the bill.</summary>
    const float Alone = 294, BesidePrice = 138;

    public required Image Frame { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Text { get; init; }
    public required LanguageLabel About { get; init; }
    public required Node Check { get; init; }
    public required BuyButton Buy { get; init; }

    /// <summary>On the bill words and price stand beside each other.</summary>
    public bool IsRow { get; init; }

    public OfferLine? Line { get; private set; }

    public void Show(OfferLine line)
    {
        Line = line;
        (Frame.Sprite, Icon.Sprite, Text.Value) = ($"Skin/Quality{line.Quality}", line.Sprite, line.Text);
        Frame.Color = Icon.Color = line.IsSold ? Color.White.Darker(0.5f) : Color.White;
        Check.Active = line.IsSold;
        Buy.Node.Parent!.Active = line.Gems > 0;
        Buy.Show(new(Gems: line.Gems), !line.IsSold);
        About.Value = line.About;
        About.UpdateParams(line.Value);
        if (IsRow) About.Node.Width = Text.Node.Width = line.Gems > 0 ? BesidePrice : Alone;
    }

    /// <summary>Gold that was bought comes to the purse before one's eyes. Out of a chest it comes as a card.</summary>
    public static void PayOut(IEnumerable<OfferLineUI> lines)
    {
        var menu = MenuMgr.Ins!;
        if (!menu.OpenBoxCanvas.Active && lines.FirstOrDefault(ui => ui is { Node.Active: true, Line.IsGold: true }) is { } gold) menu.AnimationGetGold(gold.Icon.Node, toC: false);
    }

    /// <summary>A row of the bill.</summary>
    public static Node Row(Action<OfferLine> buy)
    {
        OfferLineUI ui = null!;
        LanguageLabel text = new(), about = new();
        Image frame = new(), icon = new();
        var check = Widgets.Icon("Check", Inset(24, 24, 24, 24), "check");
        var price = Widgets.Buy("Buy", Box(150, 84).On(Right), out var button, () => buy(ui.Line!), size: 38);
        ui = new OfferLineUI { Frame = frame, Icon = icon, Text = text, About = about, Check = check, Buy = button, IsRow = true };
        return new Node("Row", Box(462, 168).On(Top))
        {
            ui,
            Widgets.Picture("Line", Spot(0, 0, 462, 3), "Skin/Line"),
            new Node("Card", Box(144, 144).On(Left).At(0, -2)) { frame, new Node("Icon", Inset(14, 14, 14, 14)) { icon }, check },
            Widgets.Label("Text", Box(Alone, 62).On(Left).At(168, 17), text, Lettering.Chapter.At(48), Align.Left),
            Widgets.Label("About", Box(Alone, 40).On(Left).At(168, -34), about, Lettering.Body.In(Palette.Wood), Align.Left),
            price,
        };
    }

    /// <summary>A small card, as many of which stand side by side.</summary>
    public static Node Card(float width, Action<OfferLine> buy)
    {
        const float high = 156, number = 34;
        float words = width < 150 ? 42 : 28;        // in two lines where one would be tiny
        OfferLineUI ui = null!;
        LanguageLabel text = new(), about = new();
        Image frame = new(), icon = new();
        var check = Widgets.Icon("Check", Box(60, 60).At(0, 14), "check");
        var price = Widgets.Buy("Buy", Box(width + 8, 54).On(Bottom).At(0, -60), out var button, () => buy(ui.Line!), size: 26);
        ui = new OfferLineUI { Frame = frame, Icon = icon, Text = text, About = about, Check = check, Buy = button };
        return new Node("Card", Box(width, high).On(Left))
        {
            ui, frame, new Node("Icon", Inset(14, words + number + 4, 14, 8)) { icon },
            Widgets.Label("Text", Inset(6, words + 6, 6, high - words - number - 6), text, Lettering.Number.At(30)),
            Widgets.Label("About", Inset(7, 8, 7, high - words - 8), about, Lettering.Title.At(21)), check, price,
        };
    }
}

using static Engine.Place;

namespace Korvane;

/// <summary>The subscription in the shop: what it brings, what that comes to, and its price or what is left of it.</summary>
sealed class VipPanelUI : Component, IDraws
{
    public required BuyButton Buy { get; init; }
    public required LanguageLabel RemainingDayText { get; init; }

    public void Draw()
    {
        bool isRunning = Subscription.IsRunning;
        Buy.Show(Subscription.Cost, !isRunning);
        Buy.Node.Parent!.Active = !isRunning;
        RemainingDayText.Node.Parent!.Active = isRunning;
        if (isRunning) Subscription.WriteRest(RemainingDayText);
    }

    public static Node Build()
    {
        VipPanelUI panel = null!;
        var rest = new LanguageLabel();
        var button = Widgets.Buy("Btn", Spot(852, 108, 324, 96), out var buy, () => panel.Play(Subscription.Buy()), "Action", 44);
        panel = new VipPanelUI { Buy = buy, RemainingDayText = rest };
        return new Node("Vip", Box(ShopShelf.Width, 312).On(Top))
        {
            panel, new Follows(panel.Draw),
            Widgets.Words("Title", Spot(0, 0, 700, 42), "[[home_vip]]", Lettering.Title.At(32), Align.Left),
            Widgets.Picture("Board", Spot(-24, 228, ShopShelf.Width + 48, 24), "Skin/StallBoard"),
            Widgets.Pressed("Chest", Spot(0, 54, 210, 180), null, Widgets.On(Subscription.LookInside), Subscription.ChestCard(Box(210, 180))),
            Widgets.Icon("Plus", Spot(222, 114, 54, 54), "plus"),
            Widgets.Prize("Gems", Spot(288, 54, 144, 180), Subscription.Gems),
            Widgets.Prize("Gold", Spot(444, 54, 144, 180), Subscription.Gold),
            Caption("AtOnce", 0, 210, "[[vip_at_once]]"), Caption("Daily", 288, 300, "[[vip_every_day]]"),
            Widgets.Icon("Arrow", Spot(600, 114, 54, 54), "arrow-right"),
            Total("AllGems", 54, "gems", Subscription.Gems), Total("AllGold", 148, "gold", Subscription.Gold),
            button,
            new Node("HasBuy", Spot(852, 108, 324, 96)) { new Image("Skin/Well"), Widgets.Label("Text", Inset(20, 8, 20, 8), rest, Lettering.Title) },
        };
    }

    static Node Caption(string name, float x, float width, string text) => Widgets.Words(name, Spot(x, 256, width, 34), text, Lettering.Small);

    static Node Total(string name, float y, string icon, Prize daily) => new(name, Spot(666, y, 174, 84))
    {
        new Image("Skin/Card"),
        Widgets.Icon("Icon", Box(56, 56).On(Left).At(10, 0), icon),
        new Node("Num", Inset(70, 8, 10, 8)) { new Text(Lettering.Chapter.At(32)) { Content = LanguagesTool.Number(daily.Num * Subscription.Days) } },
    };
}

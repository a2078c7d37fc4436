using static Engine.Place;

namespace Korvane;

/// <summary>An offer of a holiday: it comes by night, under fireworks, and tells in words or one by one what is in it.</summary>
public sealed class HolidayPromotionDialogMgr : OfferDialog
{
    const int Cards = 4;

    HolidayPromotionItemUI Holiday => (HolidayPromotionItemUI)Offer;

    /// <summary>What is in it in words, where it isn't told one by one.</summary>
    public required Node Words { get; init; }
    public required LanguageLabel Des1 { get; init; }
    public required LanguageLabel Des2 { get; init; }

    /// <summary>Strikes the second text out: what it used to cost.</summary>
    public required Node Strike { get; init; }

    /// <summary>What it is about, before the festival.</summary>
    public required Image Icon { get; init; }
    public required Image Seal { get; init; }

    /// <summary>A season may bring a picture of its own.</summary>
    public required Image Backdrop { get; init; }

    public void Init(int id)
    {
        Present(new HolidayPromotionItemUI(id));
        var look = Title.Get<Text>();
        if (Holiday.Rd.FontColor is [var red, var green, var blue, ..]) look.Color = new(red, green, blue);
        if (Holiday.Rd.StrokesColor is [var redEdge, var greenEdge, var blueEdge, ..]) look.OutlineColor = new(redEdge, greenEdge, blueEdge);
        Icon.Sprite = Holiday.Picture;
        (Seal.Node.Active, Seal.Sprite) = (Holiday.Seal != null, Holiday.Seal);
        (Backdrop.Node.Active, Backdrop.Sprite) = (Holiday.Backdrop != null, Holiday.Backdrop);
    }

    protected override void DrawOffer()
    {
        Show(Holiday.IsItemized ? Holiday.Lines : []);
        Words.Active = !Holiday.IsItemized;
        (Des1.Value, Des2.Value) = (Holiday.Rd.TitleKey, Holiday.Rd.ContentKey);
        Strike.Active = Holiday.Rd.DiscountKey != 0;
        Btn.Show(Holiday.Cost!.Value);
    }

    [Template("Scenes/HolidayPromotionDialog")]
    static Node Build()
    {
        HolidayPromotionDialogMgr dialog = null!;
        LanguageLabel title = new(), des1 = new(), des2 = new();
        var picture = new Image();
        var stage = new OfferStage { Picture = picture };
        Node[] cards = [.. Enumerable.Range(0, Cards).Select(_ => OfferLineUI.Card(189, _ => { }))];
        var button = Widgets.Buy("Btn1", Box(480, 138).On(BottomRight).At(-36, 48), out var buy, () => dialog.Buy(), "Action", 76);
        var strike = Widgets.Picture("Image", Inset(-6, 24, -6, 24), "Skin/Strike");
        dialog = new HolidayPromotionDialogMgr
        {
            Title = title, Stage = stage, Lines = [.. cards.Select(card => card.Get<OfferLineUI>())], Btn = buy, Des1 = des1, Des2 = des2, Strike = strike, Icon = new Image(),
            Seal = new Image(), Backdrop = new Image(),
            Words = new Node("Words", Box(828, 162).On(BottomLeft).At(36, 36))
            {
                new Image("Skin/Card"),
                Widgets.Label("Des1", Inset(36, 18, 240, 18), des1, Lettering.Chapter.At(42), Align.Left),
                new Node("Des2", Box(180, 80).On(Right).At(-36, 0)) { new Text(Lettering.Chapter.At(44).In(Palette.Wood)), des2, strike },
            },
            Timer = TimeLeft(Spot(36, 36, 270, 60), out var left), RemainigTimeText = left,
        };
        return Window(dialog, Box(768, 126).On(Top).At(0, 42),
            new Node("Stage", Inset(24, 24, 24, 24))
            {
                new Image("Skin/Well"),
                new Node("Film", Inset(6, 6, 6, 6)) { stage, picture },
                new Node("Backdrop", Inset(6, 6, 6, 6)) { dialog.Backdrop },
                new Node("Depth", Box(1404, 300).On(Bottom).At(0, 6)) { new Image("Skin/Depth") },
                Widgets.Picture("Glow", Box(660, 660).At(0, -50), "Skin/Glow"),
                Widgets.Pressed("Look", Box(480, 360).At(0, -40), null, Widgets.On(() => dialog.Offer.LookInside()), new Node("Icon", Fill) { dialog.Icon }),
                new Node("Seal", Box(144, 144).At(300, 150)) { dialog.Seal },
                new Node("Lines", Box(810, 162).On(BottomLeft).At(36, 36)) { new Stack { Sideways = true, Spacing = 18, Grows = false }, cards },
                dialog.Words, button, dialog.Timer,
            });
    }
}

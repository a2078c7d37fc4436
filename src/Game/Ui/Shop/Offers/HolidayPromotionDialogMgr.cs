using static Engine.Place;

namespace Korvane;

/// <summary>An offer of a holiday: it comes by night, under fireworks, and tells in words or one by one what is in it.</summary>
public sealed class HolidayPromotionDialogMgr : BaseDialog, IShows<int>, IDraws, ISingle<HolidayPromotionDialogMgr>
{
    const int Cards = 4;

    HolidayPromotionItemUI _offer = null!;

    public static HolidayPromotionDialogMgr? Ins => ISingle<HolidayPromotionDialogMgr>.Ins;

    public required LanguageLabel Title { get; init; }
    internal OfferStage Stage { get; init; } = null!;

    /// <summary>What is in it, card by card.</summary>
    internal IReadOnlyList<OfferLineUI> Lines { get; init; } = null!;

    /// <summary>The same in words.</summary>
    public required Node Words { get; init; }
    public required LanguageLabel Des1 { get; init; }
    public required LanguageLabel Des2 { get; init; }

    /// <summary>Strikes the second text out: what it used to cost.</summary>
    public required Node Strike { get; init; }

    /// <summary>What it is about, before the festival.</summary>
    public required Image Icon { get; init; }

    public required Node Timer { get; init; }
    public required Countdown RemainigTimeText { get; init; }
    public required BuyButton Btn { get; init; }

    public void Init(int id)
    {
        _offer = new HolidayPromotionItemUI(id);
        Title.Value = _offer.Title;
        var look = Title.Get<Text>();
        if (_offer.Rd.FontColor is [var red, var green, var blue, ..]) look.Color = new(red, green, blue);
        if (_offer.Rd.StrokesColor is [var redEdge, var greenEdge, var blueEdge, ..]) look.OutlineColor = new(redEdge, greenEdge, blueEdge);
        Icon.Sprite = _offer.Picture;
        Timer.Active = _offer.End != null;
        RemainigTimeText.End = _offer.End ?? default;
        Stage.Show(_offer.Place);
        Draw();
    }

    public void Draw()
    {
        if (!_offer.IsOffered)
        {
            CloseAnim();
            return;
        }
        var lines = _offer.IsItemized ? _offer.Lines : [];
        for (int i = 0; i < Lines.Count; i++)
        {
            Lines[i].Node.Active = i < lines.Count;
            if (i < lines.Count) Lines[i].Show(lines[i]);
        }
        Words.Active = !_offer.IsItemized;
        (Des1.Value, Des2.Value) = (_offer.Rd.TitleKey, _offer.Rd.ContentKey);
        Strike.Active = _offer.Rd.DiscountKey != 0;
        Btn.Show(_offer.Cost!.Value);
    }

    public void Buy()
    {
        if (!Animationing && !_offer.IsOver) Play(_offer.Buy(null));
    }

    protected override void OnFrame()
    {
        if (_offer.IsOver)
        {
            _offer.Drop();
            GameData.HasChanged();
        }
        base.OnFrame();
    }

    protected override void OnDestroyed() => PromotionDialogMgr.MoveOn();

    [Template("Scenes/HolidayPromotionDialog")]
    static Node Build()
    {
        HolidayPromotionDialogMgr dialog = null!;
        LanguageLabel title = new() { Case = CharCase.None }, des1 = new() { Case = CharCase.None }, des2 = new() { Case = CharCase.None };
        var time = new Text(Lettering.Number);
        var picture = new Image { TakesTouches = false };
        var stage = new OfferStage { Picture = picture };
        Node[] cards = [.. Enumerable.Range(0, Cards).Select(_ => OfferLineUI.Card(189, _ => { }))];
        var button = Widgets.Buy("Btn1", Box(480, 138).On(BottomRight).At(-36, 48), out var buy, () => dialog.Buy(), "Action", 76);
        var strike = Widgets.Picture("Image", Inset(-6, 24, -6, 24), "Skin/Strike");
        dialog = new HolidayPromotionDialogMgr
        {
            Title = title, Stage = stage, Lines = [.. cards.Select(card => card.Get<OfferLineUI>())], Btn = buy, Des1 = des1, Des2 = des2, Strike = strike, Icon = new Image { TakesTouches = false },
            Words = new Node("Words", Box(828, 162).On(BottomLeft).At(36, 36))
            {
                new Image("Skin/Card"),
                Widgets.Label("Des1", Inset(36, 18, 240, 18), des1, Lettering.Chapter.At(42), Align.Left),
                new Node("Des2", Box(180, 80).On(Right).At(-36, 0)) { new Text(Lettering.Chapter.At(44).In(Palette.Wood)), des2, strike },
            },
            Timer = Widgets.Timer("RemianingTimeIcon", Spot(36, 36, 270, 60), time), RemainigTimeText = new Countdown(),
        };
        time.Node.Add(dialog.RemainigTimeText);
        return Widgets.Dialog(dialog, Box(1464, 876).At(0, -18),
            new Node("Stage", Inset(24, 24, 24, 24))
            {
                new Image("Skin/Well"),
                new Node("Film", Inset(6, 6, 6, 6)) { stage, picture },
                new Node("Depth", Box(1404, 300).On(Bottom).At(0, 6)) { new Image("Skin/Depth") { TakesTouches = false } },
                Widgets.Picture("Glow", Box(660, 660).At(0, -50), "Skin/Glow"),
                Widgets.Pressed("Look", Box(480, 360).At(0, -40), null, Widgets.On(() => dialog._offer.LookInside()), new Node("Icon", Fill) { dialog.Icon }),
                new Node("Lines", Box(810, 162).On(BottomLeft).At(36, 36)) { new Stack { Sideways = true, Spacing = 18, Grows = false }, cards },
                dialog.Words, button, dialog.Timer,
            },
            Widgets.Ribbon("Title", Box(768, 126).On(Top).At(0, 42), title),
            Widgets.RoundButton("Close", Box(78, 78).On(TopRight).Around(Middle).At(-18, -18), "close", Widgets.On(() => dialog.CloseAnim("ButtonOff")), "Warn"));
    }
}

using static Engine.Place;

namespace Korvane;

/// <summary>
/// The special offers beside the shop's shelves. One is shown at a time; the next comes by itself, when the shown one is gone, and at the
/// arrows.
/// </summary>
sealed class PromotionPanelUI : Component, ISingle<PromotionPanelUI>
{
    const float Rest = 8, HolidayRest = 6, Half = 0.13f, Pause = 0.08f, Step = 30, Farewell = 1;
    const int Cards = 4;

    /// <summary>Who meant to buy what has just gone buys nothing: so long the next one is only looked at.</summary>
    const float Look = 0.7f;

    const float TimerAbove = 696, TimerAlone = 784;
    const float CardWidth = 112, Gap = 14, RowWidth = 496;

    List<PromotionItem> _offers = [];
    PromotionItem? _shown;
    double _restsSince;
    bool _isBuying;

    /// <summary>One offer slides away for another.</summary>
    Job? _slide;

    public static PromotionPanelUI? Ins => ISingle<PromotionPanelUI>.Ins;

    public required Node Card { get; init; }
    public required Image Frame { get; init; }
    public required LanguageLabel Title { get; init; }
    public required Image Picture { get; init; }
    public required Image Seal { get; init; }
    public required IReadOnlyList<OfferLineUI> Lines { get; init; }

    /// <summary>Holds them in the middle.</summary>
    public required Node Row { get; init; }

    public required Node Timer { get; init; }
    public required Countdown RemainigTimeText { get; init; }
    public required BuyButton Btn { get; init; }
    public required Node Btn1 { get; init; }
    public required Node Btn2 { get; init; }

    public bool HasOffers => _offers.Count > 0 || IsAnimationing;

    public bool IsAnimationing => _slide is { IsRunning: true };

    public void Draw()
    {
        _offers = PromotionItem.All();
        Btn1.Active = Btn2.Active = _offers.Count > 1;
        if (IsAnimationing || _isBuying) return;
        if (_offers.Find(offer => offer.Key.Equals(_shown?.Key)) is { } same) Show(same);
        else if (_shown == null && _offers.Count > 0) Show(_offers[0]);
        else if (_offers.Count > 0) _slide = Run(Slide(_offers[0], forward: true));
        else _shown = null;
    }

    public void ClickToNext(bool next)
    {
        if (IsAnimationing || _isBuying || _offers.Count < 2) return;
        SoundMgr.Play("ButtonOn");
        ToNext(next);
    }

    public void Buy(OfferLine? line)
    {
        if (_shown is { IsOver: false } offer && !IsAnimationing && !_isBuying && Time.Now - _restsSince > Look) Play(IBuy(offer, line));
    }

    protected override void OnShown() => _restsSince = Time.Now;

    protected override void OnFrame()
    {
        if (_shown is { IsOver: true } over && !_isBuying)
        {
            over.Drop();
            GameData.HasChanged();
        }
        if (IsAnimationing || _isBuying || PromotionBoxDialog.Ins != null) _restsSince = Time.Now;
        else if (_offers.Count > 1 && Time.Now - _restsSince > (_shown is HolidayPromotionItemUI ? HolidayRest : Rest)) ToNext(next: true);
    }

    /// <summary>What is sold stays for a moment, so that one sees it go.</summary>
    async Routine IBuy(PromotionItem offer, OfferLine? line)
    {
        _isBuying = true;
        try
        {
            if (!await offer.Buy(line)) return;
            OfferLineUI.PayOut(Lines);
            Show(offer);
            if (!offer.IsOffered) await Wait.Seconds(Farewell);
        }
        finally
        {
            _isBuying = false;
            GameData.HasChanged();
        }
    }

    void ToNext(bool next)
    {
        int at = _offers.FindIndex(offer => offer.Key.Equals(_shown?.Key));
        _slide = Run(Slide(_offers[(at + (next ? 1 : _offers.Count - 1)) % _offers.Count], next));
    }

    async Routine Slide(PromotionItem to, bool forward)
    {
        float way = forward ? Step : -Step;
        var look = Card.Get<Group>();
        await Wait.All(Card.SlideXTo(-way, Half).Eased(Ease.SineOut), look.FadeTo(0, Half));
        await Wait.Seconds(Pause);
        Show(to);
        Card.AnchoredX = way;
        await Wait.All(Card.SlideXTo(0, Half).Eased(Ease.SineOut), look.FadeTo(1, Half));
    }

    void Show(PromotionItem offer)
    {
        _shown = offer;
        (Title.Value, Picture.Sprite) = (offer.Title, offer.Picture);
        Title.UpdateParams(offer.TitleValue);
        var lines = offer.Lines;
        Frame.Sprite = offer.Plate ?? $"Skin/Quality{Math.Clamp(lines.Max(line => line.Quality), 2, 3)}";
        (Seal.Node.Active, Seal.Sprite) = (offer.Seal != null, offer.Seal);
        for (int i = 0; i < Lines.Count; i++)
        {
            Lines[i].Node.Active = i < lines.Count;
            if (i < lines.Count) Lines[i].Show(lines[i]);
        }
        Row.Width = Math.Min(lines.Count, Lines.Count) * (CardWidth + Gap) - Gap;
        Row.Scale = Math.Min(1.24f, RowWidth / Row.Width);
        Timer.Active = offer.End != null;
        Timer.AnchoredY = offer.Cost != null ? -TimerAbove : -TimerAlone;
        RemainigTimeText.End = offer.End ?? default;
        Btn.Node.Parent!.Active = offer.Cost != null;
        Btn.Show(offer.Cost ?? new(), offer.IsOffered);
    }

    public static PromotionPanelUI Build(Place place)
    {
        PromotionPanelUI panel = null!;
        LanguageLabel title = new();
        Image frame = new("Skin/Quality3"), picture = new();
        var time = new Text(Lettering.Number);
        Node[] cards = [.. Enumerable.Range(0, Cards).Select(_ => OfferLineUI.Card(CardWidth, line => panel.Buy(line)))];
        var button = Widgets.Buy("Btn", Spot(36, 756, 480, 96), out var buy, () => panel.Buy(null), "Action", 50);
        panel = new PromotionPanelUI
        {
            Row = new Node("Lines", Box(RowWidth, 156).On(Top).Around(Middle).At(0, -586)) { new Stack { Sideways = true, Spacing = Gap, Grows = false }, cards },
            Card = new Node("Bg", Fill), Frame = frame, Title = title, Picture = picture, Seal = new Image(), Lines = [.. cards.Select(card => card.Get<OfferLineUI>())], Btn = buy,
            Timer = Widgets.Timer("RemianingTimeIcon", Spot(126, TimerAbove, 300, 48), time), RemainigTimeText = new Countdown(),
            Btn1 = Widgets.RoundButton("Btn1", Box(66, 66).On(Left).At(-10, 120), "arrow-left", Widgets.On(() => panel.ClickToNext(next: false))),
            Btn2 = Widgets.RoundButton("Btn2", Box(66, 66).On(Right).At(10, 120), "arrow-right", Widgets.On(() => panel.ClickToNext(next: true))),
        };
        time.Node.Add(panel.RemainigTimeText);
        panel.Card.Add(new Group());
        foreach (var part in (Node[])
        [
            new("Frame", Fill) { frame },
            new("Rays", Inset(9, 9, 9, 13))
            {
                new Clip(), Widgets.Picture("Halo", Box(620, 620).At(0, 110), "Skin/Halo"),
                new Node("Light", Box(1040, 1040).At(0, 110)) { new Image("Skin/Rays"), new Turning() },
            },
            Widgets.Pressed("Picture", Spot(48, 90, 456, 390), null, Widgets.On(() => panel._shown?.LookInside()), new Node("Image", Fill) { picture }),
            new("Seal", Spot(408, 96, 108, 108)) { panel.Seal },
            Widgets.Ribbon("Title", Spot(-12, -24, 576, 102), title),
            panel.Row,
            panel.Timer, button,
        ]) panel.Card.Add(part);
        _ = new Node("Promotions", place) { panel, panel.Card, panel.Btn1, panel.Btn2 };
        return panel;
    }
}

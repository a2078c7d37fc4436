using static Engine.Place;

namespace Korvane;

/// <summary>A dialog about one special offer. It stays as long as there is something to buy.</summary>
public abstract class OfferDialog : BaseDialog, IDraws
{
    /// <summary>Then it stays, also when the offer ends meanwhile.</summary>
    bool _isBuying;

    internal PromotionItem Offer { get; private set; } = null!;

    public required LanguageLabel Title { get; init; }
    internal OfferStage Stage { get; init; } = null!;

    /// <summary>What is in it, one by one.</summary>
    internal IReadOnlyList<OfferLineUI> Lines { get; init; } = null!;

    public required Node Timer { get; init; }
    public required Countdown RemainigTimeText { get; init; }
    public required BuyButton Btn { get; init; }

    /// <summary>Bought or over, it leaves without a sound.</summary>
    public void Draw()
    {
        var purses = Get<Purses>();
        purses.Gold.Active = purses.Gems.Active = Offer is not PromotionDiamondUI && Offer.Cost is not { IsMoney: true };
        if (Offer.IsOffered) DrawOffer();
        else if (!_isBuying) CloseAnim();
    }

    protected abstract void DrawOffer();

    internal void Present(PromotionItem offer)
    {
        Offer = offer;
        Title.Value = offer.Title;
        Title.UpdateParams(offer.TitleValue);
        Timer.Active = offer.End != null;
        RemainigTimeText.End = offer.End ?? default;
        Stage.Show(offer.Place);
        Draw();
    }

    internal void Show(IReadOnlyList<OfferLine> lines)
    {
        for (int i = 0; i < Lines.Count; i++)
        {
            Lines[i].Node.Active = i < lines.Count;
            if (i < lines.Count) Lines[i].Show(lines[i]);
        }
    }

    /// <param name="line">For things sold one by one.</param>
    internal void Buy(OfferLine? line = null)
    {
        if (!Animationing && !_isBuying && !Offer.IsOver) Play(IBuy(line));
    }

    async Routine IBuy(OfferLine? line)
    {
        _isBuying = true;
        try
        {
            if (await Offer.Buy(line)) OfferLineUI.PayOut(Lines);
        }
        finally
        {
            _isBuying = false;
            GameData.HasChanged();
        }
    }

    protected override void OnFrame()
    {
        if (Offer.IsOver && !_isBuying)
        {
            Offer.Drop();
            GameData.HasChanged();
        }
        base.OnFrame();
    }

    /// <summary>The next pop-up may come, if this was one.</summary>
    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is { CheckIndex: (int)TPopWindowsType.PromotionDialog } menu) menu.CheckIndex++;
    }

    /// <summary>Its window, with the ribbon over it.</summary>
    internal static Node Window(OfferDialog dialog, Place ribbon, params Node[] contents) => Widgets.WithPurses(Widgets.Dialog(dialog, Box(1464, 876).At(0, -30),
    [
        .. contents, Widgets.Ribbon("Title", ribbon, dialog.Title),
        Widgets.Cross(() => dialog.CloseAnim("ButtonOff")),
    ]), leadsToMore: false);

    /// <summary>How long it is still to be had.</summary>
    internal static Node TimeLeft(Place place, out Countdown left)
    {
        var time = new Text(Lettering.Number);
        var timer = Widgets.Timer("RemianingTimeIcon", place, time);
        time.Node.Add(left = new Countdown());
        return timer;
    }
}

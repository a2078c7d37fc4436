using static Engine.Place;

namespace Korvane;

/// <summary>One special offer: on the left the thing itself, on the right the bill that names all that one gets.</summary>
public sealed class PromotionDialogMgr : BaseDialog, IShows<(int Type, int Index)>, IDraws, ISingle<PromotionDialogMgr>
{
    const int DoubleGems = 2, Rows = 4;
    const float Loose = 56;

    PromotionItem _offer = null!;

    public static PromotionDialogMgr? Ins => ISingle<PromotionDialogMgr>.Ins;

    public required LanguageLabel Title { get; init; }
    internal OfferStage Stage { get; init; } = null!;
    internal IReadOnlyList<OfferLineUI> Lines { get; init; } = null!;
    public required Node Timer { get; init; }
    public required Countdown RemainigTimeText { get; init; }
    public required BuyButton Btn { get; init; }

    /// <summary>Leads to the shop, where the thing is bought.</summary>
    public required Node GotoBtn { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <param name="what">Type 2 is a gem pack whose first purchase counts twice, by its row; all others are an offer of the shop by its index.</param>
    public void Init((int Type, int Index) what) =>
        Present(what.Type == DoubleGems ? new PromotionDiamondUI(what.Index) : PromotionItem.Of(GameData.ShopPromotionList[what.Index]));

    internal void Present(PromotionItem offer)
    {
        _offer = offer;
        Title.Value = offer.Title;
        Title.UpdateParams(offer.TitleValue);
        Timer.Active = offer.End != null;
        RemainigTimeText.End = offer.End ?? default;
        Stage.Show(offer.Place);
        Draw();
    }

    /// <summary>Bought or over, it leaves without a sound.</summary>
    public void Draw()
    {
        if (!_offer.IsOffered)
        {
            CloseAnim();
            return;
        }
        var lines = _offer.Lines;
        Lines[0].Node.Parent!.Get<Stack>().Spacing = lines.Count < 3 ? Loose : 0;
        for (int i = 0; i < Lines.Count; i++)
        {
            Lines[i].Node.Active = i < lines.Count;
            if (i < lines.Count) Lines[i].Show(lines[i]);
        }
        bool isElsewhere = _offer is PromotionDiamondUI;
        GotoBtn.Active = isElsewhere;
        Btn.Node.Parent!.Active = _offer.Cost != null && !isElsewhere;
        Btn.Show(_offer.Cost ?? new());
    }

    internal void Buy(OfferLine? line)
    {
        if (!Animationing && !_offer.IsOver) Play(_offer.Buy(line));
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

    protected override void OnDestroyed() => MoveOn();

    /// <summary>The next pop-up may come, if this was one.</summary>
    internal static void MoveOn()
    {
        if (MenuMgr.Ins is { CheckIndex: (int)TPopWindowsType.PromotionDialog } menu) menu.CheckIndex++;
    }

    [Template("Scenes/PromotionDialog")]
    static Node Build()
    {
        PromotionDialogMgr dialog = null!;
        var title = new LanguageLabel { Case = CharCase.None };
        var time = new Text(Lettering.Number);
        var picture = new Image { TakesTouches = false };
        var stage = new OfferStage { Picture = picture };
        Node[] rows = [.. Enumerable.Range(0, Rows).Select(_ => OfferLineUI.Row(line => dialog.Buy(line)))];
        var button = Widgets.Buy("Btn", Spot(36, 666, 462, 132), out var buy, () => dialog.Buy(null), "Action", 64);
        dialog = new PromotionDialogMgr
        {
            GotoBtn = Widgets.TextButton("GotoBtn", Spot(36, 666, 462, 132), "[[goto_shop]]", Widgets.On(() => dialog.Buy(null)), "Action", "shop", 50),
            Title = title, Stage = stage, Lines = [.. rows.Select(row => row.Get<OfferLineUI>())], Btn = buy,
            Timer = Widgets.Timer("RemianingTimeIcon", Box(288, 60).On(BottomLeft).At(24, 24), time), RemainigTimeText = new Countdown(),
        };
        time.Node.Add(dialog.RemainigTimeText);
        return Widgets.Dialog(dialog, Box(1464, 876).At(0, -18),
            new Node("Stage", Spot(24, 24, 864, 828)) { new Image("Skin/Well"), new Node("Film", Inset(6, 6, 6, 6)) { stage, picture }, dialog.Timer },
            new Node("Bill", Spot(912, 24, 528, 828))
            {
                new Image("Skin/Card"),
                Widgets.Words("Inside", Spot(36, 24, 456, 54), "[[chest_inside]]", Lettering.Chapter.At(40), Align.Left),
                new Node("Rows", Spot(33, 90, 462, 560)) { new Stack { Spacing = 0, Grows = false }, rows },
                button, dialog.GotoBtn,
            },
            Widgets.Ribbon("Title", Spot(90, -36, 732, 120), title),
            Widgets.RoundButton("Close", Box(78, 78).On(TopRight).Around(Middle).At(-18, -18), "close", Widgets.On(() => dialog.CloseAnim("ButtonOff")), "Warn"));
    }
}

using static Engine.Place;

namespace Korvane;

/// <summary>One special offer: on the left the thing itself, on the right the bill that names all that one gets.</summary>
public sealed class PromotionDialogMgr : OfferDialog
{
    const int DoubleGems = 2, Rows = 4;
    const float RowHeight = 168, BillHeight = 560;

    /// <summary>Opens a look into the chest that is offered.</summary>
    public required Node LookBtn { get; init; }

    /// <summary>Leads to the shop, where the thing is bought.</summary>
    public required Node GotoBtn { get; init; }

    /// <param name="what">Type 2 is a gem pack whose first purchase counts twice, by its row; all others are an offer of the shop by its index.</param>
    public void Init((int Type, int Index) what) =>
        Present(what.Type == DoubleGems ? new PromotionDiamondUI(what.Index) : PromotionItem.Of(GameData.ShopPromotionList[what.Index]));

    protected override void DrawOffer()
    {
        foreach (var line in Lines) line.Node.Height = Math.Max(RowHeight, BillHeight / Offer.Lines.Count);     // few fill the bill, too
        Show(Offer.Lines);
        LookBtn.Active = Offer.ChestInside != null;
        GotoBtn.Active = Offer is PromotionDiamondUI;
        Btn.Node.Parent!.Active = Offer.Cost != null && !GotoBtn.Active;
        Btn.Show(Offer.Cost ?? new());
    }

    [Template("Scenes/PromotionDialog")]
    static Node Build()
    {
        PromotionDialogMgr dialog = null!;
        var title = new LanguageLabel();
        var picture = new Image();
        var stage = new OfferStage { Picture = picture };
        Node[] rows = [.. Enumerable.Range(0, Rows).Select(_ => OfferLineUI.Row(line => dialog.Buy(line)))];
        var button = Widgets.Buy("Btn", Spot(36, 666, 462, 132), out var buy, () => dialog.Buy(), "Action", 64);
        dialog = new PromotionDialogMgr
        {
            LookBtn = Widgets.RoundButton("LookBtn", Box(84, 84).On(BottomRight).At(-24, 18), "information", Widgets.On(() => dialog.Offer.LookInside())),
            GotoBtn = Widgets.TextButton("GotoBtn", Spot(36, 666, 462, 132), "[[goto_shop]]", Widgets.On(() => dialog.Buy()), "Action", "shop", 50),
            Title = title, Stage = stage, Lines = [.. rows.Select(row => row.Get<OfferLineUI>())], Btn = buy,
            Timer = TimeLeft(Box(288, 60).On(BottomLeft).At(24, 24), out var left), RemainigTimeText = left,
        };
        return Window(dialog, Spot(90, -36, 732, 120),
            new Node("Stage", Spot(24, 24, 864, 828)) { new Image("Skin/Well"), new Node("Film", Inset(6, 6, 6, 6)) { stage, picture }, dialog.Timer, dialog.LookBtn },
            new Node("Bill", Spot(912, 24, 528, 828))
            {
                new Image("Skin/Card"),
                Widgets.Words("Inside", Spot(36, 24, 456, 54), "[[chest_inside]]", Lettering.Chapter.At(40), Align.Left),
                new Node("Rows", Spot(33, 90, 462, BillHeight)) { new Stack { Grows = false }, rows },
                button, dialog.GotoBtn,
            });
    }
}

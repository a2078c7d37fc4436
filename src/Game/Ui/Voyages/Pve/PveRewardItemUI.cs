using static Engine.Place;

namespace Korvane;

/// <summary>Gems for reaching a stage. They are taken in their order.</summary>
public sealed class PveRewardItemUI : Component, ICell
{
    const int Piles = 4;

    Func<int>? _chapterOfList;
    int _chapter, _index;

    public required LanguageLabel Text { get; init; }
    public required PrizeCard Card { get; init; }
    public required Node Glow { get; init; }
    public required Node Btn { get; init; }
    public required LanguageLabel UnreachText { get; init; }

    /// <summary>One of a chapter's steps: the farther one gets, the higher the heap stands.</summary>
    public static Node Step(int index, int count)
    {
        const float low = 216, rise = 90, high = 760;
        float width = 1344f / count, height = low + Math.Min(index, Piles) * rise;
        var item = Make(new Place(BottomLeft, BottomLeft, BottomLeft, new(index * width, 0), new(width, high)), Spot((width - 216) / 2, high - height - 252, 216, 246), high - height + 33, new Vector2(width, 96));
        item.Add(new Node("Board", Row(height).On(Bottom)) { new Image("Skin/Step") });
        item.Get("Board").ToBack();
        return item;
    }

    /// <summary>One of many along the course beyond the chart.</summary>
    /// <param name="chapter">Whose list it is.</param>
    public static Node OnChart(Func<int> chapter)
    {
        var item = Make(Column(456).On(Left), Spot(108, 76, 240, 270), 361, new Vector2(456, 96));
        item.Get<PveRewardItemUI>()._chapterOfList = chapter;
        return item;
    }

    public void ScrollCellIndex(int index) => Show(_chapterOfList!(), index);

    public void Show(int chapter, int index)
    {
        (_chapter, _index) = (chapter, index);
        var (stage, gems) = PveReward.At(chapter, index)!.Value;
        int taken = PveReward.Taken(chapter);
        bool isTaken = index < taken, isReached = PveReward.Reached(chapter) >= stage, isDue = index == taken && isReached;
        Text.UpdateParams($"{stage}");
        Card.Prize = new(PrizeKind.Gem, gems);
        Card.Icon.Sprite = $"Icon/gems-pile-{(chapter < Campaign.EndlessChapter ? Math.Min(index + 1, Piles) : 2)}";
        Card.IsTaken = isTaken;
        Glow.Active = Btn.Active = isDue;
        UnreachText.Node.Active = !isTaken && !isDue;
        UnreachText.Value = isReached ? "[[pve_unreceive]]" : "[[bp_unreach]]";
        if (isReached && index > 0) UnreachText.UpdateParams($"{PveReward.At(chapter, index - 1)!.Value.Stage}");
    }

    void ReceiveReward()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Play(Receive());
    }

    async Routine Receive()
    {
        var menu = MenuMgr.Ins!;
        var result = await menu.Busy(MainClient.Ins!.ReceivePveReward(_chapter, PveReward.At(_chapter, _index)!.Value.Stage));
        if (result == Msg.ReceivePveRewardA.Types.Rlt.Success) menu.AnimationGetDiamond(Card.Node, 0, toC: false);
        else menu.ShowTips($"{result}");
    }

    /// <param name="top">Where the stage's number stands.</param>
    static Node Make(Place place, Place card, float top, Vector2 foot)
    {
        var prize = Widgets.Prize("Card", card, out var made);
        PveRewardItemUI item = null!;
        item = new PveRewardItemUI
        {
            Text = new LanguageLabel { Value = "[[pve_stage]]" }, Card = made,
            Glow = Widgets.Picture("Glow", Spot(card.Offset.X - 120, -card.Offset.Y - 110, card.Size.X + 240, card.Size.Y + 220), "Skin/Glow"),
            Btn = Widgets.TextButton("Btn", Spot((foot.X - 260) / 2, top + 66, 260, foot.Y), "[[receive]]", Widgets.On(() => item.ReceiveReward()), "Action", size: 48),
            UnreachText = new LanguageLabel(),
        };
        return new Node("Reward", place)
        {
            item, item.Glow, prize, Widgets.Label("Text", Spot(12, top, foot.X - 24, 60), item.Text, Lettering.Title.At(44)),
            item.Btn, Widgets.Label("UnreachText", Spot(18, top + 66, foot.X - 36, 64), item.UnreachText, Lettering.Title.At(26)),
        };
    }
}

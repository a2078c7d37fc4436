using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>One level of the pass: what is free, what the pass adds, and the way between the levels.</summary>
public sealed class BattlePassRewardItemUI : Component, ICell
{
    const float Width = 216, Line = 462;

    PassLevel? _level;

    public required PrizeCard Free { get; init; }
    public required PrizeCard Paid { get; init; }
    public required Sheen Sheen { get; init; }

    /// <summary>Around the level that the player is working at, or whose reward waits.</summary>
    public required Node SelcetedIcon { get; init; }

    public required Image Shield { get; init; }
    public required Text ProgressText { get; init; }

    /// <summary>The way from the level before, and on to the next.</summary>
    public required Node Way { get; init; }
    public required Node UnlockIcon { get; init; }

    public required Node Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }

    /// <summary>The same, where the level is to be reached for gems.</summary>
    public required Node CostBtn { get; init; }
    public required Text QuickOpenCost { get; init; }

    /// <summary>Why there is nothing to press.</summary>
    public required LanguageLabel Reason { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>The button of a level: what it says, and whether it does something.</summary>
    internal static (string Text, bool IsOn, bool IsForGems) ButtonOf(PassLevel level) => level switch
    {
        { IsDone: true } => ("", false, false),
        { IsOpen: false, IsNextToOpen: true } => ("[[bp_unlock2]]", false, false),
        { IsOpen: false } => ("[[bp_unlock]]", false, false),
        { IsReached: false, IsWithinReach: true, Number: > 1 } => ("", true, true),
        { IsReached: false } => ("[[bp_unreach]]", false, false),
        { Taken: 0 } => ("[[receive]]", true, false),
        _ => ("[[continue_receive]]", true, false),
    };

    public void ScrollCellIndex(int idx)
    {
        if (PassLevel.Ladder.ElementAtOrDefault(idx) is not { } level) return;
        _level = level;
        var (text, isOn, isForGems) = ButtonOf(level);
        (Free.Prize, Free.IsTaken) = (level.Free, level.Taken > 0);
        Paid.Node.Active = level.Paid != null;
        (Paid.Prize, Paid.IsTaken) = ((level.IsDone ? level.Paid : level.Paid?.ForMe) ?? default, level.IsDone);
        Sheen.Node.Active = level.Paid is { Kind: PrizeKind.Pass };
        UnlockIcon.Active = !PassLevel.HasVip;
        SelcetedIcon.Active = isOn;
        Shield.Sprite = level.IsReached ? "Skin/PassShieldOn" : "Skin/PassShield";
        ProgressText.Content = $"{level.Number}";
        // Its shield stands in the middle of the cell.
        Way.Width = Width * (Math.Max(0, 2 * Share(level) - 1) + Math.Min(1, 2 * Share(PassLevel.Ladder.ElementAtOrDefault(idx + 1)))) / 2;
        (Btn.Active, CostBtn.Active) = (isOn && !isForGems, isForGems);
        BtnText.Value = text;
        QuickOpenCost.Content = LanguagesTool.Number(level.Cost);
        (Reason.Value, Reason.Node.Parent!.Active) = (text, !isOn && text != "");
    }

    /// <summary>How far it is from the level before.</summary>
    static float Share(PassLevel? level) => level == null ? 0 : Math.Clamp(level.Progress / (float)level.Step, 0, 1);

    void BtnOnclick()
    {
        if (_level is not { } level) return;
        SoundMgr.Play("ButtonOn");
        if (!level.IsReached) LevelUp(level);
        else if (level.Taken == 0) Run(IReceive(level, isVip: false));
        else if (PassLevel.HasVip) Run(IReceive(level, isVip: true));
        else Menu.Open<BattlePassVipMgr>();
    }

    void LevelUp(PassLevel level)
    {
        if (PassLevel.HasVip)
        {
            if (Menu.CheckDiamondEnough(level.Cost)) Run(IQuickLvUp(level));
            return;
        }
        var prompt = Menu.ShowPromptDialog("[[quick_get_condition]]", 2);
        prompt.SetBtn1Text("[[bp_get_vip]]");
        prompt.SetBtn1ClickedEvent(() =>
        {
            SoundMgr.Play("ButtonOn");
            Menu.Open<BattlePassVipMgr>();
        });
    }

    async Routine IReceive(PassLevel level, bool isVip)
    {
        CardResourceMgr.Ins!.ClearCards();
        var card = isVip ? Paid : Free;
        var prize = card.Prize;
        var rlt = await Menu.Busy(MainClient.Ins!.ReceiveBattlePassReward(level.Number, isVip));
        if (rlt != ReceiveBattlePassRewardA.Types.Rlt.Success) Menu.ShowTips(rlt == ReceiveBattlePassRewardA.Types.Rlt.ErrHasNewSeason ? "[[bp_new_season_tips]]" : $"{rlt}");
        else card.Present(prize);
    }

    static async Routine IQuickLvUp(PassLevel level)
    {
        switch (await Menu.Busy(MainClient.Ins!.BattlePassQuickLvUp(level.Number - 1)))
        {
            case BattlePassQuickLvUpA.Types.Rlt.ErrGemNotEnough: Menu.ShowTips("[[diamond_not_enough]]"); break;
            case BattlePassQuickLvUpA.Types.Rlt.ErrHasNewSeason: Menu.ShowTips("[[bp_new_season_tips]]"); break;
        }
    }

    public static Node Build()
    {
        BattlePassRewardItemUI item = null!;
        Node free = PrizeInfo.Card("Free", Spot(15, 36, 186, 306), out var above), paid = PrizeInfo.Card("Paid", Spot(15, 540, 186, 330), out var below);
        var cost = new Text(Lettering.Button);
        item = new BattlePassRewardItemUI
        {
            Free = above, Paid = below, Sheen = new Sheen(), SelcetedIcon = Widgets.Picture("SelcetedIcon", Spot(15, 36, 186, 306), "Skin/Chosen"),
            Shield = new Image(), ProgressText = new Text(Lettering.Number.At(38)),
            Way = new Node("Way", Column(0)) { new Image { Color = Palette.Quality[2].Lighter(0.15f) } },
            UnlockIcon = Widgets.Icon("UnlockIcon", Spot(153, 546, 42, 42), "lock"),
            BtnText = new LanguageLabel(), QuickOpenCost = cost, Reason = new LanguageLabel(),
            Btn = new Node("Btn", Spot(9, 330, 198, 75)), CostBtn = new Node("CostBtn", Spot(9, 330, 198, 75)),
        };
        paid.Add(new Node("Sheen", Inset(8, 8, 8, 8)) { new Clip(), item.Sheen });
        item.Btn.Add(Widgets.TextButton("Take", Fill, item.BtnText, Widgets.On(() => item.BtnOnclick()), "Action", size: 36));
        item.CostBtn.Add(Widgets.Pressed("Finish", Fill, "Skin/ButtonPlain", Widgets.On(() => item.BtnOnclick()), Widgets.Price("Price", Inset(12, 6, 12, 4), cost, "gems", 36)));
        return new Node("Level", Box(Width, 900).On(Left))
        {
            item,
            new Node("Track", new(TopLeft, TopRight, Middle, new(0, -Line), new(0, 42))) { new Image { Color = Palette.DeepInk } },
            new Node("Ground", new(TopLeft, TopRight, Middle, new(0, -Line), new(0, 28))) { new Image { Color = Palette.SeaMiddle.Darker(0.3f) }, item.Way },
            item.SelcetedIcon, free, paid, item.UnlockIcon,
            new Node("Shield", Spot(66, Line - 46, 84, 96)) { item.Shield, new Node("Number", Inset(8, 18, 8, 8)) { item.ProgressText } },
            item.Btn, item.CostBtn,
            new Node("Wait", Spot(15, 336, 186, 66)) { new Image("Skin/Timer"), Widgets.Label("Reason", Inset(12, 6, 12, 6), item.Reason, Lettering.Small.In(Palette.ParchmentShade)) },
        };
    }
}

namespace Korvane;

/// <summary>The subscription: to be bought, running, or with its award of the day. Thirty lamps tell how much of the month is left.</summary>
public sealed partial class VipDialogMgr : BaseDialog, IDraws
{
    const int ToBuy = 1, Award = 2;
    const float Counting = 2;

    int _type = ToBuy;
    bool _isTaking;

    /// <summary>What it brings, for who has it and who may buy it.</summary>
    public required Node SumPanel { get; init; }

    /// <summary>Today's gems and gold.</summary>
    public required Node AwardPanel { get; init; }

    public required Node BuyBtn { get; init; }
    public required BuyButton Btn { get; init; }

    public required Node HasBuyIcon { get; init; }
    public required LanguageLabel RemainingDayText { get; init; }

    public required Node ReceiveBtn { get; init; }
    public required LanguageLabel DayText { get; init; }
    public required Node DiamondIcon { get; init; }
    public required Node GoldIcon { get; init; }

    public required IReadOnlyList<Image> Lamps { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <param name="type">1 to buy it, 2 with the award of the day, else it runs.</param>
    public void Init(int type)
    {
        _type = type;
        if (type == Award) Menu.NeedShowVip = false;
        Draw();
    }

    public void Draw()
    {
        bool isAward = _type == Award, isRunning = Subscription.IsRunning;
        AwardPanel.Active = isAward;
        SumPanel.Active = Node.Get("Head/Close").Active = CanClose = !isAward;
        (BuyBtn.Active, HasBuyIcon.Active) = (!isAward && !isRunning, !isAward && isRunning);
        Btn.Show(Subscription.Cost);
        Subscription.WriteRest(RemainingDayText);
        int gone = isAward && !isRunning ? Subscription.Days - 1 : Subscription.DaysGone;      // the last day's award waits for who comes later
        DayText.UpdateParams($"{gone + 1}", $"{Subscription.Days}");
        for (int i = 0; i < Lamps.Count; i++) Lamps[i].Sprite = i < gone ? "Skin/LampOut" : $"Skin/Lamp{i % 3 + 1}";
    }

    public void Buy()
    {
        if (!Animationing) Run(IBuy());
    }

    /// <summary>The purse has had it since the server gave it; now one sees it come.</summary>
    public void BtnOnclick()
    {
        if (Animationing || _isTaking) return;
        SoundMgr.Play("ButtonOn");
        Run(ITake());
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is not { NeedShowVip: false } menu) return;        // after a purchase its first award comes before anything else
        if (menu.CheckIndex == (int)TPopWindowsType.PromotionDialog || _type == Award && menu.CheckIndex == (int)TPopWindowsType.VipReward) menu.CheckIndex++;
    }

    async Routine IBuy()
    {
        if (await Subscription.Buy()) Node.Destroy();
    }

    async Routine ITake()
    {
        await Menu.Busy(MainClient.Ins!.ReceiveVipAward());
        _isTaking = true;
        ReceiveBtn.Active = false;
        Menu.AnimationGetDiamond(DiamondIcon, (int)Subscription.Gems.Num, toC: false);
        Menu.AnimationGetGold(GoldIcon, toC: false);
        await Wait.Seconds(Counting);
        CloseAnim();
    }
}

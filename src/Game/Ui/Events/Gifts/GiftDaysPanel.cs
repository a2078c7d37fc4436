namespace Korvane;

/// <summary>A gift a day for some days. Who misses one takes it the next day.</summary>
public abstract class GiftDaysPanel : EventPanel
{
    bool _wasDue;

    public required GiftDayUI[] Items { get; init; }
    public required Node Btn { get; init; }

    protected abstract IReadOnlyList<Prize> Gifts { get; }

    /// <summary>How many have been taken.</summary>
    protected abstract int Taken { get; }

    protected abstract bool IsDue { get; }

    /// <param name="day">From 1.</param>
    protected abstract Routine<bool> Ask(int day);

    public override void Draw()
    {
        var gifts = Gifts;
        for (int i = 0; i < Items.Length; i++)
        {
            Items[i].Node.Active = i < gifts.Count;
            if (i < gifts.Count) Items[i].Show(gifts[i], i + 1, isTaken: i < Taken, isNext: i == Taken && IsDue);
        }
        CheckSign();
    }

    public void Sign()
    {
        if (!IsDue)
        {
            Greeting?.Close();
            return;
        }
        SoundMgr.Play("ButtonOn");
        Run(ISign());
    }

    /// <summary>The next day may begin meanwhile.</summary>
    protected override void OnFrame()
    {
        if (_wasDue != IsDue) Draw();
    }

    /// <summary>A greeting that has given its gift leads on by the same button.</summary>
    EventDialogMgr? Greeting => Node.FindAbove<EventDialogMgr>();

    void CheckSign()
    {
        _wasDue = IsDue;
        bool leadsOn = !IsDue && Greeting != null;
        Btn.Get<Button>().Interactable = IsDue || leadsOn;
        Btn.Get<Image>().Sprite = IsDue ? "Skin/ButtonAction" : leadsOn ? "Skin/ButtonConfirm" : "Skin/ButtonDisabled";
        Btn.Get("Text").Get<LanguageLabel>().Value = leadsOn ? "[[result_onward]]" : "[[receive]]";
    }

    async Routine ISign()
    {
        int day = Taken;
        var prize = Items[Math.Min(day, Items.Length - 1)].Gift.Prize;
        CardResourceMgr.Ins!.ClearCards();
        if (!await Menu.Busy(Ask(day + 1)) || day >= Items.Length) return;
        bool hasCards = !Items[day].Gift.Present(prize);
        if (Greeting is not { } greeting) return;
        // Behind cards it goes at once.
        if (!hasCards) await EventDialogMgr.Farewell(greeting.Node);
        greeting.Close();
    }
}

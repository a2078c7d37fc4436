namespace Korvane;

/// <summary>A calendar with a gift behind each day. One is free a day; those that were missed cost gems.</summary>
public sealed partial class SignSceneMgr : BaseDialog, IDraws, ISingle<SignSceneMgr>
{
    const int Columns = 6;

    int _shownDay = -1;

    public static SignSceneMgr? Ins => ISingle<SignSceneMgr>.Ins;

    public required LanguageLabel Des { get; init; }

    /// <summary>What a missed day costs.</summary>
    public required LanguageLabel Rules { get; init; }

    /// <summary>Lines up the days.</summary>
    public required Node Content { get; init; }
    public required ScrollView View { get; init; }

    public required Node ReceiveBtn { get; init; }

    /// <summary>For a missed day, with its price.</summary>
    public required Node ReceiveBtn2 { get; init; }
    public required Text SignCost { get; init; }

    /// <summary>In holidays the calendar has its own picture.</summary>
    public required Node HolidayImage { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MyPlayer Me => GameData.MyPlayerInfo!;
    static int Price => Config.game_config.Row.RemedyCost;
    static bool IsFree => Me.NextFreeSignTime <= GameData.Now;

    public void Draw()
    {
        int left = Due.SignDaysLeft;
        while (Content.Children.Length < GameData.SignItems.Count) Content.Add(SignDayUI.Build());
        for (int i = 0; i < Content.Children.Length; i++)
        {
            Content.Children[i].Active = i < GameData.SignItems.Count;
            if (i < GameData.SignItems.Count) Content.Children[i].Get<SignDayUI>().Show(i + 1, GameData.SignItems[i], isTaken: i < Me.SignIndex, isOpen: i < Me.SignIndex + left);
        }
        Des.UpdateParams($"{Me.SignIndex}", $"{GameData.SignItems.Count}");
        Rules.UpdateParams(LanguagesTool.Number(Price));
        HolidayImage.Active = Me.IsHoliday;
        CheckBtnEnable();
        if (_shownDay != Me.SignIndex) ScrollTo(_shownDay = Me.SignIndex);
    }

    public void Receive()
    {
        if (!IsFree && !Menu.CheckDiamondEnough(Price))
        {
            SoundMgr.Play("ErrorSound");
            return;
        }
        SoundMgr.Play("ButtonOn");
        Run(IReceive());
    }

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnCreated() => Asset.SafeChangeHolidaySpr(HolidayImage.Get<Image>(), "sign_top_icon", needHide: false);

    protected override void OnFrame()
    {
        base.OnFrame();
        bool wasFree = ReceiveBtn.Active;
        CheckBtnEnable();
        if (ReceiveBtn.Active != wasFree) Draw();
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is { CheckIndex: (int)TPopWindowsType.Sign } menu) menu.CheckIndex++;
    }

    void CheckBtnEnable()
    {
        bool isAny = Due.SignDaysLeft > 0;
        ReceiveBtn.Active = !isAny || IsFree;
        ReceiveBtn2.Active = !ReceiveBtn.Active;
        ReceiveBtn.Get<Button>().Interactable = isAny;
        ReceiveBtn.Get<Image>().Sprite = isAny ? "Skin/ButtonAction" : "Skin/ButtonDisabled";
        SignCost.Content = LanguagesTool.Number(Price);
    }

    /// <summary>The row of a day, with the one before it.</summary>
    void ScrollTo(int day)
    {
        Content.Get<Stack>().Arrange();
        if (Content.Children.Length > 0) View.Offset = (day / Columns - 1) * (Content.Children[0].Height + Content.Get<Stack>().Spacing);
    }

    async Routine IReceive()
    {
        int day = Me.SignIndex;
        if (day >= GameData.SignItems.Count) return;
        var prize = Prize.Of(GameData.SignItems[day]);
        CardResourceMgr.Ins!.ClearCards();
        // Whose module is still open comes as from a chest.
        if (!await Menu.Busy(MainClient.Ins!.ReceiveSign(isChest: prize is { Kind: PrizeKind.ShipPieces, Module: Msg.ModuleType.MtErr }))) return;
        if (Content.Children[day].Get<SignDayUI>().Gift.Present()) await EventDialogMgr.Farewell(Node);
        // Days that cost something wait for who opens the calendar himself.
        if (Menu.CheckIndex == (int)TPopWindowsType.Sign && !IsFree) Close();
    }
}

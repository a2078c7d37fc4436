using Msg;

namespace Korvane;

/// <summary>A chest in its slot: what may be in it, how long it takes, and what can be done about that.</summary>
public sealed partial class OpenBoxDialogMgr : WonChestDialog, IDraws, ISingle<OpenBoxDialogMgr>
{
    bool _needsReadyVideo;
    int _left = -1;

    public static OpenBoxDialogMgr? Ins => ISingle<OpenBoxDialogMgr>.Ins;

    public required LanguageLabel BoxName { get; init; }
    public required LanguageLabel League { get; init; }
    public required ChestInside Contents { get; init; }

    /// <summary>How long it takes, or still takes; while another chest unlocks, a word about that instead.</summary>
    public required Node TimeBar { get; init; }
    public required Text TimeValue { get; init; }
    public required LanguageLabel TimeLabel { get; init; }
    public required Node PromptLabel { get; init; }

    /// <summary>Unlock it, or open it when it is ready.</summary>
    public required Node Btn1 { get; init; }
    public required LanguageLabel Btn1Text { get; init; }

    /// <summary>Open it now, for gems.</summary>
    public required Node Btn2 { get; init; }

    /// <summary>Watch a video for it.</summary>
    public required Node Btn3 { get; init; }

    /// <summary>Let it wait for the other one. Only where another one unlocks.</summary>
    public LineUpPart? LineUp { get; init; }

    /// <summary>The slot, from 1.</summary>
    public int Index { get; private set; }

    MyChest? Chest => GameData.BattleChests.GetValueOrDefault(Index);

    public void Init(int index)
    {
        Index = index;
        var chest = Chest!;
        _needsReadyVideo = chest.AdOpenTimes < 1;
        Portrait.Fill(chest);
        Contents.Fill(ChestContents.Of(chest.BoxId, chest.Arena), chest.Mvp);
        Name(BoxName, chest);
        League.Value = $"[[league_lv{chest.Arena}]]";
        Draw(chest);
    }

    public void Draw()
    {
        if (Chest is { } chest) LineUp?.Draw(isVip: IsVip, mayQueue: chest.State == ChestStates.Locked && IsOtherFirst && GameData.GetWaitOpenChest() < 0, isQueued: chest.State == ChestStates.Queued);
    }

    public void Btn1Onclick()
    {
        if (Animationing || Chest is not { } chest) return;
        if (chest.State == ChestStates.Locked)
        {
            SoundMgr.Play("UnLockBox");
            Run(IUnlockBox());
            return;
        }
        SoundMgr.Play("ButtonOn");
        Menu.OpenBox(Index, openType: 2);
    }

    public void Btn2Onclick()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOn");
        if (IsGuidedToHaste || Menu.CheckDiamondEnough(Price)) Menu.OpenBox(Index, openType: 1);
    }

    public void Btn3Onclick()
    {
        if (!Animationing) Run(IReduceTimeByAd());
    }

    public void LineUpBtnOnclick()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOn");
        if (IsVip) Run(ILineUp());
        else Menu.Open<BattlePassVipMgr>();
    }

    protected override void OnFrame()
    {
        GameData.MoveQueueOn();
        if (Chest is { } chest) Draw(chest);
        else CloseWithoutSound();
        base.OnFrame();
    }

    static bool IsVip => GameData.BPInfo is { VipState: > 0 };

    bool IsOtherFirst => Chest is { State: not ChestStates.Unlocking } && GameData.IsAnyChestUnlocking;

    /// <summary>One chest unlocks at a time, so another one can only be bought open meanwhile.</summary>
    void Draw(MyChest chest)
    {
        bool isOtherFirst = IsOtherFirst;
        int left = chest.Left;
        bool isReady = chest.IsReady, mayStart = chest.State == ChestStates.Locked && !isOtherFirst;

        Btn1.Active = (isReady || mayStart) && !IsGuidedToHaste;
        Btn2.Active = !Btn1.Active;
        Btn3.Active = !isReady && chest is { State: ChestStates.Unlocking, AdOpenTimes: > 0 } && (!_needsReadyVideo || ADUtil.IsReady());
        Btn2.Place = Btn3.Active ? ChestDialogs.BesideVideo : ChestDialogs.WholeRow;
        Write(Btn1Text, isReady ? "[[open]]" : "[[chest_unlock]]");
        Write(TimeLabel, chest.State == ChestStates.Unlocking ? "[[chest_opens_in]]" : "[[required_time]]");
        TimeBar.Active = !isOtherFirst;
        PromptLabel.Active = isOtherFirst;
        SetPrice(IsGuidedToHaste ? 0 : left);
        if (_left == left) return;
        _left = left;
        TimeValue.Content = GameData.GetRemainingTime(left);
    }

    static void Write(LanguageLabel label, string text)
    {
        if (label.Value != text) label.Value = text;
    }

    async Routine IUnlockBox()
    {
        if (await Menu.Busy(MainClient.Ins!.OpenChest(Index)) != OpenChestA.Types.Rlt.Success)
        {
            Init(Index);
            return;
        }
        CloseWithoutSound();
        Guide4MainMgr.At(TouchUnlock)?.SendOverToServer();
    }

    async Routine IReduceTimeByAd()
    {
        if (!await Menu.Busy(ADUtil.Watch(GetChestAdChannelR.Types.AdPos.BattleChest))) return;
        await Menu.Busy(MainClient.Ins!.ReduceChestTimeByAd(Index));
        _needsReadyVideo = Chest is not { AdOpenTimes: > 0 } || !ADUtil.IsReady();
    }

    async Routine ILineUp()
    {
        var result = await Menu.Busy(MainClient.Ins!.ChestLineUp(Index));
        if (result != ChestLineUpA.Types.Rlt.Success) Menu.ShowTips($"{result}");
        CloseWithoutSound();
    }
}

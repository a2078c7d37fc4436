namespace Korvane;

/// <summary>
/// Where ship, captain and crew for a battle are chosen. It knows from where it was opened, and leads back there.
/// </summary>
public sealed partial class BattleReadySceneMgr : Component, ISingle<BattleReadySceneMgr>
{
    /// <summary>Steps of the guide that leads to the first battle.</summary>
    const int ChooseMode = 1502, SetSail = 1503;

    public static BattleReadySceneMgr? Ins => ISingle<BattleReadySceneMgr>.Ins;

    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    public required Button FightBtn { get; init; }
    public required LanguageLabel FightText { get; init; }

    /// <summary>A kind of battle has opened that the player has not fought yet.</summary>
    public required Node NewTag { get; init; }

    /// <summary>Until when there is time to choose.</summary>
    public required Countdown RemainingTime { get; init; }

    /// <summary>Something moves; buttons that would lead elsewhere wait for it.</summary>
    public bool IsUIAnimationing { get; private set; }

    public void BackMain()
    {
        if (IsUIAnimationing) return;
        SoundMgr.Play("ButtonOff");
        if (IsChoosingChaptain) BackFromChangeCaptain(isChange: false);
        else Close();
    }

    /// <summary>At once, whatever moves: the harbour closes. Who already waits for a battle may still get it.</summary>
    public void ForceBackMain()
    {
        if (Menu.Opened<WaitBattleBeginMgr>() == null) Close();
    }

    /// <summary>The clan's room has been given up.</summary>
    public void DestroyById(long roomId)
    {
        if (roomId == RoomId) Close();
    }

    /// <summary>Back to where it was opened from. The menu gets back its own ship and captain.</summary>
    public void Close()
    {
        Node.Destroy();
        Menu.SetShip(GameData.MyPlayerInfo!.NowShip);
        Menu.SetCaptain(GameData.MyPlayerInfo.NowCaptain);
        Menu.ChangeToMain(forceBack: false);
    }

    protected override void OnCreated()
    {
        Menu.CapainCanTouch = true;
        NewTag.Active = GameData.MyPlayerInfo!.IsNewBattle;
        ShowRamLock();
        (ShipView.Alpha, CaptainView.Node.Active) = (1, false);
    }

    protected override void OnShown()
    {
        Menu.LetCaptainTalk();
        Run(CheckGuide());
    }

    protected override void OnHidden() => MenuMgr.Ins?.QuietCaptain();

    protected override void OnStarted()
    {
        InitList();
        InitFormBtnsName();
        if (CurSelectedItem is not { } chosen) return;
        ScrollTo(Items.IndexOf(chosen));
        ChangeSelectItem(chosen);
    }

    async Routine CheckGuide()
    {
        await Wait.Frame;
        Guide4MainMgr.StepOn(ChooseMode, FightBtn.Node);
    }
}

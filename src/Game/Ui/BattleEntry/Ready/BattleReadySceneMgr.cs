namespace Korvane;

/// <summary>
/// Where ship, captain and crew for a battle are chosen. It knows from where it was opened, and leads back there.
/// </summary>
public sealed partial class BattleReadySceneMgr : Component, ISingle<BattleReadySceneMgr>
{
    public static BattleReadySceneMgr? Ins => ISingle<BattleReadySceneMgr>.Ins;

    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    public required Button FightBtn { get; init; }
    public required LanguageLabel FightText { get; init; }

    /// <summary>A kind of battle has opened that the player has not fought yet.</summary>
    public required Node NewTag { get; init; }

    /// <summary>Until when there is time to choose.</summary>
    public required Countdown RemainingTime { get; init; }

    public required Node BackBtn { get; init; }

    /// <summary>Something moves; buttons that would lead elsewhere wait for it.</summary>
    public bool IsUIAnimationing { get; private set; }

    public void BackMain()
    {
        if (IsUIAnimationing) return;
        SoundMgr.Play("ButtonOff");
        if (IsChoosingChaptain) BackFromChangeCaptain(isChange: false);
        else Leave();
    }

    /// <summary>At once, whatever moves: the harbour closes. Who already waits for a battle may still get it.</summary>
    public void ForceBackMain()
    {
        if (Menu.Opened<WaitBattleBeginMgr>() == null) Leave();
    }

    /// <summary>The clan's room has been given up.</summary>
    public void DestroyById(long roomId)
    {
        if (roomId == RoomId) AutoBackGuild();
    }

    public void AutoBackGuild()
    {
        Node.Destroy();
        Menu.BackGuild();
    }

    public void BackBossBattle()
    {
        Node.Destroy();
        Menu.BackBossBattle();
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
        Menu.SetBackCallBack(BackMain);
        Run(CheckGuide());
    }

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
        Guide4MainMgr.StepOn(1502, FightBtn.Node);
    }

    /// <summary>The menu gets back its own ship and captain.</summary>
    void Leave()
    {
        Node.Destroy();
        Menu.SetShip(GameData.MyPlayerInfo!.NowShip);
        Menu.SetCaptain(GameData.MyPlayerInfo.NowCaptain);
        if (ActiveMatchInfo != null) Menu.BackActiveMatch();
        else if (FromBoss) Menu.BackBossBattle();
        else if (FromMenu || FromTraining) Menu.ChangeToMain(false);
        else if (FromTeam) Menu.BackTeam();
        else if (FromPve) Menu.BackPve();
        else Menu.BackGuild();
    }
}

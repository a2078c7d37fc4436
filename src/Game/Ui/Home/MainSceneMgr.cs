namespace Korvane;

/// <summary>
/// The home screen over the harbour. Its first appearance in a menu starts the chain of pop-ups; it shows the
/// latest whenever it appears and whenever something has changed.
/// </summary>
public sealed partial class MainSceneMgr : Component, IGoesOn, ISingle<MainSceneMgr>
{
    int _drawn;

    public static MainSceneMgr? Ins => ISingle<MainSceneMgr>.Ins;

    /// <summary>Whether the chain of pop-ups has begun.</summary>
    public bool IsInit { get; private set; }

    public required Image GuildIcon { get; init; }

    /// <summary>Until the battles open again, on the battle button.</summary>
    public required Countdown FightLockRemainingTime { get; init; }

    /// <summary>How long the clan's boss stays, on his button.</summary>
    public required Countdown BossBattleRemaining { get; init; }

    public required Node BossBattleBtn { get; init; }

    /// <summary>Says that the supply ship has something.</summary>
    public required Node OnHookTips { get; init; }

    /// <summary>Where the sea monster is to be seen on this panel: its reward comes from there.</summary>
    public required Node OctopusPos { get; init; }

    public required OtherGameTrailer Trailer { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MyPlayer Me => GameData.MyPlayerInfo!;
    static Config.unlock_sys.Types.Record Unlocks => Config.unlock_sys.Row;
    static int ArenaLv => GameData.GetArenaLvByScore(Me.BestScore);
    static bool IsInClan => Me.ClanTag != "";
    static bool IsSupplyKnown => Me.FightTimes >= Unlocks.Adventure;

    /// <summary>Before, the player is to have little else in mind.</summary>
    static bool HasTrained => Me.TranningProgress >= Trainings.Done;

    /// <summary>The supply ship is over this point of the panel.</summary>
    public void SetOnHookTipsPos(float x, float y) => OnHookTips.LocalPosition = new(x, y, 0);

    public void SetGuildIcon() => GuildIcon.Sprite = ShipResources.GuildIconIns(IsInClan ? Me.ClanIcon : 0);

    protected override void OnStarted() => SoundMgr.PlayMusic("UIBGM");

    protected override void OnShown()
    {
        Menu.SetBackCallBack(null);
        Run(ChangeOffers());
        GoOn();
    }

    /// <summary>With the greetings and guides that are due.</summary>
    public void GoOn()
    {
        if (GameData.MyPlayerInfo == null || !Node.IsShown) return;
        DrawAll();
        bool isFirst = !IsInit, isFree = !Menu.HasDialog;
        if (isFirst)
        {
            OtherGameTrailer.Choose();
            Node.Get("Right/AdPormotionBtn/Icon").Get<Image>().Sprite = OtherGameFilm.Sign;
        }
        else _hasNewDay |= HasNewSeason;
        if (isFree && NeedCheckGuide14) ForceCheckGuide14();
        else if (isFirst) Menu.CheckIndex = (int)TPopWindowsType.PlayerLvUp;
        else if (isFree && !Menu.IsChainOver) CheckPopWindows(Menu.CheckIndex);       // it stood still while he was elsewhere
        else if (isFree && !_hasNewDay) CheckShowOtherAccountTips();
    }

    protected override void OnFrame()
    {
        if (GameData.MyPlayerInfo is not { } me) return;
        CheckShowBossBattle();
        CheckPromotionEnd();
        FightLockRemainingTime.Node.Parent!.Active = GameData.IsMaintaining && GameData.SysMaintainTime > GameData.Now;
        if (IsFree) GreetAtLast();
        GuideAfterDialogs();
        if (!CrewCRVTag.Active) RefreshCrewCanreceiveTag(checkByFreeTime: true);
        if (Menu.IsVip && GameData.VipEndTime <= GameData.Now) Menu.IsVip = false;
    }

    protected override void OnDestroyed() => SoundMgr.StopMusic();

    protected override void OnLateFrame()
    {
        if (GameData.MyPlayerInfo != null && _drawn != GameData.Revision && !Menu.HasDialog) DrawAll();
    }

    void DrawAll()
    {
        _drawn = GameData.Revision;
        CheckCanLvUp();
        var away = Config.on_hook_config.Row.ProfitLvs;
        OnHookTips.Active = IsSupplyKnown && (GameData.Now - Me.LimitHookTime).TotalSeconds >= away[1];
        RefreshBattlePassCanreceiveTags();
        RefreshAdventureCanreceiveTags();
        RefreshCrewCanreceiveTag(checkByFreeTime: false);
        RefreshTask();
        RefreshGuildMessageNum();
        InitBoxList();
        SetAdGemTimes();
        CheckShowBossBattle();
        Menu.PCam.Active = false;
        SetGuildIcon();
        RefreshPromotion();
        CheckAdPromotionDot();
        CheckWorldChatDot();
        CheckMaintain();
    }

    /// <summary>The league has a chest then, and its places have prizes.</summary>
    static async Routine EndWeek(MainClient client)
    {
        Me.LeagueState = LeagueStates.Chest;
        if (ArenaLv >= Unlocks.Rank) await Menu.Busy(client.GetWeekRankReward());
    }

    /// <summary>The clan's boss comes and goes.</summary>
    void CheckShowBossBattle()
    {
        BossBattleBtn.Active = Me.ClanActiveTime <= GameData.Now && IsInClan && HasTrained;
        BossBattleRemaining.Node.Active = Me.ClanBossRemainingTime > GameData.Now;
        BossBattleRemaining.End = Me.ClanBossRemainingTime;
    }
}

namespace Korvane;

/// <summary>
/// The chain of pop-ups that greets the player. <see cref="MenuMgr.CheckIndex"/> is the step that is due. A step with nothing to
/// say moves on at once; a dialog moves on when it ends.
/// </summary>
public sealed partial class MainSceneMgr
{
    const int LevelWithCrew = 2;
    const int AnniversaryGifts = 10;

    /// <summary>A new day has begun, and the player has not been greeted with it.</summary>
    bool _hasNewDay;

    /// <summary>The chest that the training earns is no task's, and not ready yet.</summary>
    static readonly (bool IsTask, int RewardId, bool CanOpen) _trainingChest = (false, 0, false);

    static bool IsOfferedMuch => Me.BestScore >= Unlocks.PopWindow;

    /// <summary>Events that ask for money greet only where it can be paid.</summary>
    static bool IsSoldMuch => IsOfferedMuch && GameConfig.SupportInBilling;

    /// <summary>Nothing covers the harbour, and no answer is awaited that could: greetings never meet.</summary>
    bool IsFree => Node.IsShown && Menu.CapainCanTouch && !Menu.Loading.Node.Active && !Menu.HasDialog && Guide4MainMgr.Ins == null;

    static bool HasNewSeason => GameData.SeasonChangeInfo != null || Me.SeasonEndTime <= GameData.Now && MainClient.Ins is { Connected: true };

    public void CheckPopWindows(int index)
    {
        IsInit = true;
        if (!Node.IsShown || Menu.OpenBoxCanvas.Active) return;     // it goes on when he is back
        switch ((TPopWindowsType)index)
        {
            case TPopWindowsType.PlayerLvUp: CheckLvUp(isLvUp: true); break;
            case TPopWindowsType.CuplvUp: CheckLvUp(isLvUp: false); break;
            case TPopWindowsType.WeeklyRankRewards: CheckWeeklyRankRewards(); break;
            case TPopWindowsType.OtherAccountTips: Show<OtherAccountDialogMgr>(GameData.IsOtherAccount); break;
            case TPopWindowsType.NewGuide: Show<NewNameMgr>(GameData.GuidSteps.Contains(Guides.Naming)); break;
            case TPopWindowsType.BindTips: CheckShowBindTips(); break;
            case TPopWindowsType.NewSeason: CheckShowNewSeason(); break;
            case TPopWindowsType.VipReward: Show<VipDialogMgr>(Me.VipRewardNum >= 1, vip => vip.Init(2)); break;
            case TPopWindowsType.NotifyDialog: CheckShowNotifyDialog(); break;
            case TPopWindowsType.ExtraChest: Show<ExtraBoxDialogMgr>(GameData.ExtraChest != null); break;
            case TPopWindowsType.NewSign: Show("NewSignDialog", Due.NewSign && IsNew(index, GameData.Today)); break;
            case TPopWindowsType.Anniversary: Show("AnniversaryDialog", IsOfferedMuch && GameData.AnniversaryInfo is { TodayHasGet: < AnniversaryGifts } fair && IsNew(index, fair.ActiveTime)); break;
            case TPopWindowsType.TimeLimitSign: Show("TimeLimitSignDialog", IsOfferedMuch && Due.Festival && IsNew(index, GameData.Today)); break;
            case TPopWindowsType.TopUpDialog: Show("TopUpDialog", IsSoldMuch && ShopSceneMgr.IsUnlocked && GameData.TopUpHasReceivedState.Contains(false) && IsNewOffer(index, GameData.TopUpTimeStr)); break;
            case TPopWindowsType.CustomizePackDialog: Show("CustomizePackDialog", IsSoldMuch && ShopSceneMgr.IsUnlocked && GameData.CustomizePackInfo is { BuyCount: < OwnChoice.MostPacks } packs && IsNewOffer(index, packs.ActiveTime)); break;
            case TPopWindowsType.GiveSkinToken: Show("GiveSkinTokenDialog", IsSoldMuch && GameData.SkinTokenActiveInfo is { HasReceived: false } tokens && IsNewOffer(index, tokens.ActiveTime)); break;
            case TPopWindowsType.NewPlayerScore: Show("NewPlayerScoreDialog", IsOfferedMuch && Due.ScoreReward && IsNew(index, $"{GameData.NewPlayerScoreReceiveIndex}")); break;
            case TPopWindowsType.Sign: Show<SignSceneMgr>(Due.Sign && IsNew(index, GameData.Today)); break;
            case TPopWindowsType.OnHook: CheckShowOnHook(); break;
            case TPopWindowsType.PromotionDialog: CheckShowPromotionDialog(); break;
            case TPopWindowsType.TeamBattleInvite: CheckShowInviteTeamBattle(); break;
            case TPopWindowsType.Guide: CheckGuide(); break;
            case TPopWindowsType.ToRate: CheckToRate(); break;
            case TPopWindowsType.AdPromotion:
                MoveOn();
                Trailer.CheckShow();
                break;
            case TPopWindowsType.Training: CheckShowTraining(); break;
        }
    }

    /// <summary>A new day has its own gifts. Who is busy is greeted later.</summary>
    public void GreetAgain() => _hasNewDay = true;

    /// <summary>Shows what has come up while the player was busy or had other greetings to see.</summary>
    void GreetAtLast()
    {
        if (Menu.HasNewResult) Menu.ShowResult();
        else if (GameData.WeeklyRankRewards.Count > 0 && (Menu.IsChainOver || Menu.CheckIndex == (int)TPopWindowsType.WeeklyRankRewards)) Menu.ShowWeekRankReward();
        else if (_hasNewDay && Menu.IsChainOver)
        {
            _hasNewDay = false;
            Menu.CheckIndex = (int)TPopWindowsType.NewSeason;
        }
    }

    /// <summary>Fetches what the new season brings, if it has begun since.</summary>
    void ShowNewSeason()
    {
        if (Me.SeasonEndTime > GameData.Now) Menu.ShowNewSeasonDialog();
        else Run(IGetSeasonChangeInfo());
    }

    static void MoveOn() => Menu.CheckIndex++;

    void Show<T>(bool isDue, Action<T>? setUp = null) where T : Component
    {
        if (!isDue)
        {
            MoveOn();
            return;
        }
        var dialog = Menu.Show<T>();
        setUp?.Invoke(dialog);
    }

    /// <summary>An event's.</summary>
    void Show(string dialog, bool isDue)
    {
        if (isDue) Menu.ShowDialog(dialog);
        else MoveOn();
    }

    /// <summary>A greeting comes once on its occasion, and not after each battle: who has closed it finds it behind its button.</summary>
    static bool IsNew(int step, string occasion)
    {
        if (GameData.HasGreeted($"{step}", occasion)) return false;
        GameData.SaveGreeted($"{step}", occasion);
        return true;
    }

    /// <summary>An offer tells of itself once while it runs. Of several one comes a day.</summary>
    static bool IsNewOffer(int step, string occasion)
    {
        if (GameData.HasGreeted("offer", GameData.Today) || !IsNew(step, occasion)) return false;
        GameData.SaveGreeted("offer", GameData.Today);
        return true;
    }

    void CheckLvUp(bool isLvUp)
    {
        if (isLvUp ? Me.IsLvUp > 0 : Me.IsNewUpgrade) Play(ILvUp(isLvUp));
        else MoveOn();
    }

    /// <summary>The server knows whether the player has seen it already.</summary>
    async Routine ILvUp(bool isLvUp)
    {
        if (!await Menu.Busy(MainClient.Ins!.PlayUpgradeAnim(isLvUp)))
        {
            MoveOn();       // it is celebrated another time
            return;
        }
        var panel = Resources.Load(isLvUp ? "Scenes/PlayerLvUpPanel" : "Scenes/LvUpPanel")!;
        Menu.MainCanvas.Add(panel);
        if (isLvUp)
        {
            panel.Get<PlayerLvUpMgr>().Init(isOpenCrew: Me.IsLvUp == LevelWithCrew);
            Me.IsLvUp = 0;
        }
        else Me.IsNewUpgrade = false;
    }

    void CheckWeeklyRankRewards()
    {
        if (GameData.WeeklyRankRewards.Count > 0) Menu.ShowWeekRankReward();
        else MoveOn();
    }

    /// <summary>Later appearances of the home screen only do this.</summary>
    void CheckShowOtherAccountTips()
    {
        if (GameData.IsOtherAccount) Menu.Show<OtherAccountDialogMgr>();
        else if (Menu.CheckIndex == (int)TPopWindowsType.OtherAccountTips) MoveOn();
        else if (Menu.HasInvitations) Menu.ShowInviteJoinTeamBattleDialog();
        else CheckGuide();
    }

    /// <summary>Where the platform has no accounts, there is nothing to bind to.</summary>
    void CheckShowBindTips()
    {
        if (!Menu.NeedCheckShowBindTips || GameData.LoginType != LoginTypes.Device || GooglePlugin.Service == null)
        {
            MoveOn();
            return;
        }
        Menu.NeedCheckShowBindTips = false;
        var prompt = Menu.ShowPromptDialog("[[goto_login_des]]", 2);
        prompt.SetParams("Google Play");
        prompt.SetBtn1Text("[[goto_login]]");
        prompt.SetBtn1ClickedEvent(() => Go(() => Menu.Show<SettingSceneMgr>()));
        prompt.SetBtn2ClickedEvent(() => Go(MoveOn, "ButtonOff"));
        prompt.DotCanClose();
    }

    void CheckShowNewSeason()
    {
        if (HasNewSeason) ShowNewSeason();
        else MoveOn();
    }

    async Routine IGetSeasonChangeInfo()
    {
        await Menu.Busy(MainClient.Ins!.GetSeasonChangeInfo());
        if (GameData.SeasonChangeInfo != null) Menu.ShowNewSeasonDialog();
        else if (Menu.CheckIndex == (int)TPopWindowsType.NewSeason) MoveOn();
    }

    static void CheckShowNotifyDialog()
    {
        if (Due.Notices) Menu.CheckShowNotifyDialog();
        else MoveOn();
    }

    void CheckShowOnHook()
    {
        var away = Config.on_hook_config.Row.ProfitLvs;
        if (IsSupplyKnown && GameData.ClanMatchRoomId == 0 && (GameData.Now - Me.LimitHookTime).TotalSeconds >= away[2]) OnHookRewardSceneMgr.Collect(isSimple: false);
        else MoveOn();
    }

    void CheckShowInviteTeamBattle()
    {
        if (GameData.InviteTeamBattleRoomId != 0)
        {
            Menu.Show<InviteJoinTeamDialogMgr>().Init(new Msg.NotifyInviteJoinTeamBattleRoom { RoomId = GameData.InviteTeamBattleRoomId, PlayerName = GameData.InviteTeamBattleName });
            GameData.InviteTeamBattleRoomId = 0;
        }
        else if (Menu.HasInvitations) Menu.ShowInviteJoinTeamBattleDialog();
        else MoveOn();
    }

    /// <summary>Where there is no store, nobody can rate the game there.</summary>
    static void CheckToRate()
    {
        if (App.HasStore && Me.NextRateWinCnt > 0 && Me.WinTimes >= Me.NextRateWinCnt) Menu.ToRateTips();
        else MoveOn();
    }

    /// <summary>The last one: nothing comes after it.</summary>
    void CheckShowTraining()
    {
        if (Me.IsNewUpgrade || GameData.WeeklyRankRewards.Count > 0 || HasTrained || Guide4MainMgr.Ins != null) return;
        bool mayWait = Me.TranningProgress is > 0 and < Trainings.Fights;
        if (mayWait && !IsNew((int)TPopWindowsType.Training, $"{Me.TranningProgress}")) return;
        Menu.Show<TaskBoxDialog>().Init(_trainingChest);
    }
}

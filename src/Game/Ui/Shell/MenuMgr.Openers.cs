namespace Korvane;

/// <summary>Dialogs that the menu's buttons open, and the question for a rating.</summary>
public sealed partial class MenuMgr
{
    public void ShowSetting() => OpenFromButton<SettingSceneMgr>();
    public void ShowUnlockItem() => OpenFromButton<UnlockItemSceneMgr>();

    /// <summary>The player's own profile.</summary>
    public void ShowRename() => OpenFromButton<PlayerInfoSceneMgr>(profile => profile.Init(null));

    public void ShowNewSeasonDialog()
    {
        if (GameData.SeasonChangeInfo != null) Show<NewSeasonMgr>();
    }

    public void ShowLeftMenu()
    {
        if (!CanTouch || IsInRoom) return;
        SoundMgr.Play("ButtonOn");
        if (LMM.IsShow) LMM.Hide();
        else LMM.Show();
    }

    /// <summary>Looks at the ship from all sides.</summary>
    public void ShowShare()
    {
        if (!CanTouch || IsInRoom) return;
        SoundMgr.Play("ButtonOn");
        RotateShipPanel.Active = true;
    }

    /// <summary>The next reward for the week's ranks. It stands beside the home panel, not among the dialogs.</summary>
    public void ShowWeekRankReward()
    {
        if (!GameData.IsGuide && GameData.WeeklyRankRewards.Count > 0 && !WeekRankRewardMgr.Ins.Exists()) MainCanvas.Add(Resources.Load<WeekRankRewardMgr>().Node);
    }

    public void ToRateTips()
    {
        var prompt = ShowPromptDialog("[[to_rate_tips]]", 2);
        prompt.SetBtn1Text("[[todo]]");
        prompt.SetBtn1ClickedEvent(() => Answer(toRate: true));
        prompt.SetBtn2ClickedEvent(() => Answer(toRate: false));
        prompt.CloseCallBack = () => Answer(toRate: false);

        void Answer(bool toRate)
        {
            SoundMgr.Play(toRate ? "ButtonOn" : "ButtonOff");
            Play(IToRate(toRate));
        }
    }

    void OpenFromButton<T>(Action<T>? setUp = null) where T : Component
    {
        if (CanTouch && !IsInRoom) SoundMgr.Play("ButtonOn");
        Open(setUp);
    }

    /// <summary>The server decides when to ask again.</summary>
    async Routine IToRate(bool toRate)
    {
        await Busy(MainClient.Ins!.GoToRate(toRate));
        if (toRate) App.GoToOther();
        CheckIndex++;
    }
}

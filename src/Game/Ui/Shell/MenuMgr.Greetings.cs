namespace Korvane;

/// <summary>The pop-ups after the menu has opened, one after another.</summary>
public sealed partial class MenuMgr
{
    const int LastPopup = 25;

    int _checkIndex;

    /// <summary>
    /// The step of the start-up chain, from 1. The home panel shows its pop-up; who shows it, or has nothing to show, moves the
    /// chain on by one.
    /// </summary>
    public int CheckIndex
    {
        get => _checkIndex;
        set
        {
            _checkIndex = value;
            Msm?.CheckPopWindows(value);
        }
    }

    /// <summary>Only then may other things pop up.</summary>
    public bool IsChainOver => _checkIndex >= LastPopup;

    /// <summary>The player has come so far that losing his account would hurt.</summary>
    public bool NeedCheckShowBindTips { get; set; }

    /// <summary>A pop-up leads to the shop: what comes after it waits until the player is back.</summary>
    public void PauseChain() => _checkIndex++;

    /// <summary>For who only wants to look at a screen.</summary>
    internal void SkipGreetings()
    {
        _checkIndex = LastPopup + 1;
        ClearDialog();
        GameData.WeeklyRankRewards.Clear();
        WeekRankRewardMgr.Ins?.Node.Destroy();
        MainSceneMgr.Ins?.Trailer.Close();
    }

    public void ShowNewSeasonDialog()
    {
        if (GameData.SeasonChangeInfo != null) Show<NewSeasonMgr>();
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

    /// <summary>The server decides when to ask again.</summary>
    async Routine IToRate(bool toRate)
    {
        await Busy(MainClient.Ins!.GoToRate(toRate));
        if (toRate) App.GoToOther();
        CheckIndex++;
    }
}

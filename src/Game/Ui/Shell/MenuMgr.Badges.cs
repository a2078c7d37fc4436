namespace Korvane;

/// <summary>The top bar and the red dots follow the data by themselves: nobody has to tell them.</summary>
public sealed partial class MenuMgr
{
    /// <summary>Seconds until the clock alone may have made something due.</summary>
    const float LookAgain = 5;

    int _drawn = -1;
    double _nextLook;

    /// <summary>What still flies to the purse is counted up there first, and a dialog that is to show it opens behind the spinner.</summary>
    protected override void OnLateFrame()
    {
        ShowWhatIsInFront(Time.Delta / BaseDialog.VeilTime);
        var front = Front;
        TopMgr.ShowPursesAlone(_countUps > 0 && (Frames.Count > 0 || HasDialog), isLeft: front != null, isBelowTitle: front?.Find("Head/Back") != null);
        if (GameData.MyPlayerInfo == null || _countUps > 0 || Loading.Node.Active || _drawn == GameData.Revision && Time.Real < _nextLook) return;
        if (_drawn != GameData.Revision) ShowPurses(isChange: true);
        (_drawn, _nextLook) = (GameData.Revision, Time.Real + LookAgain);
        ShowBadges();
    }

    void ShowBadges()
    {
        TopMgr.ShopBtn.Node.Get("Dot").Active = Due.Shop;
        TopMgr.FriendBtn.Node.Get("Dot").Active = Due.Friends;
        LMM.SetDot(LeftMenuMgr.Mail, Due.Mail);
        LMM.SetDot(LeftMenuMgr.Sign, Due.Sign);
        LMM.SetDot(LeftMenuMgr.Setting, Due.Account);
        LMM.SetDot(LeftMenuMgr.Rank, Due.LeagueChest);
        LMM.SetDot(LeftMenuMgr.Achievement, Due.Achievements);
        TopMgr.ShowWaiting(LMM.Dots);
        if (Msm?.Node.Find("Bottom/NoticeBtn/CanReceiveIcon") is { } events) events.Active = Due.Events;
    }
}

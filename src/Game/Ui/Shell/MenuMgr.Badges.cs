using Msg;

namespace Korvane;

/// <summary>Red dots on the buttons behind which something waits. Whoever changes the data has them checked.</summary>
public sealed partial class MenuMgr
{
    static int ArenaLv => GameData.MyPlayerInfo is { } me ? GameData.GetArenaLvByScore(me.BestScore) : 0;

    static Config.unlock_sys.Types.Record Unlocks => CfgMgr.GetTable<Config.unlock_sys>().Row;

    /// <summary>The shop has a free gift ready.</summary>
    static bool IsGiftReady => GameData.MyPlayerInfo is { } me && me.GiftProcess switch
    {
        1 => true,
        2 or 3 => GameData.Now >= me.LastDaily.AddSeconds(CfgMgr.GetTable<Config.game_config>().Row.GiftDur),
        _ => false,
    };

    public void CheckShopDot()
    {
        bool isNews = IsGiftReady || GameData.ReadShopRefreshDay() != GameData.ShopRefreshTime.DayOfYear;
        TopMgr.ShopBtn.Node.Get("Dot").Active = isNews && ArenaLv >= Unlocks.Shop;
    }

    public void CheckFriendDot() => TopMgr.FriendBtn.Node.Get("Dot").Active = GameData.NewFriendMessage.Count > 0;

    public void CheckMailDot() => SetMenuDot(LeftMenuMgr.Mail,
        GameData.Mails.Keys.Any(id => !GameData.LoadMailLooked(id, isFriend: false)) || GameData.FriendMails.Values.Any(mail => !mail.IsLooked));

    public void CheckSignDot() => SetMenuDot(LeftMenuMgr.Sign, GameData.MyPlayerInfo is { SignRemainingTimes: > 0 } me && me.FightTimes >= Unlocks.Sign);

    /// <summary>The reward for a bound account is still to be had.</summary>
    public void CheckSettingDot() => SetMenuDot(LeftMenuMgr.Setting, FaceBookPlugin.Service != null && GameData.MyPlayerInfo is { IsGotFacebookAward: false });

    public void CheckRankDot() => SetMenuDot(LeftMenuMgr.Rank,
        GameData.MyPlayerInfo is { LeagueState: 1 } && ArenaLv >= Math.Max(Unlocks.Rank, Unlocks.League));

    public void CheckAchiDot() => SetMenuDot(LeftMenuMgr.Achievement, GameData.Achs.Values.Any(HasReachedNextStar));

    public void CheckNoticeDot()
    {
        if (Msm?.Node.Find("Bottom/NoticeBtn/CanReceiveIcon") is { } icon) icon.Active = HasNews();
    }

    void SetMenuDot(int item, bool isOn)
    {
        LMM.SetDot(item, isOn);
        TopMgr.ShowWaiting(LMM.Dots);
    }

    static bool HasReachedNextStar(Achievement achievement)
    {
        var steps = CfgMgr.GetTable<Config.achievement>().GetRecordById((int)achievement.AchId)!.Condition;
        return achievement.Star + 1 < steps.Count && ProgressOf(achievement.AchId) >= steps[achievement.Star + 1];
    }

    static int ProgressOf(AchType achievement)
    {
        var me = GameData.MyPlayerInfo!;
        return achievement switch
        {
            AchType.AtDonate => me.DonateCnt,
            AchType.AtArena => ArenaLv,
            AchType.AtShipCnt => GameData.AllShips.Values.Count(ship => ship.Builded),
            AchType.AtWinTimes => me.WinTimes,
            AchType.AtKillCnt => me.KillCount,
            AchType.AtMvpcnt => me.MvpTimes,
            AchType.AtTeam => me.JoinClanTimes,
            _ => 0,
        };
    }

    static bool HasNews() =>
        GameData.NoticeList.Exists(notice => !GameData.SavedNotices.Contains($"{notice.Id}"))
        || GameData.NewSignIndex <= 7 && GameData.NewSignNextTime <= GameData.Now
        || GameData.TimeLimitSignIndex is >= 0 and <= 6 && GameData.TimeLimitSignNextTime <= GameData.Now
        || GameData.TopUpCanReceive()
        || GameData.AnniversaryInfo is { Token: > 0 }
        || GameData.SkinTokenActiveInfo is { RewardSkinToken: >= 1, HasReceived: false }
        || HasScoreReward();

    static bool HasScoreReward() =>
        GameData.NewPlayerScoreReceiveIndex >= 0 && GameData.NewPlayerScoreEndTime > GameData.Now
        && CfgMgr.GetTable<Config.new_player_score>().GetRecordById(GameData.NewPlayerScoreReceiveIndex + 1) is { } next
        && GameData.MyPlayerInfo?.BestScore >= next.NeedScore;
}

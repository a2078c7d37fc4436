using Msg;

namespace Korvane;

/// <summary>What waits for the player, by the data and the clock. Badges, pop-ups and screens all ask here.</summary>
static class Due
{
    /// <summary>Of the festival; a new player's gifts are one more.</summary>
    public const int SignDays = 7;

    public static bool Shop => League >= Opens.Shop && (GameData.IsGiftDue || GameData.ReadShopRefreshDay() != GameData.ShopRefreshTime.DayOfYear);

    public static bool Friends => GameData.NewFriendMessage.Count > 0;

    public static bool Mail =>
        GameData.Mails.Keys.Any(id => !GameData.LoadMailLooked(id, isFriend: false)) || GameData.FriendMails.Values.Any(mail => !mail.IsLooked);

    public static bool Sign => SignDaysLeft > 0 && Me!.FightTimes >= Opens.Sign;

    /// <summary>Gifts of the calendar that can be taken now, also of a day that has begun since the server last spoke.</summary>
    public static int SignDaysLeft => Me is not { } me ? 0
        : me.SignRemainingTimes < 1 && me.NextFreeSignTime <= GameData.Now && me.SignIndex < GameData.SignItems.Count ? 1 : me.SignRemainingTimes;

    /// <summary>The reward for a bound account, where accounts can be bound.</summary>
    public static bool Account => FaceBookPlugin.Service != null && Me is { IsGotFacebookAward: false };

    public static bool LeagueChest => Me is { LeagueState: 1 } && League >= Math.Max(Opens.Rank, Opens.League);

    public static bool Achievements => GameData.Achs.Values.Any(HasReachedNextStar);

    public static bool NewSign => GameData.NewSignIndex <= SignDays && GameData.NewSignNextTime <= GameData.Now;

    public static bool Festival => GameData.TimeLimitSignIndex is >= 0 and < SignDays && GameData.TimeLimitSignNextTime <= GameData.Now;

    /// <summary>For the best score of somebody who has begun lately.</summary>
    public static bool ScoreReward =>
        GameData.NewPlayerScoreReceiveIndex >= 0 && GameData.NewPlayerScoreEndTime > GameData.Now
        && CfgMgr.GetTable<Config.new_player_score>().GetRecordById(GameData.NewPlayerScoreReceiveIndex + 1) is { } next && Me?.BestScore >= next.NeedScore;

    /// <summary>A level of the battle pass has something to take.</summary>
    public static bool Pass => League >= Opens.BattlePass && PassLevel.Ladder.Any(level => level.HasReward);

    public static bool Notices => GameData.NoticeList.Exists(notice => !GameData.SavedNotices.Contains($"{notice.Id}"));

    /// <summary>Anything on the page of events.</summary>
    public static bool Events => Notices || NewSign || Festival || ScoreReward || GameData.TopUpCanReceive()
        || GameData.AnniversaryInfo is { Token: > 0 } || GameData.SkinTokenActiveInfo is { RewardSkinToken: >= 1, HasReceived: false };

    static MyPlayer? Me => GameData.MyPlayerInfo;
    static int League => Me is { } me ? GameData.GetArenaLvByScore(me.BestScore) : 0;
    static Config.unlock_sys.Types.Record Opens => CfgMgr.GetTable<Config.unlock_sys>().Row;

    static bool HasReachedNextStar(Achievement achievement)
    {
        var steps = CfgMgr.GetTable<Config.achievement>().GetRecordById((int)achievement.AchId)!.Condition;
        return achievement.Star + 1 < steps.Count && ProgressOf(achievement.AchId) >= steps[achievement.Star + 1];
    }

    public static int ProgressOf(AchType achievement) => achievement switch
    {
        AchType.AtDonate => Me!.DonateCnt,
        AchType.AtArena => League,
        AchType.AtShipCnt => GameData.AllShips.Values.Count(ship => ship.Builded),
        AchType.AtWinTimes => Me!.WinTimes,
        AchType.AtKillCnt => Me!.KillCount,
        AchType.AtMvpcnt => Me!.MvpTimes,
        AchType.AtTeam => Me!.JoinClanTimes,
        _ => 0,
    };
}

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

    public static bool LeagueChest => Me is { LeagueState: LeagueStates.Chest } && League >= Math.Max(Opens.Rank, Opens.League);

    /// <summary>The points of a task, or a reward for points.</summary>
    public static bool Tasks => League >= Opens.Quest && (GameData.MyTaskList.Values.Any(task => !task.IsReceived && task.Process >= task.Condition)
        || GameData.TaskRewardStates.Where((isTaken, i) => !isTaken && HasPointsFor(i)).Any());

    public static bool Achievements => GameData.Achs.Values.Any(HasReachedNextStar);

    public static bool NewSign => GameData.NewSignIndex <= SignDays && GameData.NewSignNextTime <= GameData.Now;

    public static bool Festival => GameData.TimeLimitSignIndex is >= 0 and < SignDays && GameData.TimeLimitSignNextTime <= GameData.Now;

    /// <summary>For the best score of somebody who has begun lately.</summary>
    public static bool ScoreReward =>
        GameData.NewPlayerScoreReceiveIndex >= 0 && GameData.NewPlayerScoreEndTime > GameData.Now
        && Config.new_player_score.Find(GameData.NewPlayerScoreReceiveIndex + 1) is { } next && Me?.BestScore >= next.NeedScore;

    /// <summary>Somebody can be taken on for nothing.</summary>
    public static bool Recruit => Me is { } me && (me.CrewFreeTime4Gem <= GameData.Now || me.CrewFreeTime4Gold <= GameData.Now);

    /// <summary>A battle of the clan gathers.</summary>
    public static bool ClanBattle => GameData.ClanMatchRooms.Keys.Any(MyClanMatchRoom.IsOpen);

    /// <summary>An event match is over, and its reward not taken.</summary>
    public static bool MatchReward => GameData.ActiveMatchList.Exists(match => match.SettlementTime <= GameData.Now);

    public static bool Anniversary => GameData.AnniversaryInfo is { Token: > 0 };
    public static bool SkinTokens => GameData.SkinTokenActiveInfo is { RewardSkinToken: > 0, HasReceived: false };

    /// <summary>A level of the battle pass has something to take.</summary>
    public static bool Pass => League >= Opens.BattlePass && PassLevel.Ladder.Any(level => level.HasReward);

    public static bool Notices => GameData.NoticeList.Exists(notice => !GameData.SavedNotices.Contains($"{notice.Id}"));

    /// <summary>Anything on the page of events.</summary>
    public static bool Events => Notices || NewSign || Festival || ScoreReward || GameData.TopUpCanReceive() || Anniversary || SkinTokens;

    static MyPlayer? Me => GameData.MyPlayerInfo;
    static int League => Me is { } me ? GameData.GetArenaLvByScore(me.BestScore) : 0;
    static Config.unlock_sys.Types.Record Opens => Config.unlock_sys.Row;

    static bool HasPointsFor(int reward) =>
        (reward < TaskRewards.DailyChest ? GameData.CurTaskScore : GameData.CurWeeklyTaskScore) >= Config.quest_award.Of(reward + 1).NeedScore;

    static bool HasReachedNextStar(Achievement achievement)
    {
        var steps = Config.achievement.Of((int)achievement.AchId).Condition;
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

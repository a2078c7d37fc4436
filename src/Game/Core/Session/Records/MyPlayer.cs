namespace Korvane;

/// <summary>The signed-in player. Answers change single fields in place.</summary>
public sealed class MyPlayer
{
    public long Id { get; set; }
    public string Name { get; set; } = "";
    public string Region { get; set; } = "";
    public int Lv { get; set; }
    public int Exp { get; set; }

    public long Gold { get; set; }
    public int Gem { get; set; }
    public int Crystal { get; set; }
    public int SeasonToken { get; set; }
    public int ShipPartsToken { get; set; }
    public int CaptainPartsToken { get; set; }
    public int SkinToken { get; set; }

    /// <summary>The arena score.</summary>
    public int Score { get; set; }

    public int BestScore { get; set; }
    public int WinTimes { get; set; }
    public int OnceKill { get; set; }
    public int KillCount { get; set; }
    public int MvpTimes { get; set; }
    public int FightTimes { get; set; }

    /// <summary>Until then this record is right about what he may do once a day.</summary>
    public DateTimeOffset DayEnd { get; init; } = DateTimeOffset.MaxValue;

    public int NowShip { get; set; }
    public int NowCaptain { get; set; }

    public int RenameTimes { get; set; }
    public int Guide { get; set; }
    public bool IsNewUpgrade { get; set; }
    public int IsLvUp { get; set; }
    public int TranningProgress { get; set; }
    public bool IsNewBattle { get; set; }
    public int NextRateWinCnt { get; set; }

    public string ClanTag { get; set; } = "";
    public string ClanName { get; set; } = "";
    public int ClanIcon { get; set; }
    public int ClanLv { get; set; }
    public Msg.ClanJob ClanJob { get; set; }
    public int ClanToken { get; set; }
    public int JoinClanTimes { get; set; }
    public DateTimeOffset ClanActiveTime { get; set; }
    public DateTimeOffset ClanRefreshTime { get; set; }
    public DateTimeOffset ClanBossNextRefreshTime { get; set; }
    public DateTimeOffset ClanBossRemainingTime { get; set; }
    public bool HasClanSign { get; set; }
    public int CanReceiveWage { get; set; }

    /// <summary>Clan contributions left today.</summary>
    public int ContributionTimes { get; set; }

    public int TodayDonateClanToken { get; set; }
    public int DonateCnt { get; set; }

    /// <summary>When the player last asked the clan for pieces.</summary>
    public DateTimeOffset LastRequest { get; set; }

    public DateTimeOffset CanDonate { get; set; }

    public DateTimeOffset LastDaily { get; set; }
    public DateTimeOffset LastTask { get; set; }
    public int GiftProcess { get; set; }
    public DateTimeOffset GiftRefreshTime { get; set; }
    public int SignIndex { get; set; }
    public int SignRemainingTimes { get; set; }
    public DateTimeOffset NextFreeSignTime { get; set; }
    public DateTimeOffset OnlineHookTime { get; set; }
    public DateTimeOffset LimitHookTime { get; set; }

    public int LeagueState { get; set; }
    public DateTimeOffset LeagueEnd { get; set; }
    public DateTimeOffset SeasonEndTime { get; set; }
    public bool IsHoliday { get; set; }

    public int CrewToken { get; set; }

    /// <summary>Open places for the crew, by colour less one.</summary>
    public int[] CrewOpenState { get; set; } = [2, 1, 1];

    public DateTimeOffset CrewFreeTime4Gem { get; set; }
    public DateTimeOffset CrewFreeTime4Gold { get; set; }
    public int CrewGoldRecruitTimes { get; set; }
    public int CrewGemRecruitTimes { get; set; }

    public int VipRewardNum { get; set; }
    public int AdGemRemainingTimes { get; set; }
    public bool IsGotFacebookAward { get; set; }
    public bool ShowAdPromotion { get; set; }
    public bool HasReceivedAdPromotion { get; set; }
    public int AdPromotionState { get; set; }

    public static MyPlayer ParseFrom(Msg.Player player) => new()
    {
        Id = player.Id,
        Name = player.Name,
        Region = player.Region,
        Lv = player.Lv,
        Exp = player.Exp,

        Gold = player.Gold,
        Gem = player.Gem,
        Crystal = player.Crystal,
        SeasonToken = player.SeasonToken,
        ShipPartsToken = player.ShipPartsToken,
        CaptainPartsToken = player.CaptainPartsToken,
        SkinToken = player.SkinToken,

        Score = player.Score,
        BestScore = player.BestScore,
        WinTimes = player.WinTimes,
        OnceKill = player.OnceKill,
        KillCount = player.KillCount,
        MvpTimes = player.MvpTimes,
        FightTimes = player.FightTimes,

        NowShip = player.NowShip,
        NowCaptain = player.NowCaptain,

        RenameTimes = player.RenameTimes,
        Guide = player.Guide,
        IsNewUpgrade = player.IsNewUpgrade,
        IsLvUp = player.IsLvUp,
        TranningProgress = player.NewFightCnt,
        IsNewBattle = player.IsNewEscortMode,
        NextRateWinCnt = player.NextRateWinCnt,

        ClanTag = player.ClanTag,
        ClanName = player.ClanName,
        ClanIcon = player.Icon,
        ClanLv = player.ClanLv,
        ClanJob = player.ClanJob,
        ClanToken = player.ClanToken,
        JoinClanTimes = player.JoinClanTimes,
        ClanActiveTime = GameData.TimeIn(player.ClanActiveCd),
        ClanRefreshTime = GameData.TimeIn(player.ClanNextRefreshTime),
        DayEnd = GameData.TimeIn(player.ClanNextRefreshTime),
        ClanBossNextRefreshTime = GameData.TimeIn(player.NextBossRefresh),
        ClanBossRemainingTime = GameData.TimeIn(player.CurBossRemainingTime),
        HasClanSign = player.HasClanSign,
        CanReceiveWage = player.CanReceiveWage,
        ContributionTimes = player.RemainingContributionTimes,
        TodayDonateClanToken = player.TodayDonateClanToken,
        DonateCnt = player.DonateCnt,
        LastRequest = GameData.TimeAgo(player.LastRequest),
        CanDonate = GameData.TimeIn(player.DonateCd),

        LastDaily = GameData.TimeAgo(player.LastDaily),
        LastTask = GameData.TimeAgo(player.LastTask),
        GiftProcess = player.FreeProcess,
        GiftRefreshTime = GameData.TimeIn(player.GiftRefreshTime),
        SignIndex = player.SignIndex,
        SignRemainingTimes = player.SignRemainingTimes,
        NextFreeSignTime = GameData.TimeIn(player.NextFreeSignTime),
        OnlineHookTime = GameData.TimeAgo(player.OnlineHookTime),
        LimitHookTime = GameData.TimeAgo(player.LimitHookTime),

        LeagueState = player.LeagueState,
        LeagueEnd = GameData.TimeIn(player.SeasonEnd),
        SeasonEndTime = GameData.TimeIn(player.SeasonEndTime),
        IsHoliday = player.IsHoliday,

        CrewToken = player.CrewToken,
        CrewOpenState = ParseOpenState(player.CrewOpenState),
        CrewFreeTime4Gem = GameData.TimeIn(player.CrewGemFreeRemainingTime),
        CrewFreeTime4Gold = GameData.TimeIn(player.CrewGoldFreeRemainingTime),
        CrewGoldRecruitTimes = player.CrewGoldRecruitTimes,
        CrewGemRecruitTimes = player.CrewGemRecruitTimes,

        VipRewardNum = player.VipRewardNum,
        AdGemRemainingTimes = player.AdGemRemainingTimes,
        IsGotFacebookAward = player.IsGotFacebookAward,
        ShowAdPromotion = player.ShowAdPromotion,
        HasReceivedAdPromotion = player.HasReceivedAdPromotion,
        AdPromotionState = player.AdPromotionState,
    };

    static int[] ParseOpenState(string text) => [.. CommaList.Ints(text, 2, 1, 1).Concat([0, 0, 0]).Take(3)];
}

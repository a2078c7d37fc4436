namespace Korvane;

/// <summary>Events, ranks, seasons and the battle pass.</summary>
public static partial class GameData
{
    public static MyCustomizePackInfo? CustomizePackInfo { get; set; }

    public static int TopUpHasChargeToken { get; set; }
    public static List<bool> TopUpHasReceivedState { get; set; } = [];
    public static string TopUpTimeStr { get; set; } = "";

    public static Msg.AnniversaryActive? AnniversaryInfo { get; set; }
    public static List<int> AnniversaryHasExchangeNum { get; set; } = [];

    /// <summary>-1 when there is no such event.</summary>
    public static int NewPlayerScoreReceiveIndex { get; set; } = -1;

    public static DateTimeOffset NewPlayerScoreEndTime { get; set; }
    public static Msg.GiveSkinTokenActive? SkinTokenActiveInfo { get; set; }

    public static List<MyActiveMatchInfo> ActiveMatchList { get; private set; } = [];

    /// <summary>When the match that runs ends, or else the next one begins.</summary>
    public static DateTimeOffset ActiveMatchChange { get; set; } = DateTimeOffset.MaxValue;

    public static Msg.GetBattlePassInfoA? BPInfo { get; set; }
    public static DateTimeOffset BPEndTime { get; set; }
    public static DateTimeOffset BPNextBTime { get; set; }
    public static List<int> BPItemStates { get; set; } = [];

    /// <summary>How many of each thing the season's shop still sells.</summary>
    public static List<int> SeasonShopState { get; set; } = [];

    public static DateTimeOffset WeeklyRankRefreshTime { get; set; }
    public static List<Msg.WeekRankReward> WeeklyRankRewards { get; private set; } = [];

    static void ResetEvents()
    {
        TopUpHasReceivedState = [];
        AnniversaryHasExchangeNum = [];
        (AnniversaryInfo, SkinTokenActiveInfo, CustomizePackInfo, NewPlayerScoreReceiveIndex) = (null, null, null, -1);
        ActiveMatchList = [];
        BPInfo = null;
        BPItemStates = [];
        SeasonShopState = [];
        WeeklyRankRewards = [];
    }
}

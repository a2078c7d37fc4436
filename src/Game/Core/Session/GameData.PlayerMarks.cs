namespace Korvane;

/// <summary>What each player of this device has done once and for all.</summary>
public static partial class GameData
{
    static readonly string[] _guideBattleKeys = ["guide_battle", "guide2_battle", "guide3_battle", "guide4_battle"];

    /// <summary>1 when the program ended with this player signed in, 0 once that is reported.</summary>
    public static void SaveExit(int exit)
    {
        if (MyPlayerInfo != null) Keep(OfPlayer("exit_"), exit);
    }

    public static bool LoadExit() => MyPlayerInfo != null && PlayerPrefs.GetInt(OfPlayer("exit_")) == 1;

    /// <summary>Whether the guided battle, 0 to 3, is done: 1 or 0.</summary>
    public static int LoadGuideBattle(int type) => IsGuideBattle(type) ? PlayerPrefs.GetInt(OfPlayer(_guideBattleKeys[type])) : 0;

    public static void SaveGuideBattle(int type)
    {
        if (IsGuideBattle(type)) Keep(OfPlayer(_guideBattleKeys[type]), 1);
    }

    /// <summary>Whether he has accepted the terms.</summary>
    public static bool LoadUserProtocolState() => PlayerPrefs.HasKey(OfPlayer("protocol_state"));

    public static void SaveUserProtocolState() => Keep(OfPlayer("protocol_state"), 1);

    /// <summary>What the new season has brought, until he has been told, also when the program ends before that.</summary>
    public static Msg.SeasonChangeInfoA? SeasonChangeInfo
    {
        get => MyPlayerInfo != null && PlayerPrefs.GetInt(OfPlayer("season_tokens_")) is > 0 and var tokens
            ? new() { PreSocre = PlayerPrefs.GetInt(OfPlayer("season_before_")), CurScore = PlayerPrefs.GetInt(OfPlayer("season_after_")), AddSeasconToken = tokens }
            : null;
        set
        {
            Keep(OfPlayer("season_before_"), value?.PreSocre ?? 0);
            Keep(OfPlayer("season_after_"), value?.CurScore ?? 0);
            Keep(OfPlayer("season_tokens_"), value?.AddSeasconToken ?? 0);
        }
    }

    /// <summary>
    /// The score and season tokens that he had when he asked what the new season brings, until he knows. The server tells it once: if that
    /// gets lost, the difference tells it too.
    /// </summary>
    public static (int Score, int Tokens)? BeforeSeason
    {
        get => CommaList.Ints(PlayerPrefs.GetString(OfPlayer("season_asked_"))) is [var score, var tokens] ? (score, tokens) : null;
        set => Keep(OfPlayer("season_asked_"), value is var (score, tokens) ? $"{score},{tokens}" : "");
    }

    /// <summary>The server's day.</summary>
    public static string Today => DayBefore(TaskRefreshTime);

    /// <summary>The day that ends then, though times from the server are a moment off.</summary>
    public static string DayBefore(DateTimeOffset end) => $"{end.AddHours(12).DayOfYear}";

    /// <summary>Whether something has greeted him on this occasion: on a day, or while an event runs.</summary>
    public static bool HasGreeted(string what, string occasion) => PlayerPrefs.GetString(OfPlayer($"greeted_{what}_"), "never") == occasion;

    public static void SaveGreeted(string what, string occasion) => Keep(OfPlayer($"greeted_{what}_"), occasion);

    static bool IsGuideBattle(int type) => type >= 0 && type < _guideBattleKeys.Length;

    static string OfPlayer(string key) => $"{key}{MyPlayerInfo!.Id}";
}

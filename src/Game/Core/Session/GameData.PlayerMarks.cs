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

    static bool IsGuideBattle(int type) => type >= 0 && type < _guideBattleKeys.Length;

    static string OfPlayer(string key) => $"{key}{MyPlayerInfo!.Id}";
}

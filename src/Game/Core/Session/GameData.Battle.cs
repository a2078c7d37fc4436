namespace Korvane;

/// <summary>The battle that is about to start, or runs.</summary>
public static partial class GameData
{
    public static BattleMode BattleMode { get; set; }

    public static string PVPServerHost { get; set; } = "";
    public static int PVPServerPort { get; set; }

    /// <summary>What the battle is about, as the server chose it.</summary>
    public static int Mode { get; set; }

    public static int MapID { get; set; }
    public static long RoomID { get; set; }

    /// <summary>Rooms that refused this player. No way leads back there.</summary>
    public static List<long> BadRooms { get; private set; } = [];

    public static bool IsGuildBattle { get; private set; }

    /// <summary>The new player's training.</summary>
    public static bool IsTraning { get; private set; }

    /// <summary>A training battle that the player chose.</summary>
    public static bool IsTraning2 { get; private set; }

    public static bool IsModeGuide { get; set; }
    public static bool IsReconnectBattle { get; set; }

    /// <summary>The result of a battle that ended without the player, until it is shown.</summary>
    public static Msg.CheckGameOverA? GameOverDataTmp { get; set; }

    public static bool IsBackFormBattle { get; set; }

    /// <summary>A battle is of one of these kinds, or of none.</summary>
    public static void SetBattleKind(bool guild = false, bool training = false, bool chosenTraining = false) =>
        (IsGuildBattle, IsTraning, IsTraning2) = (guild, training, chosenTraining);

    static void ResetBattle()
    {
        BattleMode = BattleMode.Normal;
        BadRooms = [];
        SetBattleKind();
        IsModeGuide = false;
        IsReconnectBattle = false;
        GameOverDataTmp = null;
        IsBackFormBattle = false;
    }
}

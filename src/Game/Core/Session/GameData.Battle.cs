namespace Korvane;

/// <summary>The battle that is about to start, or runs.</summary>
public static partial class GameData
{
    public static BattleMode BattleMode { get; set; }

    /// <summary>The battle server runs it. Otherwise this client does: a lesson, an expedition, an attack on the clan's boss.</summary>
    public static bool IsOnServer => BattleMode == BattleMode.Normal && !IsGuide;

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

    /// <summary>Either of them: nothing is won or lost, and nobody talks.</summary>
    public static bool IsPractice => IsTraning || IsTraning2;

    public static bool IsModeGuide { get; set; }
    public static bool IsReconnectBattle { get; set; }

    /// <summary>The result of a battle that ended without the player, until it is shown.</summary>
    public static Msg.CheckGameOverA? GameOverDataTmp { get; set; }

    public static bool IsBackFormBattle { get; set; }

    /// <summary>Said before every battle, so that nothing of the last one counts for the next. Those on the battle server are normal ones.</summary>
    public static void SetBattleKind(BattleMode mode = BattleMode.Normal, bool guild = false, bool training = false, bool chosenTraining = false)
    {
        (BattleMode, IsGuildBattle, IsTraning, IsTraning2) = (mode, guild, training, chosenTraining);
        GameOverDataTmp = null;
        // Only players fight for cargo, flags or stars: what the last battle was about is over.
        if (mode != BattleMode.Normal) Mode = 0;
    }

    static void ResetBattle()
    {
        BadRooms = [];
        SetBattleKind();
        IsModeGuide = false;
        IsReconnectBattle = false;
        IsBackFormBattle = false;
    }
}

namespace Korvane;

/// <summary>The campaign, the clan's boss and the adventure.</summary>
public static partial class GameData
{
    public static Msg.GetPveInfoA? PveInfo { get; set; }
    public static DateTimeOffset PveNextCanPlayFinalTime { get; set; }

    /// <summary>Rewards taken, by chapter less one.</summary>
    public static List<int> PveRewardReceiveIndex { get; set; } = [];

    public static Msg.Adventure? CurAdventure { get; set; }

    public static int BossCurHP { get; set; }
    public static int BossMaxHP { get; set; }
    public static int BossCannonDamage { get; set; }
    public static int BossTorpedoDamage { get; set; }

    static void ResetPve()
    {
        PveInfo = null;
        PveRewardReceiveIndex = [];
    }
}

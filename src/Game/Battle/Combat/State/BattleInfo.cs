namespace Korvane;

/// <summary>
/// The state of the battle that all its objects share. There from before the room is entered until the result has been
/// shown, and a new one for every battle. Outside it is null: ask <c>BattleInfo.Ins.Exists()</c>.
/// </summary>
public sealed partial class BattleInfo : Component, ISingle<BattleInfo>
{
    public static BattleInfo Ins => ISingle<BattleInfo>.Ins!;

    public long RoomID { get; set; }

    /// <summary>All who take part, in the server's order.</summary>
    public List<PVPPlayer> Players { get; } = [];

    /// <summary>The same records by id.</summary>
    public Dictionary<long, PVPPlayer> PlayerMap { get; } = [];

    /// <summary>The player's own record.</summary>
    public PVPPlayer MyInfo { get; set; } = null!;

    /// <summary>How many people take part.</summary>
    public int RealCnt { get; set; }

    /// <summary>Whether this client drives the bots and reports what is hit.</summary>
    public bool IsAIHolder { get; set; }

    /// <summary>From then on everything in the battle stands still.</summary>
    public bool GameOver { get; set; }

    /// <summary>When the countdown ends and the fight begins, by the program's clock (<see cref="Clock.Real"/>).</summary>
    public double BeginTime { get; set; }

    /// <summary>When the mode's objective opens, by the program's clock.</summary>
    public double UnlockTime { get; set; }

    /// <summary>Seconds left, as the server last told; nobody counts them down here. Null until then, also for who comes back.</summary>
    public float? EndTime { get; set; }

    /// <summary>How well the player aims, 0 to 1: his next salvo scatters less.</summary>
    public float MainFocusK { get; set; }

    protected override void OnCreated()
    {
        BeginTime = UnlockTime = Time.Real;
        ReConnMyRebirthTime = Time.Wall.GetLocalNow().DateTime;
        World.Scenes.Changed += EndWithBattle;
    }

    protected override void OnDestroyed() => World.Scenes.Changed -= EndWithBattle;

    /// <summary>It outlives the way into the battle, but not the way out: the next one begins with nothing of this.</summary>
    void EndWithBattle(string old, string scene)
    {
        if (scene is "to_menu" or "menu1" or "login") Node.Destroy();
    }

    /// <summary>Finds the player among those of the last answer.</summary>
    public void ProcessingData()
    {
        if (PlayerMap.TryGetValue(GameData.MyPlayerInfo!.Id, out var own)) MyInfo = own;
    }

    /// <summary>Takes a participant's record into both lists.</summary>
    public void AddPlayer(PVPPlayer player)
    {
        PlayerMap.Add(player.Id, player);
        Players.Add(player);
        if (!player.IsAI) RealCnt++;
    }

    /// <summary>Before the players of a new answer come in. <see cref="MyInfo"/> stays until <see cref="ProcessingData"/>.</summary>
    public void ClearPlayers()
    {
        Players.Clear();
        PlayerMap.Clear();
        RealCnt = 0;
    }
}

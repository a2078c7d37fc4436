namespace Korvane;

/// <summary>What the server tells of a battle that already runs, by player. The battle manager gives it to the ships.</summary>
public sealed partial class BattleInfo
{
    public Dictionary<long, Msg.SyncTrans> ReConnTrans { get; } = [];

    /// <summary>From which id each player's next torpedo is counted.</summary>
    public Dictionary<long, int> ReConnTorpedoIds { get; } = [];

    /// <summary>Until when, by the device's clock; so are the others.</summary>
    public Dictionary<long, DateTime> ReConnInvisibleDurs { get; } = [];

    public Dictionary<long, DateTime> ReConnFrozenDurs { get; } = [];
    public Dictionary<long, DateTime> ReConnSealDurs { get; } = [];

    /// <summary>By kind of item, then by player.</summary>
    public Dictionary<int, Dictionary<long, DateTime>> ItemCds { get; } = [];

    /// <summary>When the player's own sunk ship comes back.</summary>
    public DateTime ReConnMyRebirthTime { get; set; }
}

namespace Korvane;

/// <summary>
/// Runs a battle: brings the ships, hears the battle server and ends it all. A mode with news of its own derives from it
/// and adds them in <see cref="HearMode"/>. Outside battles <see cref="Ins"/> is null: ask <c>Exists()</c>.
/// </summary>
public partial class PVPMgr : Component, ISingle<PVPMgr>
{
    public static PVPMgr Ins => ISingle<PVPMgr>.Ins!;

    /// <summary>Every ship by its player's id, in the order of <see cref="BattleInfo.Players"/>.</summary>
    public Dictionary<long, ShipControl> Ships { get; } = [];

    /// <summary>The player's own.</summary>
    public ShipControl MyShipControl { get; protected set; } = null!;

    /// <summary>Pick-ups that float on the water, by id.</summary>
    public Dictionary<long, Node> Items { get; } = [];

    /// <summary>From a ship up to the listener's height: sounds are placed there.</summary>
    public Vector3 ALToShipDistance { get; set; }

    /// <summary>Where the winners stand after the battle, with Pos/1, 2, 3…</summary>
    public Node? GameOverShips { get; init; }

    /// <summary>What goes when the battle ends.</summary>
    public List<Node> NeedHideTransforms { get; init; } = [];

    /// <summary>The picture became too slow, and simpler water took over.</summary>
    public bool NeedTips { get; protected set; }

    /// <summary>The player was told of <see cref="NeedTips"/>.</summary>
    public bool HasChanged { get; set; }

    public void ResetQuality(int quality) { }

    /// <summary>A mode registers what it wants to hear of the battle server.</summary>
    protected virtual void HearMode() { }
}

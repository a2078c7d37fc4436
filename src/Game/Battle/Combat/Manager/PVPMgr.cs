namespace Korvane;

/// <summary>
/// Runs a battle: brings the ships, hears the battle server and ends it all. A mode with news of its own derives from it
/// and asks for them in <see cref="HearServer"/>. Outside battles <see cref="Ins"/> is null: ask <c>Exists()</c>.
/// </summary>
public partial class PVPMgr : Component, ISingle<PVPMgr>
{
    /// <summary>What is heard all the while.</summary>
    static readonly string[] _noises = ["WarSound", "Wave", "Wind"];

    public static PVPMgr Ins => ISingle<PVPMgr>.Ins!;

    /// <summary>Every ship by its player's id, in the order of <see cref="BattleInfo.Players"/>.</summary>
    public OrderedDictionary<long, ShipControl> Ships { get; } = [];

    /// <summary>The player's own.</summary>
    public ShipControl MyShipControl { get; protected set; } = null!;

    /// <summary>The same from outside, null before and after the battle.</summary>
    public static ShipControl? OwnShip => Ins.Exists() && Ins.MyShipControl.Exists() ? Ins.MyShipControl : null;

    /// <summary>From a ship up to the listener's height: sounds are placed there.</summary>
    public Vector3 ALToShipDistance { get; set; }

    /// <summary>Where the winners stand after the battle, with Pos/1, 2, 3…</summary>
    public Node? GameOverShips { get; set; }

    /// <summary>What goes when the battle ends.</summary>
    public List<Node> NeedHideTransforms { get; init; } = [];

    /// <summary>The line of advice that fits now, from 1, for players to whom the mode is new. Asked in every frame.</summary>
    public virtual int Advise() => 1;

    /// <summary>Icon of what players carry about in this mode: <see cref="BattleInfo.Carried"/>.</summary>
    public virtual string? Cargo => null;

    protected static BattleInfo Info => BattleInfo.Ins;

    /// <summary>What this battle hears of the battle server, for as long as it lasts.</summary>
    protected virtual void HearServer(MsgHandlers server)
    {
        HearOrders(server);
        HearHits(server);
        HearHolder(server);
        HearItems(server);
        HearSkills(server);
    }

    protected override void OnCreated()
    {
        Layers.SetUp(World.Collisions);
        if (GameConfig.TestCaptain) BringAlone(ship: 5, captain: 15);
        else if (GameData.IsGuide) BringAlone(ship: GameData.GuideBattleMode switch { 1 => 7, 3 => 14, _ => 5 }, captain: 2);
        else if (GameData.BattleMode == BattleMode.Normal)
            foreach (var player in Info.Players) Bring(player);
        else if (GameData.BattleMode == BattleMode.Boss) BringBoss();
    }

    protected override void OnStarted()
    {
        _lastFluent = Time.Real;
        if (!GameData.IsOnServer || GameConfig.TestCaptain) return;

        Run(IDealReconnect());
        Run(SyncGame());
        Run(LoopValidation());
        Run(IWatchForResult());
        if (PVPClient.Ins is { } server)
        {
            HearServer(server.OpFuncs);
            server.OnDisconnected += OnDisconnectDo;
            if (Info.RoomID != 0 && !server.Connected) OnDisconnectDo();        // lost while the scene was loading, when nobody heard of it
        }
        MainClient.Ins?.OpFuncs.On<Msg.GameOver>(this, OnMsgGameOver);
        foreach (string noise in _noises) SoundMgr.Play(noise);
    }

    protected override void OnFrame()
    {
        if (PVPClient.Ins is not { Connected: true }) RemovePilots();
        WatchQuality();
    }

    protected override void OnStep()
    {
        if (GameOverShips is { IsShown: true }) GameOverShips.Turn(-Time.StepLength);
    }

    protected override void OnDestroyed()
    {
        ResetQuality(GameData.QualityLevel);
        foreach (string noise in _noises) SoundMgr.Stop(noise);
        if (PVPClient.Ins is { } server) server.OnDisconnected -= OnDisconnectDo;
    }
}

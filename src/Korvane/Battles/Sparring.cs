using System.Net;

namespace Korvane;

/// <summary>
/// A battle with servers of its own. They live in memory and on the world's clock, so that it plays as fast as frames are
/// run, and always alike; nothing of it is kept. Stand it directly under the world's root.
/// </summary>
sealed class Sparring(Settings settings) : Component
{
    readonly SharedClock _wall = new();
    LocalServers _servers = null!;

    /// <summary>Comes as a player with an account, to whom the servers are kind and tell the result. Otherwise all are bots.</summary>
    public bool HasAccount { get; init; }

    /// <summary>Whether a bot sails the player's ship too.</summary>
    public bool HasNoPlayer { get; init; } = true;

    /// <summary>Sets the servers up before anybody comes.</summary>
    public Action<LocalServers>? Arrange { get; init; }

    /// <summary>Whether the ships are there.</summary>
    public static bool HasBegun => PVPMgr.Ins.Exists();

    /// <summary>Called around the servers' share of a frame, for who measures the client alone.</summary>
    public Action? Before { get; init; }

    /// <inheritdoc cref="Before"/>
    public Action? After { get; init; }

    protected override void OnCreated()
    {
        _servers = LocalServers.Start(settings.WithoutData(), inMemory: true, _wall);
        Arrange?.Invoke(_servers);
        World.Time.Wall = _wall;
        GameConfig.MainServerHost = GameData.PVPServerHost = IPAddress.Loopback.ToString();
        (GameConfig.MainServerPort, GameData.PVPServerPort) = (_servers.Ports.Main, _servers.Ports.Battle);
        if (HasAccount) Node.Add(new BattleTest());
        else Run(TakeSeat(PVPClient.Ins!));
    }

    protected override void OnFrame()
    {
        _wall.Advance(Time.RealDelta);
        Before?.Invoke();
        _servers.Advance(Time.RealDelta);
        After?.Invoke();
        if (HasBegun) PVPMgr.Ins.HasNoPlayer = HasNoPlayer;
    }

    protected override void OnDestroyed() => _servers.Dispose();

    /// <summary>As a client without a player does.</summary>
    async Routine TakeSeat(PVPClient battle)
    {
        Node.Add(new BattleInfo());
        await battle.Connect();
        await battle.AIH();
        // Bots use what the player who runs them has learnt, and are kind to one who is new.
        GameData.MyPlayerInfo!.FightTimes = GameData.MyPlayerInfo.BestScore = int.MaxValue;
        await battle.Ready();
        BattleInfo.Ins.ProcessingData();
        World.Scenes.Load($"battle{GameData.Mode}_{GameData.MapID}");
    }
}

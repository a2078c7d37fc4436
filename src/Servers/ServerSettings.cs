namespace Korvane;

/// <summary>How the local servers run. What is left out is decided as for a player at home.</summary>
public sealed record ServerSettings
{
    /// <summary>The update server's port; the others follow (<see cref="ServerPorts"/>). 0 takes free ones.</summary>
    public int Port { get; init; } = ServerPorts.Usual.Update;

    /// <summary>
    /// No sockets and no thread: clients in this process reach the servers at <see cref="LocalServers.Ports"/>, and time
    /// passes only in <see cref="LocalServers.Advance"/>. So a fast run plays as a slow one.
    /// </summary>
    public bool InMemory { get; init; }

    /// <summary>Where players' progress is kept. Without a folder it ends with the servers.</summary>
    public string? Folder { get; init; }

    /// <summary>Date and time, by which chests open and days change.</summary>
    public TimeProvider Wall { get; init; } = TimeProvider.System;

    /// <summary>Makes chance repeatable.</summary>
    public int? Seed { get; init; }

    /// <summary>The length of a battle; without it the mode's own.</summary>
    public int? BattleSeconds { get; init; }

    public int? BattleMode { get; init; }

    public int? BattleMap { get; init; }

    /// <summary>How many bots join a battle; without it they fill both sides.</summary>
    public int? BattleBots { get; init; }
}

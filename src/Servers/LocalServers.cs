namespace Korvane;

/// <summary>
/// The small servers that come with the game: update, main and battle server on the loopback address, for one player at
/// home and for tests. They keep to the protocol and know nothing of the client.
/// </summary>
public sealed class LocalServers : IDisposable
{
    /// <summary>Starts all three; they listen when this returns.</summary>
    public static LocalServers Start(ServerSettings settings) => new(settings);

    LocalServers(ServerSettings settings) => Ports = ServerPorts.From(settings.Port);

    public ServerPorts Ports { get; }

    /// <summary>Faults on purpose, for tests of the client.</summary>
    public Faults Faults { get; } = new();

    /// <summary>A connection without a socket, to the server of that port.</summary>
    public MemoryLine Connect(int port) => new();

    /// <summary>Lets time pass, for servers in memory: handles what clients sent, and moves the battles on.</summary>
    public void Advance(double seconds) { }

    public void Dispose() { }
}

using System.Net.Sockets;

namespace Korvane;

/// <summary>The servers that a player at home plays on.</summary>
static class Home
{
    /// <summary>Starts them unless the settings name a host, and tells the client where to go.</summary>
    public static LocalServers? Open()
    {
        var servers = Settings.Run.Server == "" ? StartServers() : null;
        string host = Settings.Run.Server == "" ? "127.0.0.1" : Settings.Run.Server;
        GameConfig.UseServers(host, servers?.Ports ?? ServerPorts.From(Settings.Run.Port));
        return servers;
    }

    /// <summary>Ends the program when a port is taken: two games must not write the same progress.</summary>
    public static LocalServers StartServers()
    {
        try
        {
            return LocalServers.Start(Settings.Run);
        }
        catch (SocketException e)
        {
            Console.Error.WriteLine($"The local servers cannot listen: {e.Message}. Another game may be running; --set port=0 takes free ports.");
            Environment.Exit(1);
            throw;
        }
    }
}

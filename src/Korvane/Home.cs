using System.Net.Sockets;

namespace Korvane;

/// <summary>The servers that a player at home plays on.</summary>
static class Home
{
    /// <summary>Starts them unless the settings name a host, and tells the client where to go.</summary>
    public static LocalServers? Open()
    {
        var servers = Settings.Run.Server == "" ? StartServers() : null;
        var ports = servers?.Ports ?? ServerPorts.From(Settings.Run.Port);
        (GameConfig.UpdateServerPort, GameConfig.MainServerPort) = (ports.Update, ports.Main);
        if (Settings.Run.Server != "") GameConfig.UpdateServerHost = Settings.Run.Server;
        return servers;
    }

    /// <summary>Ends the program when a port is taken: two games must not write the same progress.</summary>
    public static LocalServers StartServers()
    {
        try
        {
            var servers = LocalServers.Start(Settings.Run);
            Settings.Run.Port = servers.Ports.Update;
            return servers;
        }
        catch (SocketException e)
        {
            Console.Error.WriteLine($"The local servers cannot listen: {e.Message}. Another game may be running; --set port=0 takes free ports.");
            Environment.Exit(1);
            throw;
        }
    }
}

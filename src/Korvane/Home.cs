using System.Net.Sockets;

namespace Korvane;

/// <summary>The servers that a player at home plays on.</summary>
static class Home
{
    /// <summary>Nothing when a port is taken, which it says.</summary>
    public static LocalServers? StartServers()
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
            return null;
        }
    }
}

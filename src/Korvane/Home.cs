using System.Net.Sockets;

namespace Korvane;

/// <summary>The servers that a player at home plays on.</summary>
static class Home
{
    /// <summary>Nothing when a port is taken, which it says.</summary>
    public static LocalServers? StartServers()
    {
        var run = Settings.Run;
        try
        {
            var servers = LocalServers.Start(new ServerSettings
            {
                Port = run.Port,
                Folder = Path.Combine(run.Data, "servers"),
                Seed = run.Seed == 0 ? null : run.Seed,
                BattleSeconds = run.BattleSeconds == 0 ? null : run.BattleSeconds,
                BattleMode = run.BattleMode == 0 ? null : run.BattleMode,
                BattleMap = run.BattleMap == 0 ? null : run.BattleMap,
                BattleBots = run.BattleBots < 0 ? null : run.BattleBots,
            });
            run.Port = servers.Ports.Update;
            return servers;
        }
        catch (SocketException e)
        {
            Console.Error.WriteLine($"The local servers cannot listen: {e.Message}. Another game may be running; --set port=0 takes free ports.");
            return null;
        }
    }
}

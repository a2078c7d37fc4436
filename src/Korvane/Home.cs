using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Korvane;

/// <summary>
/// The servers that a player at home plays on. At another speed than the usual they have no clock and no thread of their own, but live
/// in memory and move with the client's frames: so a fast run plays as a slow one.
/// </summary>
sealed class Home : IDisposable
{
    readonly LocalServers? _servers;
    readonly SharedClock? _clock;

    Home()
    {
        bool isHere = Settings.Run.Server == "";
        if (isHere && Settings.Run.Speed != 1)
        {
            _clock = new SharedClock(DateTimeOffset.UtcNow);
            _servers = LocalServers.Start(Settings.Run, inMemory: true, _clock);
        }
        else if (isHere) _servers = StartServers(isForOne: IPAddress.IsLoopback(Settings.Run.Listen));
        GameConfig.UseServers(_servers?.Host ?? Settings.Run.Server, _servers?.Ports ?? ServerPorts.From(Settings.Run.Port));
    }

    /// <summary>Starts them unless the settings name a host, and tells the client where to go.</summary>
    public static Home Open() => new();

    /// <summary>How many times faster than usual the world runs. The clock of a host is nobody's to change.</summary>
    public float Speed => _clock == null ? 1 : Settings.Run.Speed;

    public int? BattlePort => _servers?.Ports.Battle;

    /// <summary>Lets the servers move with this world, if they don't by themselves. It ends when they can't serve it.</summary>
    public void Join(World world)
    {
        if (_servers == null) return;
        if (_clock != null) world.Time.Wall = _clock;
        world.Root.Add(new Node("Servers") { new Mover(_servers, _clock) });
    }

    /// <exception cref="StartFault">They couldn't open the players' records.</exception>
    public void Check()
    {
        if (_servers?.Fault is { } fault) throw NotKept(fault);
    }

    public void Dispose() => _servers?.Dispose();

    /// <param name="isForOne">Nobody else has to find them, so any port will do when the usual one is taken.</param>
    /// <exception cref="StartFault">A port is taken, or progress cannot be kept.</exception>
    public static LocalServers StartServers(bool isForOne = false)
    {
        try
        {
            return LocalServers.Start(Settings.Run);
        }
        catch (SocketException) when (isForOne && Settings.Run.Port == ServerPorts.Usual.Update)
        {
            Settings.Run.Port = 0;
            return StartServers();
        }
        catch (SocketException e) when (e.SocketErrorCode == SocketError.AddressNotAvailable)
        {
            throw new StartFault(null, "", $"This machine has no address {Settings.Run.Listen}. It has: {string.Join(", ", Addresses())}");
        }
        catch (SocketException e)
        {
            throw new StartFault("port_taken", $"{Settings.Run.Port}", $"The local servers cannot listen on {Settings.Run.Listen}: {e.Message}. --set port=0 takes free ports.");
        }
        catch (Exception e) when (e is UnauthorizedAccessException or IOException)
        {
            throw NotKept(e);
        }
    }

    public static StartFault NotKept(Exception e) => new("not_kept", e.Message, $"The players' progress cannot be kept: {e.Message}");

    static IEnumerable<IPAddress> Addresses() =>
        from network in NetworkInterface.GetAllNetworkInterfaces()
        where network.OperationalStatus == OperationalStatus.Up && network.NetworkInterfaceType != NetworkInterfaceType.Loopback
        from address in network.GetIPProperties().UnicastAddresses
        where address.Address.AddressFamily == AddressFamily.InterNetwork
        select address.Address;

    sealed class Mover(LocalServers servers, SharedClock? clock) : Component
    {
        protected override void OnFrame()
        {
            if (servers.Fault != null) App.Ins!.Quit();
            if (clock == null) return;
            clock.Advance(Time.RealDelta);
            servers.Advance(Time.RealDelta);
        }
    }
}

using Msg;

namespace Korvane.Tests;

/// <summary>Servers in memory with their own clock, and clients that sign in there.</summary>
sealed class Harbour : IDisposable
{
    readonly List<Client> _players = [];

    public Harbour(Action<Settings>? set = null)
    {
        var settings = new Settings { Data = "", Port = 0, Seed = 7, Lesson = 0 };
        set?.Invoke(settings);
        Servers = LocalServers.Start(settings, inMemory: true, Wall);
    }

    public TestClock Wall { get; } = new();
    public LocalServers Servers { get; }

    public void Dispose() => Servers.Dispose();

    public void Advance(double seconds)
    {
        for (; seconds > 0; seconds -= 0.1)
        {
            foreach (var client in _players) client.Ping();
            Wall.Advance(TimeSpan.FromSeconds(Math.Min(seconds, 0.1)));
            Servers.Advance(Math.Min(seconds, 0.1));
        }
    }

    public Client Connect(int port, string origin = "127.0.0.1") => new(this, port, origin);

    /// <summary>Somebody who says that he is there, as every player's client does all the time.</summary>
    public Client Join(int port)
    {
        var client = Connect(port);
        _players.Add(client);
        return client;
    }

    /// <summary>A player who has signed in.</summary>
    public Client SignIn(string device = "device", bool again = false)
    {
        var client = Join(Servers.Ports.Main);
        Assert.True(client.Ask<DeviceLoginA>(new DeviceLoginR { DeviceId = device, Uuid = "1", Region = "DE", Reconn = again }).Success);
        return client;
    }
}

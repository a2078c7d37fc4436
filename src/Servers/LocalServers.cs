using System.Diagnostics;
using System.Net;
using Google.Protobuf;

namespace Korvane;

/// <summary>
/// The small servers that come with the game: update, main and battle server, for a player at home and his friends, and for
/// tests. They keep to the protocol and know nothing of the client. All three run on one thread.
/// </summary>
public sealed class LocalServers : IDisposable
{
    const int Pause = 4;        // ms between two looks at what came in
    const double Longest = 0.25;    // after a stall battles go on from where they stood

    readonly FolderLock _lock;
    readonly Port[] _ports;

    /// <summary>Made when they are first needed: that takes as long as opening a window, and who calls meanwhile can wait.</summary>
    readonly Lazy<(MainServer Main, BattleServer Battles)> _servers;

    readonly Thread? _thread;
    volatile bool _isOver;

    /// <summary>Starts all three; they listen when this returns.</summary>
    /// <param name="settings">Players' progress is kept in its data folder; without one it ends with the servers.</param>
    /// <param name="inMemory">
    /// No sockets and no thread: clients in this process reach the servers at <see cref="Ports"/>, and time passes only in
    /// <see cref="Advance"/>. So a fast run plays as a slow one.
    /// </param>
    /// <param name="wall">Date and time, by which chests open and days change.</param>
    /// <exception cref="System.Net.Sockets.SocketException">A port is taken, or this machine doesn't have the address.</exception>
    /// <exception cref="FolderInUse">Other servers keep their progress there.</exception>
    public static LocalServers Start(Settings settings, bool inMemory = false, TimeProvider? wall = null) =>
        new(settings, inMemory, wall ?? TimeProvider.System);

    LocalServers(Settings settings, bool inMemory, TimeProvider wall)
    {
        if (!Faults.Add(settings.Faults)) throw new ArgumentException($"There is no such fault: {settings.Faults}", nameof(settings));
        var wanted = ServerPorts.From(settings.Port);
        var dice = settings.Seed != 0 ? new Random(settings.Seed) : new Random();
        _ports = [Open("update", wanted.Update), Open("main", wanted.Main), Open("battle", wanted.Battle)];
        try
        {
            _lock = new FolderLock(settings.Data, "servers");
        }
        catch
        {
            foreach (var port in _ports) port.Dispose();    // whoever calls there would wait while a sign tells why there are no servers
            throw;
        }
        Host = $"{(inMemory || settings.Listen.Equals(IPAddress.Any) ? IPAddress.Loopback : settings.Listen)}";
        Ports = new(_ports[0].Number, _ports[1].Number, _ports[2].Number);

        UpdateServer.Serve(_ports[0]);
        _servers = new(() =>
        {
            var battles = new BattleServer(_ports[2], wall, dice);
            return (new MainServer(_ports[1], battles, settings, wall, dice), battles);
        });

        if (inMemory) return;
        _thread = new Thread(Run) { IsBackground = true, Name = "Servers" };
        _thread.Start();

        Port Open(string name, int port) => new(name, inMemory ? FrameListener.OpenInMemory() : FrameListener.Open(port, settings.Listen), Faults);
    }

    /// <summary>Where a client on this machine finds them.</summary>
    public string Host { get; }

    public ServerPorts Ports { get; }

    /// <summary>Why the players' records can't be opened, so that nobody is ever answered.</summary>
    public Exception? Fault { get; private set; }

    /// <summary>Faults on purpose, for tests of the client.</summary>
    public Faults Faults { get; } = new();

    /// <summary>For tests that begin with a player who has something.</summary>
    internal Accounts Accounts => Main.Accounts;

    /// <summary>Gives whoever signs in by this device what he is said to be and to own, if he is new.</summary>
    /// <param name="more">Whatever <see cref="Belongings"/> knows: crew, chests, letters, tasks …</param>
    /// <returns>His number there.</returns>
    public long Admit(string device, Msg.Player who, IEnumerable<Msg.Ship> ships, IEnumerable<Msg.Captain> captains, IEnumerable<IMessage>? more = null) => Accounts.Enter(device, device, account =>
    {
        who.Id = account.Id;
        account.Info = who;
        if (who.ExpPackageNums != "") account.ExpPackages = [.. who.ExpPackageNums.Split(',').Select(int.Parse)];
        account.SignStart = Main.Calendar.Day - who.SignIndex;
        account.Ships.AddRange(ships);
        account.Captains.AddRange(captains);
        foreach (var thing in more ?? []) Belongings.Give(account, thing, Main.Calendar);
        PlayerOffice.Complete(account);
    }).Id;

    /// <summary>Whoever has just joined a clan waits for its boss and its daily life. He no longer does.</summary>
    public void Settle(long player) => Accounts.Find(player)!.ClanFrom = default;

    internal MainServer Main => _servers.Value.Main;

    internal Room? FindBattle(long player) => _servers.Value.Battles.Find(player);

    /// <summary>Gives bot clients this battle to fight, for who compares ships and captains.</summary>
    public void Arrange(int mode, int map, IReadOnlyList<Msg.PVPPlayer> players, Action<Msg.GameOver> onOver)
    {
        var battles = _servers.Value.Battles;
        battles.Hire = () => battles.Open(new BattlePlan { Mode = mode, Map = map, Players = players, OnOver = (_, result) => onOver(result) });
    }

    /// <summary>Lets time pass, for servers in memory: handles what clients sent, and moves the battles on.</summary>
    /// <param name="stood">Seconds before these in which the servers stood still, and their clients may not have.</param>
    public void Advance(double seconds, double stood = 0)
    {
        var (main, battles) = _servers.Value;
        if (stood > 0) battles.Wake(stood);      // before anybody is heard: who came back meanwhile is told how long it still takes
        foreach (var port in _ports) port.Update(seconds);
        Faults.Advance(seconds);
        battles.Advance(seconds);
        main.Advance(seconds);
    }

    public void Dispose()
    {
        _isOver = true;
        _thread?.Join();
        foreach (var port in _ports) port.Dispose();
        if (_servers.IsValueCreated) _servers.Value.Main.Archive.Save();
        _lock.Dispose();
    }

    void Run()
    {
        try
        {
            _ = _servers.Value;
        }
        catch (Exception e)     // on this thread it would end the game
        {
            Log.Error(e);
            Fault = e;
            return;
        }
        var clock = Stopwatch.StartNew();
        for (double last = 0; !_isOver; Thread.Sleep(Pause))
        {
            double now = clock.Elapsed.TotalSeconds, passed = now - last;
            try
            {
                Advance(Math.Min(passed, Longest), Math.Max(0, passed - Longest));
            }
            catch (Exception e)
            {
                Log.Error(e);
            }
            last = now;
        }
    }
}

using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Korvane;

/// <summary>
/// Where a server on this machine waits for connections: a port of the loopback address unless another one is named, or one that
/// exists only within this process, for a client that runs on the server's clock.
/// </summary>
public sealed class FrameListener : IDisposable
{
    const int FirstMemoryPort = 1 << 16;    // above every port of the network

    static readonly ConcurrentDictionary<int, FrameListener> _inMemory = new();
    static int _memoryPorts = FirstMemoryPort;

    readonly ConcurrentQueue<TCPClientEx> _waiting = new();
    readonly TcpListener? _listener;

    FrameListener(int port, TcpListener? listener)
    {
        Port = port;
        _listener = listener;
    }

    public int Port { get; }

    /// <param name="port">0 takes a free one.</param>
    /// <exception cref="SocketException">The port is taken, or the address is another machine's.</exception>
    public static FrameListener Open(int port, IPAddress? address = null)
    {
        var listener = new TcpListener(address ?? IPAddress.Loopback, port);
        listener.Start();
        return new(((IPEndPoint)listener.LocalEndpoint).Port, listener);
    }

    public static FrameListener OpenInMemory()
    {
        var listener = new FrameListener(Interlocked.Increment(ref _memoryPorts), null);
        return _inMemory[listener.Port] = listener;
    }

    /// <summary>The next connection that waits, or null. Set its handlers before its first update.</summary>
    public TCPClientEx? Accept()
    {
        if (_waiting.TryDequeue(out var client)) return client;
        if (_listener == null || !_listener.Pending()) return null;
        var socket = _listener.AcceptSocket();
        return TCPClientEx.Accepted(events => SocketWire.Accepted(socket, events), AddressOf(socket.LocalEndPoint), AddressOf(socket.RemoteEndPoint));

        static IPAddress AddressOf(EndPoint? end) => ((IPEndPoint)end!).Address;
    }

    public void Dispose()
    {
        _listener?.Dispose();
        _inMemory.TryRemove(Port, out _);
    }

    /// <summary>The client's end of a connection to a port within this process, or null if there is none.</summary>
    internal static IWire? Reach(IPAddress[] addresses, int port, ConcurrentQueue<NetEvent> events)
    {
        if (addresses.FirstOrDefault(IPAddress.IsLoopback) is not { } address || !_inMemory.TryGetValue(port, out var listener)) return null;
        IWire? wire = null;
        listener._waiting.Enqueue(TCPClientEx.Accepted(others =>
        {
            (wire, var other) = MemoryWire.Pair(events, others);
            return other;
        }, address, address));
        events.Enqueue(new(NetEventKind.ConnectSuccess));
        return wire;
    }
}

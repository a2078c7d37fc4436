using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Korvane;

/// <summary>A wire over TCP. One thread connects and receives, another one sends; both end with the socket.</summary>
sealed class SocketWire : IWire
{
    /// <summary>So much is read and sent at a time. The system's own buffers grow with the traffic as long as nobody sets them.</summary>
    const int BatchSize = 1 << 14;

    const int ReceiveTimeout = 180_000, SendTimeout = 10_000;    // ms

    /// <summary>Messages that lie ready for the owner. Who sends more than he takes has to wait: they are memory.</summary>
    const int MostWaiting = 1 << 12;

    /// <summary>Bytes: no honest client's request is larger, and a server makes room for what anybody announces.</summary>
    const int LongestRequest = 1 << 22;

    readonly Socket _socket;
    readonly ConcurrentQueue<NetEvent> _events;
    readonly ConcurrentQueue<byte[]> _bodies = new();
    readonly AutoResetEvent _wake = new(false);
    volatile bool _isClosed;

    /// <summary>A new connection, to the first of a host's addresses that takes it.</summary>
    public SocketWire(IPAddress[] addresses, int port, IPAddress? origin, ConcurrentQueue<NetEvent> events)
        : this(new Socket(SocketType.Stream, ProtocolType.Tcp), events) =>
        Start(() =>
        {
            if (Connect(addresses, port, origin)) Receive();
        });

    SocketWire(Socket socket, ConcurrentQueue<NetEvent> events)
    {
        _socket = socket;
        _events = events;
        socket.NoDelay = true;
        socket.ReceiveTimeout = ReceiveTimeout;
        socket.SendTimeout = SendTimeout;
    }

    /// <summary>The server's end of a connection.</summary>
    public static SocketWire Accepted(Socket socket, ConcurrentQueue<NetEvent> events)
    {
        var wire = new SocketWire(socket, events);
        Start(wire.SendQueued);
        Start(() => wire.Receive(LongestRequest));
        return wire;
    }

    public bool IsOpen => !_isClosed && _socket.Connected;
    public int? Percent { get; private set; }

    /// <summary>Where a connection that this end has begun comes from.</summary>
    public IPAddress? Origin { get; private set; }

    public void Send(byte[] body)
    {
        _bodies.Enqueue(body);
        _wake.Set();
    }

    public void Close()
    {
        _isClosed = true;
        _socket.Dispose();
        _wake.Set();
    }

    bool Connect(IPAddress[] addresses, int port, IPAddress? origin)
    {
        try
        {
            if (origin != null) _socket.Bind(new IPEndPoint(origin, 0));
            _socket.Connect(addresses, port);
            Origin = ((IPEndPoint)_socket.LocalEndPoint!).Address;
        }
        catch (Exception e) when (IsEnd(e) || e is ArgumentOutOfRangeException)    // no such port
        {
            _events.Enqueue(new(NetEventKind.ConnectFailed));
            return false;
        }
        Start(SendQueued);
        _events.Enqueue(new(NetEventKind.ConnectSuccess));
        return true;
    }

    void Receive(int longest = int.MaxValue)
    {
        try
        {
            using var stream = new BufferedStream(new NetworkStream(_socket), BatchSize);
            Action<int> progress = percent => Percent = percent;
            while (Frame.Read(stream, progress, longest) is { } body)
            {
                _events.Enqueue(new(NetEventKind.ServerMsg, body));
                Percent = null;     // not before: whoever sees neither a body nor one under way takes the line for silent
                while (_events.Count > MostWaiting && !_isClosed) Thread.Sleep(1);
            }
        }
        catch (Exception e) when (IsEnd(e)) { }
        _events.Enqueue(new(NetEventKind.Disconnect));
    }

    void SendQueued()
    {
        try
        {
            var batch = new Batch(_socket, BatchSize);
            while (!_isClosed)
            {
                _wake.WaitOne();
                while (_bodies.TryDequeue(out var body)) batch.Add(body);
                batch.Send();
            }
        }
        catch (Exception e) when (IsEnd(e))
        {
            _events.Enqueue(new(NetEventKind.Disconnect));
        }
    }

    static void Start(Action work) => new Thread(() => work()) { IsBackground = true, Name = "Net" }.Start();

    static bool IsEnd(Exception e) =>
        e is SocketException or IOException or ObjectDisposedException or OutOfMemoryException;
}

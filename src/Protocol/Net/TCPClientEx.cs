using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Korvane;

/// <summary>
/// One end of one connection that carries whole frames. Its owner calls <see cref="Update"/> once a
/// frame and hears there, on his own thread, what has happened since. The next connection is a new object.
/// </summary>
public sealed class TCPClientEx
{
    readonly ConcurrentQueue<NetEvent> _events = new();
    IWire? _wire;
    bool _isOver;

    /// <summary>Whether the connection that <see cref="BeginConnect"/> began has come about.</summary>
    public Action<bool>? OnResult { get; set; }

    /// <summary>The end of the connection, whoever brought it about. Comes once.</summary>
    public Action? OnDisconnected { get; set; }

    public Action<byte[]>? OnMsgReceived { get; set; }

    /// <summary>Takes what <see cref="OnMsgReceived"/> throws; the messages after it are still delivered.</summary>
    public Action<Exception>? OnFault { get; set; }

    /// <summary>At the server's end: the address at which the client has found it.</summary>
    public IPAddress? Host { get; private init; }

    /// <summary>The client's own address; at his end once there is a connection.</summary>
    public IPAddress? Origin { get => field ?? (_wire as SocketWire)?.Origin; private init; }

    public bool Connected => _wire is { IsOpen: true };

    /// <summary>How much of the body under way has arrived; 0 between bodies.</summary>
    public int Percent => _wire?.Percent ?? 0;

    /// <summary>Whether a body was under way at the last <see cref="Update"/>. One that was complete by then has been delivered there.</summary>
    public bool IsReceiving { get; private set; }

    public void BeginConnect(IPAddress addr, int port) => BeginConnect([addr], port);

    /// <param name="addrs">All that a host has, of which not each need take calls.</param>
    /// <param name="origin">The one of this machine's addresses from which to call; null for any.</param>
    public void BeginConnect(IPAddress[] addrs, int port, IPAddress? origin = null)
    {
        if (_wire != null) throw new InvalidOperationException("One object serves one connection.");
        try
        {
            _wire = FrameListener.Reach(addrs, port, _events) ?? new SocketWire(addrs, port, origin, _events);
        }
        catch (SocketException)
        {
            _events.Enqueue(new(NetEventKind.ConnectFailed));
        }
    }

    /// <summary>Sends a body, which must not change any more. Without a connection it is dropped.</summary>
    public void Send(byte[] msg)
    {
        if (Connected) _wire!.Send(msg);
    }

    /// <param name="most">So much is heard at a time, where others wait for their turn.</param>
    public void Update(int most = int.MaxValue)
    {
        IsReceiving = _wire?.Percent != null;
        while (most-- > 0 && _events.TryDequeue(out var happened))
            switch (happened.Kind)
            {
                case NetEventKind.ConnectSuccess: OnResult?.Invoke(true); break;
                case NetEventKind.ConnectFailed: OnResult?.Invoke(false); break;
                case NetEventKind.ServerMsg: Deliver(happened.Body); break;
                case NetEventKind.Disconnect: Disconnect(); break;
            }
    }

    public void Disconnect()
    {
        if (_wire == null || _isOver) return;
        _isOver = true;
        _wire.Close();
        OnDisconnected?.Invoke();
    }

    /// <summary>The server's end of a connection.</summary>
    internal static TCPClientEx Accepted(Func<ConcurrentQueue<NetEvent>, IWire> connect, IPAddress host, IPAddress origin)
    {
        var client = new TCPClientEx { Host = host, Origin = origin };
        client._wire = connect(client._events);
        return client;
    }

    void Deliver(byte[] body)
    {
        try
        {
            OnMsgReceived?.Invoke(body);
        }
        catch (Exception e) when (OnFault != null)
        {
            OnFault(e);
        }
    }
}

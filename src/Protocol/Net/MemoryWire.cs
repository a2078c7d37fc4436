using System.Collections.Concurrent;

namespace Korvane;

/// <summary>
/// A wire within the process. It needs neither threads nor time: what is sent lies in the other end's
/// event list at once, so client and servers can share one clock that runs as fast as it likes.
/// </summary>
sealed class MemoryWire : IWire
{
    readonly ConcurrentQueue<NetEvent> _events;
    MemoryWire _peer;

    MemoryWire(ConcurrentQueue<NetEvent> events)
    {
        _events = events;
        _peer = this;
    }

    public static (MemoryWire, MemoryWire) Pair(ConcurrentQueue<NetEvent> events, ConcurrentQueue<NetEvent> others)
    {
        var (one, other) = (new MemoryWire(events), new MemoryWire(others));
        (one._peer, other._peer) = (other, one);
        return (one, other);
    }

    public bool IsOpen { get; private set; } = true;
    public int? Percent => null;

    public void Send(byte[] body) => _peer._events.Enqueue(new(NetEventKind.ServerMsg, body));

    public void Close()
    {
        if (!IsOpen) return;
        IsOpen = _peer.IsOpen = false;
        _peer._events.Enqueue(new(NetEventKind.Disconnect));
    }
}

namespace Korvane;

enum NetEventKind { ConnectSuccess, ConnectFailed, ServerMsg, Disconnect }

/// <summary>What the threads of a connection have to report to its owner.</summary>
readonly record struct NetEvent(NetEventKind Kind, byte[] Body)
{
    public NetEvent(NetEventKind kind) : this(kind, []) { }
}

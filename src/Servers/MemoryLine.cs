namespace Korvane;

/// <summary>A client's end of a connection in memory: whole bodies, as a socket's frames carry them.</summary>
public sealed class MemoryLine
{
    public bool Connected => false;

    public void Send(byte[] body) { }

    /// <summary>The next body from the server, in order; null when none waits.</summary>
    public byte[]? Take() => null;

    public void Close() { }
}

using System.Net.Sockets;

namespace Korvane;

/// <summary>Gathers frames, so that many small ones leave together and a large one leaves with its header.</summary>
sealed class Batch(Socket socket, int size)
{
    readonly byte[] _buffer = new byte[size];
    int _length;

    public void Add(ReadOnlySpan<byte> body)
    {
        Span<byte> header = stackalloc byte[Frame.HeaderSize];
        Frame.WriteHeader(header, body.Length);
        Write(header);
        Write(body);
    }

    public void Send()
    {
        Send(_buffer.AsSpan(0, _length));
        _length = 0;
    }

    /// <summary>Fills the buffer; what doesn't fit goes straight from where it is.</summary>
    void Write(ReadOnlySpan<byte> bytes)
    {
        int fits = Math.Min(bytes.Length, size - _length);
        bytes[..fits].CopyTo(_buffer.AsSpan(_length));
        _length += fits;
        if (fits == bytes.Length) return;

        Send();
        bytes = bytes[fits..];
        if (bytes.Length < size) Write(bytes);
        else Send(bytes);
    }

    void Send(ReadOnlySpan<byte> bytes)
    {
        while (bytes.Length > 0) bytes = bytes[socket.Send(bytes)..];
    }
}

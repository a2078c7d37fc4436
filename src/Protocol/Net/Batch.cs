using System.Net.Sockets;

namespace Korvane;

/// <summary>Gathers frames, so that many small ones leave together. A large body leaves from where it is, in one call with its header.</summary>
sealed class Batch(Socket socket, int size)
{
    readonly byte[] _buffer = new byte[size];
    readonly ArraySegment<byte>[] _large = new ArraySegment<byte>[2];
    int _length;

    public void Add(byte[] body)
    {
        int whole = Frame.HeaderSize + body.Length;
        if (whole > size - _length) Send();
        Frame.WriteHeader(_buffer.AsSpan(_length), body.Length);
        if (whole > size) SendLarge(body);
        else
        {
            body.CopyTo(_buffer, _length + Frame.HeaderSize);
            _length += whole;
        }
    }

    public void Send()
    {
        Send(_buffer.AsSpan(0, _length));
        _length = 0;
    }

    void SendLarge(byte[] body)
    {
        _large[0] = new(_buffer, 0, Frame.HeaderSize);
        _large[1] = body;
        int sent = socket.Send(_large);
        _large[1] = default;
        Send(_buffer.AsSpan(Math.Min(sent, Frame.HeaderSize)..Frame.HeaderSize));
        Send(body.AsSpan(Math.Max(sent - Frame.HeaderSize, 0)));
    }

    void Send(ReadOnlySpan<byte> bytes)
    {
        while (bytes.Length > 0) bytes = bytes[socket.Send(bytes)..];
    }
}

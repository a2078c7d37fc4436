using System.Buffers.Binary;

namespace Korvane;

/// <summary>
/// What every connection carries: a header of six bytes, then the body as it is. The header holds the
/// body's length between two check bytes, which tell a reader that it has lost its place.
/// </summary>
public static class Frame
{
    public const int HeaderSize = 6;

    public static void WriteHeader(Span<byte> header, int length)
    {
        BinaryPrimitives.WriteInt32LittleEndian(header[1..], length);
        header[0] = SumCheck(header);
        header[5] = BitCheck(header);
    }

    /// <summary>Whether this is a header; then also how long its body is.</summary>
    public static bool TryReadHeader(ReadOnlySpan<byte> header, out uint length)
    {
        length = BinaryPrimitives.ReadUInt32LittleEndian(header[1..]);
        return header[0] == SumCheck(header) && header[5] == BitCheck(header);
    }

    /// <summary>A whole frame in one piece.</summary>
    public static byte[] Pack(ReadOnlySpan<byte> body)
    {
        var frame = new byte[HeaderSize + body.Length];
        WriteHeader(frame, body.Length);
        body.CopyTo(frame.AsSpan(HeaderSize));
        return frame;
    }

    /// <summary>The next body, or null at the end of the stream and where it holds no frame.</summary>
    /// <param name="progress">Hears after each piece how many percent are there.</param>
    /// <param name="longest">A body of more bytes is taken for the end.</param>
    public static byte[]? Read(Stream stream, Action<int>? progress = null, int longest = int.MaxValue)
    {
        Span<byte> header = stackalloc byte[HeaderSize];
        if (stream.ReadAtLeast(header, HeaderSize, throwOnEndOfStream: false) < HeaderSize ||
            !TryReadHeader(header, out uint length) || length > Math.Min(longest, Array.MaxLength)) return null;

        var body = GC.AllocateUninitializedArray<byte>((int)length);
        if (length > 0) progress?.Invoke(0);
        for (int have = 0; have < body.Length;)
        {
            int more = stream.Read(body, have, body.Length - have);
            if (more == 0) return null;
            have += more;
            progress?.Invoke((int)(have * 100L / body.Length));
        }
        return body;
    }

    static byte SumCheck(ReadOnlySpan<byte> header) => (byte)(header[1] + header[2] + header[3] + header[4]);

    static byte BitCheck(ReadOnlySpan<byte> header) =>
        (byte)((header[1] & 3) << 6 | (header[2] & 3) << 4 | (header[3] & 3) << 2 | header[4] & 3);
}

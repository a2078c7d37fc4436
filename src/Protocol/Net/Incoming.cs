using Google.Protobuf;

namespace Korvane;

/// <summary>
/// Reads a message that somebody else wrote. Fields that this program doesn't know are dropped; what is larger
/// than any honest message, or nested deeper, is refused.
/// </summary>
static class Incoming<T> where T : IMessage
{
    const int MostBytes = 64 * 1024 * 1024, MostDepth = 64;

    static readonly MessageParser _parser = ((MessageParser)typeof(T).GetProperty("Parser")!.GetValue(null)!).WithDiscardUnknownFields(true);

    /// <exception cref="InvalidProtocolBufferException">The bytes are no such message.</exception>
    public static T Read(byte[] bytes, int from)
    {
        using var stream = new MemoryStream(bytes, from, bytes.Length - from, writable: false);
        return (T)_parser.ParseFrom(CodedInputStream.CreateWithLimits(stream, MostBytes, MostDepth));
    }
}

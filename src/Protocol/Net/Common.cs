using System.Buffers.Binary;
using Google.Protobuf;

namespace Korvane;

/// <summary>
/// The payload of the main and battle servers' frames: the message's id in two bytes, then the message.
/// </summary>
public static partial class Common
{
    const int IdSize = 2;

    public static byte[] PackMsg(IMessage msg)
    {
        var payload = new byte[IdSize + msg.CalculateSize()];
        BinaryPrimitives.WriteUInt16LittleEndian(payload, (ushort)Messages.TypeOf(msg));
        msg.WriteTo(payload.AsSpan(IdSize));
        return payload;
    }

    /// <param name="number">The request's own, by which the server knows it when it comes again; 0 for none.</param>
    public static byte[] PackMsg(IMessage request, long number) => [.. PackMsg(request), .. new Numbered { Number = number }.ToByteArray()];

    /// <summary>0 for a request without a number.</summary>
    public static long UnpackNumber(byte[] bytes) => UnpackMsg<Numbered>(bytes).Number;

    /// <exception cref="InvalidDataException">The payload is too short to have an id.</exception>
    public static int UnpackMsgType(byte[] bytes) =>
        BinaryPrimitives.TryReadUInt16LittleEndian(bytes, out ushort id) ? id : throw new InvalidDataException("A message without an id.");

    /// <exception cref="InvalidProtocolBufferException">The payload is damaged.</exception>
    public static T UnpackMsg<T>(byte[] bytes) where T : IMessage, new() => Incoming<T>.Read(bytes, IdSize);
}

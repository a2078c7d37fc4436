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

    /// <exception cref="InvalidDataException">The payload is too short to have an id.</exception>
    public static int UnpackMsgType(byte[] bytes) =>
        BinaryPrimitives.TryReadUInt16LittleEndian(bytes, out ushort id) ? id : throw new InvalidDataException("A message without an id.");

    /// <exception cref="InvalidProtocolBufferException">The payload is damaged.</exception>
    public static T UnpackMsg<T>(byte[] bytes) where T : IMessage, new() => Incoming<T>.Read(bytes, IdSize);
}

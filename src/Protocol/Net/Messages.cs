using Google.Protobuf;
using Google.Protobuf.Reflection;
using Msg;

namespace Korvane;

/// <summary>Which message has which id: a message's id is its place in the schema.</summary>
public static class Messages
{
    static readonly IList<MessageDescriptor> All = MsgReflection.Descriptor.MessageTypes;

    public static MsgType TypeOf<T>() where T : IMessage, new() => Id<T>.Value;
    public static MsgType TypeOf(IMessage message) => (MsgType)message.Descriptor.Index;

    /// <summary>The message's name and fields, or null for an unknown id.</summary>
    public static MessageDescriptor? Find(int type) => type >= 0 && type < All.Count ? All[type] : null;

    /// <summary>A new, empty message, or null for an unknown id.</summary>
    public static IMessage? New(int type) => Find(type)?.Parser.ParseFrom(ByteString.Empty);

    /// <summary>The message of a payload, or null if its id is unknown.</summary>
    /// <exception cref="InvalidProtocolBufferException">The payload is damaged.</exception>
    public static IMessage? Unpack(byte[] payload) =>
        payload.Length < 2 ? null : Find(Common.UnpackMsgType(payload))?.Parser.ParseFrom(payload, 2, payload.Length - 2);

    static class Id<T> where T : IMessage, new()
    {
        public static readonly MsgType Value = TypeOf(new T());
    }
}

using System.Collections.Concurrent;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Msg;

namespace Korvane;

/// <summary>Which message has which id: a message's id is its place in the schema.</summary>
public static class Messages
{
    static readonly ConcurrentDictionary<Type, MsgType> _ids = [];

    public static MsgType TypeOf<T>() where T : IMessage, new() => Id<T>.Value;
    public static MsgType TypeOf(IMessage message) => TypeOf(message.GetType());

    /// <summary>The message's name and fields, or null for an unknown id.</summary>
    public static MessageDescriptor? Find(int type) => type >= 0 && type < Schema.All.Count ? Schema.All[type] : null;

    /// <summary>A new, empty message, or null for an unknown id.</summary>
    public static IMessage? New(int type) => Find(type)?.Parser.ParseFrom(ByteString.Empty);

    /// <summary>The message of a payload, or null if its id is unknown.</summary>
    /// <exception cref="InvalidProtocolBufferException">The payload is damaged.</exception>
    public static IMessage? Unpack(byte[] payload) =>
        payload.Length < 2 ? null : Find(Common.UnpackMsgType(payload))?.Parser.ParseFrom(payload, 2, payload.Length - 2);

    static MsgType TypeOf(Type type) => _ids.GetOrAdd(type, known => Enum.Parse<MsgType>("The" + known.Name, ignoreCase: true));

    static class Id<T>
    {
        public static readonly MsgType Value = TypeOf(typeof(T));
    }

    /// <summary>Takes a tenth of a second to build: the client plays without it.</summary>
    static class Schema
    {
        public static readonly IList<MessageDescriptor> All = MsgReflection.Descriptor.MessageTypes;
    }
}

using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>Who wants to hear of which message. There is one handler for a message; a newer one takes its place.</summary>
public sealed class MsgHandlers
{
    readonly Dictionary<MsgType, (Component Owner, Action<byte[]> Handle)> _handlers = [];

    /// <summary>Hears every message of this kind for as long as the owner lives.</summary>
    public void On<T>(Component owner, Action<T> handle) where T : IMessage, new()
    {
        // A mode's own messages have no newer handler for a long time: the battle before would be kept by them.
        foreach (var (type, handler) in _handlers)
            if (!handler.Owner.Exists()) _handlers.Remove(type);
        _handlers[Messages.TypeOf<T>()] = (owner, body => handle(Common.UnpackMsg<T>(body)));
    }

    /// <summary>Whether somebody has heard it.</summary>
    internal bool Handle(MsgType type, byte[] body)
    {
        if (!_handlers.TryGetValue(type, out var handler)) return false;
        if (!handler.Owner.Exists())
        {
            _handlers.Remove(type);
            return false;
        }
        handler.Handle(body);
        return true;
    }
}

using System.Net;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Msg;

namespace Korvane.Tests;

/// <summary>A scripted client on servers in memory: asks, and hears what comes of its own accord.</summary>
sealed class Client
{
    const double Frame = 0.05;
    const int Patience = 200;       // frames until an answer must have come

    readonly Harbour _harbour;
    readonly TCPClientEx _line = new();
    readonly List<IMessage> _heard = [];

    public Client(Harbour harbour, int port, string origin)
    {
        _harbour = harbour;
        _line.OnMsgReceived = body => _heard.Add(Messages.Unpack(body) ?? throw new InvalidDataException());
        _line.OnFault = _ => Unreadable++;
        _line.BeginConnect(IPAddress.Parse(origin), port);
        _line.Update();
    }

    public bool Connected => _line.Connected;

    /// <summary>Who has signed in here, by the server.</summary>
    public long AskId() => Ask<PlayerInfoA>(new PlayerInfoR()).Player.Id;

    /// <summary>Messages that came damaged.</summary>
    public int Unreadable { get; private set; }

    /// <summary>His machine stands still. The line stays open for minutes.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>One that needs no answer.</summary>
    public void Ping()
    {
        if (!IsFrozen) Send(new Ping { Time2 = 1 });
    }

    public void Send(IMessage message) => Send(Common.PackMsg(message));
    public void Send(byte[] body) => _line.Send(body);

    /// <param name="number">Asked again with the same one, it is the same request.</param>
    public T Ask<T>(IMessage request, long number = 0) where T : IMessage
    {
        Send(Common.PackMsg(request, number));
        return Next<T>();
    }

    /// <summary>The next message of this kind, whatever else comes before it.</summary>
    public T Next<T>(double within = Frame * Patience) where T : IMessage => (T)Next(message => message is T, within);

    public IMessage Next(Func<IMessage, bool> isIt, double within = Frame * Patience)
    {
        for (double waited = 0; waited <= within; waited += Frame)
        {
            if (Hear(isIt) is { } message) return message;
            _harbour.Advance(Frame);
        }
        throw new TimeoutException($"Nothing came. Heard: {string.Join(", ", _heard.Select(message => message.Descriptor.Name).Distinct())}");
    }

    /// <summary>A message of this kind that has come already.</summary>
    public T? Hear<T>() where T : IMessage => (T?)Hear(message => message is T);

    IMessage? Hear(Func<IMessage, bool> isIt)
    {
        _line.Update();
        if (_heard.Find(message => isIt(message)) is not { } found) return null;
        _heard.Remove(found);
        return found;
    }

    public bool Heard(MessageDescriptor kind)
    {
        _line.Update();
        return _heard.Any(message => message.Descriptor == kind);
    }

    public void Forget()
    {
        _line.Update();
        _heard.Clear();
    }

    public void Close() => _line.Disconnect();
}

using System.Net;
using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>A client's connection to one of the servers.</summary>
sealed class Caller
{
    const int MessageId = 2;    // bytes

    readonly TCPClientEx _line;
    readonly Port _port;

    public Caller(TCPClientEx line, Port port)
    {
        _line = line;
        _port = port;
        line.OnMsgReceived = body =>
        {
            HasSpoken = true;
            Silence = 0;
            OnBody?.Invoke(body);
        };
        line.OnFault = e =>
        {
            Log.Error(e);
            if (e is InvalidProtocolBufferException or InvalidDataException) line.Disconnect();      // no client of this game speaks so
        };
        line.OnDisconnected = () =>
        {
            IsGone = true;
            OnGone?.Invoke();
        };
    }

    public bool IsGone { get; private set; }

    public bool HasSpoken { get; private set; }

    /// <summary>
    /// Seconds since anything came from him. Clients ping twice a second; a machine that stands still, or whose network has gone, holds
    /// its line for minutes.
    /// </summary>
    public double Silence { get; private set; }

    /// <summary>Where he has found this server, and finds the others.</summary>
    public string Host => _line.Host!.ToString();

    /// <summary>Where he calls from.</summary>
    public IPAddress Origin => _line.Origin!;

    public Action<byte[]>? OnBody { get; set; }

    public Action? OnGone { get; set; }

    public void Send(IMessage message) => Send(Common.PackMsg(message));

    /// <inheritdoc cref="Common.PackMsg(IMessage)"/>
    public void Send(byte[] message) => _port.Send(_line, Messages.Find(Common.UnpackMsgType(message))!.Name, message, MessageId);

    /// <summary>Answers a question of the update server.</summary>
    public void Reply(string question, byte[] body) => _port.Send(_line, question, body, 0);

    /// <summary>
    /// Answers a client's ping. He returns every ping that he receives, so one that was answered before (it carries our
    /// time) must end here, or it would go back and forth for ever.
    /// </summary>
    public void Answer(Ping ping)
    {
        if (ping.Time2 == 0) Send(new Ping { Time1 = ping.Time1, Time2 = Environment.TickCount64 | 1 });
    }

    public void Update(double seconds)
    {
        Silence += seconds;
        _line.Update(_port.MostInTurn);
    }

    public void Close() => _line.Disconnect();
}

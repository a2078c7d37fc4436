using System.Net;
using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>
/// A lasting connection to one server. It keeps itself alive, gives up a line that has fallen silent, hands out what
/// arrives and asks questions.
/// </summary>
public abstract partial class ServerLink : Component
{
    const float PingInterval = 0.5f;

    /// <summary>Seconds after which a server that does not take the call is given up.</summary>
    const float CallPatience = 10;

    /// <summary>Seconds after which the answer to a ping is late.</summary>
    const float Late = 0.4f;

    /// <summary>A frame that took longer than this was the program standing still, not the server.</summary>
    const float LongestFrame = 1;

    static readonly DateTime _epoch = new(2017, 1, 1);

    TCPClientEx? _line;
    float _silence;
    double _pinged, _heard;
    bool _isPingAnswered;

    /// <summary>Raised when the line is lost and when no connection came about.</summary>
    public event Action? OnDisconnected;

    public bool Connected => _line is { Connected: true };

    /// <summary>The one of this machine's addresses from which it has called.</summary>
    public IPAddress? Origin => _line?.Origin;

    /// <summary>The server is silent. What it was told last may still be on its way, and who says it again has it done twice.</summary>
    public bool IsLate => Connected && !_isPingAnswered && Time.Real > _pinged + Late;

    /// <summary>What it was told at that time may still be on its way: it is silent, or no ping has left since and come back.</summary>
    public bool Owes(double time) => IsLate || Connected && time >= _heard;

    /// <summary>How much of the message under way has arrived.</summary>
    public int Percent => _line?.Percent ?? 0;

    /// <summary>How many milliseconds the last message needed there and back.</summary>
    public int Ping { get; protected set; }

    /// <summary>Who hears what the server sends unasked.</summary>
    public MsgHandlers OpFuncs { get; } = new();

    protected abstract (string Host, int Port) Server { get; }

    /// <summary>From which of this machine's addresses it has to call; null for any.</summary>
    protected virtual IPAddress? CallFrom => null;

    /// <summary>Seconds of silence after which the line is given up.</summary>
    protected abstract float Patience { get; }

    /// <summary>Seconds after which a server that keeps an answer is given up.</summary>
    protected virtual float AnswerPatience => Patience;

    /// <summary>Ends when it is known whether there is a connection: see <see cref="Connected"/>.</summary>
    public async Routine Connect()
    {
        if (Connected) return;
        Abandon();
        bool isDecided = false;
        var line = _line = new TCPClientEx { OnMsgReceived = Receive, OnDisconnected = Lose, OnFault = Report };
        line.OnResult = isConnected =>
        {
            isDecided = true;
            _silence = 0;
            if (isConnected) Play(KeepAlive(line));
            else Lose();
        };

        var (host, port) = Server;
        var addresses = await NameLookup.Find(host);
        if (_line != line) return;
        if (addresses != null) line.BeginConnect(addresses, port, CallFrom);
        else Lose();
        double due = Time.Real + CallPatience;
        await Wait.Until(() => isDecided || _line != line || Time.Real > due);
        if (isDecided || _line != line) return;
        Abandon();
        Lose();
    }

    /// <summary>Without a connection it is dropped.</summary>
    public void Send(IMessage message) => Send(Common.PackMsg(message));

    /// <inheritdoc cref="Send(IMessage)"/>
    public void Send(byte[] bmsg) => _line?.Send(bmsg);

    public void Disconnect() => _line?.Disconnect();

    /// <summary>The line is gone; <see cref="OnDisconnected"/> has not been raised yet.</summary>
    protected abstract void OnLost();

    /// <summary>Takes a message that nobody has asked for, before <see cref="OpFuncs"/> do. True: it is dealt with.</summary>
    protected virtual bool TakePush(MsgType type, byte[] body) => false;

    protected virtual void OnUnknown(MsgType type) { }

    /// <summary>Every half second, with the seconds since the last ping left.</summary>
    protected virtual void OnPingDue(double sincePing) { }

    protected void RaiseDisconnected() => OnDisconnected?.Invoke();

    protected override void OnFrame()
    {
        _line?.Update();
        if (!Connected) return;
        _silence += Math.Min(Time.RealDelta, LongestFrame);
        if (_silence > Patience) Disconnect();
        else HeedPatience();
    }

    protected override void OnHidden()
    {
        OnDisconnected = null;
        Abandon();
    }

    void Receive(byte[] body)
    {
        _silence = 0;
        var type = (MsgType)Common.UnpackMsgType(body);
        if (type == MsgType.ThePing)
        {
            TakePing(body);
            return;
        }
        if (!(TakeAnswer(type, body) | TakePush(type, body) | OpFuncs.Handle(type, body))) OnUnknown(type);
        GameData.HasChanged();
    }

    async Routine KeepAlive(TCPClientEx line)
    {
        _isPingAnswered = true;
        _heard = _pinged = Time.Real;
        while (true)
        {
            await Wait.RealSeconds(PingInterval);
            if (_line != line) return;
            OnPingDue(Time.Real - _pinged);
            if (!_isPingAnswered) continue;
            _isPingAnswered = false;
            _pinged = Time.Real;
            Send(new Ping { Time1 = Now });
        }
    }

    /// <summary>The server measures the way too: what it sends goes back as it came.</summary>
    void TakePing(byte[] body)
    {
        Ping = (int)(Now - Common.UnpackMsg<Ping>(body).Time1);
        Send(body);
        _isPingAnswered = true;
        _heard = _pinged;
    }

    long Now => (long)(Time.Wall.GetLocalNow().DateTime - _epoch).TotalMilliseconds;

    void Lose()
    {
        LeaveLine();
        OnLost();
    }

    /// <summary>Closes a line of which nobody wants to hear any more.</summary>
    void Abandon()
    {
        if (_line == null) return;
        _line.OnDisconnected = null;
        _line.Disconnect();
        LeaveLine();
    }

    /// <summary>What a server sends may be damaged; everything else is our own fault.</summary>
    void Report(Exception e)
    {
        if (e is InvalidProtocolBufferException or ArgumentOutOfRangeException) Log.Warn(e.Message);
        else World.Failed(e);
    }
}
